namespace Corvane.Lumira.Pool;

/// <summary>
/// The black ball. Its number turns as fast as it rolls. Until it may fall it sleeps, lying on its side.
/// </summary>
public sealed class PallaOtto : Component
{
    private const float Lying = 90;

    /// <summary>Share of its way to rest that the number makes in a frame.</summary>
    private const float Turning = 0.15f;
    private const float NearEnough = 0.5f;

    public Eyes Eyes { get; set; } = null!;

    public Body2D myRigidbody { get; set; } = null!;

    /// <summary>The number, with the eyes in it.</summary>
    public Transform scritta { get; set; } = null!;

    /// <summary>It is somebody's last ball.</summary>
    public bool IsAwake
    {
        get;
        set
        {
            field = value;
            Eyes.Mood = value ? Mood.Awake : Mood.Asleep;
        }
    }

    protected override void OnFrame()
    {
        var speed = myRigidbody.Velocity.Length();
        var missing = Rotations.Difference(scritta.LocalAngle, IsAwake ? 0 : Lying);
        if (speed > 0) scritta.LocalAngle += speed;
        else if (MathF.Abs(missing) > NearEnough) scritta.LocalAngle += Turning * missing;
    }
}
