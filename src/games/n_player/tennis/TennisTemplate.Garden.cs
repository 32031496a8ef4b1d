/*
 * Builds what surrounds the players: floor, ceiling, a row of onlookers, and at each end a tree
 * with a wall that gives points. The solid pieces come from AddWall, which puts them on the layer
 * named in the ball's whatToHit mask. AddGarden needs game.ball to be set already, because the
 * meerkats' eyes take it as their target.
 */
namespace Corvane.NPlayers.Tennis;

/// <content>The court between two clipped trees, and those who watch over the hedge.</content>
internal static partial class TennisTemplate
{
    /// <summary>From the middle to where a tree begins.</summary>
    private const float TreeX = 6.15f;

    private const float TreeWidth = 1.5f;
    private const float MeerkatDistance = 1.25f;
    private const float HeadHeight = 0.9f;

    private static void AddGarden(SceneObject root, ControllerTennis game)
    {
        root.AddFloor($"{Folder}/sky");
        new SceneObject("Lawn", root).AddPicture($"{Folder}/garden", GardenOrder, new Vector2(0.5f, 960 / 1020f));
        AddWall(root, 0, LawnHeight - 2, new Vector2(20, 4));
        // The box is shifted up by half its height, so the object's own position is the ceiling's
        // lower face. The flags hang from that object by their upper edge, so moving it takes both
        // along.
        game.topCollider = AddWall(root, 0, 0, new Vector2(20, 4), offset: 2);
        new SceneObject("Flags", game.topCollider).AddPicture($"{Folder}/flags", GardenOrder, new Vector2(0.5f, 1));
        // Six places around the middle, from -2.5 × 1.25 = -3.125 to 3.125, at two heights in
        // turn.
        game.visitors = [.. Enumerable.Range(0, 6).Select(i => AddMeerkat(root, game, (i - 2.5f) * MeerkatDistance, i % 2 == 0 ? 0.12f : 0.24f))];
        AddEnd(root, game, Side.Red);
        AddEnd(root, game, Side.Blue);
    }

    private static SceneObject AddWall(SceneObject root, float x, float y, Vector2 size, float offset = 0)
    {
        var wall = root.AddItem(x, y);
        wall.Layer = Layers.Get(CourtLayer);
        wall.Add<BoxCollider2D>(box =>
        {
            box.Size = size;
            box.Offset = new Vector2(0, offset);
        });
        return wall;
    }

    /// <summary>What is behind a side's player.</summary>
    private static void AddEnd(SceneObject root, ControllerTennis game, Side side)
    {
        // Points away from the middle, so the same code builds both ends. The tree reaches from
        // 6.15 to 7.65, and the scoring wall's near face is at 6.15 + 0.3 = 6.45: a ball of radius
        // 0.3 touches it with its centre at 6.15.
        var way = -side.Forward;
        var item = root.AddItem(way * (TreeX + TreeWidth / 2), LawnHeight);
        root.AddItem(item.Transform.Position.X, LawnHeight).AddPicture("people/shadow", ShadowOrder);
        var look = new SceneObject("Look", item);
        look.AddPicture($"{Folder}/tree", TreeOrder, new Vector2(0.5f, 20 / 726f));
        var tree = item.Add<Tree>(tree =>
        {
            tree.Sway = look.Add<SquashStretch>(sway => sway.intensita = 0.05f);
            tree.Leaves = root.AddBurst(ParticleShape.Sprinkle, 16, LeafOrder, Palette.Leaf.Light, Palette.Leaf.Base, Palette.Leaf.Shade);
            tree.Rustle = Elements.Rustle();
        });

        // A ball goes halfway into the leaves.
        AddWall(root, way * (TreeX + BallRadius + 2), 0, new Vector2(4, 30)).Add<ScoreWallTennis>(wall =>
        {
            wall.game = game;
            // A ball that ends here got past this side's player, so the point is the other's.
            wall.opponent = side.Other.Player;
            wall.Tree = tree;
        });
    }

    private static Meerkat AddMeerkat(SceneObject root, ControllerTennis game, float x, float y)
    {
        var item = root.AddItem(x, y);
        // Orders 0 to 8 below sort the parts within one meerkat; as a whole it stays at -15,
        // behind the garden's -10.
        item.Add<SortingGroup>(group => group.SortingOrder = MeerkatOrder);
        item.AddPicture($"{Folder}/meerkat", 0, new Vector2(0.5f, 66 / 200f));
        return item.Add<Meerkat>(meerkat =>
        {
            var head = item.AddItem(0, HeadHeight);
            head.AddPicture($"{Folder}/meerkat-head", 1, new Vector2(0.5f, 64 / 134f));
            var face = head.AddItem(0, 0.12f);
            face.AddPicture($"{Folder}/meerkat-mask", 2, new Vector2(0.5f, 28 / 62f));
            var eyes = face.AddFace(size: 0.58f, order: 3);
            eyes.Head = null;
            eyes.Target = game.ball.Transform;
            var nose = head.AddItem(0, -0.06f);
            nose.AddPicture($"{Folder}/meerkat-nose", 7, new Vector2(0.5f, 48 / 72f));
            meerkat.Head = head.Transform;
            meerkat.Face = face.Transform;
            meerkat.Nose = nose.Transform;
            meerkat.Mouth = nose.AddItem(0, -0.2f);
            meerkat.Mouth.AddPicture($"{Folder}/meerkat-mouth", 8);
            meerkat.Mouth.Active = false;
        });
    }
}
