using Corvane.NPlayers.Collapse;
using Corvane.Shared.NPlayers;

/// <summary>Sees what a burst would take over and, often, what the rival could do then.</summary>
[Plays("44_COLLAPSE")]
internal sealed class CollapsePerson(Seat seat) : Person(seat)
{
    public override bool CanAct => base.CanAct && Match.Choices.Any() && IsMine(Match._currentPlayerTurn);

    protected override float Thinking => 1;

    private static CollapseController Match => Game.Get<CollapseController>()!;

    protected override void Choose()
    {
        var own = Match._currentPlayerTurn;
        Tap(Pixel(Match.Dents[Best(Match.Choices, space => ValueOf(space, own))]));
    }

    private float ValueOf(CollapseBoardSpace space, Player own)
    {
        if (space.Owner is null) return space.Neighbours.Exists(neighbour => neighbour.Owner is not null) ? -10 : space.Neighbours.Count;
        var after = After(Match.Board, space, own);
        var rival = PlayerMethods.Invert(own);
        var answers = after.Spaces.Where(answer => answer.Owner == rival && answer.Number == 3);
        var loss = Notices() ? answers.Select(answer => Lead(after, own) - Lead(After(after, answer, rival), own)).DefaultIfEmpty(0).Max() : 0;
        return Lead(after, own) - loss + 0.1f * space.Number;
    }

    /// <summary>In kernels: a cup that is nearly full is worth more than one that has just begun.</summary>
    private static int Lead(CollapseBoard board, Player own) =>
        board.Spaces.Sum(space => space.Owner is null ? 0 : space.Owner == own ? space.Number : -space.Number);

    private static CollapseBoard After(CollapseBoard board, CollapseBoardSpace move, Player player)
    {
        var after = new CollapseBoard(3, board.Spaces.Count / 3);
        for (var i = 0; i < after.Spaces.Count; i++)
        {
            if (board.Spaces[i].Owner is { } owner) CollapseBoard.Place(after.Spaces[i], owner, board.Spaces[i].Number);
        }

        var moved = after.Spaces[board.Spaces.IndexOf(move)];
        List<CollapseBoardSpace> ready = CollapseBoard.Raise(moved) ? [moved] : [];
        while (ready.Count > 0 && after.SoleOwner is null) ready = CollapseBoard.Land(CollapseBoard.Burst(ready), player);
        return after;
    }
}
