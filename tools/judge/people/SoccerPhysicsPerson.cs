using Corvane.NPlayers.SoccerPhysics;

/// <summary>Leaps when the ball comes to where one of their figures will kick, and now and then to get nearer.</summary>
[Plays("17_SOCCER_PHYSICS")]
internal sealed class SoccerPhysicsPerson(Seat seat) : Person(seat)
{
    /// <summary>From the press until the leg meets the ball.</summary>
    private const float KickTime = 0.12f;

    private const float HoldTime = 0.3f;

    /// <summary>What a kick covers, from the figure's middle: ahead of it, and upwards.</summary>
    private static readonly Rect Reach = Rect.Between(new Vector2(-0.2f, -0.7f), new Vector2(1.7f, 1.9f));

    private static SoccerPhysicsController Match => Game.Get<SoccerPhysicsController>()!;

    protected override void Watch()
    {
        var ball = See(Match.ball).In(KickTime + Slip);
        foreach (var figure in Match.Figures)
        {
            if (figure.Side != Side || !figure.isGrounded) continue;
            var way = ball - See(figure).Place;
            var isChance = Reach.Contains(way with { X = way.X * Side.Forward });
            if (isChance) Press();
        }
    }

    private void Press()
    {
        var end = Clock.Now + HoldTime;
        Hand.Hold(Screen.MiddleOf(Side), () => Clock.Now >= end);
    }
}
