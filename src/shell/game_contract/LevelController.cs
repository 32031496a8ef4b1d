using System.Collections;

namespace Corvane.Shared.NPlayers;

/// <summary>
/// Base of many games: starts the match, keeps the computer's strength in step with the score, and ends
/// the match when a score reaches its target. It talks to the program only through <see cref="GameView"/>.
/// </summary>
public abstract class LevelController : GameBase, ILevelController
{
    /// <summary>Seconds to read that a break comes.</summary>
    private const float BreakNotice = 1.8f;

    private float difficultyRandomSelectedAtStart;
    private float difficultyRandom;
    private float difficultyValue;

    /// <summary>BLUE is played by the computer.</summary>
    public bool isVsComputer { get; private set; }

    public Difficulty difficultySetting { get; protected set; }

    public float gameRotationSinglePlayer { get; set; }

    public float gameRotationMultiplayerPlayer { get; set; }

    public float gameRotation { get; private set; }

    public int scoreToWin { get; set; }

    /// <summary>Controls of the second person, hidden against the computer.</summary>
    public SceneObject? playerControlsOpponent { get; set; }

    /// <summary>The countdown has ended.</summary>
    public bool inited { get; private set; }

    /// <summary>The lead at which the computer plays at an end of its interval.</summary>
    public int differenceOfScoreForExtremeDifficulty { get; set; } = 5;

    public Vector2 difficultyInvervalEasy { get; set; } = new(0.1f, 0.4f);

    public Vector2 difficultyInvervalMedium { get; set; } = new(0.5f, 0.75f);

    public Vector2 difficultyInvervalHard { get; set; } = new(0.75f, 1);

    public Vector2 difficultyInvervalOnline { get; set; }

    /// <summary>How far the strength of an online rival moves around its start, as a share.</summary>
    public float difficultyRandomVariationPercentage { get; set; } = 0.2f;

    public float turnDuration { get; set; }

    protected override Goal goal => Goal.Of(scoreToWin);

    public static Scores scores => GameView.instance.scores;

    /// <summary>The match is decided.</summary>
    public bool gameWon
    {
        get => gameView.finished;
        set => gameView.finished = value;
    }

    public bool playingOnlineMode => difficultySetting == Difficulty.Online;

    /// <summary>The computer's strength: 0 the weakest, 1 the strongest.</summary>
    public float difficultyCalculated => playingOnlineMode ? difficultyRandom : difficultyValue;

    public float difficultyCalculatedInverse => 1 - difficultyCalculated;

    public virtual Vector2 GetDifficultyInterval()
    {
        switch (difficultySetting)
        {
            case Difficulty.Easy: return difficultyInvervalEasy;
            case Difficulty.Medium: return difficultyInvervalMedium;
            case Difficulty.Hard: return difficultyInvervalHard;
            case Difficulty.Online: return difficultyInvervalOnline;
            default:
                Log.Warning($"Invalid difficultySetting: {difficultySetting}");
                return Vector2.Zero;
        }
    }

    /// <summary>Games that override it call the base first.</summary>
    protected override void OnFirstFrame()
    {
        if (!gameView.Exists())
        {
            Log.Warning("GameView.instance is null");
            return;
        }

        gameWon = false;
        scores.Reset();
        BeginMatch();
        isVsComputer = gameView.playingAgainstBot;
        difficultySetting = gameView.difficulty;
        var interval = GetDifficultyInterval();
        difficultyRandomSelectedAtStart = Randomness.Range(interval);
        CalculateDifficulty();
        SetControlliCPU();
        if (playingOnlineMode) gameView.PrepareTurnTimer();
        gameRotation = isVsComputer ? gameRotationSinglePlayer : gameRotationMultiplayerPlayer;
        CountDown();
    }

    /// <summary>The countdown is over: play begins.</summary>
    protected virtual void Initialize()
    {
        BeginPlay();
        inited = true;
    }

    public void CalculateDifficulty(DifficultyCalculationType difficultyCalculationType = DifficultyCalculationType.Variable)
    {
        var interval = GetDifficultyInterval();
        var (low, high) = (interval.X, interval.Y);
        switch (difficultyCalculationType)
        {
            case DifficultyCalculationType.Random:
                difficultyRandom = NearStart(Randomness.Range(-1f, 1f));
                difficultyValue = Randomness.Range(low, high);
                break;
            case DifficultyCalculationType.Variable:
                var lead = ShareOfLead(GetDifferenceInScores(), differenceOfScoreForExtremeDifficulty);
                difficultyRandom = NearStart(lead);
                difficultyValue = StrengthAgainst(lead, interval);
                break;
        }

        float NearStart(float offset) =>
            Math.Max(low, Math.Min(high, difficultyRandomSelectedAtStart + offset * difficultyRandomVariationPercentage));
    }

    /// <summary>Positive when RED leads.</summary>
    public long GetDifferenceInScores() => scores.Get(Player.RED) - scores.Get(Player.BLUE);

    public void SetDifficulty(float valore) => difficultyValue = valore;

    public void SetControlliCPU() => SetControlliCPU(!isVsComputer);

    public void SetControlliCPU(bool valore)
    {
        if (playerControlsOpponent is not null) playerControlsOpponent.Active = valore;
    }

    /// <summary>Sets a score. True when the match is over.</summary>
    public bool UpdatePlayerScore(
        Player player,
        double newScore,
        bool callVictoryCallbackAutomatically = true,
        Action<Player>? victoryCallback = null,
        float victoryScreenDelay = 0,
        DifficultyCalculationType difficultyCalculationType = DifficultyCalculationType.Variable)
    {
        return Score(player, Step, callVictoryCallbackAutomatically, victoryCallback, victoryScreenDelay, difficultyCalculationType);

        double Step()
        {
            gameView.UpdateScore(player, newScore);
            return newScore;
        }
    }

    /// <summary>Adds to a score. True when the match is over.</summary>
    public bool IncreasePlayerScore(
        Player player,
        double pointsToAdd = 1,
        bool callVictoryCallbackAutomatically = true,
        Action<Player>? victoryCallback = null,
        float victoryScreenDelay = 0,
        DifficultyCalculationType difficultyCalculationType = DifficultyCalculationType.Variable)
    {
        return Score(player, Step, callVictoryCallbackAutomatically, victoryCallback, victoryScreenDelay, difficultyCalculationType);

        double Step()
        {
            var score = scores.Increase(player, pointsToAdd);
            gameView.UpdateScore(player, score);
            return score;
        }
    }

    /// <summary>
    /// Takes from a score. True when the match is over or the score has reached 0; the match ends by itself only when asked to.
    /// </summary>
    public bool DecreasePlayerScore(
        Player player,
        int pointsToRemove = 1,
        bool callVictoryCallbackAutomatically = false,
        Action<Player>? victoryCallback = null,
        float victoryScreenDelay = 0,
        DifficultyCalculationType difficultyCalculationType = DifficultyCalculationType.Variable,
        bool invertVictoryCondition = false)
    {
        if (gameWon) return true;
        var score = scores.Decrease(player, pointsToRemove);
        gameView.UpdateScore(player, score);
        CalculateDifficulty(difficultyCalculationType);
        if (score > 0) return false;
        if (callVictoryCallbackAutomatically) GameFinished(victoryScreenDelay);
        victoryCallback?.Invoke(invertVictoryCondition ? PlayerMethods.Invert(player) : player);
        return true;
    }

    public override bool AddPoints(Side side, int points = 1) =>
        IncreasePlayerScore(side.Player, points, callVictoryCallbackAutomatically: false);

    public override bool LoseLife(Side side, int lives = 1) => DecreasePlayerScore(side.Player, lives);

    public override int GetPoints(Side side) => (int)GetPlayerScore(side.Player);

    public long GetPlayerScore(Player player) => scores.Get(player);

    public double GetPlayerScoreAsDouble(Player player) => scores.GetAsDouble(player);

    /// <summary>Equal scores give the first of them, RED before BLUE.</summary>
    public Player GetPlayerWithHighestScore() =>
        scores.GetPlayersWithPosition(gameView.GetPlayersPlaying()).First(entry => entry.Value == 1).Key;

    /// <summary>Ends the match after that much real time; the scores say who won.</summary>
    public void GameFinished(float victoryScreenDelay = 0) => End(Leader, PassReal(victoryScreenDelay), gameView.ShowVictoryScreen);

    /// <summary>Ends the match for a winner, who gets the only point.</summary>
    public void GameFinished(Player winner, float victoryScreenDelay = 0)
    {
        foreach (var player in Enum.GetValues<Player>()) scores.Set(player, player == winner ? 1L : 0L);
        End(winner.Side, PassReal(victoryScreenDelay), gameView.ShowVictoryScreen);
    }

    public void GameFinishedSingle(GameFinishedState gameFinishedState, float victoryScreenDelay = 0) =>
        End(Leader, PassReal(victoryScreenDelay), () => gameView.ShowVictoryScreenSinglePlayer(gameFinishedState));

    /// <summary>The game can be played again without being loaded anew.</summary>
    public virtual bool CanRestart() => false;

    public virtual void DoRestart()
    {
        if (!CanRestart()) throw new InvalidOperationException("DoRestart without CanRestart");
        gameWon = false;
        BeginPlay();
        Restart();
    }

    protected sealed override void CountDown() => gameView.ShowCountdown(gameRotation, () => Initialize());

    /// <summary>For an advertisement that nobody was asked about. It calls back with whether it was watched, if the match still goes on.</summary>
    protected void ShowAnnouncedAd(Action<bool> callback)
    {
        gameView.AnnounceBreak(BreakNotice);
        ThreadUtil.CallLater(this, BreakNotice, () => gameView.ShowRewardedAd((watched, _) =>
        {
            if (this.Exists()) callback(watched);
        }));
    }

    protected virtual void Restart() => Log.Error("Restart() - not implemented!");

    /// <summary>Against a rival from afar, each turn takes <see cref="turnDuration"/> at most.</summary>
    protected void StartTurnTimer(Player player)
    {
        if (playingOnlineMode) gameView.StartTurnTimer(player, turnDuration, TurnTimerCompleted);
    }

    protected void StopTurnTimer()
    {
        if (playingOnlineMode) gameView.StopTurnTimer();
    }

    protected virtual void TurnTimerCompleted() => Log.Error("LevelController.TurnTimerCompleted is not implemented");

    public virtual bool GameHasDoneSomething() => true;

    protected sealed override void SetPoints(Side side, int points)
    {
        gameView.UpdateScore(side.Player, (long)points);
        CalculateDifficulty();
    }

    private bool Score(
        Player player,
        Func<double> step,
        bool callVictoryCallbackAutomatically,
        Action<Player>? victoryCallback,
        float victoryScreenDelay,
        DifficultyCalculationType difficultyCalculationType)
    {
        if (!gameView.Exists())
        {
            Log.Warning("Controller/GameView instance null, so not doing anything.");
            return false;
        }

        if (gameWon) return true;
        var score = step();
        CalculateDifficulty(difficultyCalculationType);
        if (score < scoreToWin) return false;
        if (callVictoryCallbackAutomatically) GameFinished(victoryScreenDelay);
        victoryCallback?.Invoke(player);
        return true;
    }

    private static IEnumerator PassReal(float seconds)
    {
        if (seconds > 0) yield return Wait.RealSeconds(seconds);
    }
}
