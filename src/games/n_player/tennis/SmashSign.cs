namespace Corvane.NPlayers.Tennis;

/// <summary>A burst around a ball that hangs in the air, and arrows that say where it will go.</summary>
public sealed class SmashSign : Component
{
    public SceneObject Burst { get; set; } = null!;

    public SceneObject Arrows { get; set; } = null!;

    public void Show(Vector2 place, Vector2 way, float seconds)
    {
        Owner.Active = true;
        Transform.Position2D = place;
        Transform.Angle = Rotations.Of(way);
        TarselTween.Punch(Burst, 1.25f, scalaIniziale: 1, tempo: 0.2f);
        TarselTween.Salta(Arrows, new Vector3(0.5f, 0, 0), seconds).SetLocalCoordinate();
        TarselTween.DelayedCall(Owner, () => Owner.Active = false, seconds);
    }
}
