namespace Corvane.Lumira.Turret;

/// <summary>Two toy cannons on barber's poles, and between them an enormous alpaca who loses her wool.</summary>
internal static partial class TurretTemplate
{
    private const string Folder = "turret";

    /// <summary>From the playfield's lower end to its upper one: the field lies on its side, so it is that wide.</summary>
    private const float Width = 40;

    private const float TurretX = 15.5f;
    private const float TurretY = -3.6f;

    private const int CloudOrder = -10;
    private const int AlpacaOrder = 0;
    private const int PoleOrder = 5;
    private const int WoolOrder = 6;
    private const int SkinOrder = 12;
    private const int BarrelOrder = 20;
    private const int CannonOrder = 21;
    private const int BallOrder = 30;
    private const int EffectOrder = 40;
    private const int BarOrder = 50;
    private const int SignOrder = 70;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "25_TURRET",
        prefabName = "Turret",
        nome = new StringaTradotta("Woolly Hill"),
        descrizione = new StringaTradotta("Shoot over the woolliest hill in the world. The alpaca minds."),
        instructions = new StringaTradotta("Hold to stop your barrel and fill the power, let go to fire. Mind the wind. Six hits win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("Turret")]
    internal static void Build(SceneObject root)
    {
        Physics2D.Gravity = new Vector2(0, -13);
        var camera = root.AddCamera(Palette.Floors.Sky, Width);
        camera.Transform.Angle = -90;
        root.AddFloor($"{Folder}/sky");
        var game = root.Add<ControllerTurret>(game =>
        {
            game.scoreToWin = 6;
            game.difficultyInvervalEasy = new Vector2(0.1f, 0.4f);
            game.difficultyInvervalMedium = new Vector2(0.55f, 0.75f);
            game.difficultyInvervalHard = new Vector2(0.75f, 1);
            game.difficultyInvervalOnline = new Vector2(0.5f, 0.9f);
            game.windEasyMinMax = new Vector2(-0.4f, 0.4f);
            game.windMediumMinMax = new Vector2(-0.8f, 0.8f);
            game.windHardMinMax = new Vector2(-1.2f, 1.2f);
            game.turretSettingsEasy = Settings with { delayBetweenShotsBot = new Vector2(1, 2) };
            game.turretSettingsMedium = Settings with { delayBetweenShotsBot = new Vector2(0.4f, 1) };
            game.turretSettingsHard = Settings with { delayBetweenShotsBot = new Vector2(0, 0.3f), speed = 0.4f };

            game.gameCamera = camera;
            game.turretSpawnPoses = new(side => AddPole(root, -side.Forward * TurretX, side.Name));
            game.turretPrefab = new Template("Turret", BuildTurret);
            game.outOfScreenIndicator = new Template("Marker", marker => marker.AddPicture($"{Folder}/marker", EffectOrder, new Vector2(0.5f, 1)));
            game.redExplosionBaseColor = Palette.Red.Light;
            game.blueExplosionBaseColor = Palette.Blue.Light;
            game.walls = [AddWall(root, -1), AddWall(root, 1)];
            game.gameGround = AddGround(root);
            game.Alpaca = AddAlpaca(root, game.gameGround);
            AddSounds(root, game);
            AddClouds(root, game);
            AddWindSign(root, game);
            AddStartInfo(root, game);
        });

        AddTrigger(root, Side.Red, game.ShootRed, () => game.redTurret);
        game.blueInput = AddTrigger(root, Side.Blue, game.ShootBlue, () => game.blueTurret).Owner;
    }

    private static Touchable AddTrigger(SceneObject root, Side side, Action<bool> shoot, Func<PlayerTurret> turret) =>
        root.AddSingleButton(side, _ => shoot(true), touch =>
        {
            if (touch.wasTakenAway) turret().PutDown();
            shoot(false);
        });

    private static TurretData Settings => new()
    {
        reloadDuration = 0.5f,
        gunPowerBarFillSpeed = 0.75f,
        speed = 0.35f,
        towerMovementRange = 13,
        maxGunPower = 1500,
        explosionSize = 1,
        bigBulletsExplosionSize = 1.45f,
        bounceTimes = 1,
        animationCurve = Curve.Smooth((0, -1), (0.5f, 1), (1, -1)),
    };

    /// <summary>The pole on which a turret stands. Gives the turret's place.</summary>
    private static Transform AddPole(SceneObject root, float x, string color)
    {
        var pole = root.AddItem(x, TurretY - 2.1f);
        pole.AddPicture($"{Folder}/pole-{color}", PoleOrder, new Vector2(0.5f, 1 - 10 / 380f));
        pole.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(1.7f, 12);
            box.Offset = new Vector2(0, -6);
        });
        return root.AddPoint(x, TurretY);
    }

    /// <summary>Just outside the view, however high a ball flies.</summary>
    private static Transform AddWall(SceneObject root, int way)
    {
        var wall = new SceneObject("Wall", root);
        wall.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(2, 120);
            box.Offset = new Vector2(way * 1.6f, 0);
        });
        return wall.Transform;
    }

    private static void AddClouds(SceneObject root, ControllerTurret game)
    {
        game.backgroundMovingMultiplier = 0.25f;
        game.leftEndBackGroundMovingObjects = root.AddPoint(-32, 0);
        game.rightEndBackGroundMovingObjects = root.AddPoint(32, 0);
        game.backgroundMovingObject = [AddCloud(-13, 5.4f, "small"), AddCloud(12, 6.2f, "large")];

        Transform AddCloud(float x, float y, string size)
        {
            var cloud = root.AddPoint(x, y);
            cloud.Owner.AddPicture($"{Folder}/cloud-{size}", CloudOrder);
            return cloud;
        }
    }

    private static void AddSounds(SceneObject root, ControllerTurret game)
    {
        game.shootSound = Elements.Cork().Pitched(0.8f);
        game.bounceSound = Things.Bounce();
        game.BulletExplosion = Things.Pillow().And(Elements.Explosion().Pitched(1.3f), volume: 0.45f);
        game.turretHit = Things.Pan();
        game.turretDistroyed = Elements.Explosion();
        game.windVolumeLowMidHigh = [0.03f, 0.12f, 0.25f];
        game.windSource = new SceneObject("Wind", root).AddLoop(Elements.Wind(), 0);
    }
}
