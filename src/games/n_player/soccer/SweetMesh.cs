namespace Corvane.Norvik.SoccerStars;

/// <summary>A round sweet whose stripes wind from pole to pole.</summary>
internal static class SweetMesh
{
    private const int Belts = 12;
    private const int Slices = 24;
    private const int StripeWidth = 3;

    /// <summary>Degrees by which the stripes turn on their way.</summary>
    private const float Twist = 150;

    public static Mesh Create(float radius)
    {
        var (vertices, colors) = (new List<Vector3>(), new List<Color>());
        for (var belt = 0; belt < Belts; belt++)
        {
            for (var slice = 0; slice < Slices; slice++)
            {
                var (a, b, c, d) = (At(belt, slice), At(belt + 1, slice), At(belt + 1, slice + 1), At(belt, slice + 1));
                vertices.AddRange([a, b, c, a, c, d]);
                var color = slice / StripeWidth % 2 == 0 ? Palette.Leaf.Shade : Color.White;
                colors.AddRange([color, color]);
            }
        }

        return new Mesh(vertices, [.. Enumerable.Range(0, vertices.Count)], colors);

        Vector3 At(int belt, int slice)
        {
            var share = belt / (float)Belts;
            var height = Rotations.Direction(180 * share - 90) * radius;
            var around = Rotations.Direction(slice % Slices * 360f / Slices + Twist * share) * height.X;
            return new Vector3(around.X, height.Y, around.Y);
        }
    }
}
