namespace Corvane.Lumira.Memory;

/// <summary>Bends from an elephant's face to whatever it reaches for.</summary>
public sealed class Trunk : Component
{
    private const int Joints = 18;
    private const float ShortestBend = 0.4f;
    private const float Quickness = 16;
    private const float SwayWidth = 0.12f;
    private const float SwayPace = 2.2f;

    /// <summary>Seconds after which it hangs still.</summary>
    private const float SwayTime = 4;

    /// <summary>Nobody sees a shorter way.</summary>
    private const float Still = 0.002f;

    /// <summary>From the middle of what it touches to its edge.</summary>
    private const float Grip = 0.5f;

    private readonly Vector3[] points = new Vector3[Joints];
    private Vector2 tip;
    private float side;
    private float movedAt;

    /// <summary>Its skin, from the dark lip to the light on top.</summary>
    public LineRenderer[] Layers { get; set; } = [];

    public Transform Nose { get; set; } = null!;

    /// <summary>Reaching up or down, and to the side: where the blanket is depends on the window.</summary>
    public TrunkBend Usual { get; set; } = null!;

    public TrunkBend Sideways { get; set; } = null!;

    /// <summary>The side on which it rests at first: 1 is the right one.</summary>
    public int FirstSide { get; set; }

    /// <summary>What it reaches for.</summary>
    public Transform? Target
    {
        get;
        set
        {
            field = value;
            movedAt = Clock.Now;
        }
    }

    /// <summary>Lets go of it, unless it already reaches for something else.</summary>
    public void Release(Transform target)
    {
        if (Target == target) Target = null;
    }

    private TrunkBend Way => StaysUpright.AngleOf(Transform) == 0 ? Usual : Sideways;

    protected override void OnCreated()
    {
        side = FirstSide;
        tip = Mirrored(Way.Rest);
        movedAt = Clock.Now;
        Bend();
    }

    protected override void OnLateFrame()
    {
        var share = 1 - MathF.Exp(-Quickness * Clock.Delta);
        var goal = Target is { } target ? Seen(target) - Grip * Mirrored(Way.Arriving) : Mirrored(Way.Rest) + Sway();
        if (Vector2.Distance(tip, goal) < Still) return;
        tip = Vector2.Lerp(tip, goal, share);
        side = float.Lerp(side, goal.X < 0 ? -1 : 1, share);
        Bend();
    }

    private Vector2 Sway()
    {
        var width = SwayWidth * Math.Clamp(SwayTime - (Clock.Now - movedAt), 0, 1);
        return width * new Vector2(MathF.Sin(SwayPace * Clock.Now), MathF.Cos(0.7f * SwayPace * Clock.Now));
    }

    private Vector2 Seen(Transform target) =>
        Transform.ToLocal(StaysUpright.PlaceSeenAt(Transform, target.Position2D).ToVector3()).ToVector2();

    /// <summary>It rests on the side to which it reached last.</summary>
    private Vector2 Mirrored(Vector2 place) => place with { X = MathF.CopySign(place.X, side) };

    private void Bend()
    {
        var reach = ShortestBend + 0.35f * tip.Length();
        var (first, second) = (Way.Leaving * new Vector2(side, 1), tip - reach * Mirrored(Way.Arriving));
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
