namespace Corvane.Lumira.Macchinina;

/// <content>The hat, and the road on its brim.</content>
internal static partial class MacchinineTemplate
{
    private const int LapMarks = 6;
    private static readonly int RouteMarks = (int)T("MARKS", 20);
    private const int OutlineSteps = 48;

    /// <summary>How far from the edge a car must be for its wheels to miss the seam.</summary>
    private const float SeamReach = 0.42f;

    /// <summary>How far the middle of a hand lies on the brim.</summary>
    private const float HandReach = 0.13f;

    /// <summary>Where the lady's hands are, as shares of the edge.</summary>
    private static readonly float[] Hands = [0.09f, 0.59f];

    /// <summary>The outlines of what the pictures show, counter-clockwise.</summary>
    private static readonly SplinePath Edge = Ring(
        new(2.61f, 0.07f), new(2.28f, 1.02f), new(1.31f, 1.7f), new(0, 1.93f), new(-1.29f, 1.67f), new(-2.24f, 1),
        new(-2.61f, 0.07f), new(-2.28f, -0.88f), new(-1.31f, -1.56f), new(0, -1.79f), new(1.29f, -1.53f), new(2.24f, -0.86f));

    private static readonly SplinePath Crown = Ring(
        new(1.22f, 0.15f), new(1.06f, 0.58f), new(0.61f, 0.84f), new(0, 0.93f), new(-0.61f, 0.84f), new(-1.06f, 0.58f),
        new(-1.22f, 0.15f), new(-1.06f, -0.45f), new(-0.61f, -0.77f), new(0, -0.89f), new(0.61f, -0.77f), new(1.06f, -0.45f));

    /// <summary>It begins at the finish.</summary>
    private static readonly SplinePath Middle = Ring(
        new(0, -1.31f), new(0.71f, -1.2f), new(1.45f, -0.8f), new(1.86f, 0.03f), new(1.37f, 0.82f), new(0.73f, 1.3f),
        new(0, 1.39f), new(-0.73f, 1.29f), new(-1.49f, 0.89f), new(-1.86f, 0.03f), new(-1.33f, -0.74f), new(-0.71f, -1.21f));

    private static SplinePath Ring(params Vector2[] points) => new(points.Select(static point => point.ToVector3()), closed: true);

    private static Vector2[] Outline(SplinePath path, float inwards = 0) =>
        [.. Enumerable.Range(0, OutlineSteps).Select(i => path.Beside((float)i / OutlineSteps, inwards).ToVector2())];

    private static PistaMacchinine AddTrack(SceneObject root)
    {
        var track = new SceneObject("Track", root);
        var surface = new Material2D(friction: T("RUB", 0.05f), bounce: T("WALL", 0.4f));
        AddOutline("Edge", Edge).IsHollow = true;
        AddOutline("Crown", Crown);
        var road = AddOutline("Road", Edge, SeamReach);
        road.IsTrigger = true;
        road.Owner.Tag = "Porta";
        for (var i = 0; i < LapMarks; i++) AddMark(track, (float)i / LapMarks).Add<CheckpointMacchinina>().numeroCheckPoint = i;
        for (var i = 0; i < RouteMarks; i++) AddMark(track, (float)i / RouteMarks, T("IN", 0.15f)).Add<WaypointMacchinina>().numeroWaypoint = i;
        return track.Add<PistaMacchinine>(pista => pista.Middle = Middle);

        PolygonCollider2D AddOutline(string name, SplinePath path, float inwards = 0) =>
            new SceneObject(name, track).Add<PolygonCollider2D>(shape =>
            {
                shape.Outlines = [Outline(path, inwards)];
                shape.Material = surface;
            });
    }

    /// <summary>A line that nobody gets past.</summary>
    private static SceneObject AddMark(SceneObject track, float share, float inwards = 0)
    {
        var place = Middle.Beside(share, inwards);
        var mark = track.AddItem(place.X, place.Y);
        mark.Transform.Angle = Rotations.Of(Middle.TangentAlong(share).ToVector2());
        mark.Add<BoxCollider2D>(line =>
        {
            line.Size = new Vector2(0.1f, 1.8f);
            line.IsTrigger = true;
        });
        return mark;
    }

    private static SceneObject AddHat(SceneObject root)
    {
        root.AddItem(0.12f, -0.32f).AddPicture("macchinine/brim-shadow", ShadowOrder);
        var hat = new SceneObject("Hat", root);
        hat.AddPicture("macchinine/brim", BrimOrder);
        hat.AddItem(0, -0.06f).AddPicture("macchinine/crown", CrownOrder);
        AddBow(root, hat);
        foreach (var share in Hands) AddHand(root, hat, share);
        return hat;
    }

    /// <summary>The ends of the ribbon point where the race goes.</summary>
    private static void AddBow(SceneObject root, SceneObject hat)
    {
        var bow = hat.AddItem(-1, -0.25f);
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
        root.AddItem(-1.2f, -0.22f).Add<CircleCollider2D>(loop => loop.Radius = 0.2f);
    }

    /// <summary>The lady holds on to the brim. Her fingers stand in the way; they hop with the hat, but what stops a car stays.</summary>
    private static void AddHand(SceneObject root, SceneObject hat, float share)
    {
        var place = Edge.Beside(share, HandReach);
        var angle = Rotations.Of(Edge.TangentAlong(share).ToVector2());
        var hand = hat.AddItem(place.X, place.Y);
        hand.Transform.LocalAngle = angle;
        hand.AddPicture("macchinine/fingers", TrackOrder);
        var fingers = root.AddItem(place.X, place.Y);
        fingers.Transform.Angle = angle;
        fingers.Add<BoxCollider2D>(box => box.Size = new Vector2(0.66f, 0.5f));
    }

    private static Lady AddLady(SceneObject root, SceneObject hat)
    {
        var cloud = root.AddItem(2.05f, -1.82f);
        cloud.Transform.LocalAngle = 6;
        cloud.AddPicture("macchinine/cloud", CloudOrder);
        var petals = root.AddItem(1.7f, -1.6f).AddBurst(ParticleShape.Sprite, count: 20, PetalOrder);
        petals.Sprite = root.LoadPicture("macchinine/petal");
        petals.Size = (0.16f, 0.3f);
        petals.Lifetime = (0.8f, 1.5f);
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
}
