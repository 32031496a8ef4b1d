public sealed class DiceMeshTests
{
    [Theory]
    [InlineData(1, 0, 180, 0)]
    [InlineData(2, 0, 270, 0)]
    [InlineData(3, 270, 0, 0)]
    [InlineData(4, 90, 0, 0)]
    [InlineData(5, 0, 90, 0)]
    [InlineData(6, 0, 0, 0)]
    public void ADieShowsAsManyPipsAsTheFaceTurnedToTheViewerIsWorth(int value, float x, float y, float z)
    {
        var die = DiceMesh.Create().Moved(Matrix4x4.CreateFromQuaternion(Rotations.FromAngles(x, y, z)));
        var seen = new HashSet<int>();
        for (var i = 0; i < die.TriangleColors.Count; i++)
        {
            var corners = Enumerable.Range(3 * i, 3).Select(corner => die.Vertices[die.Triangles[corner]]).ToArray();
            var facing = Vector3.Normalize(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]));
            // All triangles of a pip start at the same corner.
            if (die.TriangleColors[i] != die.TriangleColors[0] && facing.Z < -0.99f) seen.Add(die.Triangles[3 * i]);
        }

        Assert.Equal(value, seen.Count);
    }
}
