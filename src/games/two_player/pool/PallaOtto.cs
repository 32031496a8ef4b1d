namespace Corvane.Lumira.Pool;

/// <summary>
/// The black ball. Its number turns as fast as it rolls. Until it may fall it sleeps, lying on its side, and hardly rolls.
/// </summary>
public sealed class PallaOtto : Component
{
    /// <summary>Its balls fall only into the middle of a pocket.</summary>
    public const string LayerAsleep = "Sleeping ball";

    private const float LazyDrag = 4;
    private const float Lying = 90;

    /// <summary>Share of its way to rest that the number makes in a frame.</summary>
    private const float Turning = 0.15f;
    private const float NearEnough = 0.5f;

    public TagPallaBiliardo Ball { get; set; } = null!;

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
            Ball.Figure.Eyes.Mood = value ? Mood.Awake : Mood.Asleep;
            Owner.Layer = value ? Layers.Default : Layers.Get(LayerAsleep);
            Ball.Drag = value ? TagPallaBiliardo.UsualDrag : LazyDrag;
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
