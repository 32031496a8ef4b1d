namespace Corvane.Lumira.Macchinina;

/// <content>The hat, with all that lies on it, and the lady under it.</content>
internal static partial class MacchinineTemplate
{
    /// <summary>How far the middle of a hand lies on the brim.</summary>
    private const float HandReach = 0.13f;

    private static readonly Vector2[] Roses = [new(2.2f, -0.3f), new(-0.1f, 1.14f), new(-1.42f, 0.72f)];

    /// <summary>Where the lady holds on to the brim, as shares of its edge.</summary>
    private static readonly float[] Grips = [0.09f, 0.59f];

    private static SceneObject AddHat(SceneObject root)
    {
        var hat = new SceneObject("Hat", root);
        hat.AddPicture("macchinine/brim", BrimOrder);
        hat.AddItem(0, -0.06f).AddPicture("macchinine/crown", CrownOrder);
        AddBow(hat);
        foreach (var place in Roses)
        {
            var rose = AddObstacle(root, hat, "rose", place, angle: 0, Things.Boing());
            rose.Add<CircleCollider2D>(shape =>
            {
                shape.Radius = 0.19f;
                shape.Material = new Material2D(friction: 0, bounce: 0.9f);
            });
        }

        foreach (var share in Grips)
        {
            var angle = Rotations.Of(Edge.TangentAlong(share).ToVector2());
            var hand = AddObstacle(root, hat, "fingers", Edge.Beside(share, HandReach).ToVector2(), angle, Things.Pillow());
            hand.Add<CapsuleCollider2D>(shape => shape.Size = new Vector2(0.7f, 0.54f));
        }

        return hat;
    }

    /// <summary>What is seen of it hops with the hat; what stops a snail stays.</summary>
    private static SceneObject AddObstacle(SceneObject root, SceneObject hat, string picture, Vector2 place, float angle, AudioClip sound)
    {
        var look = hat.AddItem(place.X, place.Y);
        look.Transform.LocalAngle = angle;
        look.AddPicture($"macchinine/{picture}", TrackOrder);
        var item = root.AddItem(place.X, place.Y);
        item.Transform.Angle = angle;
        item.Add<Obstacle>(obstacle =>
        {
            obstacle.Look = look;
            obstacle.Sound = sound;
        });
        return item;
    }

    /// <summary>The ends of the ribbon point where the race goes.</summary>
    private static void AddBow(SceneObject hat)
    {
        var bow = hat.AddItem(-0.86f, -0.4f);
        foreach (var (name, angle) in new[] { ("front", -32f), ("back", -64f) })
        {
            var tail = bow.AddItem(0, 0);
            tail.Transform.LocalAngle = angle;
            tail.AddPicture($"macchinine/tail-{name}", TrackOrder);
            tail.Add<Pendolo>(flutter =>
            {
                flutter.angolo = 5;
                flutter.velocita = 1.5f;
            });
        }

        bow.AddPicture("macchinine/bow", CrownOrder + 2);
    }

    private static Eyes AddBee(SceneObject hat)
    {
        var bee = hat.AddItem(0.42f, -0.5f);
        foreach (var side in new[] { -1, 1 })
        {
            var wing = bee.AddItem(0.15f * side, 0.15f);
            wing.Transform.LocalAngle = -34 * side;
            wing.AddPicture("macchinine/wing", CrownOrder + 2);
            wing.Add<Pendolo>(flap =>
            {
                flap.angolo = 12;
                flap.velocita = 9;
            });
        }

        bee.AddPicture("macchinine/bee", CrownOrder + 3);
        return bee.AddFace(new Vector2(0, 0.03f), size: 0.25f, order: CrownOrder + 4);
    }

    private static Lady AddLady(SceneObject root, SceneObject hat)
    {
        var cloud = root.AddItem(2.05f, -1.82f);
        cloud.Transform.LocalAngle = 6;
        cloud.AddPicture("macchinine/cloud", CloudOrder);
        var petals = root.AddItem(1.7f, -1.6f).AddBurst(root.LoadPicture("macchinine/petal"), count: 20, PetalOrder)
            .With(size: (0.12f, 0.24f), speed: (4, 11), lifetime: (0.8f, 1.5f));
        petals.Drag = 2;
        petals.Tumble = (90, 300);
        return root.Add<Lady>(lady =>
        {
            lady.Hat = hat;
            lady.Petals = petals;
            lady.Words = cloud.Add<TextRenderer>(text =>
            {
                text.Size = 0.26f;
                text.Color = Palette.Ink;
                text.SortingOrder = CloudOrder + 1;
            });
            lady.Cloud = cloud.Add<Transizione>();
            lady.SneezeSound = Voices.Sneeze();
            cloud.Active = false;
        });
    }
}
