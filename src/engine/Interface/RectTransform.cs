namespace Engine;

/// <summary>
/// Place of a user-interface element. Its rectangle hangs between two anchors of its parent's, given in
/// shares of the parent's size from the lower left corner.
/// </summary>
public sealed class RectTransform : Transform
{
    private static readonly Vector2 Half = new(0.5f, 0.5f);

    private Vector2 anchorMin = Half;
    private Vector2 anchorMax = Half;
    private Vector2 pivot = Half;
    private Vector2 sizeDelta = new(100, 100);
    private Vector2 size;
    private int sizedAtVersion = -1;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>The pivot's distance from its place between the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => OffsetFromOrigin.AsVector2();
        set => OffsetFromOrigin = new Vector3(value, OffsetFromOrigin.Z);
    }

    /// <summary>Size beyond the distance of the anchors.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    public Vector2 Size
    {
        get
        {
            if (sizedAtVersion == Version) return size;
            size = sizeDelta;
            if (Parent is RectTransform parent) size += parent.Size * (anchorMax - anchorMin);
            sizedAtVersion = Version;
            return size;
        }
    }

    /// <summary>The element's rectangle around its pivot.</summary>
    public Rect Rect
    {
        get
        {
            var corner = -pivot * Size;
            return new Rect(corner.X, corner.Y, Size.X, Size.Y);
        }
    }

    private protected override Vector3 Origin
    {
        get
        {
            if (Parent is not RectTransform parent) return Vector3.Zero;
            var place = anchorMin + (anchorMax - anchorMin) * pivot;
            return new Vector3((place - parent.pivot) * parent.Size, 0);
        }
    }

    /// <summary>From the element's units to the world's, seen from the front.</summary>
    internal Matrix3x2 LocalToPlane
    {
        get
        {
            var matrix = LocalToWorld;
            return new Matrix3x2(matrix.M11, matrix.M12, matrix.M21, matrix.M22, matrix.M41, matrix.M42);
        }
    }

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        corners[0] = ToWorld(new Vector3(rect.X, rect.Y, 0));
        corners[1] = ToWorld(new Vector3(rect.X, rect.Top, 0));
        corners[2] = ToWorld(new Vector3(rect.Right, rect.Top, 0));
        corners[3] = ToWorld(new Vector3(rect.Right, rect.Y, 0));
    }

    public bool ContainsScreenPoint(Vector2 point) => TryScreenToLocal(point, out var local) && Rect.Contains(local);

    /// <summary>The element's point under a screen point; false when it is too thin to have one.</summary>
    public bool TryScreenToLocal(Vector2 point, out Vector2 local) =>
        TryPlaneToLocal(Canvas.Of(this)?.ScreenToPlane(point) ?? point, out local);

    /// <summary>Fills the parent, less these margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SizeDelta = new Vector2(-left - right, -bottom - top);
        AnchoredPosition = new Vector2(left, bottom) + SizeDelta * pivot;
    }

    internal bool TryPlaneToLocal(Vector2 point, out Vector2 local)
    {
        var found = Matrix3x2.Invert(LocalToPlane, out var inverse);
        local = found ? Vector2.Transform(point, inverse) : default;
        return found;
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        MarkStale();
    }
}
