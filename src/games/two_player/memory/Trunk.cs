namespace Corvane.Lumira.Memory;

/// <summary>Bends from an elephant's face to whatever it reaches for.</summary>
public sealed class Trunk : Component
{
    private const int Joints = 18;
    private const float ShortestBend = 0.4f;
    private const float Quickness = 16;
    private const float SwayWidth = 0.12f;
    private const float SwayPace = 2.2f;

    private readonly Vector3[] points = new Vector3[Joints];
    private float side = 1;

    /// <summary>From the dark lip to the light on top, each with its way from the middle.</summary>
    public (LineRenderer Line, Vector3 Shift)[] Layers { get; set; } = [];

    public Transform Tip { get; set; } = null!;

    /// <summary>From the face to where the tip is while it has nothing to do, on the right side.</summary>
    public Vector2 Rest { get; set; }

    /// <summary>How it leaves the face on that side, and how it comes to what it touches.</summary>
    public Vector2 Leaving { get; set; }
    public Vector2 Arriving { get; set; }

    /// <summary>What it reaches for.</summary>
    public Transform? Target { get; set; }

    public void Let(Transform target)
    {
        if (Target == target) Target = null;
    }

    protected override void OnCreated() => Tip.Position2D = Transform.Position2D + Rest;

    protected override void OnLateFrame()
    {
        var sway = new Vector2(MathF.Sin(SwayPace * Clock.Now), MathF.Cos(SwayPace * 0.7f * Clock.Now)) * SwayWidth;
        var root = Transform.Position2D;
        var goal = Target is { } target ? target.Position2D - Arriving * 0.5f : root + Rest * new Vector2(MathF.Sign(side), 1) + sway;
        var share = 1 - MathF.Exp(-Quickness * Clock.Delta);
        Tip.Position2D = Vector2.Lerp(Tip.Position2D, goal, share);
        side = float.Lerp(side, goal.X < root.X ? -1 : 1, share);
        Bend();
    }

    private void Bend()
    {
        var (root, tip) = (Transform.Position2D, Tip.Position2D);
        var reach = ShortestBend + 0.35f * Vector2.Distance(root, tip);
        var (first, second) = (root + reach * Leaving * new Vector2(side, 1), tip - reach * Arriving);
        for (var i = 0; i < Joints; i++)
        {
            var t = i / (Joints - 1f);
            var (a, b, c) = (Vector2.Lerp(root, first, t), Vector2.Lerp(first, second, t), Vector2.Lerp(second, tip, t));
            points[i] = Vector2.Lerp(Vector2.Lerp(a, b, t), Vector2.Lerp(b, c, t), t).ToVector3();
        }

        foreach (var (line, shift) in Layers) line.SetPoints([.. points.Select(point => point + shift)]);
        Tip.Angle = Rotations.Of((points[^1] - points[^3]).ToVector2()) - 90;
    }
}
