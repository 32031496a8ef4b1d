namespace Corvane.Lumira.Screens;

/// <summary>Score and high scores after a match played alone.</summary>
public sealed class GameOver : GameOverBase
{
    protected override bool skipDifficulty => Controller.Instance.giocoSelezionato.skipDifficulty;

    /// <summary>Calls back with whether to play again.</summary>
    public void Show(Action<bool> completionCallback)
    {
        if (Controller.Instance.closingGameScene) return;
        onCompletionCallback = completionCallback;
        didHomeOrPlayAgainAlready = false;
        Owner.Appari();
    }

    public void Hide()
    {
        onCompletionCallback = null;
        didHomeOrPlayAgainAlready = false;
        Owner.Active = false;
    }
}
