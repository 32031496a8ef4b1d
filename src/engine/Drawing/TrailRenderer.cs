namespace Engine;

/// <summary>The fading way that its object came.</summary>
public sealed class TrailRenderer : Renderer
{
    /// <summary>Seconds after which a point is gone.</summary>
    public float Lifetime { get; set; } = 0.5f;

    public float StartWidth { get; set; } = 0.3f;

    public float EndWidth { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.Clear;

    /// <summary>Off: no new points are added; the old ones fade.</summary>
    public bool Emitting { get; set; } = true;

    public override Rect Bounds => throw new NotImplementedException();

    protected internal override void Draw(in DrawContext context) => throw new NotImplementedException();

    public void Clear() => throw new NotImplementedException();
}
