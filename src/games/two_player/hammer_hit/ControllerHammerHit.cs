using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.HammerHit;

/// <summary>
/// A strength tester at a fair. An arm swings; whoever is in turn strikes, and the nearer the arm is to upright, the
/// higher the marker climbs. Both sides strike equally often, and the best strike counts.
/// </summary>
public sealed partial class ControllerHammerHit : ControllerLivello
{
    private const int SlowScore = 80;
    private const int TopScore = 100;
    private const float PauseAfterClimb = 0.5f;

    private int redPlayerHighScore;
    private int bluePlayerHighScore;

    public float pendumulSwingSpeedEasy { get; set; }

    public float pendumulSwingSpeedMedium { get; set; }

    public float pendumulSwingSpeedHard { get; set; }

    public Curve pendumulSwingCurve { get; set; } = null!;

    /// <summary>From how upright the arm is to the strength that counts; both 0 to 1.</summary>
    public Curve scoreCurve { get; set; } = null!;

    /// <summary>Strikes of each side.</summary>
    public int turns { get; set; }

    public Pendolo pendulum { get; set; } = null!;

    /// <summary>Where a finger strikes for the person in turn.</summary>
    public Transform touchInputButton { get; set; } = null!;

    /// <summary>How upright the arm is now, from 0 to 100.</summary>
    public float rawScore { get; private set; }

    /// <summary>What a strike would score now: a whole number from 0 to 100.</summary>
    public float curvedScore { get; private set; }

    private Giocatore currentTurn => Turn.Giocatore;

    private bool IsComputersTurn => Turn.IsComputer;

    /// <summary>90 for an upright arm, 0 for a level one.</summary>
    public float GetScoreAngle() => 90 - MathF.Abs(Rotations.Difference(pendulum.Transform.Angle, 0));

    public float GetRawScore() => Math.Clamp(GetScoreAngle() / 90, 0, 1) * TopScore;

    public float GetCurvedScore() => MathF.Floor(Math.Clamp(scoreCurve.Evaluate(GetRawScore() / TopScore) * TopScore, 0, TopScore));

    public void SetActivePendulum(bool value) => pendulum.Enabled = value;

    /// <summary>Strikes for the side in turn.</summary>
    public void Hit()
    {
        turns--;
        strikesLeft[Turn].Left--;
        touchInputButton.Owner.Active = false;
        PlayHitAnimation(-1);
    }

    /// <param name="forcedScore">The strength of the strike; at -1 the arm decides.</param>
    public void PlayHitAnimation(float forcedScore)
    {
        SetActivePendulum(false);
        var score = forcedScore < 0 ? GetCurvedScore() : forcedScore;
        if (currentTurn.IsRosso()) redPlayerHighScore = Math.Max(redPlayerHighScore, (int)score);
        else bluePlayerHighScore = Math.Max(bluePlayerHighScore, (int)score);
        SwingHammer(() => Climb(score));
    }

    /// <summary>The side's match score is its best strike.</summary>
    public void SetScore()
    {
        var best = currentTurn.IsRosso() ? redPlayerHighScore : bluePlayerHighScore;
        var more = best - GetPunteggioGiocatore(currentTurn);
        if (more > 0) AddPoints(Turn, more);
    }

    public void ChangeTurn()
    {
        if (turns == 0) return;
        ResetScoreIdicatorPosition();
        SetActivePendulum(true);
        FadeSmallNumbers(0, changeTurnAnimationLength, changeTurnAnimaitionCurve);
        ShowSide(Turn.Other, changeTurnAnimationLength);
        if (IsComputersTurn) PrepareCpu(CpuPause);
        ChangeStriker(() => touchInputButton.Owner.Active = !IsComputersTurn);
    }

    /// <summary>The last strike has been made. Everybody sees how high the pill went.</summary>
    public void EndGame(float seconds)
    {
        EndMatch(Leader, LastMoment(seconds));
        Log.Info("game ended");
    }

    private IEnumerator LastMoment(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (Leader is { } winner) Celebrate(winner, height: 0.6f);
    }

    protected override Goal goal => new(GoalKind.Most);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        turns *= 2;
        touchInputButton.Owner.Active = false;
        SetUpScene(ChooseWhoBegins(computerToo: true));
        if (IsComputersTurn) PrepareCpu(CpuFirstPause);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        pendulum.curva = pendumulSwingCurve;
        pendulum.velocita = (Side.Blue.IsComputer ? impostazioneDifficolta : Difficolta.Medium).Pick(
            pendumulSwingSpeedEasy, pendumulSwingSpeedMedium, pendumulSwingSpeedHard);
        touchInputButton.Owner.Active = !IsComputersTurn;
    }

    protected override void OnFrame()
    {
        rawScore = GetRawScore();
        curvedScore = GetCurvedScore();
        CheckCpuHit();
        lastFrameScore = curvedScore;
        TickWhenUpright();
    }
}
