using SkiaSharp;

namespace Engine;

/// <summary>Which areas of a picture have to be painted again, in bands of cells.</summary>
internal sealed class StaleCells
{
    public const int BandHeight = 64;
    private const int CellsPerBand = 64;

    /// <summary>One bit for each cell, the leftmost lowest.</summary>
    private ulong[] bands = [];
    private int cellWidth = 1;
    private int width;
    private int height;

    public void Resize(int width, int height)
    {
        (this.width, this.height) = (width, height);
        cellWidth = (width + CellsPerBand - 1) / CellsPerBand;
        bands = new ulong[(height + BandHeight - 1) / BandHeight];
    }

    public void AddAll() => Array.Fill(bands, ulong.MaxValue);

    public void Add(SKRectI area)
    {
        if (area.IsEmpty) return;
        var (first, last) = (Math.Max(0, area.Left / cellWidth), Math.Min(CellsPerBand - 1, (area.Right - 1) / cellWidth));
        if (last < first) return;
        var cells = (ulong.MaxValue >> (CellsPerBand - 1 - last + first)) << first;
        var end = Math.Min(bands.Length, (area.Bottom + BandHeight - 1) / BandHeight);
        for (var i = Math.Max(0, area.Top / BandHeight); i < end; i++) bands[i] |= cells;
    }

    public int Count()
    {
        var count = 0;
        foreach (var cells in bands) count += BitOperations.PopCount(cells);
        return count;
    }

    /// <summary>Fills a list with the area of each band that has anything to be painted.</summary>
    public void Find(List<SKRectI> areas)
    {
        areas.Clear();
        for (var i = 0; i < bands.Length; i++)
        {
            if (bands[i] == 0) continue;
            var (left, right) = (BitOperations.TrailingZeroCount(bands[i]) * cellWidth, (CellsPerBand - BitOperations.LeadingZeroCount(bands[i])) * cellWidth);
            areas.Add(new SKRectI(left, i * BandHeight, Math.Min(right, width), Math.Min((i + 1) * BandHeight, height)));
        }
    }

    /// <summary>Takes the next connected part of a band, in pixels from left to right.</summary>
    public bool TryTake(int band, out (int Left, int Right) part)
    {
        var cells = bands[band];
        part = default;
        if (cells == 0) return false;
        var first = BitOperations.TrailingZeroCount(cells);
        var length = BitOperations.TrailingZeroCount(~(cells >> first));
        var end = first + length;
        bands[band] = end >= CellsPerBand ? 0 : cells & (ulong.MaxValue << end);
        part = (first * cellWidth, end * cellWidth);
        return true;
    }
}
