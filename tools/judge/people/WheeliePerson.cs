using Corvane.NPlayers.Wheelie;

/// <summary>
/// Gives gas until the front wheel comes to the lower third of the arc, lets go, and brakes when it is about to rise beyond. Now
/// and then they see too late that it does.
/// </summary>
[Plays("78_WHEELIE")]
internal sealed class WheeliePerson(Seat seat) : Person(seat)
{
    /// <summary>How far ahead they think, in seconds, before they brake.</summary>
    private const float BrakeForesight = 0.23f;

    /// <summary>Where they want the wheel, and where they become afraid, as shares of the arc.</summary>
    private const float Aim = 0.33f;
    private const float Fear = 0.4f;

    /// <summary>Degrees of the arc by which people misjudge it: nobody sees more exactly how high a wheel is.</summary>
    private const float Blur = 25;

    private readonly Wander misjudgement = new(seat.Random, seat.Skill.Misjudges);
    private bool isHigh;
    private bool isBlind;

    private static (float Low, float High) Arc => Game.Get<WheelieController>()!.settings.angleIntervalToWheelie;

    private WheeliePlayer Bike => Game.GetAllInChildren<WheeliePlayer>().First(bike => IsMine(bike.myPlayer));

    protected override void Watch()
    {
        misjudgement.Move();
        var way = Choose(See(Bike.Body.Owner));
        var pedals = Bike.Buttons[0].Transform.Parent!;
        if (way == 0) Hand.LetGo();
        else Hand.Steer(pedals.Owner, Pixel(pedals.Position2D + new Vector2(way, 0)));
    }

    /// <summary>1 for gas, -1 for the brake.</summary>
    private int Choose(Sight wheel)
    {
        var wasHigh = isHigh;
        isHigh = HeightIn(wheel, BrakeForesight) > Fear;
        if (isHigh && !wasHigh) isBlind = !Notices();
        if (isHigh && !(isBlind && HeightIn(wheel, 0) < Fear)) return -1;
        return HeightIn(wheel, 0) < Aim ? 1 : 0;
    }

    /// <summary>As a share of the arc.</summary>
    private float HeightIn(Sight wheel, float seconds)
    {
        var angle = Rotations.Difference(0, wheel.AngleIn(seconds)) + Blur * misjudgement.Now.X;
        return (angle - Arc.Low) / (Arc.High - Arc.Low);
    }
}
