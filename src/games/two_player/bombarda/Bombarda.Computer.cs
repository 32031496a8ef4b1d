namespace Corvane.Lumira.Bombarda;

/// <content>The computer fires at the first knight that will be in its line.</content>
public sealed partial class Bombarda
{
    /// <summary>The largest part of the way by which the weakest computer misses.</summary>
    private const float Error = 0.3f;

    /// <summary>Seconds after a shot until the strongest computer looks again, and how much longer the weakest takes.</summary>
    private const float Pause = 0.3f;
    private const float Slowness = 1.6f;

    private float neededCharge;
    private float restsUntil;

    private void Think()
    {
        if (premuto)
        {
            if (riempimentoCannone < neededCharge) return;
            Rilascia();
            restsUntil = Clock.Now + Pause + Slowness * controller.difficoltaCalcolataInversa;
            return;
        }

        if (isSparando || Clock.Now < restsUntil) return;
        foreach (var knight in controller.Soldiers.Where(knight => knight.Side != giocatore.Side && knight.IsOnFoot))
        {
            var place = Meeting(knight);
            if (!CanHit(place)) continue;
            neededCharge = MathF.Min(1, ChargeFor(place) + controller.difficoltaCalcolataInversa * Randomness.Range(-Error, Error));
            Premi();
            return;
        }
    }

    /// <summary>Where a knight will be when a ball that it holds for now comes down.</summary>
    private Vector2 Meeting(SoldatoMedievale knight)
    {
        var place = knight.Transform.Position2D;
        var seconds = ChargeFor(place) / velocitaRiempimentoCannone + velocitaPalla;
        return place + knight.Velocity * seconds;
    }
}
