namespace Corvane.Lumira.Tank;

/// <content>The box, and what stands in it.</content>
internal static partial class TankTemplate
{
    private const string RiverLayer = "River";
    private const float RimWidth = 0.19f;
    private const float WallThickness = 1;

    private static readonly Material2D Cardboard = new(friction: 0, bounce: 0.2f);

    /// <summary>One on either bank, alike from both ends.</summary>
    private static readonly (string Picture, Vector2 Place)[] Houses = [("lagoon", new(1.6f, -0.9f)), ("rose", new(-1.6f, 0.9f))];

    private static readonly Vector2[] Trees = [new(-1.65f, -3.85f), new(1.65f, 3.85f)];

    private static void AddTown(SceneObject root)
    {
        root.AddFloor("tank/floor");
        var box = new SceneObject("Box", root) { Tag = "Muro" };
        box.AddPicture("tank/town", GroundOrder);
        foreach (var turn in new[] { 0, 180 })
        {
            AddBoxPart(box, "rim-side", Half.X + RimWidth / 2, 0, turn, TankOrder - 3);
            AddBoxPart(box, "rim-end", 0, Half.Y + RimWidth / 2, turn, TankOrder - 3);
            AddBoxPart(box, "flap", 0, Half.Y + 0.4f, turn, GroundOrder - 1);
        }

        foreach (var side in new[] { Vector2.UnitX, Vector2.UnitY, -Vector2.UnitX, -Vector2.UnitY })
        {
            box.Add<BoxCollider2D>(wall =>
            {
                wall.Offset = side * (Half + new Vector2(WallThickness / 2));
                wall.Size = side.X == 0 ? new Vector2(2 * Half.X, WallThickness) : new Vector2(WallThickness, 2 * Half.Y);
                wall.Material = Cardboard;
            });
        }

        AddRiver(root);
        AddWatchers(root);
        foreach (var (picture, place) in Houses)
        {
            AddCover(root, $"house-{picture}", "house-shadow", place).Add<BoxCollider2D>(box =>
            {
                box.Size = new Vector2(0.75f);
                box.EdgeRadius = 0.025f;
                box.Material = Cardboard;
            });
        }

        foreach (var place in Trees)
        {
            AddCover(root, "tree", "tree-shadow", place).Add<CircleCollider2D>(crown =>
            {
                crown.Radius = 0.3f;
                crown.Material = Cardboard;
            });
        }
    }

    /// <summary>The box looks alike from both ends.</summary>
    private static void AddBoxPart(SceneObject box, string picture, float x, float y, float turn, int order)
    {
        var place = Rotations.Turn(new Vector2(x, y), turn);
        var part = box.AddItem(place.X, place.Y);
        part.Transform.Angle = turn;
        part.AddThickPicture($"tank/{picture}", order, 0.1f);
    }

    /// <summary>Tanks stay on their bank; corks fly across.</summary>
    private static void AddRiver(SceneObject root)
    {
        var river = new SceneObject("River", root) { Tag = "Muro", Layer = Layers.Get(RiverLayer) };
        river.Add<BoxCollider2D>(water =>
        {
            water.Size = new Vector2(2 * Half.X, 0.9f);
            water.Material = Cardboard;
        });
    }

    /// <summary>As high as it is wide, so that what stops a cork is what is seen, whichever way the town lies.</summary>
    private static SceneObject AddCover(SceneObject root, string picture, string shadow, Vector2 place)
    {
        var item = root.AddItem(place.X, place.Y);
        item.Tag = "Muro";
        item.Add<StaysUpright>();
        item.AddPicture($"tank/{shadow}", MarkOrder + 1);
        item.Add<Cover>(cover =>
        {
            cover.Look = item.AddItem(0, 0);
            cover.Look.AddPicture($"tank/{picture}", HouseOrder);
            cover.Sound = Things.Pillow();
        });
        return item;
    }

    /// <summary>Adds those who watch from behind the box.</summary>
    private static void AddWatchers(SceneObject root)
    {
        var lamp = root.AddItem(-1.4f, -6).InWideWindow(-3.68f, 2.42f);
        lamp.Transform.LocalScale = new Vector3(0.7f);
        lamp.AddPicture("tank/lamp", MarkOrder);
        var moth = lamp.AddItem(1.1f, 0.1f);
        foreach (var side in new[] { -1, 1 })
        {
            var wing = moth.AddItem(0, 0);
            wing.Transform.LocalScale = new Vector3(side, 1, 1);
            wing.AddPicture("tank/moth-wing", MarkOrder, new Vector2(0.04f, 0.47f));
            wing.Add<Pendolo>(flap =>
            {
                flap.angolo = 14;
                flap.velocita = 7;
            });
        }

        moth.AddPicture("tank/moth-body", MarkOrder + 1);
        moth.AddFace(new Vector2(0, 0.08f), size: 0.3f, MarkOrder + 2).Target = root.Transform;
    }
}
