namespace Corvane.NPlayers.Archery2;

/// <summary>A washing day with a cloud that cannot keep out of it.</summary>
internal static partial class Archery2Template
{
    private const string Folder = "archery2";
    private const float TargetHeight = 0.95f;
    private const float BowHeight = -2.65f;

    /// <summary>Where red waits. Blue does so on the other side.</summary>
    private static readonly Vector2 MeadowPlace = new(2.1f, -2.15f);

    private const int SkyOrder = -30;
    private const int LineOrder = 0;
    private const int LaundryOrder = 2;
    private const int SheetOrder = 4;
    private const int PegOrder = 6;
    private const int StuckArrowOrder = 10;
    private const int CloudOrder = 12;
    private const int GhostOrder = 16;
    private const int GustOrder = 18;
    private const int AimOrder = 20;
    private const int BystanderOrder = 28;
    private const int BowOrder = 30;
    private const int HintOrder = 40;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "47_ARCHERY2",
        prefabName = "Archery2",
        nome = new StringaTradotta("Windy Archery"),
        descrizione = new StringaTradotta("Hit the bedsheet. The cloud is against it."),
        instructions = new StringaTradotta("Hold to draw, steer, let go. The cloud’s number says how hard it blows: aim against it. Four arrows each, most points win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Archery2")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Ice);
        camera.Needs(new Rect(-6, -3.9f, 12, 7.2f));
        AddSurroundings(root);
        var game = root.Add<ControllerArchery2>(game =>
        {
            SetRules(game);
            game._camera = camera;
            game.Target = AddTarget(root);
            game._windDisplay = AddCloud(root, game.Target.Transform);
            game.Line = AddLine(game.Target.Owner, game._windDisplay.Owner);
            game._windDisplay.Laundry = [.. game.Target.Owner.GetAllInChildren<Pendolo>()];
            game.Rounds = root.AddItem(-1.75f, -4.05f).InWideWindow(-4.3f, -3.2f).AddStakes($"{Folder}/round", game._numberOfRounds, 0.42f, LineOrder);
            game.Aim = AddAim(root);
            game._bow = AddBow(root);
            game.Bystanders = AddBystanders(root);
            game._bow.Archer.Eyes.Target = game._windDisplay.Cloud.Eyes.Target = game.Aim.Transform;
            game._arrowPrefab = new(Arrow);
            game._bot = AddBot(root);
            game._touchAreaGraphic = new(side => AddHint(root, side.Name));
            game.Horizon = -0.5f;
            game.Sounds = CreateSounds();
        });

        AddHands(root, game);
    }

    private static void SetRules(ControllerArchery2 game)
    {
        game.scoreToWin = int.MaxValue;
        game.difficultyInvervalEasy = new Vector2(0.4f, 0.48f);
        game.difficultyInvervalMedium = new Vector2(0.78f, 0.86f);
        game.difficultyInvervalHard = new Vector2(0.85f, 0.92f);
        game.differenceOfScoreForExtremeDifficulty = 40;
        game._numberOfRounds = 4;
        game._shotsPerRound = 1;
        game._arrowSpeed = 40;
        game._targetMoveTime = 0.4f;
        game.TwoPlayers = Settings(weakest: 0.6f, strongest: 1.7f);
        game._difficultySettings =
        [
            Settings(weakest: 0.4f, strongest: 1.3f),
            Settings(weakest: 0.6f, strongest: 1.7f),
            Settings(weakest: 0.7f, strongest: 1.7f),
        ];
        game._initialMoveDamping = 0.99f;
        game._aimDistanceMultiplier = 1 / 200f;
        game._aimMaxRadius = 2.2f;
        game._initialAimOffsetMinMax = new Vector2(0.5f, 1.2f);
    }

    private static Archery2Bot AddBot(SceneObject root) => root.Add<Archery2Bot>(bot =>
    {
        bot._delayToTouch = 0.3f;
        bot._delayToShoot = 0.8f;
        bot._precision = 0.05f;
        bot._variance = 3;
    });

    private static Archery2Sounds CreateSounds() => new()
    {
        AmbientSounds = new Silence(9).With(Animals.Tweet(), 1).With(Animals.Bird(), 3.4f).With(Animals.Tweet(rising: false), 7),
        AmbientSoundVolume = 0.2f,
        PlayerTurnStarts = Elements.Whoosh(),
        ArrowLaunch = Things.BowString(),
        ArrowTravel = Elements.Swish(),
        BoardHit = Things.ArrowNow(),
        WoodHit = Things.ThudNow(),
        Miss = Elements.Rustle(),
    };

    private static void AddHands(SceneObject root, ControllerArchery2 game)
    {
        game._touchArea = root.AddWholeScreen();
        game._touchArea.eventiTocco.onPress += game.OnBeginDragTouchArea;
        game._touchArea.eventiTocco.onRelease += game.OnEndDragTouchArea;
        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<HoldKeys>(hand =>
            {
                hand.Side = side;
                hand.Target = game._bow.Owner;
                hand.Reach = 88;
                hand.CanTake = () => game.canTap;
            });
        }
    }

    /// <summary>The hill fills the lower half. Pictures of nothing but sky would cost too much.</summary>
    private static void AddSurroundings(SceneObject root)
    {
        root.AddFloor($"{Folder}/floor").Transform.LocalPosition = new Vector3(0, -3, 0);
        foreach (var place in new Vector2[] { new(-6.5f, 3.3f), new(-1.2f, 4), new(2.6f, 1.2f), new(6.3f, 2.6f), new(8.8f, 4) })
        {
            root.AddItem(place.X, place.Y).AddPicture($"{Folder}/sky-cloud", SkyOrder);
        }
    }

    private static Archery2DifficultySettings Settings(float weakest, float strongest) => new()
    {
        TargetDistancePerRound = [15, 18, 21.5f, 25.5f],
        WindSpeedMinMax = new Vector2(weakest, strongest),
        AimSpeed = 0.025f,
    };
}
