/// <summary>Never lets its 3D or 2D body get faster than a limit, except along excluded axes.</summary>
public sealed class LimitaVelocita : Component
{
    private const float Still = 1e-5f;

    public float velocitaMassima { get; set; }

    /// <summary>The last measured speed.</summary>
    public float velocitaAttuale { get; private set; }

    public bool escludiX { get; set; }

    public bool escludiY { get; set; }

    public bool escludiZ { get; set; }

    public Body3D? myRigidbody { get; set; }

    public Body2D? myRigidbody2D { get; set; }

    public bool is3D => myRigidbody.Exists();

    public bool is2D => !is3D && myRigidbody2D.Exists();

    public bool HasAssiEscluse() => escludiX || escludiY || escludiZ;

    protected override void OnFirstFrame()
    {
        myRigidbody ??= Get<Body3D>();
        if (myRigidbody is null) myRigidbody2D ??= Get<Body2D>();
        if (!is3D && !is2D) Log.Warning("LIMITE VELOCITA: non trovo rigidbody!");
    }

    protected override void OnPhysicsStep()
    {
        if (is3D && TryLimit(myRigidbody!.Velocity, out var limited)) myRigidbody.Velocity = limited;
        else if (is2D && TryLimit(myRigidbody2D!.Velocity.ToVector3(), out limited)) myRigidbody2D.Velocity = limited.ToVector2();
    }

    private bool TryLimit(Vector3 velocity, out Vector3 limited)
    {
        limited = velocity;
        var measured = new Vector3(escludiX ? 0 : velocity.X, escludiY ? 0 : velocity.Y, escludiZ ? 0 : velocity.Z);
        velocitaAttuale = measured.Length();
        if (velocitaAttuale <= velocitaMassima) return false;

        limited = velocity.Length() < Still ? Vector3.Zero : Vector3.Normalize(velocity) * velocitaMassima;
        if (escludiX) limited.X = velocity.X;
        if (escludiY) limited.Y = velocity.Y;
        if (escludiZ) limited.Z = velocity.Z;
        return true;
    }
}
