namespace Corvane.Lumira.Fishing;

/// <summary>What is seen of a rod: it bends from its bear's paw to the tip.</summary>
public sealed class Rod : Component
{
    private const int Points = 8;

    /// <summary>How far its middle is bent upwards, as a share of its length.</summary>
    private const float Bend = 0.2f;

    public Transform Paw { get; set; } = null!;

    public Transform Tip { get; set; } = null!;

    public LineRenderer[] Lines { get; set; } = [];

    protected override void OnLateFrame()
    {
        var (from, to) = (StaysUpright.PlaceOf(Paw), Tip.Position2D);
        var middle = (from + to) / 2 + Bend * Vector2.Distance(from, to) * Screen.Up;
        Span<Vector3> points = stackalloc Vector3[Points];
        for (var i = 0; i < Points; i++)
        {
            var share = i / (Points - 1f);
            points[i] = Vector2.Lerp(Vector2.Lerp(from, middle, share), Vector2.Lerp(middle, to, share), share).ToVector3();
        }

        foreach (var line in Lines) line.SetPoints(points);
    }
}
