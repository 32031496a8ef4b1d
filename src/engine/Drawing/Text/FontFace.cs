/*
 * Pairs a Skia font for drawing with a HarfBuzz font for shaping, both reading the tables of one
 * typeface. Shape returns glyph ids with distances as shares of the em, so callers multiply them
 * by the size they draw at. The Skia font is shared by all who use the face, and its size holds
 * only until the next of them sets it.
 */
using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Engine;

/// <summary>One weight of a font: which letters it has, and how they stand beside each other.</summary>
internal sealed class FontFace
{
    private readonly SKTypeface typeface;
    private readonly Font shaper;
    private readonly float unitsPerEm;

    public FontFace(SKTypeface typeface)
    {
        this.typeface = typeface;
        unitsPerEm = typeface.UnitsPerEm;
        Font = new SKFont(typeface) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };
        shaper = new Font(new Face(ReadTable) { UnitsPerEm = typeface.UnitsPerEm });
        // At this scale HarfBuzz answers in font units: with 2048 units per em, an advance of 1024
        // becomes 0.5 in Shape.
        shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
    }

    /// <summary>To be set to a size before each use.</summary>
    public SKFont Font { get; }

    public bool Has(int codePoint) => Font.ContainsGlyph(codePoint);

    /// <summary>The letters' glyphs in a font of size 1.</summary>
    public Glyph[] Shape(ReadOnlySpan<char> text)
    {
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        var glyphs = new Glyph[infos.Length];
        for (var i = 0; i < glyphs.Length; i++)
        {
            // HarfBuzz counts y upwards, a glyph's offset downwards.
            var offset = new Vector2(positions[i].XOffset, -positions[i].YOffset) / unitsPerEm;
            glyphs[i] = new Glyph((ushort)infos[i].Codepoint, (int)infos[i].Cluster, positions[i].XAdvance / unitsPerEm, offset);
        }

        return glyphs;
    }

    private Blob? ReadTable(Face face, Tag tag)
    {
        var table = typeface.GetTableSize(tag) > 0 ? typeface.GetTableData(tag) : [];
        if (table.Length == 0) return null;
        // HarfBuzz reads the table after this method has returned, so it gets unmanaged memory,
        // which the blob's callback frees.
        var copy = Marshal.AllocCoTaskMem(table.Length);
        Marshal.Copy(table, 0, copy, table.Length);
        return new Blob(copy, table.Length, MemoryMode.ReadOnly, () => Marshal.FreeCoTaskMem(copy));
    }
}
