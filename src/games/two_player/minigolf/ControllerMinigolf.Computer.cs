using System.Collections;

namespace Corvane.Lumira.Minigolf;

/// <summary>The computer, which plays blue: it knows a perfect putt for each course, and misses it by as much as it is weak.</summary>
public sealed partial class ControllerMinigolf
{
    private const float ThinkingTime = 1;
    private const float FirstThinkingTime = 1.8f;

    /// <summary>It watches the sails of the mills a little longer.</summary>
    private const int SlowCourse = 5;
    private const float ExtraThinkingTime = 0.2f;

    private const float PullingTime = 0.6f;
    private const float WidestMiss = 2;

    public float PrendiPotenzaMassima() => !Turn.IsComputer ? potenzaMassima : impostazioneDifficolta switch
    {
        Difficolta.Easy => potenzaMassimaCPUEasy,
        Difficolta.Medium => potenzaMassimaCPUMedium,
        Difficolta.Hard => potenzaMassimaCPUHard,
        _ => potenzaMassima,
    };

    /// <summary>From the perfect point to where the computer lets go.</summary>
    public Vector2 VettoreDifficolta() => difficoltaCalcolataInversa * WidestMiss * Randomness.InsideCircle();

    private IEnumerator PuttAsComputer()
    {
        yield return Wait.Seconds((numeroTurno == 0 ? FirstThinkingTime : ThinkingTime) + (pistaCorrente == SlowCourse ? ExtraThinkingTime : 0) - PullingTime);
        var release = Course.posizioneLancioCpuPerfetto.Position2D + VettoreDifficolta();
        yield return Aim.Pull(release - pallinaRigid.Position, PullingTime);
        Aim.Hide();
        Lancia(release);
    }
}
