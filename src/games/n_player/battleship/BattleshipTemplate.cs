namespace Corvane.NPlayers.Battleship;

/// <summary>Two baths full of foam on a bathroom floor.</summary>
internal static partial class BattleshipTemplate
{
    private const string Folder = "battleship";

    private const int Columns = 7;
    private const int Rows = 6;
    private const float CellSize = 0.64f;
    private const float TubX = 0.2f;

    private const float TubThickness = 0.09f;

    /// <summary>From the cell around which a toy turns.</summary>
    private const float TurnSignWay = 0.56f;

    private const int TubOrder = -5;
    private const int FoamOrder = 0;
    private const int MarkOrder = 2;
    private const int IconOrder = 3;
    private const int ToyOrder = 5;
    private const int VictimOrder = 8;
    private const int CrosshairOrder = 10;
    private const int ShadeOrder = 20;
    private const int CanonOrder = 25;

    /// <summary>The largest first.</summary>
    private static readonly (string Picture, int Size, float FaceWay)[] Fleet = [("octopus", 4, 1.35f), ("submarine", 3, 0.82f), ("boat", 2, 0.38f)];

    /// <summary>A few degrees to and fro, in turns.</summary>
    private static readonly Curve Rocking = Curve.Smooth((0, 0), (0.25f, 0.011f), (0.75f, -0.011f), (1, 0));

    private static readonly PerSide<float> TubHeights = new(-2.68f, 2.08f);

    /// <summary>The part of the playfield that a wide window shows: the baths stand in its middle, below the scores.</summary>
    private static readonly Rect WideView = Rect.Around(new Vector2(0, -0.3f), new Vector2(5.6f, 10));

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "43_BATTLESHIP",
        prefabName = "Battleship",
        nome = new StringaTradotta("Bath Battle"),
        descrizione = new StringaTradotta("Bath toys hide under the foam. If it squeaks, you have hit one."),
        instructions = new StringaTradotta("Hide your toys, then take turns to spray the other bath. A squeak is a hit, and you spray again. Find every toy to win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
        supportsOnlineMode = true,
    };

    [Template("Battleship")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky);
        camera.LiesDown = true;
        root.AddFloor($"{Folder}/floor");
        root.LayOut(isWide => camera.Needs(isWide ? WideView : null));
        var game = root.Add<ControllerBattleship>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.difficultyInvervalEasy = new Vector2(0.05f, 0.2f);
            game.difficultyInvervalMedium = new Vector2(0.18f, 0.3f);
            game.difficultyInvervalHard = new Vector2(0.3f, 0.5f);
            game.difficultyInvervalOnline = game.difficultyInvervalHard;
            game._delayToPassTurn = 0.2f;
            game._delayToStartTurn = 0.25f;
            game._gameEndDelay = 2.4f;
            game._endGameTimeToShowShips = 1;
            game._endGameShipOpacity = 1;
            game._botPlayTime = new Vector2(0.35f, 0.7f);
            game._timeToPlaceShips = 30;
            game._delayBetweenShipsAppearing = 0.12f;
            game.TimeOutMessage = new StringaTradotta("Time is up!");
            game.AllSetMessages = new(new StringaTradotta("Well hidden!"), new StringaTradotta("All hidden!"));
            game._camera = camera;
            game.Audio = new BattleshipAudio
            {
                Hit = Things.Squeak(),
                Miss = Elements.SplashSmall(),
                ShipDestroyed = BattleshipSounds.DownThePlugHole(),
                DragShip = Elements.Drop(),
                PlaceShip = Elements.Plunge(),
                RotateShip = Elements.Swish(),
            };
            game.Tubs = new(side => AddTub(root, side));
            game._canons = new(side => AddCanon(root, side));
            game.PlacementPanels = new(side => AddPanel(root, game, side));
            game.Touches = new SceneObject("Touches", root).AddTapArea(game.OnTap);
            game.Touches.dontRequirePressesToBeOnGameObject = true;
            game.Touches.dragDistanceThreshold = 0.02f;
            var events = game.Touches.eventiTocco;
            events.onPress += game.OnPress;
            events.onBeginDrag += game.OnBeginDrag;
            events.onDrag += game.OnDrag;
            events.onEndDrag += game.OnEndDrag;
        });

        game.Gloves = new(side => AddGlove(root, game, side));
    }

    private static HopKeys AddGlove(SceneObject root, ControllerBattleship game, Side side)
    {
        var panel = game.PlacementPanels[side];
        var hint = panel.Controls.AddGloveHint(
            side, panel.ShipSlots[0], game.Tubs[side].Transform, until: () => Hands.IsActing(side), GloveOrder);
        return root.Add<HopKeys>(hand =>
        {
            hand.Side = side;
            hand.Gesture = HandGesture.Drag;
            hand.IsExplained = () => hint.Owner.ActiveInHierarchy;
            hand.Choices = () => game.GetChoices(side, hand.IsTouching, hand.Choice);
        });
    }

    private static Tub AddTub(SceneObject root, Side side)
    {
        var item = root.AddItem(TubX, TubHeights[side]);
        item.Active = side == Side.Red;
        item.AddThickPicture($"{Folder}/tub-{side.Name}", TubOrder, TubThickness);
        return item.Add<Tub>(tub =>
        {
            tub.Board = new BattleshipBoard(Columns, Rows, gapBetweenShips: true);
            tub.CellSize = CellSize;
            tub.Foam = new Template("Foam", foam => foam.AddPicture($"{Folder}/foam", FoamOrder));
            tub.Crosshair = new SceneObject("Crosshair", item) { Active = false };
            tub.Crosshair.AddPicture($"{Folder}/crosshair", CrosshairOrder);
            tub.Crosshair.Add<Transizione>();
            tub.Ripple = new Template("Ripple", ripple => ripple.AddPicture($"{Folder}/ripple", MarkOrder));
            tub.Victim = new Template("Victim", victim =>
            {
                victim.AddPicture($"{Folder}/hit", VictimOrder);
                victim.AddFace(size: 0.66f, order: VictimOrder + 1).Head = null;
            });
            tub.Shade = new SceneObject("Shade", item).AddPicture($"{Folder}/shade", ShadeOrder);
            tub.Shade.Color = Color.White.WithAlpha(0);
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
            item.Add<SortingGroup>(group => group.SortingOrder = ToyOrder + id);
            toy.Figure = item.AddFigure($"{Folder}/{picture}-0", order: 0, face: Vector2.Zero, faceSize: 0.6f);
            toy.Figure.Eyes.Head = null;
            toy.Figure.Eyes.Owner.Add<StaysUpright>();
            toy.Figure.Owner.Add<SpriteGroup>();
            toy.EditElements = AddEditElements(item);
            toy.Rocking = toy.Figure.Owner.Add<Rotazione>(rocking => (rocking.curva, rocking.velocita) = (Rocking, 0.7f));
        });
    }

    private static BattleshipShipEditElements AddEditElements(SceneObject toy)
    {
        var signs = new SceneObject("Signs", toy) { Active = false };
        signs.AddPicture($"{Folder}/move", order: 1);
        return signs.Add<BattleshipShipEditElements>(elements =>
        {
            elements._rotateElement = new SceneObject("Turn", signs);
            elements.RotateArrows = [AddArrow(90), AddArrow(270)];

            SpriteRenderer AddArrow(float angle)
            {
                var place = TurnSignWay * Rotations.Direction(angle);
                var arrow = elements._rotateElement.AddItem(place.X, place.Y);
                arrow.Transform.LocalAngle = angle - 90;
                return arrow.AddPicture($"{Folder}/turn", order: 1);
            }
        });
    }

    /// <summary>Adds the picture of a toy. These stand upright beside the bath, the largest on top.</summary>
    private static Figure AddIcon(SceneObject display, int id)
    {
        var place = display.AddItem(-2.68f, new[] { 1.2f, -0.02f, -0.93f }[id]);
        place.Transform.LocalScale = new Vector3(0.5f);
        var icon = place.AddFigure($"{Folder}/{Fleet[id].Picture}-90", IconOrder, face: new Vector2(0, Fleet[id].FaceWay * CellSize), faceSize: 0.6f);
        icon.Eyes.Head = null;
        return icon;
    }

    private static BattleshipCanon AddCanon(SceneObject root, Side side)
    {
        var item = root.AddItem(TubX, TubHeights.Average());
        item.Active = false;
        item.Transform.Angle = side.Angle;
        var drop = new SceneObject("Drop", root) { Active = false };
        drop.AddPicture($"{Folder}/drop", CanonOrder + 1);
        return item.Add<BattleshipCanon>(canon =>
        {
            canon._lookAtAnimationTime = 0.15f;
            canon._canonballAirTime = 0.18f;
            canon._canonballSizeCurve = Curve.Smooth((0, 0.6f), (0.5f, 1.5f), (1, 0.8f));
            canon.Canonball = drop;
            canon.Figure = item.AddFigure($"{Folder}/shower", CanonOrder, side, face: new Vector2(0, 0.06f), faceSize: 0.5f);
            canon.Figure.Eyes.Head = Head.Small;
            canon._shootParticle = item.AddItem(0, 0.5f).AddBurst(ParticleShape.Dot, 8, CanonOrder + 1, Palette.Lagoon.Glint, Color.White);
            canon._transition = item.Add<Transizione>();
            canon.ShootSound = Elements.Cork();
        });
    }
}
