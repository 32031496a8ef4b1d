namespace Corvane.Lumira.FlappyDunk;

/// <summary>Two views of the same dawn, and early birds between them.</summary>
internal static partial class FlappyDunkTemplate
{
    /// <summary>Height of a view.</summary>
    private const float Height = 9.6f;

    /// <summary>How far the clouds carry a bat.</summary>
    private const float GroundHeight = -3.9f;

    /// <summary>In the pictures of the ground, which reach below every window.</summary>
    private static readonly Vector2 CloudTops = new(0.5f, 1 - 80 / 960f);

    /// <summary>Farther than anybody flies in three quarters of an hour.</summary>
    private const float CourseLength = 10_000;

    /// <summary>What both views show.</summary>
    private const string CourseLayer = "Course";

    private const int BirdOrder = 1;

    // Within a view.
    private const int SunOrder = -19;
    private const int FarOrder = -18;
    private const int NearOrder = -17;
    private const int GroundBackOrder = -16;
    private const int HoopBackOrder = 0;
    private const int BallOrder = 10;
    private const int HoopFrontOrder = 20;
    private const int GroundFrontOrder = 30;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "24_FLAPPYDUNK",
        prefabName = "FlappyDunk",
        nome = new StringaTradotta("Sleepy Bats"),
        descrizione = new StringaTradotta("Bats that drop through hoops, fast asleep."),
        instructions = new StringaTradotta("Tap to flap, then let your bat drop through the next hoop from above. Twelve hoops win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("FlappyDunk")]
    private static void Build(SceneObject root)
    {
        var (red, blue) = (BallController.LayerNames[0], BallController.LayerNames[1]);
        Physics2D.IgnoreLayers(Layers.Get(red), Layers.Get(blue));
        var screen = root.AddSplitScreen(
            Palette.Floors.Butter, Palette.Ink, Height, Layers.Mask(red, CourseLayer), Layers.Mask(blue, CourseLayer));
        AddGround(root);

        var game = root.Add<ControllerFlappyDunk>(game =>
        {
            SetRules(game);
            game.PlayerColors = new(side => side.Colors.Glint);
            game.RingColors = new(side => side.Colors.Light);
            game.BallPrefab = new Template("Bat", BuildBat);
            game.HoopsManager = AddHoops(root);
            game.CamerasManager = AddCameras(root, screen);
            game.ParticlesManager = AddParticles(root);
            game.Audio = AddAudio(root);
        });

        AddSky(screen.Red, red);
        AddSky(screen.Blue, blue);
        game.Birds = AddBirds(root, screen);
        game.Views = screen;
        game.OnGameEnd = game.Birds.Cheer;
    }

    private static void SetRules(ControllerFlappyDunk game)
    {
        game.scoreToWin = 12;
        game.BallConfigs = new BallData
        {
            Speed = [new(3.2f, 6.2f), new(3.5f, 6.2f), new(3.9f, 6.2f)],
            MaxBallHeight = 2.8f,
            AllowScoreFromBelow = false,
        };
        game.AiConfigs = new AIData
        {
            DelayBetweenJumps = [new(0.5f, 0.8f), new(0.2f, 0.4f), new(0, 0.05f)],
            ChanceToJumpOut = [0.5f, 0.2f, 0],
            DistanceToStopJumping = [1.5f, 1.5f, 1.7f],
        };
        game.HoopSizes = [1.1f, 1, 1];
    }

    private static HoopsManager AddHoops(SceneObject root) => root.Add<HoopsManager>(hoops =>
    {
        hoops.HoopPrefab = new Template("Hoop", BuildHoop);
        hoops.DistanceBetweenHoops = [7, 7, 7.8f];
        hoops.HoopSpawnPosition = 7;
        hoops.HoopDespawnPosition = -4;
        hoops.HoopMinY = -2.2f;
        hoops.HoopMaxY = -0.2f;
        hoops.MinRotation = 0;
        hoops.MaxRotation = 16;
        hoops.HoopBatchSize = 3;
    });

    private static CamerasManager AddCameras(SceneObject root, SplitScreen screen) => root.Add<CamerasManager>(cameras =>
    {
        cameras.Player1Camera = AddFollower(root, screen, Side.Red);
        cameras.Player2Camera = AddFollower(root, screen, Side.Blue);
        cameras.CameraTargetOffset = new Vector3(2.7f, 0, 0);
    });

    private static FlappyDunkParticlesManager AddParticles(SceneObject root) => root.Add<FlappyDunkParticlesManager>(particles =>
        particles.ParticlePrefabs =
        [
            new("JumpParticle", new Template("Puff", BuildPuff)),
            new("ScoreParticle", new Template("Stars", BuildStars)),
            new("SnoreParticle", new Template("Snore", BuildSnore)),
        ]);

    private static GameAudio AddAudio(SceneObject root) => root.Add<GameAudio>(audio =>
    {
        audio.Jump = [Elements.Puff().Pitched(1.4f), Elements.Puff().Pitched(1.25f)];
        audio.Snore = new(Voices.Snore(Head.Middle), Voices.Snore(Head.Big));
        audio.Bounce = [Things.Pillow()];
        audio.Ring = new(Startle(Head.Middle), Startle(Head.Big));
    });

    private static Recipe Startle(Head head) => Things.Clack().And(Voices.Gasp(head), after: 0.05f, volume: 0.5f);

    private static EarlyBirds AddBirds(SceneObject root, SplitScreen views) => root.Add<EarlyBirds>(birds =>
    {
        birds.Views = views;
        birds.Spot = root.AddPoint(0, 2);
        var perch = AddPerch(root);
        birds.Figures = [.. new[] { -1.5f, 0, 1.4f }.Select(place =>
            perch.AddItem(place, 0).AddFigure("flappydunk/bird", BirdOrder, face: new Vector2(0, 0.74f), faceSize: 0.56f, feet: 0.1f))];
    });

    /// <summary>A part of the band between the views. Where that stands upright, it crosses it near the top.</summary>
    private static SceneObject AddPerch(SceneObject root)
    {
        var perch = root.AddItem(0, 0).InWideWindow(0, 4.42f);
        perch.AddPicture("flappydunk/perch", BirdOrder - 1);
        return perch;
    }

    private static CameraController AddFollower(SceneObject root, SplitScreen screen, Side side)
    {
        var follower = screen[side].Owner.Add<CameraController>(camera => camera.TouchArea = root.AddSingleButton(side, camera.OnTap));
        root.AddJumpKey(side);
        return follower;
    }

    private static void AddGround(SceneObject root)
    {
        var ground = new SceneObject("Ground", root) { Layer = Layers.Get(CourseLayer) };
        ground.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(CourseLength, 1);
            box.Offset = new Vector2(CourseLength / 2 - 10, GroundHeight - 0.5f);
            box.Material = new Material2D(friction: 0, bounce: 0.3f);
        });
    }

    /// <summary>What a view shows behind its bat and below it.</summary>
    private static void AddSky(Camera view, string layer)
    {
        var sun = new SceneObject("Sun", view.Owner) { Layer = Layers.Get(layer) };
        sun.Transform.LocalPosition = new Vector3(2.6f, 0.5f, 0);
        sun.AddPicture("flappydunk/sun", SunOrder);
        AddBackground(view, layer, "far", FarOrder, 0.15f, 1.2f);
        AddBackground(view, layer, "near", NearOrder, 0.4f, 0.6f);
        AddBackground(view, layer, "ground-back", GroundBackOrder, 1, GroundHeight, CloudTops);
        AddBackground(view, layer, "ground-front", GroundFrontOrder, 1, GroundHeight, CloudTops);
    }

    private static void AddBackground(Camera view, string layer, string picture, int order, float parallax, float height, Vector2? pivot = null)
    {
        var item = new SceneObject(picture, view.Owner) { Layer = Layers.Get(layer) };
        item.Transform.LocalPosition = new Vector3(0, height, 0);
        item.AddPicture("flappydunk/" + picture, order, pivot);
        item.Add<FlappyDunkBackground>(background => background.ParallaxFactor = parallax);
    }
}
