using Corvane.NPlayers.Mancala;

/// <summary>Looks one move ahead: another move, a robbery, and what the own store gains.</summary>
[Plays("41_MANCALA")]
internal sealed class MancalaPerson(Seat seat) : Person(seat)
{
    public override bool CanAct => base.CanAct && IsMine(Match.currentPlayer);

    protected override float Thinking => 1.2f;

    private static MancalaController Match => Game.Get<MancalaController>()!;

    protected override void Choose()
    {
        var pits = Match.Choices.ToList();
        if (pits.Count > 0) Tap(Pixel(Best(pits, ValueOf)));
    }

    private static float ValueOf(Hole pit)
    {
        var player = Match.currentPlayer;
        var result = Match.Board.Move(pit.index, player);
        var gain = result.Board[Board.StoreOf(player)] - Match.Board[Board.StoreOf(player)];
        return gain + (result.Next == player ? 1.5f : 0);
    }
}
