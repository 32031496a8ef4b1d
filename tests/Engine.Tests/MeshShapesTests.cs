public sealed class MeshShapesTests
{
    [Fact]
    public void BodiesAreClosedAndFaceOutwards()
    {
        (Mesh Body, float Volume)[] bodies =
        [
            (MeshShapes.Box(new Vector3(2, 1, 3), Color.White, 0.1f), 6),
            (MeshShapes.Sphere(1, Color.White), 4 / 3f * MathF.PI),
            (MeshShapes.Lathe([new(0, -1), new(1, -1), new(0, 1)], Color.White), 2 / 3f * MathF.PI),
        ];
        // Round edges take a little away.
        Assert.All(bodies, item => Assert.InRange(Volume(item.Body) / item.Volume, 0.93f, 1.001f));
    }

    /// <summary>Sum of the pyramids from the origin to each triangle: only right when there is no hole and none is turned round.</summary>
    private static float Volume(Mesh mesh)
    {
        var volume = 0f;
        for (var i = 0; i < mesh.Triangles.Count; i += 3)
        {
            var (a, b, c) = (mesh.Vertices[mesh.Triangles[i]], mesh.Vertices[mesh.Triangles[i + 1]], mesh.Vertices[mesh.Triangles[i + 2]]);
            volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
        }

        return volume;
    }
}
