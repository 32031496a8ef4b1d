namespace Engine;

/// <summary>Draws a world canvas in its place among the world's pictures.</summary>
internal sealed class CanvasRenderer : Renderer
{
    public override Rect Bounds
    {
        get
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            this.Rect().GetWorldCorners(corners);
            var (min, max) = (corners[0], corners[0]);
            foreach (var corner in corners)
            {
                min = Vector3.Min(min, corner);
                max = Vector3.Max(max, corner);
            }

            return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        }
    }

    protected internal override void Draw(in DrawContext context)
    {
        if (Get<Canvas>() is not { Running: true, Space: CanvasSpace.World }) return;
        if (!Matrix3x2.Invert(this.Rect().LocalToPlane, out var toLocal)) return;
        context.Enter(Transform.LocalToWorld);
        context.Canvas.Concat(toLocal.ToSkia());
        Painter.Draw(context.Canvas, Transform);
        context.Canvas.Restore();
    }
}
