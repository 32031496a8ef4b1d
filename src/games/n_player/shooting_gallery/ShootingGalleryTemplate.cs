namespace Corvane.NPlayers.ShootingGallery;

/// <summary>A valley between two peaks, with two ropes across.</summary>
internal static partial class ShootingGalleryTemplate
{
    private const string Folder = "shooting_gallery";

    /// <summary>From the playfield's lower end to its upper one: the field lies on its side, so it is that wide.</summary>
    private const float Width = 12.8f;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 150;

    private const int BalloonOrder = -18;
    private const int HitOrder = -17;
    private const int ParachuteOrder = -16;
    private const int RopeOrder = -14;
    private const int CarOrder = -12;
    private const int CliffOrder = -8;
    private const int HutOrder = -7;
    private const int MeadowOrder = -6;
    private const int TreeOrder = -5;
    private const int EffectOrder = 5;
    private const int SightOrder = 10;

    private const float RatchetVolume = 0.2f;

    private static readonly Rect Sky = new(-3.2f, -4, 6.4f, 8.6f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "100_SHOOTINGGALLERY",
        prefabName = "ShootingGallery",
        nome = new StringaTradotta("Tin Can Alps"),
        descrizione = new StringaTradotta("Sardines on holiday. They brought their own cable cars."),
        instructions = new StringaTradotta("Tap to send your sight up, tap to send it across, tap to shoot. Small tins and bullseyes count more. Twenty points win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("ShootingGallery")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Of(Palette.Floors.Sky.Pattern), Width);
        camera.Transform.Angle = -90;
        var valley = new SceneObject("Valley", root).WithPictures(PixelsPerUnit);
        valley.AddFloor($"{Folder}/valley");
        AddBalloons(valley);
        foreach (var side in new[] { -1, 1 }) AddPeak(valley, side);
        valley.AddItem(0, -7.2f).AddPicture($"{Folder}/meadow", MeadowOrder);
        root.Add<ControllerShootingGallery>(game =>
        {
            game.scoreToWin = 20;
            game.difficultyInvervalEasy = new Vector2(0.52f, 0.72f);
            game.difficultyInvervalMedium = new Vector2(0.67f, 0.87f);
            game.difficultyInvervalHard = new Vector2(0.8f, 1);
            game.difficultySettings =
            [
                new(CrosshairSpeed: 6.5f, TargetSpeedMultipler: 0.85f, PlayerHelperMultiplier: 1.5f, Frequency: new(0.5f, 1.5f), [(Large, 0.6f)]),
                new(CrosshairSpeed: 7, TargetSpeedMultipler: 1, PlayerHelperMultiplier: 1, Frequency: new(0.3f, 0.9f), []),
                new(CrosshairSpeed: 7.5f, TargetSpeedMultipler: 1.15f, PlayerHelperMultiplier: 0.7f, Frequency: new(0.5f, 1.1f), [(Small, 0.4f)]),
            ];
            game.gameCamera = camera;
            game.Field = Rect.Between(new Vector2(-6.4f, -3.6f), new Vector2(6.4f, 2.4f));
            game.crosshairSpeed = 7;
            game.maxNumberOfTargets = 4;
            game.delayToRespawnCrosshair = 0.5f;
            game.timeBetweenTargetSpawns = 1.6f;
            game.targetHitCameraShake = 0.3f;
            game.bullseyeHitCameraShake = 0.7f;
            game.shotAreaHelper = 0.12f;
            game.bullseyeHelper = 0.1f;
            game.shootParticle = valley.AddCrash(size: 0.9f, EffectOrder);
            game.hitParticle = valley.AddCrash(size: 2, HitOrder);
            game.hitParticleBullseye = AddStarryCrash(valley);
            game.targetAppearSound = Things.SmallBell();
            game.tapSound = Things.Tick();
            game.shootSound = Elements.Cork();
            game.scoreSound = Things.Zipper();
            game.scoreBullseyeSound = Things.Zipper().With(YodelSound.Short(), 0.15f);
            game.gameFinishedSound = YodelSound.Long();
            game.trees = [.. TreePlaces.Select(place => AddTree(valley, place))];
            game.playerControllers = [AddPlayer(valley, game, Side.Red), AddPlayer(valley, game, Side.Blue)];
            game.targetSpawner = AddSpawner(valley, game);
            game.bot = valley.Add<ShootingGalleryBot>(bot =>
            {
                bot.controller = game;
                bot.playerController = game.playerControllers[1];
                bot.playArea = Rect.Between(new Vector2(-3.4f, -2.6f), new Vector2(3.4f, 1.4f));
                bot.slices = new Vector2Int(76, 54);
            });
        });
        valley.AddLoop(Elements.Wind(), WindVolume);
    }

    private static ShootingGalleryPlayerController AddPlayer(SceneObject valley, ControllerShootingGallery game, Side side)
    {
        var item = valley.AddItem(-side.Forward, 0.6f);
        item.AddPicture($"{Folder}/sight-{side.Name}", SightOrder);
        var arrow = new SceneObject("Arrow", item);
        arrow.AddPicture($"{Folder}/arrow-{side.Name}", SightOrder + 1);
        item.AddMotor(Things.Ratchet(), topSpeed: 7, RatchetVolume);
        var player = valley.Add<ShootingGalleryPlayerController>(player =>
        {
            player.player = side;
            player.controller = game;
            player.crosshairStartPosition = new Vector2(-side.Forward * 5.2f, -2.85f);
            player.delayToShowCrosshair = 0.3f;
            player.verticalMoveTime = 0.7f;
            player.horizontalMoveTime = 0.5f;
            player.directionMultiplier = new Vector2(side.Forward, 0.6f);
            player.crosshair = item.Add<ShootingGalleryCrosshair>(sight =>
            {
                sight.Arrow = arrow.Transform;
                sight.Line = item.Add<LineRenderer>(line =>
                {
                    line.UsesWorldSpace = false;
                    line.SetPoints(new Vector3(side.Forward * 0.9f, 0, 0), new Vector3(side.Forward * 2 * Width, 0, 0));
                    line.StartWidth = line.EndWidth = 0.05f;
                    line.StartColor = line.EndColor = side.Colors.Base.WithAlpha(0.5f);
                    line.SortingOrder = SightOrder - 1;
                });
            });
        });
        valley.AddSingleButton(side, _ => player.OnTapButton());
        return player;
    }
}
