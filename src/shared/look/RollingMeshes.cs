public static class RollingMeshes
{
    /// <summary>What is seen of a ball: a mesh that rolls as the ball moves.</summary>
    public static Transform AddRollingMesh(this SceneObject ball, Mesh mesh, float radius, int order)
    {
        var look = new SceneObject("Mesh", ball);
        look.Add<MeshRenderer>(renderer =>
        {
            renderer.Mesh = mesh;
            renderer.SortingOrder = order;
        });
        look.Add<Rolling>(rolling => rolling.Radius = radius);
        return look.Transform;
    }
}
