namespace Engine;

public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    public override Rect Bounds => throw new NotImplementedException();

    protected internal override void Draw(in DrawContext context) => throw new NotImplementedException();
}
