using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>Alone the tower's height counts, and a line shows how high the best one was.</summary>
public sealed class AnimalTowerScore : Component
{
    private const float TimeToRejoice = 0.5f;

    private float maxTowerHeightReached;
    private bool isShowingHighscoreLine;

    /// <summary>The best score before this tower, or the last one that was celebrated.</summary>
    private long scoreToBeat;

    public AnimalTowerController controller { get; set; } = null!;

    public AnimalTowerSettings settings { get; set; } = null!;

    public Transform platformTop { get; set; } = null!;

    public Transform highscoreLine { get; set; } = null!;

    public SpriteRenderer Line { get; set; } = null!;

    public TextRenderer scoreText { get; set; } = null!;

    /// <summary>Says what the line is.</summary>
    public TextRenderer allTimeHighscoreText { get; set; } = null!;

    /// <summary>Opacity of the line when it is shown.</summary>
    public float visibleAlpha { get; set; }

    protected override void OnCreated()
    {
        AnimalTowerController.onGameStateChanged += OnStateChanged;
        AnimalTowerTutorial.onTutorialFinished += ShowHighscoreLineOnStart;
        SetAlphaOfHighscoreLineElements(0);
    }

    protected override void OnDestroyed()
    {
        AnimalTowerController.onGameStateChanged -= OnStateChanged;
        AnimalTowerTutorial.onTutorialFinished -= ShowHighscoreLineOnStart;
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (!controller.isSoloMode) return;
        if (state == AnimalTowerGameState.AfterSuccessfulMove) UpdateScore();
        if (state == AnimalTowerGameState.UpdatingHighScore) ShowHighscoreAfterDeath();
        if (state == AnimalTowerGameState.Restart) Clear();
    }

    private void Clear()
    {
        StopSequences();
        SetAlphaOfHighscoreLineElements(0);
        isShowingHighscoreLine = false;
        var view = LevelController.gameView;
        scoreToBeat = TemporalHighscores.FindOrInitialize(view.gameId!, (int)view.difficulty).GetAllTime();
        maxTowerHeightReached = 0;
        view.UpdateScoreSingle(0);
    }

    /// <summary>It never falls, even when the tower loses animals.</summary>
    private void UpdateScore()
    {
        maxTowerHeightReached = MathF.Max(maxTowerHeightReached, AnimalTowerUtils.GetTopOfStack() - platformTop.Position.Y);
        var score = AnimalTowerUtils.GetScoreForHeight(maxTowerHeightReached);
        if (score != controller.GetPlayerScore(Player.RED)) LevelController.gameView.UpdateScoreSingle(score);
    }

    private void ShowHighscoreLineOnStart()
    {
        if (controller.isSoloMode && scoreToBeat >= settings.minimumScoreToShowHighScore) Run(FadeInHighscoreLine(scoreToBeat, showNewHighscore: false));
    }

    private void ShowHighscoreAfterDeath()
    {
        var current = controller.GetPlayerScore(Player.RED);
        if (current <= scoreToBeat || current < settings.minimumScoreToShowHighScore)
        {
            controller.FinishStateAndNotify(AnimalTowerGameState.UpdatingHighScore);
            return;
        }

        scoreToBeat = current;
        StopSequences();
        Run(ShowNewHighscoreRoutine(current));
    }

    private IEnumerator ShowNewHighscoreRoutine(long currentScore)
    {
        if (isShowingHighscoreLine) yield return Fade(visibleAlpha, 0, settings.highscoreLineFadeDuration);
        yield return FadeInHighscoreLine(currentScore, showNewHighscore: true);
        yield return Wait.Seconds(TimeToRejoice);
        controller.FinishStateAndNotify(AnimalTowerGameState.UpdatingHighScore);
    }

    /// <summary>The line lies where that score would be beaten.</summary>
    private IEnumerator FadeInHighscoreLine(long newScore, bool showNewHighscore)
    {
        highscoreLine.Position2D = new Vector2(0, platformTop.Position.Y + (newScore + 1) / settings.heightToScore);
        scoreText.Text = $"{newScore}";
        if (showNewHighscore)
        {
            settings.highscoreSound.Play();
            Effects.Confetti(highscoreLine.Position);
        }

        yield return Fade(0, visibleAlpha, settings.highScoreLineFadeInDuration);
        isShowingHighscoreLine = true;
    }

    private IEnumerator Fade(float from, float to, float duration)
    {
        for (var t = 0f; t < duration; t += Clock.Delta)
        {
            SetAlphaOfHighscoreLineElements(float.Lerp(from, to, t / duration));
            yield return null;
        }

        SetAlphaOfHighscoreLineElements(to);
    }

    private void SetAlphaOfHighscoreLineElements(float alpha)
    {
        Line.Color = Line.Color.WithAlpha(alpha);
        foreach (var text in new[] { scoreText, allTimeHighscoreText }) text.Color = text.Color.WithAlpha(alpha);
    }
}
