using Corvane.Lumira;
using Corvane.Lumira.Screens;
using Corvane.Lumira.Views;
using Corvane.Shared.NPlayers;

/// <summary>What surrounds a running match: scores, exit, turns, countdown, the end.</summary>
internal static class MatchHudTemplate
{
    public static void Build(SceneObject root, Controller controller)
    {
        var around = root.AddCanvas("Around the field", CanvasOrder.Match);
        around.Get<Canvas>()!.FillsWindow = true;
        BuildHud(around, controller);
        controller.cooldown = CountdownTemplate.Build(root.AddCanvas("Countdown", CanvasOrder.Countdown));

        CountdownTemplate.BuildPause(root.AddCanvas("Pause", CanvasOrder.Ending));

        var ending = root.AddCanvas("Ending", CanvasOrder.Ending);
        var victory = root.AddCanvas("Victory", CanvasOrder.Ending);
        victory.Get<Canvas>()!.FillsWindow = true;
        controller.victoryScreen = VictoryTemplate.Build(victory, controller.UI);
        controller.suonoVittoria = root.Add<AudioSource>();

        var view = (LumiraGameView)GameViewOf(root);
        view.gameOverScreen = ending.AddGameOver<GameOver>();
        view.gameOverExtraLife = BuildExtraLife(ending);
    }

    private static GameView GameViewOf(SceneObject root) => root.Get<GameView>()!;

    private static void BuildHud(SceneObject canvas, Controller controller)
    {
        var item = new SceneObject("Hud", canvas) { Active = false };
        item.Rect().Stretch();
        controller.UI = item;
        controller.timerWarning = BuildWarning(item);
        var blocker = item.AddPart("Rival's turn", 0, 0, 4000, 4000);
        blocker.Active = false;
        blocker.AddPlate(Color.Clear, 0);

        var points = controller.UI_gruppoPunteggio = item.AddPart("Scores", 0, 0, 0, 0);
        var two = controller.UI_gruppoPunteggioTwo = points.AddPart("Two", 0, 0, 0, 0);
        Plank[] planks = [AddPlank(two, Side.Red), AddPlank(two, Side.Blue)];
        Cup[] cups = [AddCup(two), AddCup(two)];
        var keys = item.AddPart("Keys", 0, 0, 0, 0);
        var (red, blue) = (AddSide(two, keys, Side.Red, planks[0]), AddSide(two, keys, Side.Blue, planks[1]));
        controller.UI_gruppoPunteggioSingle = points.AddPart("Single", 0, 0, 0, 0);
        var sun = AddFigure(controller.UI_gruppoPunteggioSingle.AddPart("Sun", 0, 0, 0, 0), FigureLook.Sun, null);
        controller.scrittaPuntiROSSO = red.Figure.Digits;
        controller.scrittaPuntiBLU = blue.Figure.Digits;
        controller.scrittaPuntiSingle = sun.Digits;

        var crown = two.AddPart("Crown", 0, 0, 64, 52);
        crown.Active = false;
        crown.AddPicture(FigureLook.Find("crown"));
        var hud = controller.hud = item.Add<MatchHud>(hud =>
        {
            hud.Red = red;
            hud.Blue = blue;
            hud.Cups = cups;
            hud.Crown = crown.Add<Crown>();
            hud.Keys = keys;
            hud.Sun = sun;
            hud.Globe = AddGlobe(blue.Figure);
            hud.Exit = controller.UI_gruppoUscita = BuildExit(item);
        });
        controller.turnAnimations = item.Add<TurnAnimations>(turns =>
        {
            turns.hud = hud;
            turns._turnBlueBotMode = AddThinkingSign(blue.Figure);
            turns._turnBlueOnlineMode = blocker;
        });
        blocker.Add<OnlineTurnBlocker>(turn => turn._turnNotification = hud.Globe);
        controller.turnTimer = item.Add<TurnTimer>(timer =>
        {
            timer._turnTimerPlayer1 = red.Lamps;
            timer._turnTimerPlayer2 = blue.Lamps;
            timer._turnTimerTick = item.Add<AudioSource>(tick =>
            {
                tick.Clip = Signals.Tick();
                tick.Volume = 0.6f;
            });
        });
    }

    private static Plank AddPlank(SceneObject two, Side side) => two.AddPart($"{side} plank", 0, 0, 0, 0).Add<Plank>(plank => plank.Side = side);

    private static Cup AddCup(SceneObject two)
    {
        var place = two.AddPart("Cup", 0, 0, 0, 0);
        return place.Add<Cup>(cup =>
        {
            cup.RedGoal = AddGoal(place, FigureLook.Red);
            cup.BlueGoal = AddGoal(place, FigureLook.Blue);
            cup.Bowl = place.AddPart("Bowl", 0, 0, 120, 112);
            cup.Bowl.Rect().Pivot = new Vector2(0.5f, 0);
            cup.Bowl.AddPicture(FigureLook.Find("cup"));
            cup.Number = cup.Bowl.AddPart("Number", 0, 12, 60, 50).AddLabel("", 42, FontWeight.Bold);
            cup.Number.MinSize = 24;
            cup.Number.Wraps = false;
        });
    }

    private static Image AddGoal(SceneObject cup, FigureLook look)
    {
        var goal = cup.AddPart("Goal", 0, 54, 144, 152);
        goal.Active = false;
        goal.Add<Transizione>(transition => transition.timeIndipendent = true);
        return goal.AddPicture(look.Get("goal"));
    }

    private static SideScore AddSide(SceneObject two, SceneObject keys, Side side, Plank plank)
    {
        var place = two.AddPart($"{side}", 0, 0, 0, 0);
        return place.Add<SideScore>(score =>
        {
            score.Side = side;
            score.Plank = plank;
            score.Lamps = place.Add<TurnLamps>(lamps => lamps.Side = side);
            score.Figure = AddFigure(place, FigureLook.Of(side), side);
            score.Reminder = AddReminder(keys, side);
        });
    }

    private static KeyReminder AddReminder(SceneObject keys, Side side)
    {
        var place = keys.AddPart($"{side}", 0, 0, 0, 0);
        return place.Add<KeyReminder>(reminder =>
        {
            reminder.Side = side;
            reminder.Card = place.AddGestureCard(side, 0, 0).Owner;
            reminder.Card.Add<Transizione>();
            reminder.Card.Active = false;
        });
    }

    private static ScoreFigure AddFigure(SceneObject place, FigureLook look, Side? side)
    {
        var body = place.AddPart("Figure", 0, 0, 0, 0);

        // Twice as large as it appears: the score rests at half its size and pulses from there.
        var digits = body.AddPart("Score", 0, side is null ? -20 : -22, 276, 250).AddLabel("0", side is null ? 200 : 240, FontWeight.Bold);
        digits.Color = look.Digits;
        digits.LipColor = look.DigitsLip;
        digits.MinSize = 60;
        digits.Wraps = false;
        digits.Owner.Transform.LocalScale = new Vector3(0.5f);
        return body.Add<ScoreFigure>(figure =>
        {
            figure.Look = look;
            figure.Side = side;
            figure.Digits = digits;
        });
    }

    private static SceneObject AddThinkingSign(ScoreFigure figure)
    {
        var sign = figure.Owner.AddPart("Thinks", 0, 0, 200, 200);
        sign.Active = false;
        sign.AddPlate(Color.Clear, 0);
        sign.Add<BotTurnInfo>(info => info._botTurnText = figure.Digits);
        return sign;
    }

    private static SceneObject AddGlobe(ScoreFigure figure)
    {
        var globe = figure.Owner.AddPart("Globe", 84, -70, 70, 82);
        globe.Active = false;
        globe.AddPicture(FigureLook.Find("globe"));
        return globe;
    }

    private static SceneObject BuildExit(SceneObject hud)
    {
        var exit = hud.AddPart("Exit", 0, 0, 84, 96);
        exit.Add<Image>(image => image.Sprite = FigureLook.Find("exit"));
        var fill = exit.AddPart("Fill", 0, 0, 70, 70).AddPicture(Sprite.Load("pictures/ring"));
        fill.Color = Palette.Tangerine.Base;
        fill.FillMethod = FillMethod.Radial;
        fill.FillAmount = 0;
        var button = exit.Add<Bottone>(b => b.pressSound = Signals.Button());
        exit.Add<GameCloseButton>(close =>
        {
            close._closeButton = button;
            close._timerFill = fill;
        });
        return exit;
    }

    private static SceneObject BuildWarning(SceneObject hud)
    {
        var warning = hud.AddPart("Warning", 0, 0, 0, 0);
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
        panel.AddPart("Text", 0, 50, 500, 90).AddLabel(Texts.BreakForLife, 28);
        return screen.Add<GameOverExtraLife>(offer =>
        {
            var buttons = panel.AddPart("Buttons", 0, 0, 0, 0);
            buttons.AddButton(Texts.PlayOn, new Vector2(460, 100), offer.OnSaveMeClick, main: true).Rect().AnchoredPosition = new Vector2(0, -50);
            buttons.AddButton(Texts.NoThanks, new Vector2(300, 68), offer.OnHomeClick).Rect().AnchoredPosition = new Vector2(0, -160);
            offer.Answers = screen.Add<LateButton>(late => late.Button = buttons);
        });
    }
}
