using Corvane.Lumira.Screens;

/// <summary>
/// The panels that say who won: the field as a picture, rings in the winner's shape and colour around it, the winner at their
/// own side of it, a good loser at the other.
/// </summary>
internal static class VictoryTemplate
{
    private const float TitleY = 505;

    /// <summary>It comes in from that far above.</summary>
    private const float TitleHeight = 240;

    private static readonly Vector2 TitleSize = new(640, 150);
    private static readonly Vector2 WideTitleSize = new(1200, 190);

    /// <param name="hud">What surrounds a match.</param>
    public static VictoryScreen Build(SceneObject canvas, SceneObject hud)
    {
        var root = new SceneObject("Victory", canvas);
        root.Rect().Stretch();
        return root.Add<VictoryScreen>(screen =>
        {
            screen._victoryScreenRed = Duel(root, Texts.RedWins, Side.Red);
            screen._victoryScreenBlue = Duel(root, Texts.BlueWins, Side.Blue);
            MarkComputer(screen);
            screen._tieScreen = Tie(root);
            screen._victoryScreenSingleplayer = Single(root);
            screen._victoryScreenOnline = Online(root);
            AddButtons(root, screen);
            foreach (var picture in root.GetAllInChildren<FieldPicture>(includeInactive: true)) picture.Hud = hud;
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

    private static FieldPicture Panel(SceneObject root, string name, out Ripples ripples, out ConfettiShower confetti)
    {
        var panel = new SceneObject(name, root) { Active = false };
        panel.Rect().Stretch();
        ripples = panel.AddPart("Ripples", 0, 0, 0, 0).Add<Ripples>();
        confetti = panel.AddPart("Confetti", 0, 0, 0, 0).Add<ConfettiShower>(shower =>
        {
            shower.Spared = Rect.Around(new Vector2(0, TitleY), TitleSize);
            shower.IsTouchTarget = false;
        });
        var frame = new SceneObject("Field", panel);
        frame.Rect().Stretch();
        return ripples.Picture = confetti.Picture = frame.Add<FieldPicture>();
    }

    private static FieldPicture Panel(SceneObject root, string title, ColorRamp colors, Side? winner)
    {
        var picture = Panel(root, title, out var ripples, out _);
        ripples.Colors = Ripples.From(colors);
        ripples.Square = winner == Side.Blue;
        ripples.Winner = winner;
        Title(picture.Panel, title, colors);
        return picture;
    }

    private static Label Title(SceneObject panel, string title, ColorRamp colors)
    {
        var entry = panel.AddPart("Title", 0, 0, 0, 0).ComingFrom(0, TitleHeight);
        var place = entry.AddPart("Place", 0, TitleY, TitleSize.X, TitleSize.Y);
        var label = place.AddLabel(title, 116, FontWeight.Bold).WhenWide(0, TitleY, WideTitleSize, 150);
        label.Color = Color.White;
        label.LipColor = colors.Lip;
        label.MinSize = 50;
        label.Wraps = false;
        return label;
    }

    private static SceneObject Duel(SceneObject root, string title, Side winner)
    {
        var picture = Panel(root, title, winner.Colors, winner);
        var place = picture.AddPlace(winner);
        place.AddPodium().AddScores((Side.Red, -62), (Side.Blue, 62));
        place.AddWinner(winner);
        place.AddTrophy();
        picture.AddPlace(winner.Other).AddLoser(winner.Other);
        return picture.Panel;
    }

    private static SceneObject Tie(SceneObject root)
    {
        var picture = Panel(root, Texts.Tie, Palette.Grape, winner: null);
        foreach (var side in new[] { Side.Red, Side.Blue })
        {
            var place = picture.AddPlace(side);
            place.AddPodium().AddScores((side, 0));
            place.AddWinner(side);
        }

        return picture.Panel;
    }

    /// <summary>Whoever plays alone has the trophy opposite.</summary>
    private static SceneObject Single(SceneObject root)
    {
        var picture = Panel(root, Texts.WellDone, Palette.Leaf, winner: null);
        var (own, other) = (picture.AddPlace(Side.Red), picture.AddPlace(Side.Blue));
        own.AddPodium();
        own.AddWinner(Side.Red);
        other.AddPodium();
        other.AddFigure("trophy", 350, 318, 308);
        return picture.Panel;
    }

    private static VictoryScreenOnline Online(SceneObject root)
    {
        var picture = Panel(root, "Online", out var ripples, out var confetti);
        var panel = picture.Panel;
        return panel.Add<VictoryScreenOnline>(online =>
        {
            var (red, blue) = (picture.AddPlace(Side.Red), picture.AddPlace(Side.Blue));
            online._background = ripples;
            online.Confetti = confetti;
            online._podiumLeft = blue.AddPodium();
            online._podiumRight = red.AddPodium();
            online._playerRed = red.AddWinner(Side.Red);
            online._playerBlue = blue.AddWinner(Side.Blue);
            online._trophyLeft = red.AddTrophy();
            online._trophyRight = blue.AddTrophy();
            online._titleWinner = Title(panel, "", Palette.Plum);
            online._titleDraw = Title(panel, Texts.Draw, Palette.Plum);
            online.Losers = new(red.AddLoser(Side.Red), blue.AddLoser(Side.Blue));
            online.Sleepers = new(red.AddFigure("hero-dot-asleep", 310, 250, 250), blue.AddFigure("hero-box-asleep", 310, 250, 250));
        });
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
