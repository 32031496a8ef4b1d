namespace Engine;

/// <summary>Shows a <see cref="Engine.Mesh"/>. Those of the same layer and order hide each other by their distance.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set => Set(ref field, value); }

    /// <summary>
    /// The ground on which the body's flat shadow falls; no shadow without it. Draw the ground itself at a lower layer or order.
    /// </summary>
    public Plane? Ground { get; set => Set(ref field, value); }

    public Color ShadowColor { get; set => Set(ref field, value); } = Color.Black.WithAlpha(0.15f);

    public override Rect Bounds
    {
        get
        {
            if (Mesh is null) return Rect.Around(Transform.Position2D, Vector2.Zero);
            var toWorld = Transform.LocalToWorld;
            var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
            foreach (var vertex in Mesh.Points)
            {
                var place = Vector3.Transform(vertex, toWorld);
                min = Vector2.Min(min, place.AsVector2());
                max = Vector2.Max(max, place.AsVector2());
            }

            return Rect.Between(min, max);
        }
    }

    protected internal override void Draw(in DrawContext context) => MeshPainter.Add(context, this);
}
