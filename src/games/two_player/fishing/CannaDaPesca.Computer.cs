namespace Corvane.Lumira.Fishing;

/// <content>
/// The computer is a thief. It waits until its rival reels something in, and then casts at the rival's hook.
/// </content>
public sealed partial class CannaDaPesca
{
    /// <summary>How far the weakest misses the hook that it casts at, at most.</summary>
    private const float WorstAim = 20;

    /// <summary>
    /// A fish that is left so far behind, as a share of its sight, is waited for until it is so near again.
    /// </summary>
    private const float Loose = 0.6f;
    private const float Tight = 0.3f;

    private bool isPatient;

    public bool CPU { get; set; }

    /// <summary>Seconds that the weakest waits between two casts.</summary>
    public float sogliaCPU { get; set; }

    public float timerCPU { get; private set; }

    private void Think()
    {
        if (Home * (amo.Transform.Position.Y - posizioneAmoIniziale.Y) > 0) Lurk();
        else if (!isLanciando) Tug();
    }

    private void Lurk()
    {
        var rival = controller.cannaRossa;
        timerCPU += Clock.Delta;
        if (timerCPU <= sogliaCPU * controller.difficoltaCalcolataInversa || !rival.IsOut || rival.isLanciando || !rival.isRitirando) return;
        var error = Randomness.InsideCircle(WorstAim * controller.difficoltaCalcolataInversa);
        Lancia(rival.amo.Transform.Position - bordoSchermo.Position + error.ToVector3());
        timerCPU = 0;
    }

    private void Tug()
    {
        isPatient = controller.NearestLover(giocatore) is { } fish && fish.Distance > (isPatient ? Tight : Loose);
        if (isPatient) isRitirando = false;
        else Ritira(bordoSchermo.Position);
    }
}
