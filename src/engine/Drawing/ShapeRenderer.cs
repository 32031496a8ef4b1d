using SkiaSharp;

namespace Engine;

/// <summary>A picture that must be computed. Derive it and draw in local units, y up.</summary>
public abstract class ShapeRenderer : Renderer
{
    /// <summary>Draws with the given opacity and tint already on the paint's colour filter, if any.</summary>
    protected internal abstract void Draw(SKCanvas canvas);
}
