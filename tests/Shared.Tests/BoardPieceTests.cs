using System.Collections;

public sealed class BoardPieceTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject root = new("game");

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    public void ADieLandsWhereItLayWithItsValueTowardsTheViewer(int value)
    {
        var die = root.AddDie(1, order: 0);
        die.Invite();
        world.Play(0.1f);
        die.Run(die.Roll(value, 0.5f));
        world.Play(0.25f);
        Assert.True(die.Transform.Position.Z < -1);
        world.Play(1);
        Assert.Equal((Vector3.Zero, value), (die.Transform.Position, die.Value));
        Assert.Equal(value, CountPipsInFront(die));
    }

    [Fact]
    public void APieceHopsFromPlaceToPlaceAndItsShadowStaysOnTheGround()
    {
        var piece = new SceneObject("piece", root).Add<Hopper>(hopper => hopper.Look = new SceneObject("look", hopper.Owner));
        Vector3[] way = [new(1, 0, 0), new(1, -2, 0)];
        var landings = new List<Vector3>();
        TarselTween.Salta(piece.Look, Vector3.UnitY, 1);
        world.Play(0.1f);
        piece.Run(Walk());
        world.Play(0.1f);
        Assert.Equal(0, piece.Transform.Position.Y);
        Assert.InRange(piece.Look.Transform.Position.Y, 0.25f, 0.3f);
        world.Play(0.5f);
        Assert.Equal(way, landings);
        Assert.Equal(way[1], piece.Look.Transform.Position);

        IEnumerator Walk()
        {
            foreach (var place in way)
            {
                yield return piece.HopTo(place, 0.2f, height: 0.3f);
                landings.Add(piece.Transform.Position);
            }
        }
    }

    private static int CountPipsInFront(Die die)
    {
        var mesh = die.Get<MeshRenderer>()!.Mesh!.Moved(Matrix4x4.CreateFromQuaternion(die.Transform.Rotation));
        var pips = new HashSet<int>();
        for (var i = 0; i < mesh.TriangleColors.Count; i++)
        {
            var corners = Enumerable.Range(3 * i, 3).Select(corner => mesh.Vertices[mesh.Triangles[corner]]).ToArray();
            var facing = Vector3.Normalize(Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]));
            // All triangles of a pip start at the same corner.
            if (mesh.TriangleColors[i] != mesh.TriangleColors[0] && facing.Z < -0.99f) pips.Add(mesh.Triangles[3 * i]);
        }

        return pips.Count;
    }
}
