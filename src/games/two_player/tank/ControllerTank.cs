using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Tank;

/// <summary>
/// Two cardboard tanks fire corks at each other across a paper river. Each hit costs a life and brings a plaster; whoever has
/// none left has lost.
/// </summary>
public sealed class ControllerTank : ControllerLivello
{
    /// <summary>Seconds in which the beaten tank is seen to fall apart.</summary>
    private const float LastMoment = 1.25f;

    public Tank tankBlu { get; set; } = null!;

    public Tank tankRosso { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    protected override Goal goal => new(GoalKind.Keep, tankRosso.vitaIniziale);

    /// <summary>A cork has hit that tank.</summary>
    public void Colpito(Tank tankColpito)
    {
        telecamera.Shake(0.5f);
        if (tankColpito.vita > 0 && canTap) DiminuisciPunteggioGiocatore(tankColpito.giocatore);
    }

    public override void Vittoria(Giocatore? giocatore, float tempoAttesa = 0)
    {
        if (vinto) return;
        foreach (var tank in new[] { tankRosso, tankBlu })
        {
            if (tank.giocatore == giocatore) tank.Look.Rejoice();
            else tank.Look.FallApart();
        }

        base.Vittoria(giocatore, tempoAttesa);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        (punteggioRosso, punteggioBlu) = (tankRosso.vitaIniziale, tankBlu.vitaIniziale);
        foreach (var tank in new[] { tankRosso, tankBlu }) controller.Punto(tank.giocatore, tank.vita);
        tankBlu.CPU = CPU;
        if (CPU) tankBlu.Inizializza();
    }

    /// <summary>Only now, so that two who are hit at once have both lost.</summary>
    protected override void OnLateFrame()
    {
        if (canTap && (tankRosso.vita == 0 || tankBlu.vita == 0)) EndMatch(LastMoment);
    }
}
