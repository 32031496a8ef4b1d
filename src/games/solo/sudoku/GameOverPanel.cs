/*
 * Builds the hidden panel for a lost game and hands it to the controller as gameOver and Answers.
 * UpdateLives shows it once lives fall below 0. One button then goes through BuyLife to GetLife,
 * which hides the panel again, and the other leaves through Exit.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Sudoku;

/// <summary>Builds what asks whether a lost game goes on. It belongs to the window, where the menus' keys reach its buttons.</summary>
internal static class GameOverPanel
{
    public static void Build(SceneObject root, SudokuController game)
    {
        var window = UiObject.Create("End", root);
        window.Add<Canvas>(canvas => (canvas.Order, canvas.BelongsToWindow) = (19, true));
        // Starts inactive, since UpdateLives brings it in later.
        var screen = new SceneObject("Game over", window) { Active = false };
        screen.Rect().Stretch();
        screen.Add<Transizione>(fade => fade.animazioneEntrata = new() { opacity = new(0, 0.3f) });
        screen.AddShade();
        var panel = screen.AddPanel(new Vector2(600, 470)).Owner;
        panel.AddPart("Title", 0, 150, 520, 80).AddLabel(new StringaTradotta("No biscuits left"), 50, FontWeight.Bold);
        panel.AddPart("Question", 0, 74, 480, 70).AddLabel(new StringaTradotta("The ants bring one back after a short break."), 28);
        var buttons = panel.AddPart("Buttons", 0, 0, 0, 0);
        buttons.AddButton(new StringaTradotta("One more biscuit"), new Vector2(440, 100), () => BuyLife(game), main: true).Rect().AnchoredPosition = new Vector2(0, -36);
        buttons.AddButton(new StringaTradotta("Leave"), new Vector2(440, 84), game.Exit).Rect().AnchoredPosition = new Vector2(0, -152);
        game.gameOver = screen;
        game.Answers = screen.Add<LateButton>(late => late.Button = buttons);
    }

    private static void BuyLife(SudokuController game) => LevelController.gameView.ShowRewardedAd((watched, _) =>
    {
        // The game may be gone by the time the advertisement ends, hence the check. Unless it was
        // watched, nothing changes and the panel keeps asking.
        if (watched && game.Exists()) game.GetLife();
    });
}
