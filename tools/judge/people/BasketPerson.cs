using Corvane.Lumira.Basket;

/// <summary>Takes the ball as soon as it lies in their half, and throws it at the other hoop.</summary>
[Plays("10_BASKET")]
internal sealed class BasketPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds that a good throw is in the air.</summary>
    private const float Flight = 0.6f;

    /// <summary>Seconds from the decision until the ball flies.</summary>
    private const float Swing = 0.5f;

    private static ControllerBasket Basket => Game.Get<ControllerBasket>()!;

    public override bool CanAct =>
        base.CanAct && Basket.PallaInCampoSud() == (Up > 0) && !Basket.pallaRigid.IsKinematic
        && Basket.draggablePalla.vincoliMassimiSuOggetto > 0;

    protected override void Choose()
    {
        var ball = Pixel(See(Basket.BallPicture).In(0));
        var hoop = Pixel(See((Up > 0 ? Basket.canestroBlu : Basket.canestroRosso).mesh).In(Flight + Swing));
        Hand.Throw(ball, hoop, Vector2.Distance(ball, hoop) / Flight);
    }
}
