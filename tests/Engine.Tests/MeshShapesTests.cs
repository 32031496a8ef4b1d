public sealed class MeshShapesTests
{
    [Fact]
    public void BodiesAreClosedAndFaceOutwards()
    {
        Vector2[] star = [.. Enumerable.Range(0, 10).Select(i => Rotations.Direction(36 * i) * (i % 2 == 0 ? 1 : 0.5f))];
        (Mesh Body, float Volume)[] bodies =
        [
            (MeshShapes.Box(new Vector3(2, 1, 3), Color.White, 0.1f), 6),
            (MeshShapes.Sphere(1, Color.White), 4 / 3f * MathF.PI),
            (MeshShapes.Cone(1, 2, Color.White), 2 / 3f * MathF.PI),
            (MeshShapes.Cylinder(1, 1, Color.White, 0.2f), MathF.PI),
            (MeshShapes.Ring(1, 0.3f, Color.White), 2 * MathF.PI * MathF.PI * 0.15f * 0.15f),
            (MeshShapes.Extrude(star, 0.4f, Color.White, 0.05f), 0.4f * 1.47f),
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
