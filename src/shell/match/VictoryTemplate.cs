using Corvane.Lumira.Screens;

/// <summary>
/// The panels that say who won: the field as a picture, rings in the winner's shape and colour around it, the winner at their
/// own side of it, a good loser at the other.
/// </summary>
internal static class VictoryTemplate
{
    private const float TitleY = 505;

    /// <summary>What comes in from beyond the window's edge has that far to go.</summary>
    private const float TitleHeight = 200;
    private const float ColumnWidth = 420;

    private static readonly Vector2 TitleSize = new(640, 150);
    private static readonly Vector2 WideTitleSize = new(1200, 190);

    public static VictoryScreen Build(SceneObject canvas)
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
        Title(PanelOf(picture), title, colors);
        return picture;
    }

    private static SceneObject PanelOf(FieldPicture picture) => picture.Transform.Parent!.Owner;

    private static Label Title(SceneObject panel, string title, ColorRamp colors)
    {
        var label = ComingFrom(panel.AddPart("Title", 0, TitleY, TitleSize.X, TitleSize.Y), TitleHeight * Vector3.UnitY).AddLabel(title, 116, FontWeight.Bold)
            .WhenWide(0, TitleY, WideTitleSize, 150);
        label.Color = Color.White;
        label.LipColor = colors.Lip;
        label.MinSize = 50;
        label.Wraps = false;
        return label;
    }

    private static SceneObject Duel(SceneObject root, string title, Side winner)
    {
        var picture = Panel(root, title, winner.Colors, winner);
        var place = AddPlace(picture, winner);
        AddScores(Podium(place), (Side.Red, -62), (Side.Blue, 62));
        Winner(place, winner);
        Trophy(place);
        Loser(AddPlace(picture, winner.Other), winner.Other);
        return PanelOf(picture);
    }

    private static SceneObject Tie(SceneObject root)
    {
        var picture = Panel(root, Texts.Tie, Palette.Grape, winner: null);
        foreach (var side in new[] { Side.Red, Side.Blue })
        {
            var place = AddPlace(picture, side);
            AddScores(Podium(place), (side, 0));
            Winner(place, side);
        }

        return PanelOf(picture);
    }

    /// <summary>Whoever plays alone has the trophy opposite.</summary>
    private static SceneObject Single(SceneObject root)
    {
        var picture = Panel(root, Texts.WellDone, Palette.Leaf, winner: null);
        var (own, other) = (AddPlace(picture, Side.Red), AddPlace(picture, Side.Blue));
        Podium(own);
        Winner(own, Side.Red);
        Podium(other);
        Hero(other, "trophy", 350, 318, 308);
        return PanelOf(picture);
    }

    private static VictoryScreenOnline Online(SceneObject root)
    {
        var picture = Panel(root, "Online", out var ripples, out var confetti);
        var panel = PanelOf(picture);
        return panel.Add<VictoryScreenOnline>(online =>
        {
            var (red, blue) = (AddPlace(picture, Side.Red), AddPlace(picture, Side.Blue));
            online._background = ripples;
            online.Confetti = confetti;
            online._podiumLeft = Podium(blue);
            online._podiumRight = Podium(red);
            online._playerRed = Winner(red, Side.Red);
            online._playerBlue = Winner(blue, Side.Blue);
            online._trophyLeft = Trophy(red);
            online._trophyRight = Trophy(blue);
            online._titleWinner = Title(panel, "", Palette.Plum);
            online._titleDraw = Title(panel, Texts.Draw, Palette.Plum);
            online.Losers = [Loser(red, Side.Red), Loser(blue, Side.Blue)];
            online.Sleepers = [Hero(red, "hero-dot-asleep", 310, 250, 250), Hero(blue, "hero-box-asleep", 310, 250, 250)];
        });
    }

    /// <summary>What stands in it counts from the ground, and comes in from the window's side.</summary>
    private static SceneObject AddPlace(FieldPicture picture, Side side)
    {
        var place = PanelOf(picture).AddPart($"{side}", 0, 0, 0, 0);
        place.Add<BesidePicture>(beside =>
        {
            beside.Picture = picture;
            beside.Side = side;
        });
        var figures = place.AddPart("Figures", 0, 0, 0, 0);
        return ComingFrom(figures, new Vector3(side == Side.Red ? -ColumnWidth : ColumnWidth, 0, 0));
    }

    private static SceneObject ComingFrom(SceneObject part, Vector3 distance)
    {
        part.Add<Transizione>(entry =>
        {
            entry.timeIndipendent = true;
            entry.appearsOnEnable = true;
            entry.animazioneEntrata = new() { motion = new(distance, 0.4f, 0, CurvaAnimazione.BackOut()) };
        });
        return part;
    }

    private static SceneObject Podium(SceneObject place)
    {
        var podium = place.AddPart("Podium", 0, 122, 400, 244);
        podium.AddPicture(Sprite.Load("pictures/podium"));
        return podium;
    }

    private static void AddScores(SceneObject podium, params (Side Side, float X)[] scores) =>
        podium.Add<PodiumScores>(shown => shown.Scores = [.. scores.Select(score => Score(podium, score.Side, score.X))]);

    private static (Side Side, SceneObject Disc, Label Number) Score(SceneObject podium, Side side, float x)
    {
        var disc = podium.AddPart(side.Name, x, -42, 96, 103);
        disc.AddPicture(Sprite.Load($"pictures/disc-{side.Name}"));
        var text = disc.AddPart("Score", 0, 4, 84, 90).AddLabel("0", 62, FontWeight.Bold);
        text.Color = Color.White;
        text.LipColor = side.Colors.Lip;
        text.MinSize = 24;
        text.Wraps = false;
        return (side, disc, text);
    }

    private static SceneObject Winner(SceneObject place, Side side)
    {
        var hero = Hero(place, $"winner-{side.Name}", 408, 448, 512);
        if (side == Side.Blue) hero.AddAntenna(81, 77, 1.8f, -18);
        return hero;
    }

    private static SceneObject Trophy(SceneObject place) => Hero(place, "trophy", 628, 212, 205);

    private static SceneObject Loser(SceneObject place, Side side)
    {
        var hero = Hero(place, $"loser-{side.Name}", 135, 256, 270);
        if (side == Side.Blue) hero.AddAntenna(72, 97, 1.7f, -36);
        return hero;
    }

    /// <param name="y">How high its middle is above the ground.</param>
    private static SceneObject Hero(SceneObject place, string picture, float y, float width, float height)
    {
        var hero = place.AddPart(picture, 0, y, width, height);
        hero.AddPicture(Sprite.Load($"pictures/{picture}"));
        return hero;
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
