namespace Corvane.NPlayers.BrokenTiles;

/// <summary>A fruit that a person steers.</summary>
public sealed class BrokenTilesPlayer : BrokenTilesEntity
{
    public void OnButtonPress(Vector2 dir)
    {
        if (CanWalk) myRigidbody.Velocity = dir == Vector2.Zero ? dir : moveVelocity * Vector2.Normalize(dir);
    }

    public void OnButtonRelease() => myRigidbody.Velocity = Vector2.Zero;

    protected override void OnPhysicsStep()
    {
        if (!CanWalk) myRigidbody.Velocity = Vector2.Zero;
    }
}
