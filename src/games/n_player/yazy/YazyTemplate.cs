using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

internal static class YazyTemplate
{
    /// <summary>The camera's ten units are the playfield's 1280 pixels.</summary>
    private const float PixelsPerUnit = 128;

    private const int TrayOrder = 0;
    private const int DiceOrder = 5;
    private const int BoardOrder = 10;
    private const float PlaceSize = 112;
    private const float DieSize = 90;

    private static readonly Mesh Die = DiceMesh.Create(DieSize);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "13_YAZY",
        prefabName = "Yazy",
        nome = new StringaTradotta("Yazy_Nome", ("en", "Five Dice")),
        descrizione = new StringaTradotta("Yazy_Descrizione", ("en", "Roll, keep the best, roll again. Fill your column with points.")),
        istruzioni = new StringaTradotta(
            "Yazy_Istruzioni",
            ("en", "Roll up to three times and tap the dice that you want to keep. Then choose a yellow field for your points. Tap a row’s name to see what it asks for.")),
        immagineHeader = Sprite.Load("yazy/header"),
        immagineInGioco = Sprite.Load("yazy/play"),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("Yazy")]
    private static void Build(SceneObject root)
    {
        var camera = new SceneObject("Camera", root).Add<Camera>(c => c.Background = Palette.Floors.Lilac.Base);
        new SceneObject("Floor", root).Add<SpriteRenderer>(floor =>
            (floor.Sprite, floor.SortingOrder) = (Sprite.Load("yazy/floor", PixelsPerUnit), -10));

        var redAsleep = AddSleeper(root, "pictures/hero-dot-asleep", -530);
        var blueAsleep = AddSleeper(root, "pictures/hero-box-asleep", 470);
        var board = AddCanvas(root, "Board", BoardOrder);
        var tray = AddCanvas(root, "Tray", TrayOrder);
        root.Add<YazyController>(yazy =>
        {
            // More than anyone can score: the match ends with the last category.
            yazy.scoreToWin = 1000;
            yazy.easyCurve = Curve.Through((0.1f, 0.8f), (0.4f, 0.93f));
            yazy.mediumCurve = Curve.Through((0.5f, 0.9f), (0.75f, 0.97f));
            yazy.hardCurve = Curve.Through((0.75f, 0.96f), (1, 1));
            yazy.boardYPosition = 166 / PixelsPerUnit;
            yazy.dicesYPosition = -260 / PixelsPerUnit;

            yazy.mainCamera = camera;
            (yazy.board, yazy.dicesParent) = (board, tray);
            (yazy.redAsleep, yazy.blueAsleep) = (redAsleep, blueAsleep);
            BuildTray(tray, yazy);
            SheetTemplate.Build(board, yazy);

            yazy.rollDicesSound = Sounds.DiceRattle();
            yazy.landDicesSound = Sounds.Tumble();
            yazy.selectDiceSound = Sounds.Tap(1.2f);
            yazy.unselectDiceSound = Sounds.Tap(0.8f);
            yazy.clickOptionSound = Sounds.Coin();
            yazy.clickZeroSound = Sounds.Thud();
            yazy.yazySound = Jingles.ShortFanfare();
            AddHand(root, Side.Red, yazy);
            AddHand(root, Side.Blue, yazy);
        });
    }

    private static SceneObject AddSleeper(SceneObject root, string picture, float y)
    {
        var sleeper = new SceneObject("Sleeper", root);
        sleeper.Transform.Position2D = new Vector2(0, y / PixelsPerUnit);
        sleeper.Add<SpriteRenderer>(s => (s.Sprite, s.SortingOrder) = (Sprite.Load(picture, PixelsPerUnit), -1));
        sleeper.Add<Transizione>();
        sleeper.Active = false;
        return sleeper;
    }

    /// <summary>A part of the scene that is laid out in the playfield's pixels.</summary>
    private static SceneObject AddCanvas(SceneObject root, string name, int order)
    {
        var canvas = UiObject.Create(name, root);
        canvas.Transform.LocalScale = new Vector3(1 / PixelsPerUnit);
        canvas.Add<Canvas>(c => (c.Space, c.Order) = (CanvasSpace.World, order));
        return canvas;
    }

    private static void BuildTray(SceneObject tray, YazyController yazy)
    {
        tray.Transform.Position2D = new Vector2(0, yazy.dicesYPosition);
        tray.AddPart("Tray", 0, 0, 660, 296).AddPlate(Palette.Plum.Base, 56, Palette.Plum.Lip, 12);
        yazy.dicePlaces = [.. Enumerable.Range(0, 5).Select(place => AddDie(tray, yazy, (place - 2) * (PlaceSize + 14), 62))];
        var rolls = tray.AddPart("Rolls", -228, -76, 0, 0);
        yazy.chances = rolls.Add<RollMarkers>(chances => chances.markers =
            [.. Enumerable.Range(0, 3).Select(i => rolls.AddPart("Roll", (i - 1) * 50, 0, 36, 36).AddPlate(Palette.Plum.Shade, 13, Palette.Plum.Lip, 6))]);

        yazy.rollButton = tray.AddButton<Bottone>("Roll", new Vector2(452, 96), yazy.RollDices);
        yazy.rollButton.Rect().AnchoredPosition = new Vector2(82, -74);
        yazy.rollButton.Owner.Add<Transizione>();
        yazy.rollButton.Owner.Active = false;
        var text = yazy.rollButton.GetInChildren<Label>(includeInactive: true)!;
        (text.Color, text.Size) = (Color.White, 44);
        yazy.rollKey = yazy.rollButton.Owner.AddPart("Key", 180, 0, 42, 46).Add<KeyCaps>(cap =>
            (cap.Keys, cap.Color, cap.LipColor, cap.TextColor, cap.IsTouchTarget) =
            ([HandKey.Second], Color.White.WithAlpha(0.25f), Color.Clear, Color.White, false));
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
            die.dice = AddMesh(place);
            place.Add<Bottone>(button => button.Clicked = () => yazy.ToggleDice(die));
        });
    }

    private static DiceSpinner AddMesh(SceneObject place)
    {
        var die = new SceneObject("Die", place);
        die.Active = false;
        die.Add<Transizione>();
        die.Add<MeshRenderer>(mesh =>
        {
            (mesh.Mesh, mesh.SortingOrder) = (Die, DiceOrder);
            (mesh.Ground, mesh.ShadowColor) = (new Plane(-Vector3.UnitZ, DieSize / 2 / PixelsPerUnit), Palette.Shadow);
        });
        return die.Add<DiceSpinner>();
    }

    private static void AddHand(SceneObject root, Side side, YazyController yazy)
    {
        root.Add<PointerKeys>(hand => (hand.Side, hand.Target) = (side, yazy.rollButton.Owner));
        root.Add<TapKey>(hand => (hand.Side, hand.Key, hand.Target) = (side, HandKey.Second, yazy.rollButton.Owner));
    }
}
