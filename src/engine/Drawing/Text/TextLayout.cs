/*
 * Breaks shaped pieces into lines and gives each piece its size and place. The constructor sets
 * pieces from left to right; EndLine then gives those of a finished line their baseline, which
 * depends on the largest of them. Align moves the places sideways by adding to their x, so it has
 * to run once, before carets, links, outlines or text blobs are taken from them. Drawing sets the
 * size of a font that other pieces share, so each place sets it anew.
 */
using SkiaSharp;

namespace Engine;

/// <summary>The places of a text's pieces at one size, from the upper left corner, y down.</summary>
internal sealed class TextLayout
{
    private readonly List<Place> places = [];
    private readonly float spacing;
    private readonly float size;
    private readonly float shrinking;

    /// <param name="shrinking">Factor for lengths that tags give in units.</param>
    public TextLayout(List<TextPiece> pieces, float size, float shrinking, float spacing, float wrapWidth)
    {
        this.size = size;
        this.shrinking = shrinking;
        this.spacing = spacing;
        var (lineStart, x) = (0, 0f);
        for (var i = 0; i < pieces.Count; i++)
        {
            var isWordStart = i == 0 || pieces[i - 1].EndsWord;
            // The whole word is measured before its first piece is placed, as it may span several
            // fonts or styles. A word wider than the line overflows instead of being cut, and the
            // check for earlier places keeps it from leaving an empty line above.
            if (isWordStart && places.Count > lineStart && x + WordWidth(pieces, i) > wrapWidth + 0.01f) EndLine(ref lineStart, ref x);
            var piece = pieces[i];
            var pieceSize = SizeOf(piece);
            places.Add(new Place(piece, pieceSize, x, 0, Line: 0));
            // Spaces at the end count here, so that the next word starts behind them, but not in
            // the line's width.
            x += piece.Width(piece.Glyphs.Length, spacing) * pieceSize;
            if (piece.EndsLine || i == pieces.Count - 1) EndLine(ref lineStart, ref x);
        }
    }

    /// <summary>The widest line, and the height of all lines.</summary>
    public Vector2 Measured { get; private set; }

    public int LineCount => Lines.Count;

    private List<(float Width, float Top, float Height)> Lines { get; } = [];

    /// <summary>Moves the lines to the side, within an area of that width.</summary>
    public void Align(TextAlignment alignment, float areaWidth)
    {
        var share = alignment switch { TextAlignment.Left => 0, TextAlignment.Center => 0.5f, _ => 1 };
        for (var i = 0; i < places.Count; i++)
        {
            // A line of 60 in an area of 100 moves by 20 when centred and by 40 when set to the
            // right.
            places[i] = places[i] with { X = places[i].X + share * (areaWidth - Lines[places[i].Line].Width) };
        }
    }

    /// <summary>The letters of each colour.</summary>
    public List<(Color? Color, SKTextBlob Letters)> Build()
    {
        var built = new List<(Color?, SKTextBlob)>();
        // A blob carries no colour, so each colour needs its own; the null key gathers letters
        // that no tag colours.
        foreach (var group in places.GroupBy(place => place.Piece.Style.Color))
        {
            using var builder = new SKTextBlobBuilder();
            foreach (var place in group) Add(builder, place);
            // Without any glyphs, as for an empty text, the builder returns null.
            if (builder.Build() is { } letters) built.Add((group.Key, letters));
        }

        return built;
    }

    /// <summary>The letters' outlines, for those who don't have the font.</summary>
    public IEnumerable<(Color? Color, SKPath Outline)> Trace()
    {
        foreach (var place in places)
        {
            var font = place.Piece.Face.Font;
            font.Size = place.Size;
            foreach (var (id, point) in FindPoints(place))
            {
                if (font.GetGlyphPath(id) is not { } outline) continue;
                outline.Transform(SKMatrix.CreateTranslation(point.X, point.Y));
                yield return (place.Piece.Style.Color, outline);
            }
        }
    }

    /// <summary>The words of all links, and where they stand, with y up.</summary>
    public IEnumerable<(string Link, Rect Area)> FindLinkedWords()
    {
        foreach (var (piece, pieceSize, x, _, line) in places)
        {
            if (piece.Style.Link is not { } link) continue;
            // The area takes the full height of the line: with a top of 30 and a height of 30, y
            // reaches from -60 to -30.
            var (_, top, height) = Lines[line];
            yield return (link, new Rect(x, -top - height, piece.Width(piece.Glyphs.Length, spacing) * pieceSize, height));
        }
    }

    /// <summary>Where the letter of that index begins in its line.</summary>
    public float CaretAt(int letter)
    {
        // The last piece that starts at or before the letter holds it. If no glyph begins there or
        // later, as at the end of the text or before a line break, the caret stands behind the
        // piece's last glyph. Inside a ligature it moves on to the next glyph.
        var place = places.FindLast(place => place.Piece.Start <= letter) ?? places[0];
        var glyphs = place.Piece.Glyphs;
        var before = Array.FindIndex(glyphs, glyph => place.Piece.Start + glyph.Letter >= letter);
        return place.X + place.Piece.Width(before < 0 ? glyphs.Length : before, spacing) * place.Size;
    }

    private float SizeOf(TextPiece piece) => LengthOf(piece.Style.Size, size);

    /// <summary>
    /// Shares follow the fitted size by themselves, units have to be shrunk: in a text of 40 fitted
    /// to 20, 50% gives 10 and 30 units give 15.
    /// </summary>
    private float LengthOf(TextMeasure measure, float whole) => measure.Of(whole) * (measure.IsShare ? 1 : shrinking);

    private float WordWidth(List<TextPiece> pieces, int first)
    {
        var width = 0f;
        for (var i = first; i < pieces.Count; i++)
        {
            var piece = pieces[i];
            var isLast = piece.EndsWord || i == pieces.Count - 1;
            // Spaces behind the word may hang over the edge without causing a break.
            width += piece.Width(isLast ? piece.InkCount : piece.Glyphs.Length, spacing) * SizeOf(piece);
            if (isLast) break;
        }

        return width;
    }

    /// <summary>Puts the pieces since the last line onto one baseline below it.</summary>
    private void EndLine(ref int start, ref float x)
    {
        var largest = 0f;
        for (var i = start; i < places.Count; i++) largest = MathF.Max(largest, places[i].Size);
        var natural = largest * (Fonts.Ascent + Fonts.Descent);
        // The first piece of a line decides its height for all.
        var height = LengthOf(places[start].Piece.Style.LineHeight, natural);
        var top = Measured.Y;
        // Height beyond the natural one is split evenly above and below. With a largest size of
        // 100, the natural height is 120.995 and the baseline lies 96.875 below the top; at 200%
        // it lies 157.3725 below.
        var baseline = top + (height - natural) / 2 + largest * Fonts.Ascent;
        for (var i = start; i < places.Count; i++)
        {
            // A rise is subtracted because y points down, and its share is of the text's size, not
            // the piece's.
            places[i] = places[i] with { Y = baseline - LengthOf(places[i].Piece.Style.Rise, size), Line = Lines.Count };
        }

        var last = places[^1];
        var width = last.X + last.Piece.Width(last.Piece.InkCount, spacing) * last.Size;
        Lines.Add((width, top, height));
        // The height so far is also the top of the next line.
        Measured = new Vector2(MathF.Max(Measured.X, width), top + height);
        (start, x) = (places.Count, 0);
    }

    private void Add(SKTextBlobBuilder builder, Place place)
    {
        if (place.Piece.Glyphs.Length == 0) return;
        var glyphs = FindPoints(place).ToArray();
        var font = place.Piece.Face.Font;
        font.Size = place.Size;
        builder.AddPositionedRun([.. glyphs.Select(glyph => glyph.Id)], font, [.. glyphs.Select(glyph => glyph.Point)]);
    }

    /// <summary>
    /// Advances with the same spacing after each glyph as the piece's width does, so that the next
    /// piece joins without a gap. Offsets shift a glyph alone, not those behind it.
    /// </summary>
    private IEnumerable<(ushort Id, SKPoint Point)> FindPoints(Place place)
    {
        var x = place.X;
        foreach (var glyph in place.Piece.Glyphs)
        {
            yield return (glyph.Id, new SKPoint(x + glyph.Offset.X * place.Size, place.Y + glyph.Offset.Y * place.Size));
            x += (glyph.Advance + spacing) * place.Size;
        }
    }

    private sealed record Place(TextPiece Piece, float Size, float X, float Y, int Line);
}
