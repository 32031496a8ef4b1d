namespace Engine;

/// <summary>Places the active children of its object in rows, from the upper left.</summary>
public sealed class LayoutGroup : Component
{
    /// <summary>Children side by side in a row; 1 makes a column.</summary>
    public int Columns { get; set; } = 1;

    public Vector2 Spacing { get; set; }

    public (float Left, float Bottom, float Right, float Top) Padding { get; set; }

    /// <summary>Size given to every child; 0 keeps the child's own.</summary>
    public Vector2 CellSize { get; set; }

    /// <summary>Makes its own rectangle as high as the rows.</summary>
    public bool FitsHeight { get; set; } = true;
}
