using SkiaSharp;

namespace Engine;

/// <summary>
/// A text with tags, laid out in lines. It is laid out anew only after one of its values changed, so that a
/// text that stays the same costs nothing. Tags: b, color=#RRGGBB, size=N or N%, link="id", line-height=N%, voffset=N.
/// </summary>
public sealed class RichText
{
    /// <summary>From this size up, letters stand closer together.</summary>
    private const float TitleSize = 50;
    private const float TitleSpacing = -0.03f;

    /// <summary>How far the lip lies below the letters, in shares of the size.</summary>
    private const float LipOffset = 1 / 12f;

    /// <summary>Width of a rim, in the same shares.</summary>
    private const float RimWidth = 0.11f;

    private const int FittingSteps = 7;

    private static readonly SKPaint Paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    private List<TextPiece>? pieces;
    private TextLayout? layout;
    private List<(Color? Color, SKTextBlob Letters)> letters = [];
    private float fittedSize;

    public string Text { get; set => SetLetters(ref field, value); } = "";

    /// <summary>Off: the text is shown as it is, whatever it looks like.</summary>
    public bool HasTags { get; set => SetLetters(ref field, value); } = true;

    public FontWeight Weight { get; set => SetLetters(ref field, value); } = FontWeight.SemiBold;

    /// <summary>Height of the letters' box.</summary>
    public float Size { get; set => Set(ref field, value); } = 24;

    /// <summary>Shrinks down to this size to fit <see cref="Width"/> and <see cref="Height"/>; 0 keeps the size.</summary>
    public float MinSize { get; set => Set(ref field, value); }

    public TextAlignment Alignment { get; set => Set(ref field, value); } = TextAlignment.Center;

    /// <summary>Width in which the lines are aligned, and wrapped when <see cref="Wraps"/> is on; infinite for none.</summary>
    public float Width { get; set => Set(ref field, value); } = float.PositiveInfinity;

    /// <summary>Height to fit when the text may shrink.</summary>
    public float Height { get; set => Set(ref field, value); } = float.PositiveInfinity;

    public bool Wraps { get; set => Set(ref field, value); } = true;

    /// <summary>Space added between letters, in shares of the size. Titles are a little tighter by themselves.</summary>
    public float LetterSpacing { get; set => Set(ref field, value); }

    /// <summary>What the lines take: the widest line, and all lines' heights together.</summary>
    public Vector2 Measured => LayOut().Measured;

    /// <summary>
    /// Draws the lines downwards from the upper left corner of their area, on a canvas with y up. The colour
    /// holds where no tag sets another; the lip is a copy of the text below it.
    /// </summary>
    /// <param name="hasRim">The lip's colour surrounds the letters, which can be read on anything then.</param>
    public void Draw(SKCanvas canvas, Vector2 upperLeft, Color color, Color? lipColor = null, bool hasRim = false)
    {
        LayOut();
        canvas.Save();
        canvas.Translate(upperLeft.X, upperLeft.Y);
        canvas.Scale(1, -1);
        if (lipColor is { } lip)
        {
            if (hasRim) (Paint.Style, Paint.StrokeWidth) = (SKPaintStyle.StrokeAndFill, 2 * RimWidth * fittedSize);
            canvas.Translate(0, fittedSize * LipOffset);
            DrawLetters(canvas, lip.WithAlpha(lip.A * color.A), hasOwnColors: false);
            canvas.Translate(0, -fittedSize * LipOffset);
            if (hasRim) DrawLetters(canvas, lip.WithAlpha(lip.A * color.A), hasOwnColors: false);
            Paint.Style = SKPaintStyle.Fill;
        }

        DrawLetters(canvas, color, hasOwnColors: true);
        canvas.Restore();
    }

    /// <summary>The words of all links, each with its place from the upper left corner, y up (so y is negative inside).</summary>
    public IEnumerable<(string Link, Rect Area)> FindLinkedWords() => LayOut().FindLinkedWords();

    /// <summary>The id of the link at a point, as seen from the same corner.</summary>
    public string? LinkAt(Vector2 point) => FindLinkedWords().FirstOrDefault(word => word.Area.Contains(point)).Link;

    /// <summary>Distance from the start of its line to the letter of that index in a text without tags, to place a caret.</summary>
    public float CaretAt(int index) => LayOut().CaretAt(index);

    /// <summary>The fonts on this machine have all these letters.</summary>
    public static bool CanShow(string text) => text.EnumerateRunes().All(letter => Fonts.Get(FontWeight.SemiBold, letter).Has(letter.Value));

    private void DrawLetters(SKCanvas canvas, Color color, bool hasOwnColors)
    {
        if (FilmCamera.Runs)
        {
            foreach (var (own, outline) in layout!.Trace()) canvas.DrawPath(outline, PaintOf(own));
            return;
        }

        foreach (var (own, part) in letters) canvas.DrawText(part, 0, 0, PaintOf(own));

        SKPaint PaintOf(Color? own)
        {
            Paint.ColorF = (hasOwnColors && own is { } tagged ? tagged.WithAlpha(tagged.A * color.A) : color).ToSkia();
            return Paint;
        }
    }

    private TextLayout LayOut()
    {
        if (layout is not null) return layout;
        pieces ??= TextPiece.Cut(Text, HasTags, Weight);
        layout = LayOut(Size);
        if (MinSize > 0 && !Fits(layout)) layout = Shrink();
        if (Wraps && Alignment == TextAlignment.Center) layout = Balance(layout);
        layout.Align(Alignment, float.IsFinite(Width) ? Width : layout.Measured.X);
        foreach (var (_, part) in letters) part.Dispose();
        letters = layout.Build();
        return layout;
    }

    private TextLayout LayOut(float size) => LayOut(size, Wraps ? Width : float.PositiveInfinity);

    private TextLayout LayOut(float size, float wrapWidth)
    {
        fittedSize = size;
        var spacing = LetterSpacing + (size >= TitleSize ? TitleSpacing : 0);
        return new TextLayout(pieces!, size, size / Size, spacing, wrapWidth);
    }

    private bool Fits(TextLayout candidate) => candidate.Measured.X <= Width + 0.01f && candidate.Measured.Y <= Height + 0.01f;

    /// <summary>Searches the largest size that fits.</summary>
    private TextLayout Shrink()
    {
        var (fitting, tooLarge) = (MinSize, Size);
        for (var i = 0; i < FittingSteps; i++)
        {
            var middle = (fitting + tooLarge) / 2;
            if (Fits(LayOut(middle))) fitting = middle;
            else tooLarge = middle;
        }

        return LayOut(fitting);
    }

    /// <summary>Makes the lines about equally long without adding any, so that no word is left alone below the others.</summary>
    private TextLayout Balance(TextLayout wrapped)
    {
        if (wrapped.LineCount <= 1) return wrapped;
        var (tooNarrow, width) = (0f, wrapped.Measured.X);
        for (var i = 0; i < FittingSteps; i++)
        {
            var middle = (tooNarrow + width) / 2;
            var candidate = LayOut(fittedSize, middle);
            if (candidate.LineCount == wrapped.LineCount) (width, wrapped) = (middle, candidate);
            else tooNarrow = middle;
        }

        return wrapped;
    }

    private void SetLetters<T>(ref T field, T value)
    {
        if (Set(ref field, value)) pieces = null;
    }

    private bool Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        field = value;
        layout = null;
        return true;
    }
}
