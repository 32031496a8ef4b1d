using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.BlockPuzzle;

/// <summary>Counts the score, and shows the next record to beat: of today, of the week, of the month, of all time.</summary>
public sealed class ScoreController : Component
{
    private ScoreSettings currentSettings = null!;
    private long[] beginHighscores = [];
    private int scoreIndex;
    private bool blocked;
    private bool isChanging;

    public static ScoreController instance { get; private set; } = null!;

    public long score { get; private set; }

    public TemporalHighscores temporalHighscores =>
        TemporalHighscores.FindOrInitialize(GameView.instance.gameId!, (int)GameView.instance.difficulty);

    /// <summary>The four records, from today's to that of all time, and what is shown once all are beaten.</summary>
    public ScoreSettings[] settings { get; set; } = [];

    /// <summary>What a clearing piece earns: x·n² + y·n + z for n cleared cells, times the length of the streak.</summary>
    public Vector3 comboEquation { get; set; }

    public StringaTradotta highlightText { get; set; } = null!;
    public StringaTradotta easyText { get; set; } = null!;
    public StringaTradotta mediumText { get; set; } = null!;
    public StringaTradotta hardText { get; set; } = null!;
    public Color easyColor { get; set; }
    public Color mediumColor { get; set; }
    public Color hardColor { get; set; }

    public CanvasGroup group { get; set; } = null!;
    public Transform highscoreElement { get; set; } = null!;
    public Image backgroundImage { get; set; } = null!;
    public ScoreCard[] cards { get; set; } = [];

    public float beginFadeInDuration { get; set; }
    public Curve beginFadeInCurve { get; set; } = CurvaAnimazione.BackOut();
    public float beginInfoDuration { get; set; }
    public float scoreChangeDuration { get; set; }
    public Curve scoreChangeCurve { get; set; } = CurvaAnimazione.Smooth();

    private ScoreCard Current => cards[scoreIndex];

    /// <summary>Play begins.</summary>
    public void Initialize()
    {
        var records = temporalHighscores;
        beginHighscores = [records.GetToday(), records.GetWeek(), records.GetMonth(), records.GetAllTime()];
        for (var i = 0; i < beginHighscores.Length; i++) settings[i].highscore = beginHighscores[i];
        currentSettings = FindRecord(atLeast: 1) ?? settings[(int)ScoreType.ALLTIME];
        Owner.Active = true;
        Run(BeginAnimationRoutine());
    }

    /// <param name="streak">How many pieces in a row have cleared something, this one included; 0 when it did not.</param>
    /// <param name="placedBlocks">The cells that the piece leaves on the board.</param>
    /// <returns>The points that the piece earns.</returns>
    public long AddScore(int streak, int destroyedBlocks, int placedBlocks)
    {
        var (before, n) = (score, destroyedBlocks);
        var points = placedBlocks + streak * (long)MathF.Floor(comboEquation.Z + (comboEquation.X * n * n + comboEquation.Y * n));
        score += points;
        SaveScore();
        Run(CountUp(before, score, GameView.instance.UpdateScoreSingle));
        if (score <= currentSettings.highscore) return points;

        if (currentSettings.scoreType >= ScoreType.ALLTIME) Run(CountUp(currentSettings.highscore, score, ShowRecord));
        if (currentSettings.scoreType < ScoreType.NEWRECORD) Celebrate();
        settings[^1].highscore = score;
        ChangeHighscore();
        return points;
    }

    public void SaveScore() => temporalHighscores.TrackScore(score);

    /// <summary>The longest of the records that stood when play began and is beaten now, as long as all shorter ones are, too.</summary>
    public bool HasNewRecord([NotNullWhen(true)] out ScoreSettings? record)
    {
        var beaten = beginHighscores.TakeWhile(highscore => highscore < score).Count();
        record = beaten == 0 ? null : settings[beaten - 1];
        return record is not null;
    }

    protected override void OnCreated()
    {
        instance = this;
        Owner.Active = false;
    }

    protected override void OnDestroyed() => instance = null!;

    /// <summary>The first record that high; of equal ones, that of the longest time.</summary>
    private ScoreSettings? FindRecord(long atLeast)
    {
        var records = settings[..^1];
        var first = Array.Find(records, record => record.highscore >= atLeast);
        return first is null ? null : Array.FindLast(records, record => record.highscore == first.highscore);
    }

    private void ChangeHighscore()
    {
        var previous = currentSettings;
        currentSettings = FindRecord(score) ?? settings[^1];
        if (currentSettings != previous) currentSettings.enterStateAudio.Play();
        if (previous.scoreType < ScoreType.ALLTIME) Run(ChangeHighscoreRoutine());
    }

    private void Celebrate() =>
        Effects.Confetti(new Vector3(BlockPuzzleController.instance.ToWorld(Transform.Position2D), 0));

    private void ShowRecord(double value)
    {
        if (!blocked) Current.scoreText.Text = $"{value}";
    }

    private IEnumerator CountUp(long from, long to, Action<double> show)
    {
        var shown = from;
        return Progress.Over(scoreChangeDuration, t =>
        {
            var value = (long)Math.Round(from + (to - from) * (double)t);
            if (value != shown) show(shown = value);
        });
    }

    /// <summary>Tells the difficulty before the first record comes in.</summary>
    private IEnumerator BeginAnimationRoutine()
    {
        blocked = true;
        var ownColor = Current.titleText.Color;
        var (name, color) = GameView.instance.difficulty.Pick((easyText, easyColor), (mediumText, mediumColor), (hardText, hardColor));
        Current.titleText.Text = highlightText.GetStringaTradotta();
        Current.scoreText.Text = name.GetStringaTradotta();
        Current.SetColor(color);
        yield return Progress.Over(beginFadeInDuration, t =>
        {
            highscoreElement.LocalScale = new Vector3(beginFadeInCurve.Evaluate(t));
            group.Alpha = t;
        });
        yield return Wait.Seconds(beginInfoDuration);
        yield return ChangeHighscoreRoutine();
        foreach (var card in cards) card.SetColor(ownColor);
        blocked = false;
    }

    private IEnumerator ChangeHighscoreRoutine()
    {
        while (isChanging) yield return null;
        isChanging = true;
        var (leaving, coming) = (Current, cards[1 - scoreIndex]);
        coming.titleText.Text = currentSettings.title.GetStringaTradotta();
        coming.scoreText.Text = $"{currentSettings.highscore}";
        var (color, lip, next) = (backgroundImage.Color, backgroundImage.LipColor, currentSettings.backgroundColor);
        yield return Progress.Over(scoreChangeDuration, t =>
        {
            var share = scoreChangeCurve.Evaluate(t);
            leaving.Turn(1 - share, leaves: true);
            coming.Turn(share, leaves: false);
            backgroundImage.Color = Color.Lerp(color, next.Base, share);
            backgroundImage.LipColor = Color.Lerp(lip, next.Lip, share);
        });
        scoreIndex = 1 - scoreIndex;
        isChanging = false;
    }
}
