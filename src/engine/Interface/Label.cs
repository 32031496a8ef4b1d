using SkiaSharp;

namespace Engine;

/// <summary>
/// Text that wraps in its rectangle. Tags: b, color=#RRGGBB, size=N or N%, link="id", line-height=N%, voffset=N.
/// </summary>
public sealed class Label : Graphic
{
    private readonly RichText layout = new();

    public string Text { get; set => Set(ref field, value); } = "";

    public float Size { get; set => Set(ref field, value); } = 24;

    /// <summary>Shrinks down to this size to fit its rectangle; 0 keeps the size.</summary>
    public float MinSize { get; set => Set(ref field, value); }

    public FontWeight Weight { get; set => Set(ref field, value); } = FontWeight.SemiBold;

    public TextAlignment Alignment { get; set => Set(ref field, value); } = TextAlignment.Center;

    /// <summary>0 puts the text at the rectangle's bottom, 1 at its top.</summary>
    public float VerticalAlignment { get; set => Set(ref field, value); } = 0.5f;

    public bool Wraps { get; set => Set(ref field, value); } = true;

    /// <summary>Colour of a copy below the text; none when absent.</summary>
    public Color? LipColor { get; set => Set(ref field, value); }

    /// <summary>Size that the text takes in the width it has.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            LayOut(this.Rect().Rect);
            return layout.Measured;
        }
    }

    /// <summary>The id of the link under a screen point, or none.</summary>
    public string? LinkAt(Vector2 screenPoint) =>
        this.Rect().TryScreenToLocal(screenPoint, out var local) ? layout.LinkAt(local - LayOut(this.Rect().Rect)) : null;

    /// <summary>The ids of all links, each with the box around its words, in this object's own units.</summary>
    public List<(string Id, Rect Area)> FindLinks()
    {
        var upperLeft = LayOut(this.Rect().Rect);
        return
        [
            .. from word in layout.FindLinkedWords()
            group word.Area by word.Link into words
            let lowerLeft = new Vector2(words.Min(word => word.X), words.Min(word => word.Y))
            let upperRight = new Vector2(words.Max(word => word.Right), words.Max(word => word.Top))
            select (words.Key, Rect.Between(upperLeft + lowerLeft, upperLeft + upperRight)),
        ];
    }

    protected internal override void Draw(SKCanvas canvas, Rect rect) => layout.Draw(canvas, LayOut(rect), Color, LipColor);

    protected internal override Rect GetExtent(Rect rect)
    {
        var upperLeft = LayOut(rect);
        var size = Vector2.Max(layout.Measured, rect.Size);
        return new Rect(upperLeft.X, upperLeft.Y - size.Y, size.X, size.Y).Grown(size.X / 2 + Size);
    }

    /// <summary>Gives the upper left corner of the text's area.</summary>
    private Vector2 LayOut(Rect rect)
    {
        layout.Text = Text;
        layout.Size = Size;
        layout.MinSize = MinSize;
        layout.Weight = Weight;
        layout.Alignment = Alignment;
        layout.Wraps = Wraps;
        layout.Width = rect.Width;
        layout.Height = rect.Height;
        var height = layout.Measured.Y;
        return new Vector2(rect.X, rect.Y + VerticalAlignment * (rect.Height - height) + height);
    }
}
