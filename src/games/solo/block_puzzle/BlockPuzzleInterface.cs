namespace Corvane.Lumira.BlockPuzzle;

/// <summary>The panel with the records, the message about streaks and the screen at the end.</summary>
internal static class BlockPuzzleInterface
{
    private static readonly Vector2 CardSize = new(400, 100);

    public static void Build(SceneObject root, BlockPuzzleController game)
    {
        var canvas = UiObject.Create("Interface", root);
        canvas.Add<Canvas>(c => c.Order = 10);
        AddScorePanel(canvas);
        AddMessage(canvas, game);

        var end = UiObject.Create("End", root);
        end.Add<Canvas>(c => (c.Order, c.BelongsToWindow) = (19, true));
        AddGameOver(end, game);
    }

    private static void AddScorePanel(SceneObject canvas)
    {
        var panel = canvas.AddPart("Records", 0, 0, CardSize.X, CardSize.Y);
        panel.Add<ScoreController>(scores =>
        {
            scores.group = panel.Add<CanvasGroup>();
            scores.highscoreElement = panel.Transform;
            scores.backgroundImage = panel.AddPlate(Palette.Plum.Base, CardSize.Y / 2, Palette.Plum.Lip);
            scores.cards = [AddCard(panel), AddCard(panel)];
            scores.comboEquation = new Vector3(0.1f, 1, 1);
            scores.beginFadeInDuration = 0.3f;
            scores.beginInfoDuration = 1;
            scores.scoreChangeDuration = 0.35f;
            scores.highlightText = new("Difficulty");
            scores.easyText = new("Easy");
            scores.mediumText = new("Medium");
            scores.hardText = new("Hard");
            scores.easyColor = Palette.Leaf.Glint;
            scores.mediumColor = Palette.Sun.Light;
            scores.hardColor = Palette.Tangerine.Light;
            scores.settings =
            [
                Record(ScoreType.DAILY, Palette.Lagoon, new("Best today"), new("Best of today!")),
                Record(ScoreType.WEEKLY, Palette.Leaf, new("Best this week"), new("Best of the week!")),
                Record(ScoreType.MONTHLY, Palette.Tangerine, new("Best this month"), new("Best of the month!")),
                Record(ScoreType.ALLTIME, Palette.Grape, new("Best ever"), new("Best ever!")),
                Record(ScoreType.NEWRECORD, Palette.Grape, new("New record"), new("New record!")),
            ];
        });
    }

    private static ScoreCard AddCard(SceneObject panel)
    {
        var card = panel.AddPart("Card", 0, 0, CardSize.X, CardSize.Y);
        var title = card.AddPart("Title", 0, 24, CardSize.X - 60, 34).AddLabel("", 24);
        var value = card.AddPart("Value", 0, -16, CardSize.X - 60, 56).AddLabel("", 46, FontWeight.Bold);
        title.Color = value.Color = Color.White;
        return new ScoreCard(card.Rect(), title, value);
    }

    private static ScoreSettings Record(ScoreType type, ColorRamp colors, StringaTradotta title, StringaTradotta beaten) =>
        new(type, colors, type >= ScoreType.ALLTIME ? Signals.Record() : Signals.ChimeUp())
        {
            title = title,
            highscoreBeatenText = beaten,
        };

    private static void AddMessage(SceneObject canvas, BlockPuzzleController game)
    {
        var message = canvas.AddPart("Message", 0, 0, 300, 84);
        message.Transform.LocalAngle = 5;
        game.streakObject = message.Add<CanvasGroup>(group =>
        {
            group.Alpha = 0;
            group.BlocksTouches = false;
        });
        game.streakPlate = message.AddPlate(Color.White, 28, Color.White, 10);
        game.streakText = message.AddLabel("", 44, FontWeight.Bold);
        game.streakText.MinSize = 24;
        game.streakText.Color = Color.White;
        game.streakColors = [Palette.Leaf, Palette.Leaf, Palette.Leaf, Palette.Lagoon, Palette.Tangerine, Palette.Grape];
        game.streakSizes = [1, 1, 1, 1.08f, 1.16f, 1.24f];
        game.comboColor = Palette.Tangerine;
        game.streakScaleDuration = 0.24f;
        game.streakStayDuration = 0.7f;
        game.streakFadeDuration = 0.16f;
        game.streakString = new("Streak");
        game.comboString = new("Combo!");
        game.normalScoreSound = Signals.Point();
        game.comboScoreSound = Voices.Munch();
        game.streakScoreSound = [.. Enumerable.Range(1, game.streakSizes.Length).Select(length => (AudioClip)Signals.Combo(length))];
    }

    private static void AddGameOver(SceneObject canvas, BlockPuzzleController game)
    {
        var screen = new SceneObject("Game over", canvas) { Active = false };
        screen.Rect().Stretch();
        screen.Add<Transizione>(fade => fade.animazioneEntrata = new() { opacity = new(0, 0.4f) });
        screen.AddShade();
        game.gameOver = screen;
        game.durationBeforeFadeOut = 1.4f;
        game.gameOverSound = Signals.Loss();
        game.RecordOverSound = Signals.Page();

        game.gameOverText = screen.AddPart("No room", 0, 110, 520, 130);
        game.gameOverText.AddPlate(Palette.Shell.Base, 48, Palette.Shell.Lip, 10);
        game.gameOverText.AddLabel(new StringaTradotta("No room left"), 58, FontWeight.Bold);
        game.gameOverText.Add<Transizione>();

        game.newScoreObject = AddResult(screen, game);
        game.noNewScoreObject = AddResult(screen, game);
        game.badge = game.newScoreObject.AddPart("Badge", 0, 150, 440, 84).AddPlate(Color.White, 28, Color.White, 8);
        game.newScoreText = game.badge.Owner.AddLabel("", 40, FontWeight.Bold);
        game.newScoreText.MinSize = 24;
        game.newScoreText.Color = Color.White;
        game.scoreText = game.newScoreObject.AddPart("Score", 0, 10, 520, 150).AddLabel("", 116, FontWeight.Bold);

        game.scoreBadge = game.noNewScoreObject.AddPart("Score", 0, 180, 520, 150).AddLabel("", 116, FontWeight.Bold);
        game.scoreDaily = AddHigh(game.noNewScoreObject, new StringaTradotta("Today"), -216);
        game.scoreWeekly = AddHigh(game.noNewScoreObject, new StringaTradotta("Week"), -72);
        game.scoreMonthly = AddHigh(game.noNewScoreObject, new StringaTradotta("Month"), 72);
        game.scoreAllTime = AddHigh(game.noNewScoreObject, new StringaTradotta("Best"), 216);
        game.easyElement = [.. Badges(new StringaTradotta("Easy"), Palette.Leaf)];
        game.mediumElement = [.. Badges(new StringaTradotta("Medium"), Palette.Sun)];
        game.hardElement = [.. Badges(new StringaTradotta("Hard"), Palette.Tangerine)];

        IEnumerable<SceneObject> Badges(StringaTradotta text, ColorRamp colors) =>
            new[] { game.newScoreObject, game.noNewScoreObject }.Select(panel => AddBadge(panel, text, colors));
    }

    private static SceneObject AddResult(SceneObject screen, BlockPuzzleController game)
    {
        var panel = screen.AddPanel(new Vector2(640, 640)).Owner;
        panel.Add<Transizione>();
        panel.Active = false;
        panel.AddButton(new StringaTradotta("Continue"), new Vector2(420, 100), game.ReturnToMenu, main: true).Rect().AnchoredPosition = new Vector2(0, -230);
        return panel;
    }

    private static SceneObject AddBadge(SceneObject panel, StringaTradotta text, ColorRamp colors)
    {
        var badge = panel.AddPart(text, 0, 320, 170, 56);
        badge.AddPlate(colors.Base, 18, colors.Lip, 6);
        badge.AddLabel(text, 28, FontWeight.Bold);
        badge.Active = false;
        return badge;
    }

    private static Label AddHigh(SceneObject panel, StringaTradotta caption, float x)
    {
        var tile = panel.AddPart(caption, x, -30, 132, 132);
        tile.AddPlate(Color.White, 32, Palette.Floors.Shell.Lip);
        tile.AddPart("Caption", 0, 32, 120, 36).AddLabel(caption, 22);
        var score = tile.AddPart("Score", 0, -16, 116, 60).AddLabel("", 34, FontWeight.Bold);
        score.MinSize = 20;
        score.Wraps = false;
        return score;
    }
}
