namespace Engine;

/// <summary>
/// Place of a user-interface element. Its rectangle hangs between two anchors of its parent's, given in
/// shares of the parent's size from the lower left corner.
/// </summary>
public sealed class RectTransform : Transform
{
    public Vector2 AnchorMin { get; set; } = new(0.5f, 0.5f);

    public Vector2 AnchorMax { get; set; } = new(0.5f, 0.5f);

    public Vector2 Pivot { get; set; } = new(0.5f, 0.5f);

    /// <summary>The pivot's distance from its place between the anchors.</summary>
    public Vector2 AnchoredPosition { get; set; }

    /// <summary>Size beyond the distance of the anchors.</summary>
    public Vector2 SizeDelta { get; set; } = new(100, 100);

    /// <summary>The element's rectangle around its pivot.</summary>
    public Rect Rect => throw new NotImplementedException();

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector3> corners) => throw new NotImplementedException();

    public bool ContainsScreenPoint(Vector2 point) => throw new NotImplementedException();

    public bool TryScreenToLocal(Vector2 point, out Vector2 local) => throw new NotImplementedException();

    /// <summary>Fills the parent, less these margins.</summary>
    public void Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0) => throw new NotImplementedException();
}
