using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.BlockPuzzle;

/// <content>The end: no piece of the tray fits any more.</content>
public sealed partial class BlockPuzzleController
{
    /// <summary>The panel over everything, hidden while there is room.</summary>
    public SceneObject gameOver { get; set; } = null!;

    /// <summary>What it says first, before the scores take its place.</summary>
    public SceneObject gameOverText { get; set; } = null!;
    public float durationBeforeFadeOut { get; set; }
    public float uiFadeOutDuration { get; set; } = 0.7f;
    public AudioClip gameOverSound { get; set; } = null!;

    /// <summary>When there is no more room, but a record: the fanfare is still to come.</summary>
    public AudioClip RecordOverSound { get; set; } = null!;

    /// <summary>Shown when a record was beaten.</summary>
    public SceneObject newScoreObject { get; set; } = null!;
    public Image badge { get; set; } = null!;
    public Label newScoreText { get; set; } = null!;
    public Label scoreText { get; set; } = null!;

    /// <summary>Shown when none was.</summary>
    public SceneObject noNewScoreObject { get; set; } = null!;
    public Label scoreBadge { get; set; } = null!;
    public Label scoreDaily { get; set; } = null!;
    public Label scoreWeekly { get; set; } = null!;
    public Label scoreMonthly { get; set; } = null!;
    public Label scoreAllTime { get; set; } = null!;

    /// <summary>The badges that name the difficulty, on both of them.</summary>
    public SceneObject[] easyElement { get; set; } = [];
    public SceneObject[] mediumElement { get; set; } = [];
    public SceneObject[] hardElement { get; set; } = [];

    /// <summary>Beating more than today's best is a win.</summary>
    private static bool IsWin => ScoreController.instance.HasNewRecord(out var record) && record.scoreType > ScoreType.DAILY;

    /// <summary>Ends the match.</summary>
    public void ReturnToMenu() => GameFinishedSingle(IsWin ? GameFinishedState.SINGLE_WIN : GameFinishedState.SINGLE_GAME_OVER);

    private IEnumerator TryGameOverRoutine(float initialDelay)
    {
        yield return Wait.Seconds(initialDelay);
        if (gameOver.Active || alivePieces.Exists(piece => piece.isAvailable)) yield break;

        Run(FadeOutUI());
        gameOver.Appari();
        ScoreController.instance.SaveScore();
        (IsWin ? RecordOverSound : gameOverSound).Play();
        yield return Wait.Seconds(durationBeforeFadeOut);
        gameOverText.Scompari(callbackScompari: ShowScores);
    }

    private void ShowScores()
    {
        var badges = difficultySetting.Pick(easyElement, mediumElement, hardElement);
        foreach (var element in badges) element.Active = true;

        var panel = ScoreController.instance;
        if (panel.HasNewRecord(out var record))
        {
            badge.Color = record.backgroundColor.Base;
            badge.LipColor = record.backgroundColor.Lip;
            newScoreText.Text = record.highscoreBeatenText.GetStringaTradotta();
            scoreText.Text = $"{panel.score}";
            newScoreObject.Appari();
            return;
        }

        var records = panel.temporalHighscores;
        scoreBadge.Text = $"{panel.score}";
        scoreDaily.Text = $"{records.GetToday()}";
        scoreWeekly.Text = $"{records.GetWeek()}";
        scoreMonthly.Text = $"{records.GetMonth()}";
        scoreAllTime.Text = $"{records.GetAllTime()}";
        noNewScoreObject.Appari();
    }

    /// <summary>Scores and exit make room for the panel.</summary>
    private IEnumerator FadeOutUI()
    {
        var controller = Controller.Instance;
        var group = controller.UI.Get<CanvasGroup>() ?? controller.UI.Add<CanvasGroup>();
        try
        {
            yield return Progress.Over(uiFadeOutDuration, t => group.Alpha = 1 - t);
            controller.DisattivaMenu();
        }
        finally
        {
            group.Alpha = 1;
        }
    }
}
