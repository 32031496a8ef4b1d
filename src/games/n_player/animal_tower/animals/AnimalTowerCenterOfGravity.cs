namespace Corvane.NPlayers.AnimalTower;

/// <summary>Gives an animal another centre of mass than its shape has.</summary>
public sealed class AnimalTowerCenterOfGravity : Component
{
    private Body2D body = null!;

    /// <summary>Below the animal's object.</summary>
    public Transform? centerOfGravity { get; set; }

    protected override void OnFirstFrame()
    {
        body = Get<Body2D>()!;
        if (centerOfGravity is not null) body.CenterOfMass = centerOfGravity.LocalPosition.ToVector2();
    }

    /// <summary>Weight pulls at the object. This brings it to the centre.</summary>
    protected override void OnPhysicsStep()
    {
        if (centerOfGravity is null || !body.Awake) return;
        var weight = body.GravityScale * body.Mass * Physics2D.Gravity;
        body.AddTorque(Vector2.Cross(centerOfGravity.Position2D - body.Position, weight));
    }
}
