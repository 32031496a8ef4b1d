using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

internal static class YazyTemplate
{
    private const int TrayOrder = 0;
    private const int DiceOrder = 5;
    private const int BoardOrder = 10;
    private const float PlaceSize = 112;
    private const float DieSize = 90;

    /// <summary>How far from the middle sheet and tray lie beside each other, in the playfield's pixels.</summary>
    private const float WideColumn = 345;

    /// <summary>What a wide window shows: the tray on the side of whoever rolls, and the sheet on the other one.</summary>
    private static readonly Rect WideView = new(-5.45f, -2.15f, 10.9f, 5.1f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "13_YAZY",
        prefabName = "Yazy",
        nome = new StringaTradotta("Five Dice"),
        descrizione = new StringaTradotta("Roll, keep the best, and blame the dice for the rest."),
        instructions = new StringaTradotta("Roll up to three times; tap dice to keep them. Then choose a yellow square to score. Fill your column: the higher total wins."),
        immagineHeader = Sprite.Load("yazy/header"),
        instructionPicture = Sprite.Load("yazy/play"),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
        excludeFromTournament = true,
    };

    [Template("Yazy")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lilac);
        root.AddFloor("yazy/floor");

        var redAsleep = AddSleeper(root, "pictures/hero-dot-asleep", -530, Side.Red);
        var blueAsleep = AddSleeper(root, "pictures/hero-box-asleep", 470, Side.Blue);
        var board = root.AddInterface("Board", BoardOrder);
        var tray = root.AddInterface("Tray", TrayOrder);
        root.Add<YazyController>(yazy =>
        {
            // More than anyone can score: the match ends with the last category.
            yazy.scoreToWin = 1000;
            yazy.easyCurve = Curve.Through((0.1f, 0.62f), (0.4f, 0.86f));
            yazy.mediumCurve = Curve.Through((0.5f, 0.86f), (0.75f, 0.95f));
            yazy.hardCurve = Curve.Through((0.75f, 0.92f), (1, 0.98f));
            yazy.delayOnFirstTurn = 0.25f;
            yazy.botDelayOnFirstTurn = 0.4f;
            yazy.mainCamera = camera;
            yazy.board = board;
            yazy.Tray = tray;
            yazy.RedAsleep = redAsleep;
            yazy.BlueAsleep = blueAsleep;
            BuildTray(tray, yazy);
            SheetTemplate.Build(board, yazy);

            yazy.rollDicesSound = Things.DiceCup();
            yazy.LandDicesSound = Things.DiceFall();
            yazy.selectDiceSound = Things.Clack().Pitched(1.2f);
            yazy.unselectDiceSound = Things.Clack().Pitched(0.8f);
            yazy.clickOptionSound = Signals.Point();
            yazy.ClickZeroSound = Signals.PointLost();
            yazy.ApplauseSound = Crowds.Applause();
            yazy.yazySound = Recipe.Run(0.2f, [.. new[] { 0.8f, 0.9f, 1, 1.12f }.Select(Things.Boing().Pitched), Things.LongBoing()]);
            AddHand(root, Side.Red, yazy);
            AddHand(root, Side.Blue, yazy);
            root.LayOut(isWide =>
            {
                camera.Needs(isWide ? WideView : camera.View);
                var (board, dice) = isWide ? (new Vector2(WideColumn, 0), new Vector2(-WideColumn, 0)) : (new Vector2(0, 166), new Vector2(0, -260));
                yazy.Arrange(board / root.PixelsPerUnit(), dice / root.PixelsPerUnit());
            });
        });
    }

    private static SceneObject AddSleeper(SceneObject root, string picture, float y, Side side)
    {
        var sleeper = new SceneObject("Sleeper", root);
        sleeper.Transform.Position2D = new Vector2(0, y / root.PixelsPerUnit());
        sleeper.InWideWindow(side.Forward * -WideColumn / root.PixelsPerUnit(), 300 / root.PixelsPerUnit());
        sleeper.AddPicture(picture, order: -1);
        sleeper.Add<Transizione>();
        sleeper.Active = false;
        return sleeper;
    }

    private static void BuildTray(SceneObject tray, YazyController yazy)
    {
        tray.AddPart("Tray", 0, 0, 660, 296).AddPlate(Palette.Plum.Base, 56, Palette.Plum.Lip, 12);
        yazy.dicePlaces = [.. Enumerable.Range(0, 5).Select(place => AddDie(tray, yazy, (place - 2) * (PlaceSize + 14), 62))];
        var rolls = tray.AddPart("Rolls", -228, -76, 0, 0);
        yazy.Chances = rolls.Add<Stakes>(chances => chances.Items = [.. Enumerable.Range(0, 3).Select(i => AddRoll(rolls, i))]);

        yazy.RollButton = tray.AddButton<Bottone>(new StringaTradotta("Roll"), new Vector2(452, 96), yazy.RollDices);
        yazy.RollButton.Rect().AnchoredPosition = new Vector2(82, -74);
        yazy.RollButton.Owner.Add<Transizione>();
        yazy.RollButton.Owner.Active = false;
        var text = yazy.RollButton.GetInChildren<Label>(includeInactive: true)!;
        text.Color = Color.White;
        text.Size = 44;
        yazy.RollKey = yazy.RollButton.Owner.AddPart("Key", 180, 0, 42, 46).Add<KeyCaps>(cap =>
        {
            cap.Keys = [HandKey.Second];
            cap.Color = Color.White.WithAlpha(0.25f);
            cap.LipColor = Color.Clear;
            cap.TextColor = Color.White;
            cap.IsTouchTarget = false;
        });
    }

    private static SceneObject AddRoll(SceneObject rolls, int number)
    {
        var roll = rolls.AddPart("Roll", (number - 1) * 50, 0, 36, 36);
        roll.AddPlate(Palette.Sun.Base, 13, Palette.Sun.Lip, 6);
        return roll;
    }

    private static DicePlace AddDie(SceneObject tray, YazyController yazy, float x, float y)
    {
        var place = tray.AddPart("Place", x, y, PlaceSize, PlaceSize);
        place.AddPlate(Palette.Plum.Shade, 32);
        var star = place.AddPart("Star", 0, 0, 60, 60);
        star.Add<Transizione>();
        var marker = place.AddPart("Held", 0, 0, PlaceSize + 8, PlaceSize + 8);
        marker.AddPlate(Palette.Sun.Base, 36, Palette.Sun.Lip, 6).IsTouchTarget = false;
        marker.Add<Transizione>();
        marker.Active = false;
        return place.Add<DicePlace>(die =>
        {
            die.star = star.AddPicture(Sprite.Load("yazy/star"));
            die.selectedDice = marker;
            die.dice = place.AddDie(DieSize, DiceOrder);
            die.dice.Owner.Add<Transizione>();
            die.dice.Owner.Active = false;
            place.Add<Bottone>(button => button.Clicked = () => yazy.ToggleDice(die));
        });
    }

    private static void AddHand(SceneObject root, Side side, YazyController yazy)
    {
        root.Add<PointerKeys>(hand =>
        {
            hand.Side = side;
            hand.Target = yazy.RollButton.Owner.AddPart("Below the word", 0, -36, 0, 0);
            hand.Gesture = HandGesture.Tap;
        });
        root.Add<TapKey>(hand =>
        {
            hand.Side = side;
            hand.Key = HandKey.Second;
            hand.Target = yazy.RollButton.Owner;
        });
    }
}
