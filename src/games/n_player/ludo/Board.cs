/*
 * Lays out the board once and links its tiles, so that pieces can walk from slot to slot without
 * knowing any places. The constructor makes the closed ring and the dancer. AddPieces then adds
 * what belongs to one side: a home lane that branches off at its gate, and the jacks with their
 * boxes. It is meant to be called once a side, as each call builds all of that anew. Places are
 * measured from the root, which is the centre of the ring.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Ludo;

/// <summary>Builds the ring with its home lanes, the boxes and the dancer in the middle, as they lie in the picture of the lid.</summary>
internal sealed class Board
{
    private const string Folder = "ludo";
    private const int RingLength = 30;
    private const int LaneLength = 3;

    /// <summary>Tiles from the way into a home lane to the start of the same side.</summary>
    private const int FromGateToStart = 2;

    /// <summary>Tiles between both gates and the lowest tile. The nearer they are, the more is caught.</summary>
    private const int GatePlace = 2;

    /// <summary>
    /// Radii from the centre. The lane goes inwards from FirstInLane by TileDistance: 1.811, 1.388,
    /// 0.965.
    /// </summary>
    private const float RingRadius = 2.277f;
    private const float FirstInLane = 1.811f;
    private const float TileDistance = 0.423f;
    private const float DancerSize = 0.85f;
    private const float StepTime = 0.14f;
    private const float LeapTime = 0.4f;

    /// <summary>Red's; blue's are their mirror image.</summary>
    private static readonly Vector2[] BoxPlaces = [new(-1.44f, 0.58f), new(-0.83f, 0.58f), new(-1.48f, -0.3f), new(-0.87f, -0.3f)];

    private readonly SceneObject root;
    private readonly Slot[] ring;

    public Board(SceneObject root)
    {
        this.root = root;
        // The pivot is a little above the middle of the picture, to bring the drawn ring's centre
        // onto the root.
        root.AddPicture($"{Folder}/lid", order: 0, new Vector2(0.5f, 540 / 1040f));
        ring = [.. Enumerable.Range(0, RingLength).Select(tile => AddSlot(tile, RingRadius))];
        // A second pass, since a tile can only be linked once the next one exists. The remainder
        // closes the ring: 29 leads to 0.
        for (var tile = 0; tile < RingLength; tile++)
        {
            ring[tile].nextSlot = ring[(tile + 1) % RingLength];
            ring[tile].pitch = Waltz.PitchOf(tile);
        }

        Dancer = AddDancer();
    }

    public Dancer Dancer { get; }

    /// <summary>The jacks of a side, each in its box, and the way home.</summary>
    public Piece[] AddPieces(Side side)
    {
        // Red's gate is tile 2 and its start tile 4; blue's gate is 28 and its start 30 % 30 = 0.
        // Either way it is 28 steps from start to gate.
        var gate = side == Side.Red ? GatePlace : RingLength - GatePlace;
        // The gate keeps its nextSlot too, so the ring still goes on there.
        ring[gate].nextColoredSlot = AddLane(gate, side.Player);
        var start = ring[(gate + FromGateToStart) % RingLength];
        return [.. BoxPlaces.Select(place => AddPiece(side, new Vector2(place.X * side.Forward, place.Y), start))];
    }

    /// <summary>Tiles are counted from the lowest one, to the left.</summary>
    private Slot AddSlot(int tile, float radius)
    {
        // A tile takes 12 degrees. Tile 0 points straight down, and the minus makes the count go
        // to the left from there.
        var turn = -tile * 360f / RingLength;
        var place = radius * Rotations.Direction(turn - 90);
        var slot = root.AddItem(place.X, place.Y);
        slot.Transform.LocalAngle = turn;
        return slot.Add<Slot>();
    }

    private Slot AddLane(int gate, Player player)
    {
        Slot? next = null;
        // From the innermost tile outwards, so that each can be linked to the one made before it.
        // The innermost keeps null as its next, which ends the way, and the outermost is returned
        // for the gate to lead to.
        for (var tile = LaneLength - 1; tile >= 0; tile--)
        {
            var slot = AddSlot(gate, FirstInLane - tile * TileDistance);
            slot.nextSlot = next;
            slot.player = player;
            slot.isSafePlace = true;
            slot.pitch = Waltz.PitchAtHome(tile);
            next = slot;
        }

        return next!;
    }

    private Piece AddPiece(Side side, Vector2 place, Slot start)
    {
        var item = root.AddItem(place.X, place.Y);
        var visual = new SceneObject("Visual", item);
        visual.AddPicture($"{Folder}/shadow", order: 3);
        var figure = AddFigure(visual, "jack", side, faceHeight: 0.54f, faceSize: 0.49f, feet: 12 / 176f);
        // Hidden at first, as the box at the same place has a head of its own to show.
        figure.Owner.Active = false;
        var mark = new SceneObject("Mark", item) { Active = false };
        mark.AddPicture($"{Folder}/mark", order: 2);
        return item.Add<Piece>(piece =>
        {
            piece.player = side.Player;
            piece.StartSlot = start;
            piece.Box = AddBox(side, place);
            piece.visual = visual;
            piece.Mark = mark;
            piece.Figure = figure;
            piece.Hopper = item.Add<Hopper>(hopper => hopper.Look = figure.Owner);
            piece.moveDuration = StepTime;
            piece.moveToTableDuration = LeapTime;
            piece.moveSound = Waltz.Step();
            piece.FlightSound = Things.SlideWhistle();
        });
    }

    private JackBox AddBox(Side side, Vector2 place)
    {
        var box = root.AddItem(place.X, place.Y);
        // Sorts the box as a whole by where it stands. The orders of its parts then count only
        // inside it: the back 0, the head 1, the front 2, the cover 3, so the head sits between
        // back and front.
        box.Add<SortingGroup>(group => group.SortingOrder = Depth.OrderAt(box.Transform.Position));
        box.AddPicture($"{Folder}/box", 0, new Vector2(0.5f, 22 / 96f));
        box.AddPicture($"{Folder}/box-{side.Name}", 2, new Vector2(0.5f, 14 / 80f));
        // The cover hangs 0.3 to the side of this point, which brings it back over the box (0.29 -
        // 0.3 = -0.01). Turning the hinge therefore swings it around its edge, not its middle.
        var hinge = box.AddItem(0.29f * side.Forward, 0.35f);
        hinge.AddItem(-0.3f * side.Forward, 0).AddPicture($"{Folder}/cover-{side.Name}", 3);
        return box.Add<JackBox>(jackBox =>
        {
            jackBox.Lid = hinge.Transform;
            jackBox.Jack = AddFigure(box, "head", side, faceHeight: -0.05f, faceSize: 0.45f);
            jackBox.OpenSound = Things.Boing();
            jackBox.SlamSound = Things.ThudNow();
        });
    }

    /// <summary>All of a jack, or only the head that is seen of it in its box.</summary>
    private static Figure AddFigure(SceneObject item, string picture, Side side, float faceHeight, float faceSize, float feet = 0.5f)
    {
        // The order is fixed at 1, which AddBox relies on to put the head between the box's
        // pictures. The default for feet holds the picture by its middle, as suits a head.
        var figure = item.AddFigure($"{Folder}/{picture}", 1, side, new Vector2(0, faceHeight), faceSize, feet);
        figure.Eyes.AddMouth(Sprite.Load($"{Folder}/smile"));
        return figure;
    }

    private Dancer AddDancer()
    {
        var place = root.AddItem(0, 0.05f);
        place.Transform.LocalScale = new Vector3(DancerSize);
        place.AddPicture($"{Folder}/podium", order: 4, new Vector2(116 / 250f, 62 / 100f));
        var key = root.AddItem(2.25f, 2.25f);
        key.Transform.LocalAngle = -45;
        // Below the lid's order of 0, so the lid covers the part of the key that reaches under it.
        // It hangs on the root and so isn't scaled with the dancer.
        key.AddPicture($"{Folder}/key", order: -1);
        // A child of the podium's item, so DancerSize shrinks both together.
        var item = new SceneObject("Dancer", place);
        return item.Add<Dancer>(dancer =>
        {
            dancer.Figure = item.AddFigure($"{Folder}/dancer", Depth.OrderAt(place.Transform.Position), face: new Vector2(-0.02f, 1.69f), faceSize: 0.4f, feet: 8 / 432f);
            dancer.Key = key.Transform;
        });
    }
}
