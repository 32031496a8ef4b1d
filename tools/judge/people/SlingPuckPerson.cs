using Corvane.NPlayers.SlingPuck;

/// <summary>
/// Takes the clock that stands before the gap, or else the nearest one, pulls it back and lets go. With the keys it is the
/// one that the glove points at.
/// </summary>
[Plays("16_SLINGPUCK")]
internal sealed class SlingPuckPerson(Seat seat) : Person(seat)
{
    /// <summary>Of the world: nobody tries to catch a clock that goes faster.</summary>
    private const float Catchable = 2;

    /// <summary>From the middle to where they let go.</summary>
    private const float Back = 3.3f;

    private const float AimingTime = 0.25f;

    /// <summary>They see first whether the last one went through.</summary>
    protected override float Thinking => 0.35f;

    private const float LaneFirst = 5;

    private static SlingPuckController Match => Game.Get<SlingPuckController>()!;

    private IEnumerable<SlingPuckPiece> Clocks =>
        Match.gamePieces.Where(piece => IsMine(piece.currentBoardSide) && piece.PieceSpeed < Catchable);

    protected override void Choose()
    {
        if (!Clocks.Any()) return;
        var sling = new Vector2(0, -Up * Back);
        if (Hand is KeyHand && Game.Components.OfType<SlingKeys>().First(keys => keys.Side == Side) is { Choice: not null } keys)
        {
            Hand.Drag(keys.Tip, Pixel(sling), AimingTime);
            return;
        }

        var clock = Best(Clocks, clock => (IsInTheWay(clock) ? LaneFirst : 0) - Vector2.Distance(clock.Transform.Position2D, sling));
        Hand.Drag(Pixel(clock), Pixel(sling), AimingTime);
    }

    private static bool IsInTheWay(SlingPuckPiece clock) => MathF.Abs(clock.Transform.Position.X) < 1.8f * clock.pieceRadius;
}
