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
        if (tankColpito.vita > 0 && canTap && LoseLife(tankColpito.giocatore.Side)) EndMatchAfterFrame(LastMoment);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        tankBlu.CPU = Side.Blue.IsComputer;
        if (Side.Blue.IsComputer) tankBlu.Inizializza();
    }

    protected override void OnMatchEnded(Side? winner)
    {
        foreach (var tank in new[] { tankRosso, tankBlu })
        {
            if (tank.giocatore.Side == winner) tank.Look.Rejoice();
            else tank.Look.FallApart();
        }
    }
}
