/// <summary>Pushes its 2D or 3D body without end.</summary>
public sealed class ApplicaForzaCostante : Component
{
    public Vector3 force { get; set; }

    protected override void OnPhysicsStep()
    {
        Get<Body2D>()?.AddForce(force.ToVector2());
        Get<Body3D>()?.AddForce(force);
    }
}
