namespace Corvane.Lumira.HammerHit;

/// <content>The computer chooses a strength beforehand and strikes when the arm passes it.</content>
public sealed partial class ControllerHammerHit
{
    private const float CpuPause = 3;
    private const float CpuFirstPause = 4;

    /// <summary>Before it begins to aim, it spits on its gloves.</summary>
    private static readonly float[] SecondsFromSpitToAim = [0.9f, 0.4f];

    private bool isCpuPlaying;
    private float targetCpuScore;
    private float lastFrameScore;

    /// <summary>The strength for a number between 0 and 1 that chance draws.</summary>
    public Curve easyScoreProbabilityCurve { get; set; } = null!;

    public Curve mediumlScoreProbabilityCurve { get; set; } = null!;

    public Curve hardScoreProbabilityCurve { get; set; } = null!;

    public void StartCpuPlayer()
    {
        var curve = impostazioneDifficolta.Pick(easyScoreProbabilityCurve, mediumlScoreProbabilityCurve, hardScoreProbabilityCurve);
        targetCpuScore = Math.Clamp(curve.Evaluate(Randomness.Value) * TopScore, 1, TopScore);
        isCpuPlaying = true;
    }

    public void StopCpuPlayer()
    {
        isCpuPlaying = false;
        targetCpuScore = 0;
    }

    public void CheckCpuHit()
    {
        if (!isCpuPlaying || curvedScore >= targetCpuScore == lastFrameScore > targetCpuScore) return;
        StopCpuPlayer();
        Hit();
    }

    private void PrepareCpu(float pause)
    {
        foreach (var seconds in SecondsFromSpitToAim) TarselTween.DelayedCall(Owner, SpitOnGloves, pause - seconds);
        TarselTween.DelayedCall(Owner, StartCpuPlayer, pause);
    }
}
