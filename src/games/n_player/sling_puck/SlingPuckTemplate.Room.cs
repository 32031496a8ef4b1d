/*
 * Builds what stays in place: walls, screens and posts, the gap between the halves, the limit
 * zones, and the slings with their bands and hints. AddWalls returns the barrier of the gap, which
 * the clocks need later. Each sling is laid out in its own turned space, so the same local numbers
 * serve both players. AddHint hangs its items on a finished sling and reads the player from it.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

internal static partial class SlingPuckTemplate
{
    private const float WallThickness = 2;
    private const float BeadRadius = 0.1f;
    private const int Beads = 15;
    private const float RoundPost = 0.08f;

    private static readonly Material2D Wood = new(friction: 0, bounce: 0.6f);
    /// <summary>
    /// Without friction, a clock that slides along the band is not held back or set spinning by the
    /// beads.
    /// </summary>
    private static readonly Material2D Rubber = new(friction: 0);

    /// <summary>Returns what keeps the gap.</summary>
    private static SlingPuckBarrier AddWalls(SceneObject root)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The middle lies half a thickness outside, so the inner face is exactly at HalfWidth;
            // the next wall does the same at HalfLength.
            AddWall(root, new Vector2(side * (Room.HalfWidth + WallThickness / 2), 0), new Vector2(WallThickness, 12));
            AddWall(root, new Vector2(0, side * (Room.HalfLength + WallThickness / 2)), new Vector2(10, WallThickness));
            root.AddItem(side * (Room.HalfWidth + 0.1f), 0).AddPicture($"{Folder}/wall", WallOrder);

            var width = Room.HalfWidth - Room.HalfGap;
            // The box is smaller by RoundPost on each side, and the round edge adds that again: a
            // screen 2 wide gets a box of 1.84 and twice 0.08. Its corners are round, but it still
            // reaches from the gap to the wall.
            var screen = AddWall(root, new Vector2(side * (Room.HalfGap + width / 2), 0), new Vector2(width - 2 * RoundPost, 2 * (Room.HalfScreen - RoundPost)), RoundPost);
            screen.AddPicture($"{Folder}/screen", WallOrder + 1);
            // The box is almost a point, so the edge radius makes a round post of it.
            AddWall(root, new Vector2(side * Room.Post, 0), new Vector2(0.01f), Room.PostRadius).AddPicture($"{Folder}/post", WallOrder + 3);
        }

        // On a layer of its own, because a clock that may pass excludes this whole layer from its
        // body and must still meet the walls.
        var gap = new SceneObject("Gap", root) { Layer = Layers.Get(GapLayer) };
        gap.Add<BoxCollider2D>(area =>
        {
            area.IsTrigger = true;
            // Reaches 0.1 farther than the solid box at either end, so a clock touches the trigger
            // before it meets the block.
            area.Size = new Vector2(2 * Room.HalfGap, 2 * Room.HalfScreen + 0.2f);
        });
        return gap.Add<SlingPuckBarrier>(barrier =>
        {
            barrier.barrierIsPassthrough = true;
            barrier.blockerDuration = 0.8f;
            // This object bears two boxes, so the solid one is handed over here; a search by type
            // could find the trigger.
            barrier.barrierCollider = gap.Add<BoxCollider2D>(block =>
            {
                block.Size = new Vector2(2 * Room.HalfGap, 2 * Room.HalfScreen);
                block.Material = Wood;
            });
            barrier.barrierDoors = AddSign(gap, "doors", 0);
            barrier.xMarker = AddSign(gap, "no-way", 0);
            // Each rope lies at the edge of the gap that faces its own player, red's on the
            // negative side.
            barrier.redBlocker = AddSign(gap, "rope-red", -Room.HalfScreen);
            barrier.blueBlocker = AddSign(gap, "rope-blue", Room.HalfScreen);
        });
    }

    /// <summary>Falls on the floor, but not on what lies about there.</summary>
    private static SceneObject AddWall(SceneObject root, Vector2 place, Vector2 size, float round = 0)
    {
        var wall = root.AddItem(place.X, place.Y);
        // A plain wall gets only its collider here; signs, duration and passing are set for the
        // gap alone.
        wall.Add<SlingPuckBarrier>(barrier => barrier.barrierCollider = wall.Add<BoxCollider2D>(box =>
        {
            box.Size = size;
            box.EdgeRadius = round;
            box.Material = Wood;
        }));
        return wall;
    }

    private static SceneObject AddSign(SceneObject gap, string picture, float y)
    {
        var sign = gap.AddItem(0, y);
        sign.AddPicture($"{Folder}/{picture}", SignOrder);
        sign.Add<Transizione>();
        sign.Active = false;
        return sign;
    }

    private static BoxCollider2D AddLimits(SceneObject root, int end)
    {
        // The zone fills the half from the screen to the end wall. With HalfScreen 0.5 and
        // HalfLength 4.5 it would be 4 long, with its middle at 2.5. As a trigger it stops
        // nothing.
        var length = Room.HalfLength - Room.HalfScreen;
        var limits = root.AddItem(0, end * (Room.HalfScreen + length / 2));
        limits.Layer = Layers.Get(LimitLayer);
        return limits.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(2 * Room.HalfWidth, length);
        });
    }

    private static SlingPuckElastic AddSling(SceneObject root, Player player)
    {
        var forward = player.Side.Forward;
        var sling = root.AddItem(0, -forward * Room.Sling);
        // A slung clock flies along this transform's up, so the angle also decides where shots go.
        sling.Transform.Angle = player.Side.Angle;
        sling.Add<BoxCollider2D>(zone =>
        {
            zone.IsTrigger = true;
            zone.Size = new Vector2(2 * Room.HalfWidth, Room.LongestPull);
            // Moved back by half its length, the zone reaches from the rest line to the longest
            // pull. A clock that enters it takes this sling as its thrower, and forgets it on
            // leaving.
            zone.Offset = new Vector2(0, -Room.LongestPull / 2);
        });
        return sling.Add<SlingPuckElastic>(elastic =>
        {
            elastic.playerElastic = player;
            elastic.NodeLayer = Layers.Get(BeadLayer);
            // Counted in the room and not from the sling, hence the sign of forward. It lies two
            // bead radii beyond the end wall.
            elastic.elasticNodeLimitY = -forward * (Room.HalfLength + 2 * BeadRadius);
            elastic.rendererStart = AddPeg(sling, -Room.HalfWidth - 0.1f);
            elastic.rendererMiddleNode = sling.AddPoint(0, 0);
            elastic.rendererFinal = AddPeg(sling, Room.HalfWidth + 0.1f);
            // Fifteen beads divide the width into sixteen equal steps, with none on the pegs: the
            // first is at -0.875 of HalfWidth, the eighth at 0, the last at 0.875. The 2f matters,
            // as whole numbers would round the quotient down to 0 or 1.
            elastic.elasticNodes = [.. Enumerable.Range(1, Beads).Select(i => AddBead(sling, Room.HalfWidth * (2f * i / (Beads + 1) - 1)))];
            elastic.elasticRenderer = AddBand(sling, Palette.Lagoon.Light);
        });
    }

    private static SlingHint AddHint(SlingPuckElastic sling)
    {
        var hint = new SceneObject("Hint", sling.Owner);
        return hint.Add<SlingHint>(shown =>
        {
            shown.Sling = sling;
            shown.Clock = hint.AddPoint(0, 0);
            shown.Clock.Angle = 0;
            shown.Clock.Owner.Add<StaysUpright>();
            shown.Clock.Owner.AddPicture($"{Folder}/clock", HintOrder).Color = Color.White.WithAlpha(0.6f);
            // Hangs on the clock, so moving the clock takes the glove along.
            shown.Glove = new SceneObject("Glove", shown.Clock.Owner);
            shown.Glove.Transform.Angle = 50;
            shown.Glove.AddPicture($"Input/glove-{sling.Player.Side.Name}", HintOrder + 1, Glove.FingerTip);
            shown.Band = AddBand(hint, Palette.Lagoon.Light.WithAlpha(0.5f));
            // Its points are counted from the hint, which hangs on the sling, so they turn with
            // the player's side.
            shown.Band.UsesWorldSpace = false;
        });
    }

    private static LineRenderer AddBand(SceneObject item, Color color) => new SceneObject("Band", item).AddLine(0.13f, color, BandOrder);

    private static Transform AddPeg(SceneObject sling, float x)
    {
        var peg = sling.AddPoint(x, 0);
        peg.Angle = 0;
        peg.Owner.AddPicture($"{Folder}/peg", WallOrder + 2);
        return peg;
    }

    private static SlingPuckElasticNode AddBead(SceneObject sling, float x)
    {
        // One radius behind the line, so that the front of the bead just touches the line from
        // which pulls are measured.
        var bead = sling.AddItem(x, -BeadRadius);
        bead.Layer = Layers.Get(BeadLayer);
        return bead.Add<SlingPuckElasticNode>(node =>
        {
            node.nodeCollider = bead.Add<CircleCollider2D>(circle => circle.Radius = BeadRadius);
            node.nodeRigidbody = bead.Add<Body2D>(body =>
            {
                body.GravityScale = 0;
                body.Mass = 0.5f;
                body.Material = Rubber;
                // Beads slide only back and forth. Clocks that push them cannot shift them
                // sideways, and the even spacing lasts.
                body.FreezeX = true;
                body.FreezeRotation = true;
            });
        });
    }
}
