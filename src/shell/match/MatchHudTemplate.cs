using Corvane.Lumira;
using Corvane.Lumira.Screens;
using Corvane.Lumira.Views;
using Corvane.Shared.NPlayers;

/// <summary>What surrounds a running match: scores, exit, turns, countdown, the end.</summary>
internal static class MatchHudTemplate
{
    private const float Edge = 312;
    private const float LandscapeEdge = 318;
    private const float RailY = 494;
    private const float RailWidth = 560;

    public static void Build(SceneObject root, Controller controller)
    {
        var match = UiObject.Create("Match", root);
        match.Add<Canvas>(canvas =>
        {
            canvas.Order = CanvasOrder.Match;
            canvas.BelongsToWindow = true;
        });
        BuildHud(match, controller);
        controller.cooldown = CountdownTemplate.Build(match);

        var ending = root.AddCanvas("Ending", CanvasOrder.Ending);
        controller.victoryScreen = VictoryTemplate.Build(ending, controller);
        controller.suonoVittoria = root.Add<AudioSource>();

        var view = (LumiraGameView)GameViewOf(root);
        view.gameOverScreen = ending.AddGameOver<GameOver>();
        view.gameOverExtraLife = BuildExtraLife(ending);
    }

    private static GameView GameViewOf(SceneObject root) => root.Get<GameView>()!;

    private static void BuildHud(SceneObject canvas, Controller controller)
    {
        var hud = canvas.AddPart("Hud", 0, 0, Screen.Width, Screen.Height);
        hud.Active = false;
        controller.UI = hud;
        controller.timerWarning = BuildWarning(hud);
        controller.turnAnimations = BuildTurns(hud);
        controller.turnTimer = BuildTimer(hud);

        controller.posizionePunteggioInCentro = ScorePlace("centre", Edge, 0, landscape: new Vector2(0, LandscapeEdge));
        controller.posizionePunteggioInAlto = ScorePlace("top", Edge, 536, landscape: new Vector2(-536, LandscapeEdge));
        controller.posizionePunteggioInBasso = ScorePlace("bottom", Edge, -525, landscape: new Vector2(-536, -LandscapeEdge));
        controller.positionScoreTopCenter = ScorePlace("top centre", 0, 584, landscape: new Vector2(0, LandscapeEdge));
        controller.posizioneEsciInCentro = ExitPlace("centre", -Edge, 0, landscape: new Vector2(0, -LandscapeEdge));
        controller.posizioneEsciInAlto = ExitPlace("top", -Edge, 597, landscape: new Vector2(588, LandscapeEdge));
        controller.posizioneEsciInBasso = ExitPlace("bottom", -Edge, -588, landscape: new Vector2(588, -LandscapeEdge));
        controller.positionExitBottomCenter = ExitPlace("bottom centre", 0, -588, landscape: new Vector2(0, -LandscapeEdge));
        BuildScores(controller);
        controller.MettiUIPunteggioInCentro();
        controller.UI_gruppoUscita = BuildExit(controller.posizioneEsciInCentro.Owner);

        RectTransform ScorePlace(string name, float x, float y, Vector2 landscape) => Place($"Score {name}", x, y, landscape, isSeen: false);

        RectTransform ExitPlace(string name, float x, float y, Vector2 landscape) => Place($"Exit {name}", x, y, landscape, isSeen: true);

        RectTransform Place(string name, float x, float y, Vector2 landscape, bool isSeen) =>
            hud.AddPart(name, x, y, 0, 0).Add<LandscapePart>(part =>
            {
                part.Place = landscape;
                part.IsSeen = isSeen;
            }).Rect();
    }

    private static void BuildScores(Controller controller)
    {
        var group = controller.posizionePunteggioInCentro.Owner.AddPart("Scores", 0, 0, 0, 0);
        controller.UI_gruppoPunteggio = group;
        controller.UI_gruppoPunteggioTwo = group.AddPart("Two", 0, 0, 0, 0);
        controller.UI_gruppoPunteggioSingle = group.AddPart("Single", 0, 0, 0, 0);
        controller.scrittaPuntiBLU = BuildChip(controller.UI_gruppoPunteggioTwo, "blue", Color.White, Palette.Blue.Lip);
        controller.scrittaPuntiROSSO = BuildChip(controller.UI_gruppoPunteggioTwo, "red", Color.White, Palette.Red.Lip);
        controller.scrittaPuntiSingle = BuildChip(controller.UI_gruppoPunteggioSingle, "sun", Palette.Ink, null);
    }

    private static Label BuildChip(SceneObject group, string color, Color digits, Color? lip)
    {
        var chip = group.AddPart(color, 0, 0, 80, 102);
        chip.AddPicture(Sprite.Load($"pictures/chip-{color}"));
        chip.Add<LandscapePart>(part => part.IsSeen = true);
        // Twice as large as it appears: the score rests at half its size and pulses from there.
        var text = chip.AddPart("Score", 0, -8, 104, 100).AddLabel("0", 76, FontWeight.Bold);
        text.Color = digits;
        text.LipColor = lip;
        text.MinSize = 30;
        text.Wraps = false;
        text.Transform.LocalScale = new Vector3(0.5f);
        return text;
    }

    private static SceneObject BuildExit(SceneObject anchor)
    {
        var exit = anchor.AddPart("Exit", 0, 0, 68, 68);
        exit.AddPlate(Color.White, 34, Palette.Floors.Shell.Lip, 6);
        exit.AddPart("Ring", 0, 0, 68, 68).AddPicture(Sprite.Load("pictures/ring")).Color = Palette.Floors.Shell.Lip;
        var fill = exit.AddPart("Fill", 0, 0, 68, 68).AddPicture(Sprite.Load("pictures/ring"));
        fill.Color = Palette.Tangerine.Base;
        fill.FillMethod = FillMethod.Radial;
        fill.FillAmount = 0;
        exit.AddPart("Cross", 0, 0, 32, 32).AddPicture(Sprite.Load("pictures/cross"));
        var button = exit.Add<Bottone>(b => b.pressSound = Signals.Button());
        exit.Add<GameCloseButton>(close =>
        {
            close._closeButton = button;
            close._timerFill = fill;
        });
        return exit;
    }

    private static TurnAnimations BuildTurns(SceneObject hud)
    {
        var red = hud.AddPart("Red's turn", 0, -RailY, 0, 0);
        var blue = hud.AddPart("Blue's turn", 0, RailY, 0, 0);
        red.Add<LandscapePart>(part =>
        {
            part.Place = new Vector2(-300, -LandscapeEdge);
            part.IsSeen = true;
        });
        blue.Add<LandscapePart>(part =>
        {
            part.Place = new Vector2(300, -LandscapeEdge);
            part.IsSeen = true;
        });
        var (redBanner, blueBanner) = (red.AddPart("Banner", 0, 0, 0, 0), blue.AddPart("Banner", 0, 0, 0, 0));
        return hud.Add<TurnAnimations>(turns =>
        {
            turns._bannerRed = redBanner.Rect();
            turns._bannerBlue = blueBanner.Rect();
            turns._turnRedNormalMode = Rail(redBanner, "red", Texts.RedsTurn, Palette.Red, 92);
            turns._turnRedCompactMode = Rail(redBanner, "red", Texts.Red, Palette.Red, 64);
            turns._turnBlueNormalMode = Rail(blueBanner, "blue", Texts.BluesTurn, Palette.Blue, 92);
            turns._turnBlueCompactMode = Rail(blueBanner, "blue", Texts.Blue, Palette.Blue, 64);
            turns._turnBlueBotMode = Rail(blueBanner, "blue", Texts.ComputerThinks, Palette.Blue, 92);
            turns._turnBlueBotMode.Get<Image>()!.IsTouchTarget = true;
            turns._turnBlueBotMode.Add<BotTurnInfo>(info => info._botTurnText = info.GetInChildren<Label>(includeInactive: true)!);
            turns._turnBlueOnlineMode = Rail(blueBanner, "blue", Texts.RivalsTurn, Palette.Blue, 92);
            AddBlocker(turns._turnBlueOnlineMode);
        });
    }

    private static SceneObject Rail(SceneObject place, string chip, string text, ColorRamp colors, float height)
    {
        var width = height > 80 ? RailWidth : RailWidth / 2;
        var rail = place.AddPart(text, 0, 0, width, height);
        rail.AddPlate(colors.Base, height / 2, colors.Lip, 10).IsTouchTarget = false;
        rail.AddPart("Face", height / 2 - width / 2, 8, height, height * 1.28f).AddPicture(Sprite.Load($"pictures/chip-{chip}"));
        var label = rail.AddPart("Text", height / 4, 0, width - 1.6f * height, height).AddLabel(text, height * 0.44f, FontWeight.Bold);
        label.Color = Color.White;
        label.LipColor = colors.Lip;
        label.MinSize = 24;
        label.Wraps = false;
        rail.Add<Transizione>();
        rail.Active = false;
        return rail;
    }

    /// <summary>Takes the touches meant for the game while the notice is there; what lies over the game stays in reach.</summary>
    private static void AddBlocker(SceneObject notice)
    {
        var blocker = notice.AddPart("Blocker", 0, 0, 4000, 4000);
        blocker.AddPlate(Color.Clear, 0);
        blocker.Add<OnlineTurnBlocker>(turn => turn._turnNotification = notice);
    }

    private static TurnTimer BuildTimer(SceneObject hud)
    {
        var timer = hud.AddPart("Turn timer", 0, -RailY + 86, RailWidth, 16);
        timer.Active = false;
        timer.Add<LandscapePart>(part =>
        {
            part.Place = new Vector2(0, 64 - LandscapeEdge);
            part.IsSeen = true;
        });
        timer.AddPlate(Palette.Floors.Shell.Lip, 8).IsTouchTarget = false;
        var bar = timer.AddPart("Bar", 0, 0, RailWidth, 16).AddPlate(Palette.Sun.Base, 8);
        bar.FillMethod = FillMethod.Horizontal;
        bar.IsTouchTarget = false;
        return timer.Add<TurnTimer>(turn =>
        {
            turn._turnTimerImage = bar;
            turn._turnTimerTick = timer.Add<AudioSource>(tick =>
            {
                tick.Clip = Signals.Tick();
                tick.Volume = 0.6f;
            });
            turn._turnTimerPlayer1 = Knob(timer, -RailWidth / 2, "red");
            turn._turnTimerPlayer2 = Knob(timer, RailWidth / 2, "blue");
        });
    }

    private static SceneObject Knob(SceneObject timer, float x, string color)
    {
        var knob = timer.AddPart(color, x, 4, 40, 51);
        knob.AddPicture(Sprite.Load($"pictures/chip-{color}"));
        return knob;
    }

    private static SceneObject BuildWarning(SceneObject hud)
    {
        var warning = hud.AddPart("Warning", 0, 0, Screen.Width, Screen.Height);
        warning.Add<Image>(image =>
        {
            image.Color = Palette.Tangerine.Base.WithAlpha(0.14f);
            image.FillsWindow = true;
            image.IsTouchTarget = false;
        });
        warning.Active = false;
        return warning;
    }

    private static GameOverExtraLife BuildExtraLife(SceneObject canvas)
    {
        var screen = canvas.AddPart("Extra life", 0, 0, Screen.Width, Screen.Height);
        screen.Active = false;
        screen.AddShade();
        var panel = screen.AddPanel(new Vector2(600, 470)).Owner;
        panel.AddPart("Title", 0, 140, 520, 80).AddLabel(Texts.OneMoreChance, 50, FontWeight.Bold);
        panel.AddPart("Text", 0, 50, 500, 90).AddLabel(Texts.WatchForLife, 28);
        return screen.Add<GameOverExtraLife>(offer =>
        {
            panel.AddButton(Texts.PlayOn, new Vector2(460, 100), offer.OnSaveMeClick, main: true).Rect().AnchoredPosition = new Vector2(0, -50);
            panel.AddButton(Texts.NoThanks, new Vector2(300, 68), offer.OnHomeClick).Rect().AnchoredPosition = new Vector2(0, -160);
        });
    }
}
