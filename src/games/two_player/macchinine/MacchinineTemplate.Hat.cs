namespace Corvane.Lumira.Macchinina;

/// <content>The hat, and the road on its brim.</content>
internal static partial class MacchinineTemplate
{
    private const int LapMarks = 6;
    private const int RouteMarks = 12;
    private const int OutlineSteps = 48;

    /// <summary>How far from the edge a car must be for its wheels to miss the seam.</summary>
    private const float SeamReach = 0.42f;

    /// <summary>The outlines of what the pictures show, counter-clockwise.</summary>
    private static readonly SplinePath Edge = Ring(
        new(2.57f, 0.07f), new(2.09f, 0.94f), new(1.26f, 1.64f), new(0, 1.95f), new(-1.33f, 1.72f), new(-2.27f, 1.01f),
        new(-2.57f, 0.07f), new(-2.09f, -0.8f), new(-1.26f, -1.5f), new(0, -1.81f), new(1.33f, -1.58f), new(2.27f, -0.87f));

    private static readonly SplinePath Crown = Ring(
        new(1.22f, 0.15f), new(1.06f, 0.58f), new(0.61f, 0.84f), new(0, 0.93f), new(-0.61f, 0.84f), new(-1.06f, 0.58f),
        new(-1.22f, 0.15f), new(-1.06f, -0.45f), new(-0.61f, -0.77f), new(0, -0.89f), new(0.61f, -0.77f), new(1.06f, -0.45f));

    /// <summary>It begins at the finish.</summary>
    private static readonly SplinePath Middle = Ring(
        new(0, -1.35f), new(0.74f, -1.26f), new(1.5f, -0.84f), new(1.9f, 0.03f), new(1.47f, 0.88f), new(0.74f, 1.31f),
        new(0, 1.44f), new(-0.76f, 1.35f), new(-1.55f, 0.92f), new(-1.89f, 0.03f), new(-1.42f, -0.79f), new(-0.72f, -1.22f));

    private static SplinePath Ring(params Vector2[] points) => new(points.Select(static point => point.ToVector3()), closed: true);

    private static Vector2[] Outline(SplinePath path, float inwards = 0) =>
        [.. Enumerable.Range(0, OutlineSteps).Select(i => path.Beside((float)i / OutlineSteps, inwards).ToVector2())];

    private static PistaMacchinine AddTrack(SceneObject root)
    {
        var track = new SceneObject("Track", root);
        var surface = new Material2D(friction: 0.05f, bounce: 0.4f);
        AddOutline("Edge", Edge).IsHollow = true;
        AddOutline("Crown", Crown);
        var road = AddOutline("Road", Edge, SeamReach);
        road.IsTrigger = true;
        road.Owner.Tag = "Porta";
        for (var i = 0; i < LapMarks; i++) AddMark(track, (float)i / LapMarks).Add<CheckpointMacchinina>().numeroCheckPoint = i;
        for (var i = 0; i < RouteMarks; i++) AddMark(track, (float)i / RouteMarks).Add<WaypointMacchinina>().numeroWaypoint = i;
        return track.Add<PistaMacchinine>(pista => pista.Middle = Middle);

        PolygonCollider2D AddOutline(string name, SplinePath path, float inwards = 0) =>
            new SceneObject(name, track).Add<PolygonCollider2D>(shape =>
            {
                shape.Outlines = [Outline(path, inwards)];
                shape.Material = surface;
            });
    }

    /// <summary>A line that nobody gets past.</summary>
    private static SceneObject AddMark(SceneObject track, float share)
    {
        var place = Middle.PointAlong(share);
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
        root.AddItem(0.12f, -0.32f).AddPicture("macchinine/brim-shadow", BrimOrder - 1);
        var hat = new SceneObject("Hat", root);
        hat.AddPicture("macchinine/brim", BrimOrder);
        hat.AddItem(0, -0.06f).AddPicture("macchinine/crown", CrownOrder);
        AddBow(hat);
        AddHand(hat, -2.02f, -0.98f, -62);
        AddHand(hat, 2.02f, 1.1f, 118);
        return hat;
    }

    /// <summary>The ends of the ribbon point where the race goes.</summary>
    private static void AddBow(SceneObject hat)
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
    }

    private static void AddHand(SceneObject hat, float x, float y, float angle)
    {
        var hand = hat.AddItem(x, y);
        hand.Transform.LocalAngle = angle;
        hand.AddPicture("macchinine/fingers", TrackOrder);
    }

    private static Lady AddLady(SceneObject root, SceneObject hat)
    {
        var cloud = root.AddItem(2.05f, -1.82f);
        cloud.AddPicture("macchinine/cloud", CloudOrder);
        cloud.Transform.LocalAngle = 6;
        cloud.Add<TextRenderer>(text =>
        {
            text.Text = new StringaTradotta("Macchinine_Sneeze", ("en", "Achoo!"));
            text.Size = 0.26f;
            text.Color = Palette.Ink;
            text.SortingOrder = CloudOrder + 1;
        });
        cloud.Active = false;
        var petals = root.AddItem(1.6f, -1.5f).AddBurst(ParticleShape.Sprite, count: 16, PetalOrder);
        petals.Sprite = root.LoadPicture("macchinine/petal");
        petals.Lifetime = (0.8f, 1.5f);
        petals.Tumble = (90, 300);
        return root.Add<Lady>(lady =>
        {
            lady.Hat = hat;
            lady.Cloud = cloud.Add<Transizione>();
            lady.Petals = petals;
            lady.SneezeSound = Voices.Sneeze();
            lady.Height = 0.16f;
        });
    }
}
