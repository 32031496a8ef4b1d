using Corvane.NPlayers.SoccerPhysics;

/// <summary>Leaps when the ball comes to where one of their figures will kick, and keeps the legs up until the next time.</summary>
[Plays("73_SOCCER_PHYSICS")]
internal sealed class SoccerPhysicsPerson(Seat seat) : Person(seat)
{
    /// <summary>From the press until the leg meets the ball.</summary>
    private const float KickTime = 0.12f;

    private const float HoldTime = 0.3f;

    /// <summary>What a kick covers, from the figure's middle: ahead of it, and upwards.</summary>
    private static readonly Rect Reach = Rect.Between(new Vector2(-0.2f, -0.7f), new Vector2(1.7f, 1.9f));

    private bool isNear;
    private bool seesChance;

    private static SoccerPhysicsController Match => Game.Get<SoccerPhysicsController>()!;

    /// <summary>Each time that the ball comes, they see it or miss it.</summary>
    protected override void Look()
    {
        var wasNear = isNear;
        isNear = IsNear();
        seesChance = isNear && (wasNear ? seesChance : Notices());
    }

    protected override void Watch()
    {
        if (!seesChance) return;
        var end = Clock.Now + HoldTime;
        Hand.Hold(Screen.MiddleOf(Side), () => Clock.Now >= end && seesChance);
    }

    private bool IsNear()
    {
        var ball = See(Match.ball).In(KickTime + Slip);
        return Array.Exists(Match.Figures, figure =>
        {
            if (figure.Side != Side || !figure.isGrounded) return false;
            var way = ball - See(figure).Place;
            return Reach.Contains(way with { X = way.X * Side.Forward });
        });
    }
}
