using Corvane.NPlayers.SlingPuck;

/// <summary>
/// Takes the clock that stands before the gap, or else the nearest one, pulls it back and lets go. With the keys they take
/// whichever the glove goes to.
/// </summary>
[Plays("48_SLINGPUCK")]
internal sealed class SlingPuckPerson(Seat seat) : Person(seat)
{
    /// <summary>Speed of the fastest clock that anybody tries to catch, in the world.</summary>
    private const float Catchable = 2;

    /// <summary>From the middle to where they let go.</summary>
    private const float Back = 3.4f;

    private const float AimingTime = 0.25f;
    private const float LaneFirst = 5;

    /// <summary>In the playfield's pixels: nearer than this a clock is where it should be.</summary>
    private const float Near = 10;

    /// <summary>Seconds after which they let go of a clock that does not get there.</summary>
    private const float Patience = 1.5f;

    private float gloveSeenAt;

    /// <summary>They see first whether the last one went through.</summary>
    protected override float Thinking => 0.35f;

    private static SlingPuckController Match => Game.Get<SlingPuckController>()!;

    private IEnumerable<SlingPuckPiece> Clocks =>
        Match.gamePieces.Where(piece => IsMine(piece.currentBoardSide) && piece is { IsSelected: false, PieceSpeed: < Catchable });

    private Vector2 Sling => new(0, -Up * Back);

    private SlingKeys? Keys => Hand is KeyHand ? Game.Components.OfType<SlingKeys>().First(keys => keys.Side == Side) : null;

    protected override void Watch()
    {
        if (Keys is not { Choice: { } choice }) return;
        if (Clocks.All(clock => clock.Owner != choice)) gloveSeenAt = Clock.RealNow + Random.Time(Skill.Reaction);
        else if (Clock.RealNow >= gloveSeenAt) HoldKey(choice);
    }

    protected override void Choose()
    {
        if (Keys is { Choice: not null } || !Clocks.Any()) return;
        Pull(Best(Clocks, clock => (IsInTheWay(clock) ? LaneFirst : 0) - Vector2.Distance(clock.Transform.Position2D, Sling)).Owner);
    }

    private void Pull(SceneObject clock) => Hand.Drag(Pixel(clock), Pixel(Sling), AimingTime);

    /// <summary>The key alone draws it into the middle of the band: there is nothing to aim.</summary>
    private void HoldKey(SceneObject clock)
    {
        var giveUpAt = Clock.RealNow + Patience;
        float? letGoAt = null;
        Hand.Hold(Pixel(clock), () =>
        {
            if (Vector2.Distance(Pixel(clock), Pixel(Sling)) < Near) letGoAt ??= Clock.RealNow + Random.Time(Skill.Reaction);
            return Clock.RealNow >= (letGoAt ?? giveUpAt);
        });
    }

    private static bool IsInTheWay(SlingPuckPiece clock) => MathF.Abs(clock.Transform.Position.X) < 1.8f * clock.pieceRadius;
}
