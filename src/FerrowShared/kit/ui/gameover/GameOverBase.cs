namespace Corvane.FerrowShared;

/// <summary>What a game played alone ends with: the score among the best ones, and the choice to play again.</summary>
public abstract class GameOverBase : Component
{
    private const long LargestWrittenOut = 999_999;

    public Label scoreText { get; set; } = null!;

    public Label highTodayText { get; set; } = null!;

    public Label highThisWeekText { get; set; } = null!;

    public Label highAllTimeText { get; set; } = null!;

    /// <summary>Holds the badges of the difficulties, if the screen has such a place.</summary>
    public SceneObject? difficulties { get; set; }

    public SceneObject easy { get; set; } = null!;

    public SceneObject medium { get; set; } = null!;

    public SceneObject hard { get; set; } = null!;

    /// <summary>Takes the place of the badges in games without difficulties.</summary>
    public SceneObject? soloModeNoDifficulty { get; set; }

    /// <summary>Told once whether to play again. Whoever shows the screen sets it.</summary>
    protected Action<bool>? onCompletionCallback { get; set; }

    /// <summary>The person has chosen. Whoever shows the screen clears it.</summary>
    protected bool didHomeOrPlayAgainAlready { get; set; }

    /// <summary>The game that was played has no difficulties.</summary>
    protected abstract bool skipDifficulty { get; }

    /// <summary>As "12,345" or "1,234K".</summary>
    public static string ScoreToString(double score) => score.ToPostfixedString(LargestWrittenOut, LargestWrittenOut, commaSeparated: true);

    public void FillScores(double score, TemporalHighscores temporalHighScores, Difficulty difficulty)
    {
        scoreText.Text = ScoreToString(score);
        highTodayText.Text = ScoreToString(temporalHighScores.GetTodayAsDouble());
        highThisWeekText.Text = ScoreToString(temporalHighScores.GetWeekAsDouble());
        highAllTimeText.Text = ScoreToString(temporalHighScores.allTimeHighscore);

        difficulties?.Active = !skipDifficulty;
        soloModeNoDifficulty?.Active = skipDifficulty;
        easy.Active = difficulty == Difficulty.Easy;
        medium.Active = difficulty == Difficulty.Medium;
        hard.Active = difficulty == Difficulty.Hard;
    }

    public void OnPlayAgainClick() => Choose(playAgain: true);

    public void OnCloseClick() => Choose(playAgain: false);

    private void Choose(bool playAgain)
    {
        if (didHomeOrPlayAgainAlready) return;
        didHomeOrPlayAgainAlready = true;
        if (Enforce.NotNull(onCompletionCallback)) onCompletionCallback(playAgain);
    }
}
