namespace Corvane.Lumira.Camaleonti;

/// <summary>One of two eyes that know nothing of each other.</summary>
public sealed class ChameleonEye : Component
{
    private const float Reach = 0.25f;
    private const float Quickness = 30;
    private const float TurnsPerSecond = 1.6f;
    private const float BlinkLength = 0.12f;

    private static readonly Vector2 Pauses = new(2, 5);

    private float untilBlink;

    public Transform pupilla { get; set; } = null!;

    public Transform Target { get; set; } = null!;

    /// <summary>The way to the other eye: 1 to the right, -1 to the left.</summary>
    public int Inwards { get; set; }

    public Gaze Gaze { get; set; }

    protected override void OnCreated() => untilBlink = Randomness.Range(Pauses);

    protected override void OnLateFrame()
    {
        untilBlink -= Clock.Delta;
        if (untilBlink < -BlinkLength) untilBlink = Randomness.Range(Pauses);
        Transform.LocalScale = Transform.LocalScale with { Y = Transform.LocalScale.X * (untilBlink < 0 ? 0 : 1) };

        var way = Gaze switch
        {
            Gaze.Crosses => new Vector2(Inwards, -0.2f),
            Gaze.Rolls => Rotations.Direction(360 * TurnsPerSecond * Inwards * Clock.Now),
            _ => Rotations.Turn((Target.Position - Transform.Position).ToVector2(), -Transform.Angle - StaysUpright.AngleOf(Transform)),
        };
        var goal = way == Vector2.Zero ? way : Reach * Vector2.Normalize(way);
        pupilla.LocalPosition = Vector3.Lerp(pupilla.LocalPosition, goal.ToVector3(), MathF.Min(1, Clock.Delta * Quickness));
    }
}
