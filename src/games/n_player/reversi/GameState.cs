namespace Corvane.NPlayers.Reversi;

/// <summary>A match: the board, whose turn it is, and how it ended.</summary>
public sealed class GameState
{
    public GameState() => LegalMoves = Board.GetValidMoves(CurrentPlayer);

    public Board Board { get; private set; } = new();

    /// <summary>None when it is over.</summary>
    public ReversiPlayer CurrentPlayer { get; private set; } = ReversiPlayer.Black;

    public List<Position> LegalMoves { get; private set; }

    public bool GameOver => CurrentPlayer == ReversiPlayer.None;

    /// <summary>Whoever has more discs at the end; none when both have the same.</summary>
    public ReversiPlayer Winner => (GameOver ? Board.Count(ReversiPlayer.Black) - Board.Count(ReversiPlayer.White) : 0) switch
    {
        > 0 => ReversiPlayer.Black,
        < 0 => ReversiPlayer.White,
        _ => ReversiPlayer.None,
    };

    /// <summary>A record of what lies on each square, row by row.</summary>
    public TileState[] GetState() => [.. Board.Squares.Select(square => new TileState(square.Row, square.Col, Board[square]))];

    /// <summary>Gives the discs that turn, or none when the move is not legal. A side that cannot move is passed over.</summary>
    public List<Position> MakeMove(Position place)
    {
        if (!LegalMoves.Contains(place)) return [];
        var turned = Board.Outflanked(place, CurrentPlayer);
        Board = Board.After(place, CurrentPlayer);
        ChangePlayer();
        if (LegalMoves.Count == 0) ChangePlayer();
        if (LegalMoves.Count == 0) CurrentPlayer = ReversiPlayer.None;
        return turned;
    }

    private void ChangePlayer()
    {
        CurrentPlayer = CurrentPlayer.Opponent();
        LegalMoves = Board.GetValidMoves(CurrentPlayer);
    }
}
