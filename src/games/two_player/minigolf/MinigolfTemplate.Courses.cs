namespace Corvane.Lumira.Minigolf;

/// <summary>Six courses, with one idea each, and a longer way round it by the pillows.</summary>
internal static partial class MinigolfTemplate
{
    private const int GroundOrder = -12;
    private const int ObstacleOrder = 15;

    /// <summary>On the way by the pillow.</summary>
    private const float BridgePlace = 3.5f;

    /// <summary>Strong enough for every course.</summary>
    private const float PerfectPull = 3;

    private static PistaMinigolf[] AddCourses(SceneObject root, ControllerMinigolf game) =>
    [
        AddCourse(root, 0, AddRiver(root, game), AddPillow(root, game, 1), AddBushes(root, 3.7f, -5.8f)),
        AddCourse(root, -21, [AddChurch(root), AddBushes(root, 3.7f, -6), .. AddPillows(root, game)]),
        AddCourse(root, -20, [AddHill(root, game), .. AddPillows(root, game)]),
        AddCourse(root, 0, [AddFrog(root, game), AddBushes(root, 3.9f, -4.6f), .. AddPillows(root, game)]),
        AddCourse(root, 5, [AddWind(root, game), AddBushes(root, 3.9f, -7.3f), .. AddPillows(root, game)]),
        AddCourse(root, 0, [AddMill(root, 1), AddMill(root, -1), AddBushes(root, 3.8f, -5.6f), .. AddPillows(root, game)]),
    ];

    /// <param name="angle">Of a perfect putt, beside the straight way to the burrow.</param>
    private static PistaMinigolf AddCourse(SceneObject root, float angle, params SceneObject[] obstacles) =>
        new SceneObject("Course", root).Add<PistaMinigolf>(course =>
        {
            var release = Court.BlueEnd + PerfectPull * Rotations.Turn(Vector2.Normalize(Court.BlueEnd), angle);
            course.posizioneLancioCpuPerfetto = root.AddPoint(release.X, release.Y);
            course.listaOstacoli = Array.ConvertAll(obstacles, static obstacle => obstacle.Get<Transizione>() ?? obstacle.Add<Transizione>());
            foreach (var obstacle in obstacles) obstacle.Active = false;
        });

    private static SceneObject AddRiver(SceneObject root, ControllerMinigolf game)
    {
        var river = root.AddItem(0, 0);
        river.AddPicture($"{Folder}/river", GroundOrder);
        river.AddThickPicture($"{Folder}/log", GroundOrder + 4, 0.2f);
        river.AddItem(BridgePlace, 0).AddThickPicture($"{Folder}/bridge", GroundOrder + 4, 0.2f);
        var duck = river.AddItem(-3.6f, 0);
        duck.Add<StaysUpright>();
        river.Add<River>(water =>
        {
            water.Game = game;
            water.Duck = duck.AddFigure($"{Folder}/duck", ObstacleOrder, face: new Vector2(0, 0.42f), faceSize: 0.85f);
            water.Duck.Eyes.Target = game.Armadillo.Transform;
            water.Quack = Animals.Duck();
            water.HalfWidth = 1.3f;
            water.Crossings = [(-0.75f, 0.75f), (BridgePlace - 1.25f, BridgePlace + 1.25f)];
            water.Splash = Elements.Splash();
            water.Drops = river.AddBurst(ParticleShape.Dot, 16, SkyOrder, Palette.Floors.Lagoon.Base, Palette.Lagoon.Glint);
        });
        return river;
    }

    /// <summary>One for whoever comes from either end.</summary>
    private static SceneObject AddBushes(SceneObject root, float x, float y)
    {
        var bushes = root.AddItem(0, 0);
        AddRound(bushes, x, y, 0.85f, "bush");
        AddRound(bushes, -x, -y, 0.85f, "bush");
        return bushes;
    }

    private static IEnumerable<SceneObject> AddPillows(SceneObject root, ControllerMinigolf game) => [AddPillow(root, game, 1), AddPillow(root, game, -1)];

    /// <summary>In the hedge where a ball has to bounce off that goes round what stands in the middle.</summary>
    private static SceneObject AddPillow(SceneObject root, ControllerMinigolf game, int side)
    {
        const float thickness = 1;
        var place = root.AddItem(side * (Court.HalfWidth + thickness / 2 - 0.02f), side * 2);
        place.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(thickness, 3);
            box.Material = Leaves;
        });
        var look = place.AddItem(0, 0);
        look.AddThickPicture($"{Folder}/pillow", HedgeOrder + 4, 0.2f);
        place.Add<Pillow>(pillow =>
        {
            pillow.Game = game;
            pillow.TopSpeed = 18;
            pillow.Look = look;
            pillow.Thump = Things.Pillow();
        });
        return place;
    }

    private static SceneObject AddChurch(SceneObject root)
    {
        var church = AddRound(root, 0, 0, 1.75f, "church");
        church.AddHitSound(Things.Bell(), loudestSpeed: 20);
        return church;
    }

    private static SceneObject AddHill(SceneObject root, ControllerMinigolf game)
    {
        var item = root.AddItem(0, 0);
        item.Add<StaysUpright>();
        item.Add<Hill>(hill =>
        {
            hill.Game = game;
            hill.Figure = item.AddFigure($"{Folder}/hill", GroundOrder, face: new Vector2(0, 0.4f), faceSize: 2.6f);
            hill.Figure.Eyes.Mood = Mood.Asleep;
            hill.Radius = 3;
            hill.Climb = 15;
        });
        return item;
    }

    private static SceneObject AddFrog(SceneObject root, ControllerMinigolf game)
    {
        var place = root.AddItem(0, 0);
        var frog = place.AddItem(0, 0);
        frog.Add<StaysUpright>();
        frog.Add<Mouth>(mouth =>
        {
            mouth.Game = game;
            mouth.Shape = frog.Add<CircleCollider2D>(circle =>
            {
                circle.Radius = 1.75f;
                circle.Material = Leaves;
            });
            mouth.Figure = frog.AddFigure($"{Folder}/frog-open", ObstacleOrder, face: new Vector2(0, 1.25f), faceSize: 3);
            mouth.Figure.Eyes.Target = game.Armadillo.Transform;
            mouth.OpenLook = frog.LoadPicture($"{Folder}/frog-open");
            mouth.ShutLook = frog.LoadPicture($"{Folder}/frog-shut");
            mouth.OpenTime = 1.3f;
            mouth.ShutTime = 0.9f;
            mouth.SpitSpeed = 17;
            mouth.Gulp = Voices.Gulp();
            mouth.Burp = Voices.Burp(Head.Big);
        });
        return place;
    }

    private static SceneObject AddWind(SceneObject root, ControllerMinigolf game)
    {
        var sky = root.AddItem(0, 0);
        var wind = sky.Add<VentoMinigolf>(wind =>
        {
            wind.Strength = 14;
            wind.suonoVento = sky.AddLoop(Elements.Wind(), volume: 0);
            wind.Areas = [AddArea(-1), AddArea(1)];
            wind.particellaVento = [AddCloud(-1), AddCloud(1)];
        });
        sky.Add<Transizione>(transition =>
        {
            transition.entryStarted += wind.MettiRotazioneCaso;
            transition.entryStarted += wind.AccendiVento;
            transition.exitStarted += wind.SpegniVento;
        });
        return sky;

        ForceArea2D AddArea(int side)
        {
            var area = sky.AddItem(0, side * 3.2f);
            area.Add<BoxCollider2D>(box =>
            {
                box.IsTrigger = true;
                box.Size = new Vector2(2 * Court.HalfWidth, 5);
            });
            return area.Add<ForceArea2D>();
        }

        Particles AddCloud(int side)
        {
            // Between the pillow and the signs.
            var cloud = sky.AddItem(side * Court.HalfWidth, side * 4.6f);
            cloud.Transform.LocalScale = new Vector3(0.62f);
            cloud.Add<StaysUpright>();
            cloud.AddFigure($"{Folder}/cloud", SkyOrder, face: new Vector2(0, 0.5f), faceSize: 1.6f).Eyes.Target = game.Armadillo.Transform;
            var breath = sky.AddItem(side * (Court.HalfWidth - 1), side * 3.2f).AddBurst(ParticleShape.Dot, 0, ObstacleOrder, Color.White.WithAlpha(0.75f));
            breath.Looping = breath.PlaysOnEnable = true;
            breath.Spread = 4;
            breath.Area = new Vector2(0, 2);
            breath.Speed = (9, 12);
            breath.Drag = 0;
            breath.Lifetime = (0.9f, 1);
            breath.Size = (0.4f, 0.9f);
            breath.Spin = (0, 0);
            return breath;
        }
    }

    private static SceneObject AddMill(SceneObject root, int side)
    {
        var mill = root.AddItem(side * 2.2f, side * 1.5f);
        AddUpright(mill, "mill", ObstacleOrder - 1);
        AddUpright(mill, "hub", ObstacleOrder + 1);
        var sails = mill.AddItem(0, 0);
        sails.AddPicture($"{Folder}/sails", ObstacleOrder);
        sails.Add<CircleCollider2D>(house =>
        {
            house.Radius = 0.8f;
            house.Material = Leaves;
        });
        sails.Add<BoxCollider2D>(pair =>
        {
            pair.Size = new Vector2(0.4f, 3.2f);
            pair.Material = Leaves;
        });
        var body = sails.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        sails.Add<Sails>(pair => pair.Body = body);
        return mill;
    }

    private static SceneObject AddRound(SceneObject parent, float x, float y, float radius, string picture)
    {
        var item = parent.AddItem(x, y);
        item.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = radius;
            circle.Material = Leaves;
        });
        AddUpright(item, picture, ObstacleOrder);
        return item;
    }

    private static void AddUpright(SceneObject item, string picture, int order)
    {
        var look = item.AddItem(0, 0);
        look.Add<StaysUpright>();
        look.AddPicture($"{Folder}/{picture}", order);
    }
}
