namespace Engine;

/// <summary>A line through points, with round ends.</summary>
public sealed class LineRenderer : Renderer
{
    public List<Vector3> Points { get; } = [];

    /// <summary>The points are in world space, else in the object's.</summary>
    public bool UsesWorldSpace { get; set; } = true;

    public float StartWidth { get; set; } = 0.1f;

    public float EndWidth { get; set; } = 0.1f;

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White;

    public bool Closed { get; set; }

    public override Rect Bounds => throw new NotImplementedException();

    protected internal override void Draw(in DrawContext context) => throw new NotImplementedException();

    /// <summary>Replaces all points.</summary>
    public void SetPoints(params ReadOnlySpan<Vector3> points) => throw new NotImplementedException();
}
