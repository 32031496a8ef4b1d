using Corvane.Lumira.Basket;

/// <summary>Takes the ball as soon as it lies in their half, and throws it at the other hoop.</summary>
[Plays("10_BASKET")]
internal sealed class BasketPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds that a good throw is in the air.</summary>
    private const float Flight = 0.58f;

    // Seconds from the decision until the ball flies.
    private const float Swing = 0.5f;
    private const float RunUp = 0.9f;

    /// <summary>A ball that flies away faster is on its way to the hoop.</summary>
    private const float Thrown = 8;

    private static ControllerBasket Basket => Game.Get<ControllerBasket>()!;

    public override bool CanAct =>
        base.CanAct && Basket.PallaInCampoSud() == (Up > 0) && !Basket.pallaRigid.IsKinematic
        && Basket.draggablePalla.vincoliMassimiSuOggetto > 0;

    protected override void Choose()
    {
        // What they have just thrown they let fly.
        if (Basket.pallaRigid.Velocity.Z * Up > Thrown) return;

        // The keys' glove is there by itself.
        var ball = Hand is KeyHand ? Scenes.FindAll<PointerKeys>().First(keys => keys.Side == Side).Tip : Pixel(See(Basket.BallPicture).In(0));
        var hoop = See((Up > 0 ? Basket.canestroBlu : Basket.canestroRosso).mesh);
        var target = Pixel(hoop.In(0) with { X = Foresee(hoop, Flight + (Hand is KeyHand ? RunUp : Swing)) });
        Hand.Throw(ball, target, Vector2.Distance(ball, target) / Flight);
    }

    /// <summary>They know the rhythm in which a hoop sways.</summary>
    private static float Foresee(Sight hoop, float seconds)
    {
        const float rhythm = MathF.Tau * Court.SwayPace;
        var (sin, cos) = MathF.SinCos(rhythm * seconds);
        var now = hoop.In(0).X;
        return now * cos + (hoop.In(1).X - now) / rhythm * sin;
    }
}
