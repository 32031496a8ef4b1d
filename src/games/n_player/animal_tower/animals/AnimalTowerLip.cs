namespace Corvane.NPlayers.AnimalTower;

/// <summary>The thick edge below an animal. It lies straight below, however the animal is turned.</summary>
public sealed class AnimalTowerLip : Component
{
    public float Height { get; set; }

    protected override void OnLateFrame() => Transform.Position2D = Transform.Parent!.Position2D - new Vector2(0, Height);
}
