namespace Corvane.NPlayers.Find;

/// <summary>A launderette with a washing machine for each side.</summary>
internal static partial class FindTemplate
{
    private const string Folder = "find";

    /// <summary>Units of the world from a view's lower edge to its upper one.</summary>
    private const float Height = 10;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 108;

    /// <summary>Seconds in which a pair flies together.</summary>
    private const float FlightTime = 0.35f;

    private const int MachineOrder = 0;
    private const int FoamOrder = 20;
    private const int SymbolOrder = 30;
    private const int HandOrder = 40;
    private const int TwinsOrder = 60;

    /// <summary>Nobody may take one for another, not even without their colours.</summary>
    internal static readonly string[] Garments =
    [
        "beanie", "bib", "bikini", "bowtie", "boxers", "briefs", "cap", "dress", "dungarees", "glove", "jumper", "mitten",
        "scarf", "shoe", "skirt", "sock", "sunhat", "swimsuit", "teddy", "tie", "towel", "trousers", "tshirt", "vest",
    ];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "99_FIND",
        prefabName = "Find",
        nome = new StringaTradotta("Spot the Twin"),
        descrizione = new StringaTradotta("The lost sock is in the neighbour’s washing machine."),
        instructions = new StringaTradotta("One thing is in both machines. Be the first to tap it in yours. A wrong tap gives your rival the point. Seven points win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("Find")]
    private static void Build(SceneObject root)
    {
        var places = root.AddTwoPlaces(Palette.Floors.Mint, Palette.Leaf.Lip, Height);
        places.Views.Front.Needs(new Rect(-4.3f, -9.7f, 9.5f, 19.4f));
        var launderette = places.Scenery.WithPictures(PixelsPerUnit);
        AddWall(launderette);
        var middle = launderette.AddPoint(0, 0);
        root.Add<FindController>(game =>
        {
            game.scoreToWin = 7;
            game.settings = new FindSettings
            {
                newRoundDelay = 0.6f,
                transitionDuration = 0.25f,
                newDiscDelay = 0.1f,
                readyDelay = 0.1f,
                wrongSelectionCooldown = 1.5f,
                victoryVFXDelay = 0.7f,
                victoryScreenDelay = 1.7f,
                BotSettingsEasy = BotSettings(new Vector2(4.5f, 11), mistakes: 0.35f),
                BotSettingsMedium = BotSettings(new Vector2(2.3f, 6.2f), mistakes: 0.18f),
                BotSettingsHard = BotSettings(new Vector2(1.7f, 4.6f), mistakes: 0.09f),
            };
            game.Views = places.Views;
            game.Machines = new(side => AddMachine(places, game, side, middle));
            game.discManager = root.Add<FindDiscManager>(manager =>
            {
                manager.itemPrefabs = [.. Garments.Select(name => launderette.LoadPicture($"{Folder}/{name}"))];
                manager.DiscRed = game.Machines[Side.Red].Disc;
                manager.DiscBlue = game.Machines[Side.Blue].Disc;
            });
            game.Twins = AddTwins(root, places.Views);
            game.Bot = AddBot(places, game);
            game.TurningSound = Elements.Splash().Pitched(0.8f).And(Things.Pillow(), after: 0.22f, volume: 0.4f);
            game.correctSelectionSound = Elements.Swish().And(Things.Glass(), after: FlightTime).And(Things.Glass().Pitched(1.26f), after: FlightTime + 0.02f);
            game.wrongSelectionSound = Elements.Squelch();
            game.victorySound = Elements.Bubbles();
        });
    }

    /// <param name="thinking">Seconds.</param>
    /// <param name="mistakes">Their share of all choices.</param>
    private static FindBotSettings BotSettings(Vector2 thinking, float mistakes) => new()
    {
        ChoosingInterval = thinking,
        StartMissingChance = mistakes,
        MissingChanceDecreasePerPlay = 0.1f,
        IntervalAdditionWinning = new Vector2(0, 1),
        IntervalSubtractionLosing = new Vector2(0, 1),
        MissingChanceAdditionWinning = new Vector2(0, 0.04f),
        MissingChanceSubtractionLosing = new Vector2(0, 0.04f),
    };

    private static void AddWall(SceneObject launderette)
    {
        var tiles = launderette.AddFloor($"{Folder}/tiles");
        tiles.Tiled = true;
        tiles.Size = new Vector2(20, 4) * tiles.Sprite!.Size;
    }

    private static Twins AddTwins(SceneObject root, SplitScreen views)
    {
        var item = new SceneObject("Twins", root);
        item.Add<StaysUpright>();
        return item.Add<Twins>(twins =>
        {
            twins.FlightTime = FlightTime;
            twins.Views = views;
            twins.Burst = item.AddCrash(size: 6, TwinsOrder);
            twins.Burst.Lifetime = (0.7f, 0.7f);
            twins.SortingOrder = TwinsOrder + 1;
        });
    }

    private static FindBot AddBot(TwoPlaces places, FindController game)
    {
        var hand = places.Blue.AddItem(0, 0);
        hand.AddPicture("Input/glove-blue", HandOrder, Glove.FingerTip);
        return places.Blue.Add<FindBot>(bot =>
        {
            bot.game = game;
            bot.handIndicator = AddSign(hand);
        });
    }

    /// <summary>It is seen only when it is told to appear.</summary>
    private static Transizione AddSign(SceneObject item)
    {
        item.Active = false;
        return item.Add<Transizione>();
    }
}
