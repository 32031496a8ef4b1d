using Corvane.NPlayers.StackJump;

/// <summary>Hops when the book should arrive as they land.</summary>
[Plays("95_STACKJUMP")]
internal sealed class StackJumpPerson(Seat seat) : Person(seat)
{
    /// <summary>Seconds from the tap to the landing on a book.</summary>
    private const float Flight = 0.55f;

    private readonly Vector2 place = Screen.MiddleOf(seat.Side);
    private BrickStackJump? jumped;
    private BrickStackJump? judged;
    private float misjudged;

    protected override void Watch()
    {
        var mine = Game.GetAllInChildren<StackJump>().First(world => world.player == Side);
        if (mine.lastBrick is not { scoreCalculated: false } book || book == jumped) return;
        if (book != judged) (judged, misjudged) = (book, Random.Normal(Skill.Misjudges));
        if (book.SecondsLeft * (1 + misjudged) > Flight + Slip) return;
        jumped = book;
        Tap(place);
    }
}
