using Corvane.Lumira.Basket;
using Corvane.Shared.NPlayers;

/// <summary>
/// Takes the ball as soon as it lies in their half, and throws it at the other hoop. Startles their moose when a throw comes.
/// </summary>
[Plays("10_BASKET")]
internal sealed class BasketPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds that a good throw is in the air.</summary>
    private const float Flight = 0.58f;

    // Seconds from the decision until the ball flies.
    private const float Swing = 0.5f;
    private const float RunUp = 0.68f;

    /// <summary>Of the glove that carries the ball before the hoop, in pixels.</summary>
    private const float Acceleration = 2400;

    /// <summary>A ball that flies away faster is on its way to the hoop.</summary>
    private const float Thrown = 8;

    private float startleAt = float.PositiveInfinity;
    private bool wasThreatened;

    private static ControllerBasket Basket => Game.Get<ControllerBasket>()!;

    public override bool CanAct => base.CanAct && !Basket.pallaRigid.IsKinematic && (CanThrow || CanDodge);

    private static bool IsFree => Basket.draggablePalla.vincoliMassimiSuOggetto > 0;

    private bool CanThrow => Basket.PallaInCampoSud() == (Up > 0) && IsFree;

    /// <summary>Where the hand waits for the ball. The keys' glove is at the ball by itself.</summary>
    private Vector2 Resting => Hand is KeyHand
        ? Scenes.FindAll<PointerKeys>().First(keys => keys.Side == Side).Tip
        : new Vector2(Screen.Width / 2, Screen.Height * (Up > 0 ? 0.25f : 0.75f));

    private bool CanDodge => Basket.CanDodge(Up > 0 ? Player.RED : Player.BLUE);

    protected override void Watch()
    {
        var isThreatened = CanDodge && !Basket.pallaInMano;
        if (isThreatened && !wasThreatened && Notices()) startleAt = Clock.RealNow + Random.Time(Skill.Reaction);
        wasThreatened = isThreatened;
        if (!CanDodge) startleAt = float.PositiveInfinity;
        else if (Clock.RealNow >= startleAt) Tap(Resting);
        else Hand.Hover(Resting);
    }

    protected override void Choose()
    {
        if (!CanThrow) return;

        // What they have just thrown they let fly.
        if (Basket.pallaRigid.Velocity.Z * Up > Thrown) return;

        var ball = Hand is KeyHand ? Resting : Pixel(See(Basket.BallPicture).In(0));
        var hoop = See((Up > 0 ? Basket.canestroBlu : Basket.canestroRosso).mesh);
        var aside = MathF.Abs(Pixel(hoop.In(0)).X - ball.X);
        var windUp = Hand is KeyHand ? RunUp + MathF.Sqrt(2 * aside / Acceleration) : Swing;
        var target = Pixel(hoop.In(0) with { X = Foresee(hoop, Flight + windUp) });

        // The keys carry the ball before the hoop first.
        var way = Hand is KeyHand ? MathF.Abs(target.Y - ball.Y) : Vector2.Distance(ball, target);
        Hand.Throw(ball, target, way / Flight);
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
