using System.Reflection;
using Corvane.Lumira.Scacchi;

/// <summary>Matches played by taps on the board.</summary>
public class ControllerScacchiTests
{
    private readonly ControllerScacchi game;
    private readonly Scacchiera board;

    public ControllerScacchiTests()
    {
        Assembly.Load("Games");
        var catalogue = new ShellCatalogue();
        catalogue.StartMatch(catalogue.Games.First(entry => entry.Id == "8_SCACCHI"), StageMode.Two, StageDifficulty.Medium);
        PlayUntil(() => Scenes.Find<ControllerScacchi>() is { inizializzato: true });
        Play(0.5f);
        game = Scenes.Find<ControllerScacchi>()!;
        board = game.scacchiera;
        if (game.turno.IsBlu()) Move(board[0, 6], board[0, 5]);
        PlayUntil(() => game.turno.IsRosso() && game.canTap);
    }

    [Fact]
    public void WhoeverTakesTheKingWins()
    {
        var queen = board[3, 0].pezzoSopra!;
        board.Metti(queen, board[4, 5]);
        board.Metti(board[4, 6].pezzoSopra!, board[0, 3]);
        Move(queen.casella, board[4, 7]);
        PlayUntil(() => Controller.Instance.redWinsCount == 1);
    }

    [Fact]
    public void WhoeverCannotMovePasses()
    {
        // Blue's king stands in the corner behind three pawns on their last steps; all its other pieces are gone.
        var blue = board.PrendiPezziViviGiocatore(Giocatore.BLU);
        foreach (var piece in blue) board.Metti(piece, board[2, 0]);
        board.Metti(blue.Find(piece => piece.tipoPezzo == TipoPezzo.Re)!, board[0, 0]);
        var pawns = blue.FindAll(piece => piece.tipoPezzo == TipoPezzo.Pedone);
        board.Metti(pawns[0], board[1, 0]);
        board.Metti(pawns[1], board[0, 1]);
        board.Metti(pawns[2], board[1, 1]);
        board[2, 0].pezzoSopra = null;

        Move(board[7, 1], board[7, 2]);
        PlayUntil(() => game.turno.IsBlu());
        PlayUntil(() => game.turno.IsRosso() && game.canTap);
    }

    private static void Move(Casella from, Casella to)
    {
        Tap(from);
        Tap(to);
    }

    private static void Tap(Casella casella)
    {
        Fingers.Press(1, Camera.Main!.WorldToScreen(casella.centro));
        Play(0.05f);
        Fingers.Release(1);
        Play(0.05f);
    }

    private static void Play(float seconds)
    {
        for (var end = Clock.RealNow + seconds; Clock.RealNow < end;) EngineLoop.PlayFrame();
    }

    private static void PlayUntil(Func<bool> condition)
    {
        for (var end = Clock.RealNow + 30; !condition();)
        {
            Assert.True(Clock.RealNow < end, "It does not happen.");
            EngineLoop.PlayFrame();
        }
    }
}
