using SkiaSharp;

/// <summary>A low hill as wide as the window, whose top is the element's centre.</summary>
public sealed class Hill : Graphic
{
    private static readonly SKPathBuilder Outline = new();

    /// <summary>How far it falls at a distance of 1000 from its top.</summary>
    public float Fall { get; set; } = 200;

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        var window = canvas.LocalClipBounds;
        var reach = MathF.Max(-window.Left, window.Right);
        var fall = Fall * reach * reach / 1e6f;
        var foot = MathF.Min(window.Top, -fall);
        Outline.Reset();
        Outline.MoveTo(-reach, -fall);
        Outline.QuadTo(0, fall, reach, -fall);
        Outline.LineTo(reach, foot);
        Outline.LineTo(-reach, foot);
        Outline.Close();
        using var path = Outline.Snapshot();
        canvas.DrawPath(path, Fill(Color));
    }

    protected override Rect GetExtent(Rect rect) => Everywhere;
}
