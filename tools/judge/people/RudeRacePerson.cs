using Corvane.NPlayers.RudeRace;

/// <summary>Looks at what comes next, chooses a side to pass it, and kicks the trolley whenever it rolls the wrong way or too near to a shelf.</summary>
[Plays("75_RUDERACE")]
internal sealed class RudeRacePerson(Seat seat) : Person(seat)
{
    /// <summary>From the middle of an obstacle to where they feel safe.</summary>
    private const float Safe = 1.25f;

    /// <summary>From the middle of the aisle to where they turn back.</summary>
    private const float Turning = 2;

    /// <summary>Seconds in which they wait for what a kick does.</summary>
    private const float Trust = 0.2f;

    private float? obstacle;
    private float trustsUntil;

    private static ContollerRudeRace Race => Game.Get<ContollerRudeRace>()!;

    private RoadRudeRace Road => Race.roads[Side];

    protected override void Choose()
    {
        var ahead = Road.liveObstacles.Where(item => !item.hasHit && item.Transform.Position.Y > Road.car.Transform.Position.Y - 1).ToList();
        if (ahead.Count == 0) obstacle = null;
        else if (Notices()) obstacle = ahead.MinBy(item => item.Transform.Position.Y)!.Transform.LocalPosition.X;
    }

    protected override void Watch()
    {
        if (Clock.RealNow < trustsUntil) return;
        var place = See(Road.car).In(0.15f + Slip).X - Road.Transform.Position.X;
        if (!IsWrong(place, Road.car.direction)) return;
        Tap(Screen.MiddleOf(Side));
        trustsUntil = Clock.RealNow + Trust;
    }

    private bool IsWrong(float place, float direction)
    {
        if (MathF.Abs(place) > Turning) return place * direction > 0;
        if (obstacle is not { } threat) return false;
        var way = threat > 0.5f ? -1 : threat < -0.5f ? 1 : MathF.Sign(place - threat);
        return (place - threat) * way < Safe && (direction == 0 || direction * way < 0);
    }
}
