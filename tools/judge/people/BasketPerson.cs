using Corvane.Lumira.Basket;

/// <summary>Takes the ball as soon as it lies in their half, and throws it at the other hoop.</summary>
[Plays("30_BASKET")]
internal sealed class BasketPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds that a good throw is in the air.</summary>
    private const float Flight = 0.7f;

    /// <summary>A ball that flies away faster is on its way to the hoop.</summary>
    private const float Thrown = 8;

    private static ControllerBasket Basket => Game.Get<ControllerBasket>()!;

    public override bool CanAct => base.CanAct && Basket.CanTakeBall(Side);

    /// <summary>Where the hand waits for the ball. The keys' glove is at the ball by itself.</summary>
    private Vector2 Resting => Hand is KeyHand
        ? Scenes.FindAll<PointerKeys>().First(keys => keys.Side == Side).Tip
        : OwnHalf;

    protected override void Watch() => Hand.Hover(Resting);

    protected override void Choose()
    {
        // What they have just thrown they let fly.
        if (Basket.pallaRigid.Velocity.Z * Up > Thrown) return;

        var ball = Hand is KeyHand ? Resting : Pixel(See(Basket.BallPicture).In(0));
        var target = Pixel(See((Up > 0 ? Basket.canestroBlu : Basket.canestroRosso).mesh).In(0));

        // They carry the ball before the hoop first: a straight throw is the easiest.
        Hand.Throw(ball, target, MathF.Abs(target.Y - ball.Y) / Flight, start: ball with { X = target.X });
    }
}
