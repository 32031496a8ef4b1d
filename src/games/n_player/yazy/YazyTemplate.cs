namespace Corvane.NPlayers.Yazy;

internal static class YazyTemplate
{
    private const int TrayOrder = 0;
    private const int LeaderOrder = 15;

    /// <summary>Between the tray and the dice, which hop up in front of the sheet.</summary>
    private const int BoardOrder = 3;
    private const float LeaderSize = 1.8f;

    /// <summary>The tray's size in an upright window, where it has less room.</summary>
    private const float UprightTray = 0.81f;

    /// <summary>What a wide window shows: the sheet above, and the tray between the leaders.</summary>
    private static readonly Rect WideView = new(-5.45f, -2.68f, 10.9f, 5.36f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "4_YAZY",
        prefabName = "Yazy",
        nome = new StringaTradotta("Five Dice"),
        descrizione = new StringaTradotta("Roll, keep the best, and blame the dice for the rest."),
        instructions = new StringaTradotta("Roll up to three times; tap dice to keep them. Then choose a yellow square to score. Fill all yours: the higher total wins."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
        excludeFromTournament = true,
    };

    [Template("Yazy")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lilac);
        root.AddFloor("yazy/floor");
        var leaders = new PerSide<Figure>(side => AddLeader(root, side));
        var board = root.AddInterface("Board", BoardOrder);
        var tray = root.AddInterface("Tray", TrayOrder);
        root.Add<YazyController>(yazy =>
        {
            // More than anyone can score: the match ends with the last category.
            yazy.scoreToWin = 1000;
            yazy.easyCurve = Curve.Through((0.1f, 0.62f), (0.4f, 0.86f));
            yazy.mediumCurve = Curve.Through((0.5f, 0.86f), (0.75f, 0.95f));
            yazy.hardCurve = Curve.Through((0.75f, 0.92f), (1, 0.98f));
            yazy.mainCamera = camera;
            yazy.board = board;
            yazy.Tray = tray;
            TrayTemplate.Build(tray, yazy);
            SheetTemplate.Build(board, yazy);
            yazy.Party = root.Add<Party>(party =>
            {
                party.Dice = yazy.dicePlaces;
                party.Leaders = leaders;
                foreach (var leader in leaders) leader.Eyes.Target = tray.Transform;
            });

            SetSounds(yazy);
            yazy.Gloves = root.AddHopKeys(() => yazy.Choices);
            root.LayOut(isWide => Arrange(root, yazy, isWide));
        });
    }

    private static void Arrange(SceneObject root, YazyController yazy, bool isWide)
    {
        SheetLayout.Arrange(yazy.Sheet, yazy.rows, isWide);
        yazy.mainCamera.Needs(isWide ? WideView : null);
        Place(yazy.board, 0, isWide ? 180 : 322);
        Place(yazy.Tray, 0, isWide ? -164 : -160);
        yazy.Tray.Transform.LocalScale = new Vector3((isWide ? 1 : UprightTray) / root.PixelsPerUnit());
        foreach (var leader in yazy.Party.Leaders)
        {
            var side = leader.Side!.Value.Forward;
            Place(leader.Transform.Parent!.Owner, -side * (isWide ? 562 : 230), isWide ? -306 : -590);
        }

        void Place(SceneObject item, float x, float y) => item.Transform.Position2D = new Vector2(x, y) / root.PixelsPerUnit();
    }

    private static void SetSounds(YazyController yazy)
    {
        yazy.rollDicesSound = Things.DiceCup().Lasting(0.5f);
        yazy.LandDicesSound = Things.DiceFall();
        yazy.selectDiceSound = Things.Clack().Pitched(1.2f);
        yazy.unselectDiceSound = Things.Clack().Pitched(0.8f);
        yazy.ClickZeroSound = Signals.PointLost();
        yazy.ApplauseSound = Crowds.Applause();
        yazy.DrumRollSound = Recipe.Run(0.07f, [.. Enumerable.Repeat(Things.Drum(), 15)]);
        yazy.MissedSound = Crowds.Aww();
        yazy.yazySound = Recipe.Run(0.2f, [.. new[] { 0.8f, 0.9f, 1, 1.12f }.Select(Things.Boing().Pitched), Things.LongBoing()]);
    }

    private static Figure AddLeader(SceneObject root, Side side)
    {
        var place = root.AddItem(0, 0);
        place.Transform.LocalScale = new Vector3(LeaderSize);
        return place.AddLeader(side, LeaderOrder);
    }
}
