using Corvane.Lumira.Screens;

/// <summary>The panels that say who won: rings in the winner's shape and colour, a podium, a good loser.</summary>
internal static class VictoryTemplate
{
    private const float TitleY = 505;

    private static readonly Vector2 TitleSize = new(640, 150);
    private static readonly Vector2 WideTitleSize = new(1200, 190);

    public static VictoryScreen Build(SceneObject canvas)
    {
        var root = canvas.AddPart("Victory", 0, 0, Screen.Width, Screen.Height);
        return root.Add<VictoryScreen>(screen =>
        {
            screen._victoryScreenRed = Duel(root, Texts.RedWins, Palette.Red, "red", "blue");
            screen._victoryScreenBlue = Duel(root, Texts.BlueWins, Palette.Blue, "blue", "red");
            MarkComputer(screen);
            screen._tieScreen = Tie(root);
            screen._victoryScreenSingleplayer = Single(root);
            screen._victoryScreenOnline = Online(root);
            AddButtons(root, screen);
        });
    }

    /// <summary>Against the computer nobody celebrates a lost match.</summary>
    private static void MarkComputer(VictoryScreen screen)
    {
        var blue = screen._victoryScreenBlue;
        var (title, confetti) = (blue.GetInChildren<Label>(includeInactive: true)!, blue.GetInChildren<ConfettiShower>(includeInactive: true)!);
        blue.ForComputer(isComputer =>
        {
            title.Text = Texts.Wins(Giocatore.BLU, isComputer);
            confetti.Enabled = !isComputer;
        });
    }

    private static SceneObject Panel(SceneObject root, string title, ColorRamp colors, bool square)
    {
        var panel = root.AddPart(title, 0, 0, Screen.Width, Screen.Height);
        panel.Active = false;
        panel.AddPart("Ripples", 0, 20, 0, 0).Add<Ripples>(rings =>
        {
            rings.Colors = Ripples.From(colors);
            rings.Square = square;
        });
        AddConfetti(panel);
        Title(panel, title, colors);
        return panel;
    }

    private static ConfettiShower AddConfetti(SceneObject panel) => panel.AddPart("Confetti", 0, 0, 0, 0).Add<ConfettiShower>(shower =>
    {
        shower.Spared = Rect.Around(new Vector2(0, TitleY), TitleSize);
        shower.IsTouchTarget = false;
    });

    private static Label Title(SceneObject panel, string title, ColorRamp colors)
    {
        var label = Popping(panel.AddPart("Title", 0, TitleY, TitleSize.X, TitleSize.Y)).AddLabel(title, 116, FontWeight.Bold)
            .WhenWide(0, TitleY, WideTitleSize, 150);
        label.Color = Color.White;
        label.LipColor = colors.Lip;
        label.MinSize = 50;
        label.Wraps = false;
        return label;
    }

    private static SceneObject Duel(SceneObject root, string title, ColorRamp colors, string winner, string loser)
    {
        var panel = Panel(root, title, colors, square: winner == "blue");
        Podium(panel, hasScores: true);
        Hero(panel, $"winner-{winner}", 0, 60, 448, 512);
        Hero(panel, "trophy", 0, 280, 212, 205);
        Hero(panel, $"loser-{loser}", 252, -254, 171, 180).WhenWide(loser == "red" ? -470 : 470, -232, new Vector2(256, 270));
        return panel;
    }

    private static SceneObject Tie(SceneObject root)
    {
        var panel = Panel(root, Texts.Tie, Palette.Grape, square: false);
        Podium(panel, hasScores: true);
        Hero(panel, "winner-red", -100, -12, 300, 343);
        Hero(panel, "winner-blue", 100, -12, 300, 343);
        return panel;
    }

    private static SceneObject Single(SceneObject root)
    {
        var panel = Panel(root, Texts.WellDone, Palette.Leaf, square: false);
        Podium(panel, hasScores: false);
        Hero(panel, "winner-red", 0, 60, 448, 512);
        Hero(panel, "trophy", 0, 280, 212, 205);
        return panel;
    }

    private static VictoryScreenOnline Online(SceneObject root)
    {
        var panel = root.AddPart("Online", 0, 0, Screen.Width, Screen.Height);
        panel.Active = false;
        return panel.Add<VictoryScreenOnline>(online =>
        {
            online._background = panel.AddPart("Background", 0, 20, 0, 0).Add<Ripples>();
            online.Confetti = AddConfetti(panel);
            online._podiumLeft = Hero(panel, "podium", 0, -206, 340, 207);
            online._podiumRight = Hero(panel, "podium", 0, -206, 340, 207);
            online._playerRed = Hero(panel, "winner-red", 0, 60, 448, 512);
            online._playerBlue = Hero(panel, "winner-blue", 0, 60, 448, 512);
            online._trophyLeft = Hero(panel, "trophy", 0, 280, 212, 205);
            online._trophyRight = Hero(panel, "trophy", 0, 280, 212, 205);
            online._titleWinner = Title(panel, "", Palette.Plum);
            online._titleDraw = Title(panel, Texts.Draw, Palette.Plum);
            Hero(online._titleDraw.Owner, "hero-dot-asleep", -VictoryScreenOnline.PodiumDistance, -530, 250, 250);
            Hero(online._titleDraw.Owner, "hero-box-asleep", VictoryScreenOnline.PodiumDistance, -530, 250, 250);
        });
    }

    private static void Podium(SceneObject panel, bool hasScores)
    {
        var podium = panel.AddPart("Podium", 0, -226, 400, 244);
        podium.AddPicture(Sprite.Load("pictures/podium"));
        if (hasScores) podium.Add<PodiumScores>(scores => scores.Scores = [Score(podium, Side.Red, -62), Score(podium, Side.Blue, 62)]);
    }

    private static (SceneObject Disc, Label Number) Score(SceneObject podium, Side side, float x)
    {
        var disc = podium.AddPart(side.Name, x, -42, 96, 103);
        disc.AddPicture(Sprite.Load($"pictures/disc-{side.Name}"));
        var text = disc.AddPart("Score", 0, 4, 84, 90).AddLabel("0", 62, FontWeight.Bold);
        text.Color = Color.White;
        text.LipColor = side.Colors.Lip;
        text.MinSize = 24;
        text.Wraps = false;
        return (disc, text);
    }

    private static SceneObject Hero(SceneObject panel, string picture, float x, float y, float width, float height)
    {
        var hero = panel.AddPart(picture, x, y, width, height);
        hero.AddPicture(Sprite.Load($"pictures/{picture}"));
        if (picture == "winner-blue") hero.AddAntenna(0.18f * width, 0.15f * height, width / 250, -18);
        else if (picture == "loser-blue") hero.AddAntenna(0.28f * width, 0.36f * height, width / 150, -36);
        return Popping(hero);
    }

    /// <summary>It stands there at once, and is only glad to.</summary>
    private static SceneObject Popping(SceneObject part)
    {
        part.Add<Transizione>(pop =>
        {
            pop.timeIndipendent = true;
            pop.appearsOnEnable = true;
            pop.animazioneEntrata = new()
            {
                scala = new(new Vector3(0.85f), 0.28f, 0, CurvaAnimazione.BackOut()),
            };
        });
        return part;
    }

    private static void AddButtons(SceneObject root, VictoryScreen screen)
    {
        screen._buttonHome = Button(Texts.Games, -218, 204, screen.OnReturnToMainMenuClicked, main: false);
        screen._buttonPlayAgain = Button(Texts.Rematch, 112, 416, screen.OnPlayAgainClicked, main: true);
        screen._buttonPlayNextLevel = Button(Texts.NextLevel, 112, 416, screen.OnPlayLevelClicked, main: true);
        screen._buttonPlayNextLevelText = screen._buttonPlayNextLevel.GetInChildren<Label>(includeInactive: true)!;

        Button Button(string text, float x, float width, Action clicked, bool main)
        {
            var button = root.AddButton(text, new Vector2(width, 100), clicked, main);
            button.Rect().AnchoredPosition = new Vector2(x, -506);
            button.Owner.Active = false;
            return button;
        }
    }
}
