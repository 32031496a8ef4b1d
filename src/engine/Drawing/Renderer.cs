namespace Engine;

/// <summary>Something to be seen in the world. Drawn by sorting layer, then order, then depth, then age.</summary>
public abstract class Renderer : Component
{
    private Color color = Color.White;
    private int sortingLayer;
    private int sortingOrder;

    /// <summary>Tints the picture.</summary>
    public Color Color
    {
        get => color;
        set
        {
            if (color == value) return;
            color = value;
            Display.Invalidate();
        }
    }

    /// <summary>Higher layers are drawn over lower ones, whatever the order inside them.</summary>
    public int SortingLayer
    {
        get => sortingLayer;
        set
        {
            sortingLayer = value;
            Display.Invalidate();
        }
    }

    public int SortingOrder
    {
        get => sortingOrder;
        set
        {
            sortingOrder = value;
            Display.Invalidate();
        }
    }

    /// <summary>The world rectangle around the picture.</summary>
    public abstract Rect Bounds { get; }

    protected internal abstract void Draw(in DrawContext context);
}
