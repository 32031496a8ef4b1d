/*
 * Describes the pieces that the street is laid from, and builds them. CreateKinds gives each kind
 * a gap and an obstacle for either wall, and a template that calls AddWalls and AddObstacle for a
 * new piece. Both of these reach AddGround, which makes the colliders on the layer that the
 * controller takes for ground. Pictures and colliders are set separately, so a change to one has
 * to be repeated in the other. Places are units along the piece, and side is -1 for the lower wall
 * and 1 for the upper.
 */
namespace Corvane.NPlayers.GravityRun;

/// <content>The pieces of the street.</content>
internal static partial class GravityRunTemplate
{
    private const string Ground = "Ground";

    /// <summary>How thick a wall is for whoever falls past it.</summary>
    private const float Depth = 10;

    /// <summary>How far the hotels' pictures reach into the street, from its middle, with their lip.</summary>
    private const float InnerEdge = LaneDistance - HalfLane;
    private const float Lip = 0.4f;

    /// <summary>
    /// The stretches of wall in AddWall end at 30 whatever this is, so pieces meet without a hole
    /// or an overlap only if it is 30 too.
    /// </summary>
    private const float PieceLength = GravityRunObstacleKind.Length;

    /// <summary>The kind with nothing in the way.</summary>
    private const int Free = 0;

    /// <summary>The kinds with something on one wall only.</summary>
    private static readonly Range Gentle = 1..5;

    private static readonly string[] Guests = ["steel", "grape", "tangerine", "lagoon", "leaf"];

    /// <summary>Where a wall has a gap, along a piece, as it is drawn.</summary>
    private enum Gap
    {
        None,
        Early,
        Late,
    }

    /// <summary>
    /// Where a piece of the street has what, along it. Nobody is held up on both sides at once. The gentler
    /// ones come first.
    /// </summary>
    private static GravityRunObstacleKind[] CreateKinds(GravityRunController game)
    {
        // Kept in a variable because it is used twice: drawn like the others, and as the piece
        // that must follow the one with a late gap below and an obstacle at 6 above. The spawner
        // then lays it without drawing.
        var second = Kind(floor: (Gap.None, 25), ceiling: (Gap.Early, null));
        // Free and Gentle are places in this list: 0 is the empty piece, 1 to 4 have one thing on
        // one wall. Whoever inserts or moves a kind has to adjust them.
        return
        [
            Kind(floor: (Gap.None, null), ceiling: (Gap.None, null)),
            Kind(floor: (Gap.None, 15), ceiling: (Gap.None, null)), Kind(floor: (Gap.None, null), ceiling: (Gap.None, 15)),
            Kind(floor: (Gap.Early, null), ceiling: (Gap.None, null)), Kind(floor: (Gap.None, null), ceiling: (Gap.Late, null)),
            Kind(floor: (Gap.None, 9), ceiling: (Gap.None, 24)), Kind(floor: (Gap.None, 24), ceiling: (Gap.None, 9)),
            Kind(floor: (Gap.Early, null), ceiling: (Gap.None, 25)), second,
            Kind(floor: (Gap.Late, null), ceiling: (Gap.None, 6), next: second), Kind(floor: (Gap.None, 6), ceiling: (Gap.Late, null)),
            Kind(floor: (Gap.Early, null), ceiling: (Gap.Late, null)), Kind(floor: (Gap.Late, null), ceiling: (Gap.Early, null)),
        ];

        // An obstacle of null means none, while 0 would be one at the very beginning of the piece.
        GravityRunObstacleKind Kind((Gap Gap, float? Obstacle) floor, (Gap Gap, float? Obstacle) ceiling, GravityRunObstacleKind? next = null) => new()
        {
            sequenceObstacle = next,
            Template = new Template("Piece", piece =>
            {
                AddWalls(game, piece, floor.Gap, ceiling.Gap);
                if (floor.Obstacle is { } below) AddObstacle(piece, below, -1);
                if (ceiling.Obstacle is { } above) AddObstacle(piece, above, 1);
            }),
        };
    }

    private static void AddWalls(GravityRunController game, SceneObject piece, Gap floor, Gap ceiling)
    {
        // Neighbours don't look alike.
        var guest = piece.Transform.SiblingIndex;
        AddWall(game, piece, "butter", -1, floor, Guests[guest % Guests.Length]);
        // Two further on in the list than the guest opposite, and round again at its end: piece 4
        // has leaf below and grape above.
        AddWall(game, piece, "rose", 1, ceiling, Guests[(guest + 2) % Guests.Length]);
    }

    /// <param name="side">-1 for the lower wall.</param>
    private static void AddWall(GravityRunController game, SceneObject piece, string hotel, int side, Gap gap, string guest)
    {
        var wall = piece.AddItem(PieceLength / 2, side * (InnerEdge - (side > 0 ? Lip : 0)));
        wall.Layer = Layers.Get(Ground);
        var drawn = gap switch { Gap.None => "whole", Gap.Early => "early", _ => "late" };
        // The picture hangs by the edge that faces the street: its top at -3.3 for the lower wall,
        // its bottom at 2.9 for the upper, where the lip reaches 0.4 further in.
        wall.AddPicture($"{Folder}/{hotel}-{drawn}", HotelOrder, new Vector2(0.5f, side > 0 ? 0 : 1));
        (float From, float To)[] stretches = gap switch
        {
            Gap.None => [(0, 30)],
            Gap.Early => [(0, 5), (14, 30)],
            _ => [(0, 16), (25, 30)],
        };
        foreach (var (from, to) in stretches)
        {
            // The near face lies at 5.4 + 2.1 = 7.5 from the middle, just where the hull of a
            // runner in its lane ends. The box goes on to 17.5.
            AddGround(piece, new Vector2((from + to) / 2, side * (LaneDistance + HalfLane + Depth / 2)), new Vector2(to - from, Depth));
            // Of the stretches beside a gap only one is longer than 10, so a wall gets one guest:
            // at 16 if it is whole, at 23 with an early gap, at 9 with a late one.
            if (to - from > 10) AddGuest(game, piece, hotel, guest, new Vector2((from + to) / 2 + 1, side * (LaneDistance + HalfLane + 2)));
        }
    }

    private static void AddObstacle(SceneObject piece, float place, int side)
    {
        // Compares two answers: on the upper wall an awning stands beyond the middle, on the lower
        // wall up to it. Elsewhere it is a flower box.
        var isAwning = side > 0 == place > PieceLength / 2;
        var item = piece.AddItem(place, side * LaneDistance);
        item.AddPicture($"{Folder}/{(isAwning ? "awning" : "flower-box")}", ObstacleOrder);
        // It is as high as the lane, 4.2, so nobody gets past it along the same wall. Only its
        // length depends on the picture.
        AddGround(item, Vector2.Zero, new Vector2(isAwning ? 2.6f : 1.5f, 2 * HalfLane));
    }

    private static void AddGround(SceneObject piece, Vector2 place, Vector2 size)
    {
        var ground = piece.AddItem(place.X, place.Y);
        ground.Layer = Layers.Get(Ground);
        ground.Add<BoxCollider2D>(box =>
        {
            box.Size = size;
            box.Material = new Material2D(friction: 0);
        });
    }

    private static void AddGuest(GravityRunController game, SceneObject piece, string hotel, string guest, Vector2 place)
    {
        var window = piece.AddItem(place.X, place.Y);
        window.AddPicture($"{Folder}/window-{hotel}", GuestOrder);
        window.AddItem(-2.3f, 0).AddPicture($"{Folder}/railing-{hotel}", GuestOrder + 1);
        var head = window.AddItem(-1, 0);
        // Takes back the quarter turn of the street.
        head.Transform.LocalAngle = -90;
        head.Transform.LocalScale = new Vector3(0.9f);
        head.Add<StaysUpright>();
        var figure = head.AddFigure($"{Folder}/guest-{guest}", GuestOrder + 2, face: new Vector2(0, 0.1f), faceSize: 2.2f);
        // The runners must exist before a piece is built, since one of them is picked here for the
        // guest to watch.
        figure.Eyes.Target = game.playersEntity[(Side)Randomness.Range(0, 2)].Transform;
        head.Add<Guest>().game = game;
    }
}
