using Corvane.NPlayers.GravityRun;

/// <summary>Looks along the wall that their gecko runs on, and leaps in time before what ends it or stands on it.</summary>
[Plays("77_GRAVITYRUN")]
internal sealed class GravityRunPerson(Seat seat) : Person(seat)
{
    /// <summary>How far they look, and in which steps.</summary>
    private const float Ahead = 22;
    private const float Step = 0.5f;

    /// <summary>From their gecko to what stands in its way when they leap; to a gap they go nearer.</summary>
    private const float BeforeObstacle = 9;
    private const float BeforeGap = 5;

    /// <summary>Where they mean to leap next, along the street.</summary>
    private float? leap;

    private static GravityRunController Run => Game.Get<GravityRunController>()!;

    private GravityRunEntity Runner => Run.playersEntity[Side];

    protected override void Choose()
    {
        if (Run.IsWaiting && !Run.HasTapped(Side)) Tap(Screen.MiddleOf(Side));
        if (Notices()) leap = LookAhead();
    }

    protected override void Watch()
    {
        if (!Runner.hasRoundStarted || Runner.isDead || leap is not { } place || See(Runner).In(Slip).Y < place) return;
        leap = null;
        Tap(Screen.MiddleOf(Side));
    }

    private float? LookAhead()
    {
        for (var distance = Step; distance < Ahead; distance += Step)
        {
            if (LeapBefore(Runner.Transform.Position2D.Y + distance) is { } place) return place;
        }

        return null;
    }

    /// <summary>Where they leap if the wall is no good there.</summary>
    private float? LeapBefore(float place)
    {
        var wall = Runner.isGoingUp ? -1 : 1;
        if (Physics2D.OverlapPoint(new Vector2(5.4f * wall, place), Run.groundMask) is not null) return place - BeforeObstacle;
        return Physics2D.OverlapPoint(new Vector2(8 * wall, place), Run.groundMask) is null ? place - BeforeGap : null;
    }
}
