namespace Corvane.NPlayers.SlingPuck;

/// <summary>Lids over open eyes. They sink slowly and fly open.</summary>
public sealed class HeavyLids : Component
{
    private const float SinkTime = 0.7f;
    private const float OpenTime = 0.08f;
    private const float Still = 0.002f;
    private const int Corners = 12;
    private const float FromMiddle = 0.21f;

    /// <summary>Half as wide and half as high as one of the eyes, with its rim.</summary>
    private static readonly Vector2 Eye = new(0.24f, 0.26f);

    private float covered;
    private float speed;

    public Eyes Eyes { get; set; } = null!;

    public PolygonRenderer Skin { get; set; } = null!;

    /// <summary>The share of the eyes that they are to cover.</summary>
    public float Weight { get; set; }

    protected override void OnLateFrame()
    {
        Skin.Enabled = Eyes.Shown == Mood.Awake;
        if (MathF.Abs(Weight - covered) < Still) return;
        var time = Weight > covered ? SinkTime : OpenTime;
        covered = Math.Clamp(Approach.Step(covered, Weight, ref speed, time, Clock.Delta), 0, 1);
        Skin.Outlines = [CutEye(-1), CutEye(1)];
    }

    /// <summary>What lies above the edge of the lid, on one side of the nose.</summary>
    private Vector2[] CutEye(int side)
    {
        var edge = MathF.Asin(1 - 2 * covered);
        return [.. Enumerable.Range(0, Corners + 1).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos(edge + (MathF.PI - 2 * edge) * i / Corners);
            return new Vector2(side * MathF.Max(0, FromMiddle + Eye.X * cosine), Eye.Y * sine);
        })];
    }
}
