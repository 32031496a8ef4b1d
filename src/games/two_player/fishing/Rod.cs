namespace Corvane.Lumira.Fishing;

/// <summary>What is seen of a rod: it bends from its bear's paw to the tip.</summary>
public sealed class Rod : Component
{
    private const int Points = 8;

    /// <summary>How far its middle is bent upwards, as a share of its length.</summary>
    private const float Bend = 0.2f;

    /// <summary>How far its tip is raised at rest, and how far aside it is in an upright window.</summary>
    private const float Raised = 2.4f;
    private const float Aside = 1.3f;

    /// <summary>The share of its way to rest that the tip makes in a second.</summary>
    private const float Spring = 6;

    public CannaDaPesca Reel { get; set; } = null!;

    public Transform Paw { get; set; } = null!;

    private Transform Tip => Reel.curvaFilo.puntoInizialeTransform!;

    public LineRenderer[] Lines { get; set; } = [];

    protected override void OnLateFrame()
    {
        if (!Reel.isRitirando) Straighten();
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

    private void Straighten()
    {
        var rest = Screen.IsLying ? Raised * Screen.Up.X : Aside * Reel.giocatore.Side.Forward;
        Tip.Position = Tip.Position with { X = float.Lerp(Tip.Position.X, rest, MathF.Min(1, Spring * Clock.Delta)) };
    }
}
