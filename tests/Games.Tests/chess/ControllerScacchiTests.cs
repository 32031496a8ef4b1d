using Corvane.Lumira.Scacchi;
using static Match;

/// <summary>Matches played by taps on the board.</summary>
public class ControllerScacchiTests
{
    private readonly ControllerScacchi game;
    private readonly Board board;

    public ControllerScacchiTests()
    {
        game = Open<ControllerScacchi>("5_SCACCHI", cpu: false);
        PlayUntil(() => game.inizializzato);
        Play(0.5f);
        board = game.scacchiera;
        if (game.turno.IsBlu()) Move(board[0, 6], board[0, 5]);
        PlayUntil(() => game.turno.IsRosso() && game.canTap);
    }

    [Fact]
    public void WhoeverTakesTheKingWins()
    {
        var queen = board[3, 0].pezzoSopra!;
        board.Put(queen, board[4, 5]);
        board.Put(board[4, 6].pezzoSopra!, board[0, 3]);
        Move(queen.casella, board[4, 7]);
        PlayUntil(() => Controller.Instance.redWinsCount == 1);
    }

    [Fact]
    public void APieceCanBeDragged()
    {
        var pawn = board[4, 1].pezzoSopra!;
        var camera = Camera.Main!;
        Fingers.Press(1, camera.WorldToScreen(board[4, 1].Centre));
        foreach (var place in new[] { board[4, 1].Centre + 0.2f * Vector3.UnitY, board[4, 3].Centre })
        {
            Fingers.Move(1, camera.WorldToScreen(place));
            Play(0.05f);
        }

        Fingers.Release(1);
        PlayUntil(() => pawn.casella == board[4, 3]);
    }

    [Fact]
    public void WhoeverCannotMovePasses()
    {
        // Blue's king stands in the corner behind three pawns on their last steps; all its other pieces are gone.
        var blue = board.PrendiPezziViviGiocatore(Giocatore.BLU);
        foreach (var piece in blue) board.Put(piece, board[2, 0]);
        board.Put(blue.Find(piece => piece.tipoPezzo == TipoPezzo.Re)!, board[0, 0]);
        var pawns = blue.FindAll(piece => piece.tipoPezzo == TipoPezzo.Pedone);
        board.Put(pawns[0], board[1, 0]);
        board.Put(pawns[1], board[0, 1]);
        board.Put(pawns[2], board[1, 1]);
        board[2, 0].pezzoSopra = null;

        Move(board[7, 1], board[7, 2]);
        PlayUntil(() => game.turno.IsBlu());
        PlayUntil(() => game.turno.IsRosso() && game.canTap);
    }

    private static void Move(Casella from, Casella to)
    {
        Tap(from.Centre);
        Tap(to.Centre);
    }
}
