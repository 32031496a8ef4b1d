/*
 * Builds the birds' meshes: one outline, turned around the upright axis, gives the body and its
 * solid's corners, while eyes and beak are joined from flat sheets and a few triangles. The face
 * meshes are made once and shared. Goose swaps the open one for the closed one and turns the
 * face's -z side to the viewer, so a smaller z lies farther in front. Static initializers run from
 * top to bottom, so Profile must stay above Pin and Hull, which read it.
 */
namespace Corvane.Lumira.Bowling;

/// <summary>The body of a bird and its faces. Those look at the viewer around the middle of its head.</summary>
internal static class GooseShape
{
    public const float HeadHeight = 1.04f;

    private const float EyeDistance = 0.094f;
    private const float EyeDepth = -0.215f;
    private const int DiscCorners = 12;

    /// <summary>Radius and height, from the foot to the top.</summary>
    private static readonly Vector2[] Profile =
    [
        new(0, 0),
        new(0.16f, 0),
        new(0.215f, 0.13f),
        new(0.25f, 0.3f),
        new(0.25f, 0.45f),
        new(0.215f, 0.6f),
        new(0.155f, 0.76f),
        new(0.155f, 0.84f),
        new(0.19f, 0.98f),
        new(0.185f, 1.12f),
        new(0.12f, 1.22f),
        new(0, 1.25f),
    ];

    /// <summary>A goose that stands on the lane, and wears neither side's colour.</summary>
    public static Mesh Pin { get; } = InScarf(Palette.Lagoon.Base);

    /// <summary>Corners of the pin's solid, which has no dents.</summary>
    public static IReadOnlyList<Vector3> Hull { get; } =
        [.. Profile.SelectMany(point => Enumerable.Range(0, 12).Select(i => Around(point, i * 30))).Distinct()];

    public static Mesh OpenFace { get; } = Mesh.Join(Beak(), Pair(Disc(new Vector2(0.092f, 0.108f), Color.White)));

    /// <summary>
    /// Each layer has its own depth, so none coincides with the white behind it. Shifted 0.03
    /// sideways by Goose, a pupil reaches 0.056 + 0.03 = 0.086, still within the white's 0.092.
    /// </summary>
    public static Mesh Pupils { get; } = Mesh.Join(
        Pair(Disc(new Vector2(0.056f, 0.064f), Palette.Ink).Moved(0, 0, -0.014f)),
        Pair(Disc(new Vector2(0.019f, 0.019f), Color.White).Moved(-0.02f, 0.026f, -0.021f)));

    /// <summary>Squeezed shut: > &lt;</summary>
    public static Mesh ClosedFace { get; } = Mesh.Join(
        Beak(),
        Squeezed().Moved(-EyeDistance, 0, EyeDepth),
        Squeezed().Moved(Matrix4x4.CreateRotationZ(MathF.PI)).Moved(EyeDistance, 0, EyeDepth));

    /// <summary>An upright sheet that is seen from the front only.</summary>
    public static Mesh Disc(Vector2 radius, Color color) =>
        Flat([.. Enumerable.Range(0, DiscCorners).Select(i => radius * Rotations.Direction(-i * 360f / DiscCorners))], color);

    /// <summary>
    /// A band takes the colour of its upper point: only 0.76 and 0.84 pass, so the scarf reaches
    /// from 0.6 to 0.84.
    /// </summary>
    public static Mesh InScarf(Color scarf) => MeshShapes.Lathe(
        Profile,
        [.. Profile.Skip(1).Select(point => point.Y is > 0.6f and < 0.85f ? scarf : Palette.Shell.Base)],
        steps: 2,
        slices: 24);

    /// <summary>
    /// At radius 0 every angle gives the same point, so Distinct leaves Hull one corner each for
    /// foot and top.
    /// </summary>
    private static Vector3 Around(Vector2 point, float angle)
    {
        var direction = Rotations.Direction(angle);
        return new Vector3(point.X * direction.X, point.Y, point.X * direction.Y);
    }

    private static Mesh Pair(Mesh eye) =>
        Mesh.Join(eye.Moved(-EyeDistance, 0, EyeDepth), eye.Moved(EyeDistance, 0, EyeDepth));

    private static Mesh Beak()
    {
        Vector3 tip = new(0, -0.29f, -0.32f);
        Vector3 left = new(-0.09f, -0.11f, -0.2f);
        Vector3 right = new(0.09f, -0.11f, -0.2f);
        Vector3 top = new(0, -0.08f, -0.24f);
        Vector3 bottom = new(0, -0.19f, -0.12f);
        // One colour for each triangle; the back stays open.
        return new Mesh(
            [tip, left, top, right, bottom], [1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 1, 0], [.. Enumerable.Repeat(Palette.Tangerine.Base, 4)]);
    }

    /// <summary>
    /// The bars meet at the right, as in "&gt;". ClosedFace gets "&lt;" by a half turn, which keeps
    /// the corners clockwise where mirroring would reverse them.
    /// </summary>
    private static Mesh Squeezed() => Mesh.Join(
        Bar(new Vector2(-0.06f, 0.06f), new Vector2(0.06f, 0)), Bar(new Vector2(0.06f, 0), new Vector2(-0.06f, -0.06f)));

    private static Mesh Bar(Vector2 from, Vector2 to)
    {
        // Half the bar's thickness, also added at both ends so that two bars overlap where they
        // meet. The ends must differ, or there is no direction to normalize.
        var along = Vector2.Normalize(to - from) * 0.02f;
        var across = new Vector2(-along.Y, along.X);
        return Flat([from - along + across, to + along + across, to + along - across, from - along - across], Palette.Ink);
    }

    /// <param name="outline">Runs clockwise.</param>
    private static Mesh Flat(Vector2[] outline, Color color) => new(
        [.. outline.Select(corner => new Vector3(corner, 0))],
        [.. Enumerable.Range(2, outline.Length - 2).SelectMany(i => (int[])[0, i - 1, i])],
        [.. Enumerable.Repeat(color, outline.Length - 2)]);
}
