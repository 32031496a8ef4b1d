namespace Corvane.NPlayers.GravityRun;

/// <summary>A street between two seaside hotels. It runs up the playfield: Rose is on its left, Butter on its right.</summary>
internal static partial class GravityRunTemplate
{
    private const string Folder = "gravity_run";

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 40;

    /// <summary>Length of the view, along the street.</summary>
    private const float Length = 48;

    /// <summary>What a wide window shows across the street.</summary>
    private const float Breadth = 23.6f;

    /// <summary>From the middle of the street to the middle of where a runner runs.</summary>
    private const float LaneDistance = 5.4f;

    /// <summary>Half the breadth of that, and of whoever runs there.</summary>
    private const float HalfLane = 2.1f;

    /// <summary>Where the runner behind starts, and the rear end of what is seen then.</summary>
    private const float Start = 34.5f;
    private const float FirstView = 22;

    /// <summary>How much of the broom is seen.</summary>
    private const float BroomReach = 3.4f;

    /// <summary>Length after which the same clouds come again.</summary>
    private const float CloudDistance = 90;

    private const int CloudOrder = -15;
    private const int HotelOrder = -10;
    private const int GuestOrder = -5;
    private const int RunnerOrder = 5;
    private const int ObstacleOrder = 0;
    private const int BroomOrder = 15;
    private const int EffectOrder = 20;
    private const int PanelOrder = 40;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "77_GRAVITYRUN",
        prefabName = "GravityRun",
        nome = new StringaTradotta("Flip Run"),
        descrizione = new StringaTradotta("Room service came on foot. On four of them. On the ceiling."),
        instructions = new StringaTradotta("Tap to leap to the other hotel. Obstacles hold you up, gaps swallow you. Whoever the broom catches first loses the round. Three rounds win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("GravityRun")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky, Length);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(Breadth, Length)));
        camera.Transform.LocalPosition = new Vector3(0, FirstView + Length / 2, 0);

        // On it, x goes along the street, and y up in a wide window.
        var street = new SceneObject("Street", root).WithPictures(PixelsPerUnit);
        street.Transform.LocalAngle = 90;
        root.Add<GravityRunController>(game =>
        {
            game.scoreToWin = 3;
            game.playersXOffset = [4, 0];
            game.drawInterval = 0.55f;
            game.groundMask = Layers.Mask(Ground);
            game.GuestsSound = Crowds.Oooh();
            game.winParticleSound = Crowds.Cheer();
            game.settings = CreateSettings(game);
            game.Track = street.Add<GravityRunTrackSpawner>(track =>
            {
                track.game = game;
                track.segmentsParent = street;
            });
            game.Camera = camera.Owner.Add<GravityRunCamera>(view =>
            {
                view.game = game;
                (view.Length, view.Breadth) = (Length, Breadth);
                view.deathParticles = new(side => AddSplash(camera.Owner, side));
            });
            game.playersEntity = new(side => AddRunner(street, game, side));
            AddBroom(camera.Owner);
            game.blackPanel = AddPanel(camera.Owner);
            foreach (var (x, y, size) in new[] { (0, -0.4f, 1.1f), (22, 0.9f, 0.6f), (40, -0.9f, 1.3f), (66, 0.4f, 0.8f) }) AddCloud(street, camera, x, y, size);
        });
    }

    /// <summary>It sweeps the street at the rear edge of what every window shows, so that everybody sees what they run from.</summary>
    private static void AddBroom(SceneObject camera)
    {
        var broom = new SceneObject("Broom", camera).WithPictures(PixelsPerUnit);
        broom.Transform.LocalPosition = new Vector3(0, BroomReach - Length / 2, 0);
        broom.AddPicture($"{Folder}/broom", BroomOrder, new Vector2(0.5f, 1));
        broom.Add<Pendolo>(sweep => (sweep.angolo, sweep.velocita) = (2.5f, 1.6f));
    }

    private static void AddCloud(SceneObject street, Camera camera, float x, float y, float size)
    {
        var cloud = street.AddItem(x, y);
        cloud.Add<GravityRunParallax>(drift => (drift.cameraToFollow, drift.parallexEffect, drift.length) = (camera.Transform, 0.8f, CloudDistance));
        var look = cloud.AddItem(0, 0);
        (look.Transform.LocalAngle, look.Transform.LocalScale) = (-90, new Vector3(size));
        look.Add<StaysUpright>();
        look.AddPicture($"{Folder}/cloud", CloudOrder).Color = Color.White.WithAlpha(0.7f);
    }

    private static Particles AddSplash(SceneObject camera, Side side)
    {
        var splash = camera.AddBurst(ParticleShape.Star, 14, EffectOrder, side.Colors.Base, side.Colors.Light, Palette.Sun.Base, Color.White);
        (splash.Size, splash.Speed, splash.Lifetime) = ((1.2f, 2.4f), (14, 32), (0.5f, 0.9f));
        return splash;
    }

    private static Renderer AddPanel(SceneObject camera) => new SceneObject("Panel", camera).Add<PolygonRenderer>(panel =>
    {
        panel.Outlines = [[new(-80, -80), new(80, -80), new(80, 80), new(-80, 80)]];
        panel.Color = Palette.Ink.WithAlpha(0);
        panel.SortingOrder = PanelOrder;
    });
}
