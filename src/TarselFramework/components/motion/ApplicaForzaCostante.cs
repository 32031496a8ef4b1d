/// <summary>Pushes its 2D or 3D body without end.</summary>
public sealed class ApplicaForzaCostante : Component
{
    public Vector3 forza { get; set; }

    protected override void OnPhysicsStep()
    {
        Get<Body2D>()?.AddForce(forza.ToVector2());
        Get<Body3D>()?.AddForce(forza);
    }
}
