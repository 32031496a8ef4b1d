using Corvane.NPlayers.SlingPuck;

/// <summary>Takes whatever clock is nearest to the band, pulls it back behind the gap and lets go.</summary>
[Plays("16_SLINGPUCK")]
internal sealed class SlingPuckPerson(Seat seat) : Person(seat)
{
    /// <summary>Of the world: nobody tries to catch a clock that goes faster.</summary>
    private const float Catchable = 2;

    /// <summary>From the middle to where they let go.</summary>
    private const float Back = 3.3f;

    /// <summary>The clock lags behind the hand.</summary>
    private const float Settling = 0.12f;

    private static SlingPuckController Match => Game.Get<SlingPuckController>()!;

    private IEnumerable<SlingPuckPiece> Clocks =>
        Match.gamePieces.Where(piece => IsMine(piece.currentBoardSide) && piece.PieceSpeed < Catchable);

    protected override void Choose()
    {
        if (!Clocks.Any()) return;
        var sling = new Vector2(0, -Up * Back);
        var clock = Best(Clocks, clock => -Vector2.Distance(clock.Transform.Position2D, sling));
        Hand.Drag(Pixel(clock), Pixel(sling), Settling);
    }
}
