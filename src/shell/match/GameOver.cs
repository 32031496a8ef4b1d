using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Screens;

/// <summary>Score and high scores after a match played alone.</summary>
public sealed class GameOver : Component
{
    public void FillScores(double score, TemporalHighscores highscores, Difficulty difficulty) => throw new NotImplementedException();

    public void Show(Action<bool> completionCallback) => throw new NotImplementedException();

    public void Hide() => throw new NotImplementedException();
}
