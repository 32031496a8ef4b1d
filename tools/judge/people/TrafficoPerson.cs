using Corvane.Lumira.Traffico;

/// <summary>
/// Gets out of the traffic's way first. Else it drives at the rival from the middle of the road, to shove it over the edge,
/// and goes back to the middle when the rival is farther inside.
/// </summary>
[Plays("76_TRAFFICO", FilmedSeed = 4)]
internal sealed class TrafficoPerson(Seat seat) : Person(seat)
{
    private const float StickReach = 100;

    /// <summary>Half as wide as a vehicle and a car together, with some room.</summary>
    private const float Room = 4;

    /// <summary>How far ahead they mind what comes.</summary>
    private const float Ahead = 15;

    /// <summary>From the middle of the road to where they feel the edge.</summary>
    private const float Edge = 5;

    private Vector2 way;

    private static ControllerTraffico Road => Game.Get<ControllerTraffico>()!;

    private MacchininaTraffico Car => Road.macchinine[Side];

    protected override void Choose()
    {
        var place = See(Car).In(Skill.Choice / 2);
        var rival = See(Road.macchinine[Side.Other]).In(Skill.Choice / 2);
        var threat = Road.ostacoli.Where(other => other.attivo && IsInTheWay(other.Transform.Position2D - place)).MinBy(other => other.Transform.Position.Y);
        if (threat is not null && Notices()) way = new Vector2(Pass(place.X, threat.Transform.Position.X), 0);
        else if (MathF.Abs(place.X) > Edge) way = new Vector2(-MathF.Sign(place.X), 0);
        else if (MathF.Abs(rival.X) > MathF.Abs(place.X)) way = Vector2.Normalize(rival - place);
        else way = Vector2.Normalize(new Vector2(-place.X, rival.Y - place.Y));
    }

    protected override void Watch()
    {
        var stick = Car.joystick.Owner;
        Hand.Steer(stick, Pixel(stick) + StickReach * way);
    }

    private static bool IsInTheWay(Vector2 distance) => MathF.Abs(distance.X) < Room && distance.Y is > -3 and < Ahead;

    /// <summary>The side on which there is more road.</summary>
    private static int Pass(float place, float threat) => MathF.Abs(threat) > 1 ? -MathF.Sign(threat) : place < threat ? -1 : 1;
}
