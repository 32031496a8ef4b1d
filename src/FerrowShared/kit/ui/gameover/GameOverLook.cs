namespace Corvane.FerrowShared;

/// <summary>Builds the game-over screen.</summary>
public static class GameOverLook
{
    private const float Width = 560;

    /// <summary>Adds the screen, hidden until it is shown.</summary>
    public static T AddGameOver<T>(this SceneObject canvas) where T : GameOverBase, new()
    {
        var screen = new SceneObject("Game over", canvas) { Active = false };
        screen.Rect().Stretch();
        screen.AddShade();
        screen.AddPart("Dot", 0, 410, 210, 210).AddPicture(Sprite.Load("gameover/dot"));
        var panel = screen.AddPanel(new Vector2(640, 740)).Owner;
        panel.AddPart("Title", 0, 290, Width, 70).AddLabel(new StringaTradotta("Game over"), 50, FontWeight.Bold);
        return screen.Add<T>(view =>
        {
            view.scoreText = panel.AddPart("Score", 0, 160, Width, 150).AddLabel("", 116, FontWeight.Bold);
            view.scoreText.MinSize = 60;
            var difficulties = view.difficulties = panel.AddPart("Difficulties", 0, 56, 0, 0);
            view.easy = AddBadge(difficulties, new StringaTradotta("Easy"), Palette.Leaf);
            view.medium = AddBadge(difficulties, new StringaTradotta("Medium"), Palette.Sun);
            view.hard = AddBadge(difficulties, new StringaTradotta("Hard"), Palette.Tangerine);
            view.soloModeNoDifficulty = AddBadge(panel, new StringaTradotta("Solo"), Palette.Grape);
            view.soloModeNoDifficulty.Rect().AnchoredPosition = new Vector2(0, 56);

            view.highTodayText = AddHigh(panel, new StringaTradotta("Today"), -192);
            view.highThisWeekText = AddHigh(panel, new StringaTradotta("This week"), 0);
            view.highAllTimeText = AddHigh(panel, new StringaTradotta("Best ever"), 192);

            panel.AddButton(new StringaTradotta("Games"), new Vector2(200, 100), view.OnCloseClick).Rect().AnchoredPosition = new Vector2(-180, -275);
            panel.AddButton(new StringaTradotta("Play again"), new Vector2(340, 100), view.OnPlayAgainClick, main: true).Rect().AnchoredPosition = new Vector2(110, -275);
        });
    }

    private static SceneObject AddBadge(SceneObject parent, StringaTradotta text, ColorRamp colors)
    {
        var badge = parent.AddPart(text, 0, 0, 150, 48);
        badge.AddPlate(colors.Base, 16, colors.Lip, 6);
        badge.Transform.LocalAngle = 4;
        badge.AddLabel(text, 26, FontWeight.Bold);
        return badge;
    }

    private static Label AddHigh(SceneObject panel, StringaTradotta caption, float x)
    {
        var tile = panel.AddPart(caption, x, -80, 176, 150);
        tile.AddPlate(Color.White, 36, Palette.Floors.Shell.Lip);
        tile.AddPart("Caption", 0, 38, 160, 40).AddLabel(caption, 24);
        var score = tile.AddPart("Score", 0, -18, 156, 64).AddLabel("", 40, FontWeight.Bold);
        score.MinSize = 20;
        score.Wraps = false;
        return score;
    }
}
