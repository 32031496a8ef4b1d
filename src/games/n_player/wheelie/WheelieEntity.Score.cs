using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wheelie;

/// <content>Points come in faster the longer the front wheel is up.</content>
public abstract partial class WheelieEntity
{
    private float wheelieTotalTime;
    private int currentSecondsOnWheelieToScoreIndex;
    private int scoreSequenceCounter;

    public float currentScore { get; private set; }

    /// <summary>Where new points appear.</summary>
    public Transform Points { get; set; } = null!;

    private IReadOnlyList<CurveKey> ScoreKeys => settings.secondsInWheelieAndScore.Keys;

    private void ForgetSequence()
    {
        wheelieTotalTime = accelerationTimeToWheelie = scoreSequenceCounter = 0;
        currentSecondsOnWheelieToScoreIndex = ScoreKeys.Count - 1;
    }

    private void Score(float dt)
    {
        if (state is not (State.Flying or State.Wheeling) || !canWheelie || isGameFinished) return;
        wheelieTotalTime += dt;
        var award = ScoreKeys[currentSecondsOnWheelieToScoreIndex];
        if (wheelieTotalTime < award.Time) return;
        wheelieTotalTime = 0;
        AddPoints(award.Value * (state == State.Wheeling ? settings.superWheelieMultiplier : 1));
        scoreSequenceCounter++;
        if (scoreSequenceCounter < settings.sequenceToIncreaseScore) return;
        scoreSequenceCounter = 0;
        currentSecondsOnWheelieToScoreIndex = Math.Max(currentSecondsOnWheelieToScoreIndex - 1, 0);
    }

    private void AddPoints(float points)
    {
        currentScore += points;
        soundManager.OnPoint();
        Effects.FloatingText(Points.Position, $"+{points}", myPlayer.Side.Colors, points > 1 ? 2 : 1.2f);
        if (game.isSoloMode)
        {
            LevelController.gameView.UpdateScoreSingle(currentScore);
            return;
        }

        var isEnough = game.UpdatePlayerScore(
            myPlayer, Math.Clamp(currentScore, 0, game.scoreToWin), callVictoryCallbackAutomatically: false, victoryCallback: OnGameFinished);
        if (isEnough) game.EndMatchAfterFrame(WheelieController.VictoryDelay);
    }
}
