namespace Corvane.NPlayers.AnimalTower;

/// <summary>Gives an animal another centre of mass than its shape has.</summary>
public sealed class AnimalTowerCenterOfGravity : Component
{
    /// <summary>Below the animal's object.</summary>
    public Transform? centerOfGravity { get; set; }

    protected override void OnFirstFrame()
    {
        if (centerOfGravity is not null) Get<Body2D>()!.CenterOfMass = centerOfGravity.LocalPosition.ToVector2();
    }
}
