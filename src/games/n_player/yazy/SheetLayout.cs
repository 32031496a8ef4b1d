namespace Corvane.NPlayers.Yazy;

/// <summary>Where the rows of the sheet lie: side by side in a wide window, else in two columns.</summary>
internal static class SheetLayout
{
    private const int Faces = 6;
    private const float Padding = 14;
    private const float Gap = 6;

    private static readonly Vector2 WideSize = new(1368, 306);
    private static readonly Vector2 UprightSize = new(700, 600);

    public static void Arrange(RectTransform sheet, IReadOnlyList<Row> rows, bool isWide)
    {
        sheet.SizeDelta = isWide ? WideSize : UprightSize;
        if (isWide) Stand(rows);
        else Stack(rows);
    }

    private static void Stand(IReadOnlyList<Row> rows)
    {
        const float faceWidth = 106;
        const float combinationWidth = 128;
        var x = Padding - WideSize.X / 2;
        for (var i = 0; i < rows.Count; i++)
        {
            var width = i < Faces ? faceWidth : combinationWidth;
            rows[i].Arrange(new Rect(x, Padding - WideSize.Y / 2, width, WideSize.Y - 2 * Padding), stands: true, cell: 81);
            x += width + Gap;
        }
    }

    private static void Stack(IReadOnlyList<Row> rows)
    {
        const float facesWidth = 284;
        AddColumn(0, Faces, Padding - UprightSize.X / 2, facesWidth);
        AddColumn(Faces, rows.Count - Faces, Padding + Gap + facesWidth - UprightSize.X / 2, UprightSize.X - 2 * Padding - Gap - facesWidth);

        void AddColumn(int first, int count, float x, float width)
        {
            var height = (UprightSize.Y - 2 * Padding - (count - 1) * Gap) / count;
            for (var i = 0; i < count; i++)
            {
                var y = UprightSize.Y / 2 - Padding - height - i * (height + Gap);
                rows[first + i].Arrange(new Rect(x, y, width, height), stands: false, cell: 100);
            }
        }
    }
}
