namespace Engine;

/// <summary>
/// Root of a user interface, on an object made with <see cref="UiObject.Create"/>. A screen canvas takes its place
/// by itself: one unit is a pixel of the playfield. A canvas below another one is a part of it.
/// </summary>
public sealed class Canvas : Component
{
    private CanvasRenderer? worldRenderer;

    public CanvasSpace Space
    {
        get;
        set
        {
            field = value;
            Reorder();
        }
    }

    /// <summary>Higher canvases cover lower ones; a world canvas is sorted among the world's renderers by it.</summary>
    public int Order
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Reorder();
        }
    }

    /// <summary>
    /// A screen canvas that is measured by the window, whatever the playfield does in it: it reads upright, its middle is the
    /// window's, and <see cref="Screen.Size"/> fits in.
    /// </summary>
    public bool BelongsToWindow { get; set; }

    /// <summary>A screen canvas as large as the window, not the playfield.</summary>
    public bool FillsWindow { get; set; }

    /// <summary>Playfield pixels a canvas unit.</summary>
    public float ScaleFactor => BelongsToWindow ? Screen.WindowUnit / Screen.Fit.Scale : 1;

    /// <summary>The running canvases, in the order in which they cover each other.</summary>
    internal static List<Canvas> All { get; } = [];

    /// <summary>The outermost canvas that an element belongs to.</summary>
    internal static Canvas? Of(Transform element)
    {
        Canvas? found = null;
        for (var at = element; at is not null; at = at.Parent) found = at.Owner.Get<Canvas>() ?? found;
        return found;
    }

    /// <summary>The point of the plane in which the canvas lies under a screen point.</summary>
    internal Vector2 ScreenToPlane(Vector2 point)
    {
        if (Space == CanvasSpace.Screen || Camera.Under(point, Owner.Layer) is not { } camera) return point;
        var (ray, forward) = (camera.ScreenRay(point), Transform.Forward);
        var approach = Vector3.Dot(ray.Direction, forward);
        var world = approach == 0 ? ray.Origin : ray.At(Vector3.Dot(Transform.Position - ray.Origin, forward) / approach);
        return world.AsVector2();
    }

    /// <summary>Follows changes of the canvas and of what is above it.</summary>
    internal void Place()
    {
        if (Space == CanvasSpace.World)
        {
            worldRenderer ??= Owner.Add<CanvasRenderer>();
            if (worldRenderer.SortingOrder != Order) worldRenderer.SortingOrder = Order;
            return;
        }

        var rect = this.Rect();
        var (window, scale) = (Screen.Window, ScaleFactor);
        var area = FillsWindow ? window : new Rect(0, 0, Screen.Width, Screen.Height);
        var isLaidDown = BelongsToWindow && Screen.IsLying;
        if (BelongsToWindow)
        {
            var size = FillsWindow ? (isLaidDown ? new Vector2(window.Height, window.Width) : window.Size) / scale : Screen.Size;
            rect.SizeDelta = size;
            area = Rect.Around(window.Center, (isLaidDown ? new Vector2(size.Y, size.X) : size) * scale);
        }
        else
        {
            rect.SizeDelta = area.Size;
        }

        rect.Position = new Vector3(area.Min + rect.Pivot * area.Size, 0);
        rect.LocalAngle = isLaidDown ? 90 : 0;
        rect.LocalScale = new Vector3(scale);
    }

    protected internal override void OnEnabled()
    {
        Reorder();
        Place();
    }

    protected internal override void OnDisabled() => All.Remove(this);

    private void Reorder()
    {
        if (!Running || Transform is not RectTransform || Of(Transform) != this) return;
        All.Remove(this);
        var index = All.Count;
        while (index > 0 && All[index - 1].Covers(this)) index--;
        All.Insert(index, this);
        Display.Invalidate();
    }

    private bool Covers(Canvas other) =>
        Space == other.Space ? Order > other.Order : Space == CanvasSpace.Screen;
}
