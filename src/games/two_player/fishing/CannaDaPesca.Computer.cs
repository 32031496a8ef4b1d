namespace Corvane.Lumira.Fishing;

/// <content>
/// The computer is a thief. It waits until its rival reels something in, and then casts at the rival's hook.
/// </content>
public sealed partial class CannaDaPesca
{
    /// <summary>How far the weakest misses the hook that it casts at, at most.</summary>
    private const float WorstAim = 20;

    public bool CPU { get; set; }

    /// <summary>Seconds that the weakest waits between two casts.</summary>
    public float sogliaCPU { get; set; }

    public float timerCPU { get; private set; }

    private void Think()
    {
        if (Home * (amo.Transform.Position.Y - posizioneAmoIniziale.Y) > 0) Lurk();
        else if (!isLanciando) Ritira(bordoSchermo.Position);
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
}
