using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Find;

/// <summary>A launderette with a washing machine for each side.</summary>
internal static class FindTemplate
{
    private const string Folder = "find";

    /// <summary>Units of the world from a view's lower edge to its upper one.</summary>
    private const float Height = 10;

    /// <summary>Of the pictures.</summary>
    private const float PixelsPerUnit = 108;

    /// <summary>Seconds in which a pair flies together.</summary>
    private const float FlightTime = 0.35f;

    private const int MachineOrder = 0;
    private const int FoamOrder = 20;
    private const int SymbolOrder = 30;
    private const int HandOrder = 40;
    private const int TwinsOrder = 60;

    // Of what is seen in a machine, behind its front.
    private const int DrumOrder = -10;
    private const int LaundryOrder = -5;

    /// <summary>Of the doors, below the middle.</summary>
    private const float DoorHeight = -1.1f;

    /// <summary>Of a door's glass.</summary>
    private const float DoorRadius = 326 / PixelsPerUnit;

    private static readonly string[] Garments =
    [
        "beanie", "bib", "bikini", "bowtie", "boxers", "briefs", "cap", "dress", "dungarees", "glove", "jumper", "mitten",
        "scarf", "shoe", "skirt", "sock", "sunhat", "swimsuit", "teddy", "tie", "towel", "trousers", "tshirt", "vest",
    ];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "15_FIND",
        prefabName = "Find",
        nome = new StringaTradotta("Find_Nome", ("en", "Spot the Twin")),
        descrizione = new StringaTradotta("Find_Descrizione", ("en", "The lost sock is in the neighbour’s washing machine.")),
        instructions = new StringaTradotta(
            "Find_Istruzioni", ("en", "One thing is in both machines. Be the first to tap it in yours. A wrong tap gives your rival the point. Seven points win.")),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        instructionPicture = Sprite.Load($"{Folder}/play"),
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
                StirDelay = 9,
                StirInterval = 2,
                wrongSelectionCooldown = 1.5f,
                victoryVFXDelay = 0.7f,
                victoryScreenDelay = 1,
                BotSettingsEasy = BotSettings(new Vector2(4, 10), mistakes: 0.35f),
                BotSettingsMedium = BotSettings(new Vector2(2.2f, 6), mistakes: 0.18f),
                BotSettingsHard = BotSettings(new Vector2(1.6f, 4.2f), mistakes: 0.09f),
            };
            game.Views = places.Views;
            game.RedMachine = AddMachine(places, game, Side.Red, middle);
            game.BlueMachine = AddMachine(places, game, Side.Blue, middle);
            game.discManager = root.Add<FindDiscManager>(manager =>
            {
                manager.itemPrefabs = [.. Garments.Select(name => launderette.LoadPicture($"{Folder}/{name}"))];
                manager.DiscRed = game.RedMachine.Disc;
                manager.DiscBlue = game.BlueMachine.Disc;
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
        tiles.Size = 10 * new Vector2(4, 2) * tiles.Sprite!.Size.X;
    }

    private static WashingMachine AddMachine(TwoPlaces places, FindController game, Side side, Transform middle)
    {
        var place = places[side];
        var door = place.AddItem(0, DoorHeight);
        var figure = door.AddFigure($"{Folder}/machine", MachineOrder, side, face: new Vector2(0, 448 / PixelsPerUnit), faceSize: 1.56f, feet: 1206 / 1800f);
        figure.Eyes.Target = middle;

        var drum = new SceneObject("Drum", figure.Owner);
        drum.AddPicture($"{Folder}/drum", DrumOrder);
        var disc = new SceneObject("Laundry", figure.Owner).Add<FindDisc>(disc =>
        {
            disc.Drum = drum.Transform;
            disc.UsableRadius = 0.95f * DoorRadius;
            disc.slideOffscreenDistance = 2 * DoorRadius;
            disc.SortingOrder = LaundryOrder;
        });

        place.AddHalf(side).eventiTocco.onPress += touch => game.Press(side, touch.posizioneWorld.ToVector2());
        var keys = place.Add<HopKeys>(hand =>
        {
            hand.Side = side;
            hand.Target = door;
            hand.Camera = places.Views[side];
            hand.Choices = () => game.CanTap(side) ? disc.SpawnedFindItems.Select(item => item.Owner) : [];

            // The glove would hide other garments.
            hand.IsExplained = () => true;
        });
        var mark = new SceneObject("Mark", figure.Owner);
        mark.Add<ChoiceMark>(choice =>
        {
            choice.Keys = keys;
            choice.Picture = mark.AddPicture($"{Folder}/mark-{side.Name}", LaundryOrder - 1);
        });

        var symbol = place.AddItem(0, 0);
        symbol.AddPicture($"{Folder}/wrong", SymbolOrder);
        return door.Add<WashingMachine>(machine =>
        {
            machine.Disc = disc;
            machine.Figure = figure;
            machine.CooldownLeft = symbol.AddRing(1.5f, Palette.Sun, SymbolOrder + 1);
            machine.wrongSelectionSymbol = AddSign(symbol);
            machine.Foam = AddFoam(door);
        });
    }

    /// <summary>It is seen only when it is told to appear.</summary>
    private static Transizione AddSign(SceneObject item)
    {
        item.Active = false;
        return item.Add<Transizione>();
    }

    private static Particles AddFoam(SceneObject door)
    {
        var foam = door.AddBurst(ParticleShape.Dot, 120, FoamOrder, Color.White, Color.White, Palette.Floors.Ice.Base, Palette.Lagoon.Glint);
        foam.Area = new Vector2(DoorRadius);
        foam.SizeOverLife = Curve.Through((0, 0.1f), (0.15f, 1), (0.6f, 1), (1, 0));
        foam.Size = (0.5f, 1.8f);
        foam.Speed = (3, 12);
        foam.Drag = 3;
        foam.Lifetime = (1.2f, 2.5f);
        foam.Gravity = new Vector2(0, 2);
        return foam;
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
            twins.SortingOrder = TwinsOrder + 1;
        });
    }

    private static FindBot AddBot(TwoPlaces places, FindController game)
    {
        var hand = places.Blue.AddItem(0, 0);
        hand.AddPicture("Input/glove-blue", HandOrder, new Vector2(0.336f, 0.93f));
        return places.Blue.Add<FindBot>(bot =>
        {
            bot.game = game;
            bot.handIndicator = AddSign(hand);
        });
    }
}
