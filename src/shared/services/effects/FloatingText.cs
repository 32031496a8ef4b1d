/// <summary>Lets a text pop up, rise and shrink away.</summary>
internal sealed class FloatingText : Component
{
    /// <summary>
    /// Seconds from Play until the object is switched off.
    /// </summary>
    private const float Duration = 0.8f;
    private const float Rise = 1.1f;

    private static readonly Curve Height = Curve.Smooth((0, 0), (1, 1));
    /// <summary>
    /// Pairs of progress and size factor: within 0.8 s the text overshoots to 1.12 at 0.16 s, holds
    /// 1 from 0.24 to 0.64 s, then shrinks.
    /// </summary>
    private static readonly Curve Scale = Curve.Smooth((0, 0.3f), (0.2f, 1.12f), (0.3f, 1), (0.8f, 1), (1, 0));

    private Vector3 start;
    private float size;
    private float elapsed;

    public void Play()
    {
        // Position and X scale are taken as the run's base, so the caller sets both before each
        // call: a finished run leaves them changed.
        start = Transform.LocalPosition;
        size = Transform.LocalScale.X;
        elapsed = 0;
        Move();
        Owner.Active = true;
    }

    protected override void OnCreated() => Owner.Active = false;

    protected override void OnFrame()
    {
        elapsed += Clock.Delta;
        if (elapsed < Duration) Move();
        else Owner.Active = false;
    }

    private void Move()
    {
        var progress = elapsed / Duration;
        var up = Rotations.Direction(90 + StaysUpright.AngleOf(Transform));
        Transform.LocalPosition = start + new Vector3(up * (Rise * size * Height.Evaluate(progress)), 0);
        Transform.LocalScale = Vector3.One * size * Scale.Evaluate(progress);
    }
}
