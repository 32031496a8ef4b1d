/// <summary>Two feet that step as their object moves over the ground, one after the other. Each step raises a little dust and is heard.</summary>
public sealed class Feet : Component
{
    /// <summary>How far a foot swings to and fro, as a share of a step.</summary>
    private const float Swing = 0.3f;

    /// <summary>How high a foot is lifted, as a share of a step.</summary>
    private const float Lift = 0.2f;

    private const float DustSize = 0.9f;

    /// <summary>The share of its way that a foot covers in a frame.</summary>
    private const float Quickness = 0.35f;

    private Vector2 last;
    private float steps;

    /// <summary>Units from one step to the next.</summary>
    public float Stride { get; set; }

    public AudioClip Sound { get; set; } = null!;

    public float Volume { get; set; }

    public Color Dust { get; set; }

    internal Transform[] Soles { get; set; } = [];

    internal Vector2[] Places { get; set; } = [];

    /// <summary>Where the figure stands, also while it hops.</summary>
    private Vector2 Ground => Transform.Parent!.Position2D;

    protected override void OnFirstFrame() => last = Ground;

    protected override void OnFrame()
    {
        var way = Ground - last;
        last += way;
        var before = steps;
        steps += way.Length() / Stride;
        if (MathF.Floor(steps) > MathF.Floor(before)) Step(way);

        var isStill = way.Length() <= 0.1f * Stride * Clock.Delta;
        var ahead = isStill ? Vector2.Zero : Rotations.Turn(Vector2.Normalize(way), -StaysUpright.AngleOf(Transform));
        for (var i = 0; i < Soles.Length; i++)
        {
            var phase = MathF.PI * (steps + i);
            var swing = isStill ? Vector2.Zero : Stride * (Swing * MathF.Cos(phase) * ahead + new Vector2(0, Lift * MathF.Max(0, MathF.Sin(phase))));
            Soles[i].LocalPosition = Vector3.Lerp(Soles[i].LocalPosition, (Places[i] + swing).ToVector3(), Quickness);
        }
    }

    private void Step(Vector2 way)
    {
        Sound.Play(randomPitch: 0.1f, volume: Volume);
        Effects.Dust((Ground - way).ToVector3(), Dust, DustSize * Stride, order: 1);
    }
}
