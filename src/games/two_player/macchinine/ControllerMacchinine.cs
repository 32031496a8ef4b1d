namespace Corvane.Lumira.Macchinina;

/// <summary>Two toy cars race around the brim of a hat. Every lap is a point, and makes the lady under the hat sneeze.</summary>
public sealed class ControllerMacchinine : ControllerLivello
{
    private const float SlowestBounce = 0.3f;

    public int numeroCheckPoint { get; private set; }

    /// <summary>The computer's way, against which it drives.</summary>
    public WaypointMacchinina[] listaWaypoint { get; private set; } = [];

    public Macchinina macchininaBlu { get; set; } = null!;

    public Macchinina macchininaRossa { get; set; } = null!;

    public PistaMacchinine Track { get; set; } = null!;

    public Lady Lady { get; set; } = null!;

    public int PrendiNumeroCheckPoint() => Owner.GetAllInChildren<CheckpointMacchinina>().Count();

    public void PrendiWaypoint() =>
        listaWaypoint = [.. Owner.GetAllInChildren<WaypointMacchinina>().OrderBy(static waypoint => waypoint.numeroWaypoint)];

    public void GiroCompletato(Giocatore giocatore)
    {
        Lady.Sneeze();
        AumentaPunteggioGiocatore(giocatore);
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 0)
    {
        macchininaBlu.Blocca();
        macchininaRossa.Blocca();
        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();

        // Who holds a direction during the countdown drives off when play begins.
        controller.MakeCountdownClickThrough();
        Physics2D.BounceThreshold = SlowestBounce;
        numeroCheckPoint = PrendiNumeroCheckPoint();
        macchininaBlu.CPU = CPU;
        if (CPU) PrendiWaypoint();
        macchininaBlu.Inizializza();
        macchininaRossa.Inizializza();
    }
}
