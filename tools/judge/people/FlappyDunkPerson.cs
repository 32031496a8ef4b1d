using Corvane.Lumira.FlappyDunk;

/// <summary>Knows how far a flap carries, and makes the one that drops the bat into the next hoop, or the one before it.</summary>
[Plays("24_FLAPPYDUNK")]
internal sealed class FlappyDunkPerson(Seat seat) : Person(seat)
{
    /// <summary>How far beside a hoop's middle a bat may fall, they think.</summary>
    private const float Room = 0.5f;

    /// <summary>Over the hoop, from where they don't let it sink any lower.</summary>
    private const float Lowest = 0.15f;

    /// <summary>Below the hoop, where a bat has left it.</summary>
    private const float Through = 0.75f;

    /// <summary>Where a curve ends is harder to judge than where something goes straight ahead.</summary>
    private const float Curve = 1.5f;

    private readonly Wander misjudgement = new(seat.Random, Curve * seat.Skill.Misjudges);
    private Hoop? goal;
    private bool plans;

    private static new ControllerFlappyDunk Game => Person.Game.Get<ControllerFlappyDunk>()!;

    private BallController Me => Side == Side.Red ? Game.Player1 : Game.Player2;

    private float Fall => -Physics2D.Gravity.Y * Me.Body.GravityScale;

    protected override void Watch()
    {
        misjudgement.Move();
        if (Game.HoopsManager.NextFor(Me) is not { } next) return;
        var speed = Me.Body.Velocity;
        var place = Me.Body.Position + Slip * speed - new Vector2(0, Slip * Slip * Fall / 2);
        speed.Y -= Slip * Fall;
        if (goal != next) plans = Notices();
        goal = next;
        var hoop = next.Transform.Position2D;
        var drops = MathF.Abs(place.X - hoop.X) < 2 * Room && place.Y > hoop.Y - Through;
        if (drops || Miss(place, speed, hoop) > -Room) return;

        var flap = Game.GetBallSpeed();
        var miss = Miss(place, flap, hoop);
        var beat = Miss(hoop + new Vector2(0, Lowest), flap, hoop);
        var isGood = MathF.Abs(miss) < Room / 2 || (plans && MathF.Abs(miss + beat) < Room / 2);
        if (isGood || place.Y < hoop.Y + Lowest) Tap(OwnHalf);
    }

    /// <summary>How far behind the hoop's middle they expect a bat to fall past it; before it, the number is negative.</summary>
    private float Miss(Vector2 place, Vector2 speed, Vector2 hoop)
    {
        var root = speed.Y * speed.Y + 2 * Fall * (place.Y - hoop.Y);
        if (root < 0 || (place.Y < hoop.Y && speed.Y < 0)) return float.NegativeInfinity;
        var way = speed.X * (speed.Y + MathF.Sqrt(root)) / Fall;
        return place.X + way * (1 + misjudgement.Now.X) - hoop.X;
    }
}
