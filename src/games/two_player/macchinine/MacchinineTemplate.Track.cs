namespace Corvane.Lumira.Macchinina;

/// <content>The road around the hat: what holds the snails on it, and the lines that they cross.</content>
internal static partial class MacchinineTemplate
{
    private const int LapMarks = 5;
    private const int RouteMarks = 20;
    private const int OutlineSteps = 30;

    /// <summary>How far from the edge a snail must be for its foot to miss the seam.</summary>
    private const float SeamReach = 0.42f;

    /// <summary>The outlines of what the pictures show, counter-clockwise.</summary>
    private static readonly SplinePath Edge = Ring(
        new(2.61f, 0.07f), new(2.28f, 1.02f), new(1.31f, 1.7f), new(0, 1.93f), new(-1.29f, 1.67f), new(-2.24f, 1),
        new(-2.61f, 0.07f), new(-2.28f, -0.88f), new(-1.31f, -1.56f), new(0, -1.79f), new(1.29f, -1.53f), new(2.24f, -0.86f));

    private static readonly SplinePath Crown = Ring(
        new(1.22f, 0.15f), new(1.06f, 0.58f), new(0.61f, 0.84f), new(0, 0.93f), new(-0.61f, 0.84f), new(-1.06f, 0.58f),
        new(-1.22f, 0.15f), new(-1.06f, -0.45f), new(-0.61f, -0.77f), new(0, -0.89f), new(0.61f, -0.77f), new(1.06f, -0.45f));

    /// <summary>It begins at the finish, and leads past the roses and the hands.</summary>
    private static readonly SplinePath Way = Ring(
        new(0, -1.34f), new(0.75f, -1.2f), new(1.32f, -0.75f), new(1.6f, -0.1f), new(1.55f, 0.55f), new(1.05f, 1.15f), new(0.3f, 1.55f),
        new(-0.5f, 1.58f), new(-1.35f, 1.3f), new(-1.9f, 0.8f), new(-1.88f, 0.2f), new(-1.56f, -0.35f), new(-1.2f, -0.85f), new(-0.65f, -1.2f));

    private static PistaMacchinine AddTrack(SceneObject root)
    {
        var track = new SceneObject("Track", root);
        AddOutline(track, Edge).IsHollow = true;
        AddOutline(track, Crown).IsHollow = true;
        var road = AddOutline(track, Edge, SeamReach);
        road.IsTrigger = true;
        road.Owner.Tag = "Porta";
        for (var i = 0; i < LapMarks; i++) AddLine(track, (float)i / LapMarks).Add<CheckpointMacchinina>().numeroCheckPoint = i;
        for (var i = 0; i < RouteMarks; i++) AddLine(track, (float)i / RouteMarks).Add<WaypointMacchinina>().numeroWaypoint = i;
        return track.Add<PistaMacchinine>(pista => pista.Way = Way);
    }

    private static SplinePath Ring(params Vector2[] points) => new(points.Select(static point => point.ToVector3()), closed: true);

    private static PolygonCollider2D AddOutline(SceneObject track, SplinePath path, float inwards = 0) =>
        new SceneObject("Outline", track).Add<PolygonCollider2D>(shape =>
        {
            shape.Outlines = [[.. Enumerable.Range(0, OutlineSteps).Select(i => path.Beside((float)i / OutlineSteps, inwards).ToVector2())]];
            shape.Material = new Material2D(friction: 0.05f, bounce: 0.4f);
        });

    /// <summary>From the crown to the edge, so that nobody gets past it.</summary>
    private static SceneObject AddLine(SceneObject track, float share)
    {
        var place = Way.PointAlong(share).ToVector2();
        var line = track.AddItem(place.X, place.Y);
        line.Transform.Angle = Rotations.Of(place);
        line.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(2.2f, 0.1f);
            box.IsTrigger = true;
        });
        return line;
    }
}
