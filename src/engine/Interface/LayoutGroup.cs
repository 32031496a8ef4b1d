namespace Engine;

/// <summary>
/// Places the active children of its object in rows, from the upper left. It does so before each drawing in which
/// something changed.
/// </summary>
public sealed class LayoutGroup : Component
{
    private const int MaxRounds = 4;
    private const float Tolerance = 0.5f;

    private static readonly List<LayoutGroup> All = [];

    /// <summary>Children side by side in a row; 1 makes a column, 0 takes as many as fit into its own width.</summary>
    public int Columns { get; set; } = 1;

    public Vector2 Spacing { get; set; }

    public (float Left, float Bottom, float Right, float Top) Padding { get; set; }

    /// <summary>Size given to every child; 0 keeps the child's own.</summary>
    public Vector2 CellSize { get; set; }

    /// <summary>Makes its own rectangle as high as the rows.</summary>
    public bool FitsHeight { get; set; } = true;

    /// <summary>Makes its own rectangle as wide as the longest row.</summary>
    public bool FitsWidth { get; set; }

    /// <summary>Places the children now. True when its own size changed by it.</summary>
    public bool Arrange()
    {
        var group = this.Rect();
        var (x, y, rowHeight, width, inRow) = (Padding.Left, Padding.Top, 0f, 0f, 0);
        for (var i = 0; i < group.Children.Count; i++)
        {
            if (group.Children[i] is not RectTransform { Owner.Active: true } child) continue;
            var size = new Vector2(CellSize.X > 0 ? CellSize.X : child.Size.X, CellSize.Y > 0 ? CellSize.Y : child.Size.Y);
            var isFull = Columns > 0 ? inRow == Columns : inRow > 0 && x + size.X > group.Size.X - Padding.Right + Tolerance;
            if (isFull)
            {
                y += rowHeight + Spacing.Y;
                (x, rowHeight, inRow) = (Padding.Left, 0, 0);
            }

            Place(child, new Vector2(x, y), size);
            width = MathF.Max(width, x + size.X);
            rowHeight = MathF.Max(rowHeight, size.Y);
            x += size.X + Spacing.X;
            inRow++;
        }

        var fitted = new Vector2(
            FitsWidth ? width + Padding.Right : group.Size.X,
            FitsHeight ? y + rowHeight + Padding.Bottom : group.Size.Y);
        if (Vector2.DistanceSquared(fitted, group.Size) < 0.001f) return false;
        group.SizeDelta += fitted - group.Size;
        return true;
    }

    /// <summary>A group inside another one may change the size that the outer one has to reckon with.</summary>
    internal static void ArrangeAll()
    {
        var changed = true;
        for (var round = 0; changed && round < MaxRounds; round++)
        {
            changed = false;
            for (var i = All.Count - 1; i >= 0; i--) changed |= All[i].Arrange();
        }
    }

    protected internal override void OnEnabled() => All.Add(this);

    protected internal override void OnDisabled() => All.Remove(this);

    private static void Place(RectTransform child, Vector2 upperLeft, Vector2 size)
    {
        child.AnchorMin = child.AnchorMax = Vector2.UnitY;
        child.SizeDelta = size;
        child.AnchoredPosition = new Vector2(upperLeft.X + child.Pivot.X * size.X, (child.Pivot.Y - 1) * size.Y - upperLeft.Y);
    }
}
