using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Battleship;

/// <summary>Two baths full of foam on a bathroom floor.</summary>
internal static class BattleshipTemplate
{
    private const string Folder = "battleship";
    private const float PixelsPerUnit = 128;

    private const int Columns = 7;
    private const int Rows = 6;
    private const float CellSize = 0.64f;
    private const float TubX = 0.2f;

    private const int TubOrder = -5;
    private const int FoamOrder = 0;
    private const int MarkOrder = 2;
    private const int IconOrder = 3;
    private const int ToyOrder = 5;
    private const int CanonOrder = 25;
    private const int ButtonOrder = 2;
    private const int GloveOrder = 40;

    /// <summary>The largest first.</summary>
    private static readonly (string Picture, int Size, float FaceWay)[] Fleet = [("octopus", 4, 1.35f), ("submarine", 3, 0.82f), ("boat", 2, 0.38f)];

    private static readonly float[] TubHeights = [-2.68f, 2.08f];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "11_BATTLESHIP",
        prefabName = "Battleship",
        nome = new StringaTradotta("Battleship_Nome", ("en", "Sea Battle")),
        descrizione = new StringaTradotta("Battleship_Descrizione", ("en", "Bath toys hide under the foam. If it squeaks, you have hit one.")),
        istruzioni = new StringaTradotta("Battleship_Istruzioni", ("en", "Hide your toys while the other one sleeps: drag them in, tap to turn them. Then take turns to spray the other bath. A hit gives you another shot. Find every toy to win.")),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        immagineInGioco = Sprite.Load($"{Folder}/play"),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        supportsOnlineMode = true,
    };

    [Template("Battleship")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky);
        root.AddFloor($"{Folder}/floor");
        var game = root.Add<ControllerBattleship>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.difficultyInvervalEasy = new Vector2(0.05f, 0.2f);
            game.difficultyInvervalMedium = new Vector2(0.18f, 0.3f);
            game.difficultyInvervalHard = new Vector2(0.3f, 0.5f);
            game.difficultyInvervalOnline = new Vector2(0.2f, 0.4f);
            game._delayToPassTurn = 0.3f;
            game._delayToStartTurn = 0.5f;
            game._gameEndDelay = 2.4f;
            game._endGameTimeToShowShips = 1;
            game._botPlayTime = new Vector2(0.5f, 1);
            game._timeToPlaceShips = 12;
            game._delayBetweenShipsAppearing = 0.12f;
            game.BotDelayBeforePlacingShips = 0.8f;
            game.TimeOutMessage = new StringaTradotta("Battleship_TimeOut", ("en", "Time is up!"));
            game.AllSetMessage = new StringaTradotta("Battleship_AllSet", ("en", "Well hidden!"));
            game._camera = camera;
            game.Audio = new BattleshipAudio
            {
                Hit = BattleshipSounds.Squeak(),
                Miss = Elements.SplashSmall(),
                ShipDestroyed = BattleshipSounds.DownThePlugHole(),
                DragShip = Elements.Drop(),
                PlaceShip = Elements.Plunge(),
                RotateShip = Elements.Swish(),
            };
            game.Tubs = [AddTub(root, Side.Red), AddTub(root, Side.Blue)];
            game._canons = [AddCanon(root, Side.Red), AddCanon(root, Side.Blue)];
            game.PlacementPanels = [AddPanel(root, game, Side.Red), AddPanel(root, game, Side.Blue)];
            game.Touches = new SceneObject("Touches", root).Add<Touchable>(area =>
            {
                area.dontRequirePressesToBeOnGameObject = true;
                area.tapTimeThreshold = 1;
                area.dragDistanceThreshold = 0.02f;
                area.eventiTocco.onPress += game.OnPress;
                area.eventiTocco.onBeginDrag += game.OnBeginDrag;
                area.eventiTocco.onDrag += game.OnDrag;
                area.eventiTocco.onEndDrag += game.OnEndDrag;
                area.eventiTocco.onTap += game.OnTap;
            });
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            root.Add<HopKeys>(hand =>
            {
                hand.Side = side;
                hand.Target = game.PlacementPanels[(int)side]._randomButton.Owner;
                hand.Choices = () => game.GetChoices(side, hand.IsTouching);
            });
        }
    }

    private static string NameOf(Side side) => side == Side.Red ? "red" : "blue";

    private static Tub AddTub(SceneObject root, Side side)
    {
        var item = root.AddPoint(TubX, TubHeights[(int)side]).Owner;
        item.Active = side == Side.Red;
        item.AddPicture($"{Folder}/tub-{NameOf(side)}", TubOrder);
        return item.Add<Tub>(tub =>
        {
            tub.Board = new BattleshipBoard(Columns, Rows, gapBetweenShips: true);
            tub.CellSize = CellSize;
            tub.Foam = new Template("Foam", foam => foam.AddPicture($"{Folder}/foam", FoamOrder));
            tub.Ripple = new Template("Ripple", ripple => ripple.AddPicture($"{Folder}/ripple", MarkOrder));
            tub.Victim = new Template("Victim", victim =>
            {
                victim.AddPicture($"{Folder}/hit", MarkOrder);
                victim.AddFace(size: 0.66f, order: MarkOrder + 1);
            });
            tub.Toys = [.. Fleet.Select((_, id) => AddToy(item, tub, id))];
            tub.Display = new SceneObject("Display", item) { Active = false };
            tub.Icons = [.. Fleet.Select((_, id) => AddIcon(tub.Display, id))];
        });
    }

    private static BattleshipPlacementShip AddToy(SceneObject bath, Tub tub, int id)
    {
        var (picture, size, faceWay) = Fleet[id];
        var item = new SceneObject("Toy", bath) { Active = false };
        var whirl = new SceneObject("Whirl", bath) { Active = false };
        whirl.AddPicture($"{Folder}/whirl", ToyOrder - 1);
        return item.Add<BattleshipPlacementShip>(toy =>
        {
            toy.ID = id;
            toy.Size = size;
            toy.FaceWay = faceWay;
            toy.Tub = tub;
            toy.Whirl = whirl;
            toy.Pictures = [.. new[] { 0, 90, 180, 270 }.Select(angle => item.LoadPicture($"{Folder}/{picture}-{angle}"))];
            toy.Figure = item.AddFigure($"{Folder}/{picture}-0", ToyOrder, face: Vector2.Zero, faceSize: 0.6f);
            toy.Figure.Owner.Add<SpriteGroup>();
        });
    }

    /// <summary>They stand upright beside the bath, the largest on top.</summary>
    private static SpriteRenderer AddIcon(SceneObject display, int id)
    {
        var place = display.AddPoint(-2.68f, new[] { 1.2f, -0.02f, -0.93f }[id]).Owner;
        place.Transform.LocalScale = new Vector3(0.5f);
        return new SceneObject("Icon", place).AddPicture($"{Folder}/{Fleet[id].Picture}-90", IconOrder);
    }

    private static BattleshipCanon AddCanon(SceneObject root, Side side)
    {
        var item = root.AddPoint(TubX, (TubHeights[0] + TubHeights[1]) / 2).Owner;
        item.Active = false;
        item.Transform.Angle = side == Side.Red ? 0 : 180;
        var drop = new SceneObject("Drop", root) { Active = false };
        drop.AddPicture($"{Folder}/drop", CanonOrder + 1);
        return item.Add<BattleshipCanon>(canon =>
        {
            canon._lookAtAnimationTime = 0.2f;
            canon._canonballAirTime = 0.18f;
            canon._canonballSizeCurve = Curve.Smooth((0, 0.6f), (0.5f, 1.5f), (1, 0.8f));
            canon.Canonball = drop;
            canon.Figure = item.AddFigure($"{Folder}/shower-{NameOf(side)}", CanonOrder, face: new Vector2(0, 0.06f), faceSize: 0.5f);
            canon._shootParticle = item.AddPoint(0, 0.5f).Owner.AddBurst(ParticleShape.Dot, 8, CanonOrder + 1, Palette.Lagoon.Glint, Color.White);
            canon._transition = item.Add<Transizione>();
            canon.ShootSound = Elements.Cork();
        });
    }

    /// <summary>It lies where the other side's bath will be.</summary>
    private static BattleshipPlayerContainer AddPanel(SceneObject root, ControllerBattleship game, Side side)
    {
        var other = side == Side.Red ? Side.Blue : Side.Red;
        var item = root.AddPoint(TubX, TubHeights[(int)other]).Owner;
        item.Active = side == Side.Red;
        item.AddPicture($"{Folder}/mat", TubOrder);
        var sleeper = Place(item, -212, 78);
        var controls = new SceneObject("Controls", item) { Active = false };
        var buttons = controls.AddInterface("Buttons", ButtonOrder);
        return item.Add<BattleshipPlayerContainer>(panel =>
        {
            panel.Sleeper = sleeper.AddLeader(other, ToyOrder);
            panel.ShipSlots = [Place(item, 65, 165).Transform, Place(item, -20, 62).Transform, Place(item, 184, 62).Transform];
            panel._timerText = AddText(Place(item, -212, 34), 0.42f);
            panel._1stPlayerMessage = Place(item, 60, 130);
            panel._1stPlayerMessage.Active = false;
            AddText(panel._1stPlayerMessage, 0.42f).Text = side == Side.Red
                ? new StringaTradotta("Battleship_BlueSleeps", ("en", "Blue, close your eyes!"))
                : new StringaTradotta("Battleship_RedSleeps", ("en", "Red, close your eyes!"));
            panel._botMessage = Place(item, 0, -90);
            panel._botMessage.Active = false;
            AddText(panel._botMessage, 0.36f).Text = new StringaTradotta("Battleship_BotHides", ("en", "Blue hides its toys. No peeking!"));
            panel._1stPlayerMessageSkipButton = AddButton(panel._1stPlayerMessage.AddInterface("Skip", ButtonOrder), new StringaTradotta("Battleship_Skip", ("en", "Asleep!")), 0, -130, panel.SkipButtonClicked1);
            panel._randomButton = AddButton(buttons, new StringaTradotta("Battleship_Random", ("en", "Shuffle")), -186, -150, game.PlaceRemainingShipsAtRandom);
            panel._clearButton = AddButton(buttons, new StringaTradotta("Battleship_Clear", ("en", "Clear")), 0, -150, game.ClearPlacedShips);
            panel._okButton = AddButton(buttons, new StringaTradotta("Battleship_Ok", ("en", "Done")), 186, -150, game.PlacementOkButtonClicked, main: true);
            panel.Controls = controls;
            new SceneObject("Glove", controls).Add<DragHint>(hint =>
            {
                hint.Tub = game.Tubs[(int)side];
                hint.Slot = panel.ShipSlots[0];
                hint.Glove = hint.Owner.AddPicture($"Input/glove-{NameOf(side)}", GloveOrder, new Vector2(0.336f, 0.93f));
            });
            buttons.AddPart("Hint", 0, -50, 560, 44).AddLabel(new StringaTradotta("Battleship_Hint", ("en", "Drag them in. Tap to turn.")), 34);
        });
    }

    /// <summary>In the playfield's pixels.</summary>
    private static SceneObject Place(SceneObject parent, float x, float y) => parent.AddPoint(x / PixelsPerUnit, y / PixelsPerUnit).Owner;

    private static TextRenderer AddText(SceneObject item, float size) => item.Add<TextRenderer>(text =>
    {
        text.Size = size;
        text.Width = 3.2f;
        text.Color = Palette.Ink;
        text.SortingOrder = MarkOrder;
    });

    private static Bottone AddButton(SceneObject parent, string text, float x, float y, Action clicked, bool main = false)
    {
        var button = parent.AddButton<Bottone>(text, new Vector2(172, 84), clicked, main);
        button.Owner.Rect().AnchoredPosition = new Vector2(x, y);
        button.suonoPressione = Signals.Button();

        // The stage's people look for this tag.
        button.Owner.Tag = "Place to go";
        return button;
    }
}
