namespace Corvane.Lumira.Memory;

/// <summary>Bends from an elephant's face to whatever it reaches for.</summary>
public sealed class Trunk : Component
{
    private const int Joints = 18;
    private const float ShortestBend = 0.4f;
    private const float Quickness = 16;
    private const float SwayWidth = 0.12f;
    private const float SwayPace = 2.2f;

    /// <summary>From the middle of what it touches to its edge.</summary>
    private const float Grip = 0.5f;

    private readonly Vector3[] points = new Vector3[Joints];
    private Vector2 tip;
    private float side = 1;

    /// <summary>Its skin, from the dark lip to the light on top.</summary>
    public LineRenderer[] Layers { get; set; } = [];

    public Transform Nose { get; set; } = null!;

    /// <summary>Where the tip is while it has nothing to do, on the right side.</summary>
    public Vector2 Rest { get; set; }

    /// <summary>How far it leaves the face on that side before it turns, and from where it comes to what it touches.</summary>
    public Vector2 Leaving { get; set; }
    public Vector2 Arriving { get; set; }

    /// <summary>What it reaches for.</summary>
    public Transform? Target { get; set; }

    /// <summary>Lets go of it, unless it already reaches for something else.</summary>
    public void Release(Transform target)
    {
        if (Target == target) Target = null;
    }

    protected override void OnCreated() => tip = Rest;

    protected override void OnLateFrame()
    {
        var share = 1 - MathF.Exp(-Quickness * Clock.Delta);
        var goal = Target is { } target ? Transform.ToLocal(target.Position).ToVector2() - Grip * Arriving : Mirrored(Rest) + Sway();
        tip = Vector2.Lerp(tip, goal, share);
        side = float.Lerp(side, goal.X < 0 ? -1 : 1, share);
        Bend();
    }

    private static Vector2 Sway() => SwayWidth * new Vector2(MathF.Sin(SwayPace * Clock.Now), MathF.Cos(0.7f * SwayPace * Clock.Now));

    /// <summary>It rests on the side to which it reached last.</summary>
    private Vector2 Mirrored(Vector2 place) => place with { X = MathF.CopySign(place.X, side) };

    private void Bend()
    {
        var reach = ShortestBend + 0.35f * tip.Length();
        var (first, second) = (Leaving with { X = Leaving.X * side }, tip - reach * Arriving);
        for (var i = 0; i < Joints; i++)
        {
            var t = i / (Joints - 1f);
            var (a, b, c) = (t * first, Vector2.Lerp(first, second, t), Vector2.Lerp(second, tip, t));
            points[i] = Vector2.Lerp(Vector2.Lerp(a, b, t), Vector2.Lerp(b, c, t), t).ToVector3();
        }

        foreach (var layer in Layers) layer.SetPoints(points);
        Nose.LocalPosition = points[^1];
        Nose.LocalAngle = Rotations.Of((points[^1] - points[^3]).ToVector2()) - 90;
    }
}
