using Corvane.Lumira.Dama;
using Corvane.Shared.NPlayers;
using static Match;

/// <summary>Matches played by taps on the board. Red is to move.</summary>
public class ControllerDamaTests
{
    private readonly ControllerDama game = Open<ControllerDama>("23_DAMA", cpu: false);

    public ControllerDamaTests()
    {
        PlayUntil(() => game.canTap);

        // The countdown leaves.
        Play(0.5f);
    }

    private Board Board => game.scacchiera;

    [Fact]
    public void AChainGoesOnWithTheSamePieceAndEndsInButter()
    {
        SetUp("8/b4b2/8/3b4/2r5/8/7r/8");
        Tap("h2");
        Assert.Equal(StatoDelGioco.Scelta, game.statoDelGioco);

        Move("c4", "e6");
        Move("h2", "g3");
        Assert.Equal(StatoDelGioco.SceltaCatena, game.statoDelGioco);
        Assert.True(Square("g3").IsLibera);

        Tap("g8");
        Assert.True(Square("g8").pezzoSopra!.isKing);
        Assert.Equal((2, 1), (game.numeroPezziRossi, game.numeroPezziBlu));
        PlayUntil(() => game.turno == Player.BLUE);
    }

    [Theory]
    [InlineData("The last one is eaten", "8/8/8/3b4/2r5/8/8/8", "c4", "e6")]
    [InlineData("The last one cannot move", "8/8/8/8/8/b7/8/r1r5", "a1", "b2")]
    public void WhoeverCannotMoveLoses(string end, string rows, string from, string to)
    {
        SetUp(rows);
        Move(from, to);
        Assert.True(game.gameWon, end);
        PlayUntil(() => Controller.Instance.redWinsCount == 1);
    }

    [Fact]
    public void KingsThatOnlyWalkAboutEndTheMatchForWhoeverHasMore()
    {
        SetUp("7B/8/8/8/8/8/7R/R7");
        (string From, string To)[] walk = [("a1", "b2"), ("h8", "g7"), ("b2", "a1"), ("g7", "h8")];
        for (var moves = 0; Board.QuietMovesLeft > 0; moves++)
        {
            PlayUntil(() => game.canTap);
            Move(walk[moves % walk.Length].From, walk[moves % walk.Length].To);
        }

        PlayUntil(() => Controller.Instance.redWinsCount == 1);
    }

    /// <summary>Moves until blue has moved, and lets red find another position.</summary>
    private void SetUp(string rows)
    {
        Player mover;
        do
        {
            PlayUntil(() => game.canTap);
            mover = game.turno;
            var piece = Board.FindEligible(mover)[0];
            Move(DraughtsPosition.Name(Board.PrendiCasella(piece)), DraughtsPosition.Name(Board.PrendiCaselleInCuiPuoMuoversi(piece)[0]));
        }
        while (mover == Player.RED);

        var pieces = Board.PrendiPezziGiocatore(Player.RED).Concat(Board.PrendiPezziGiocatore(Player.BLUE)).ToLookup(piece => piece.player);
        var next = new Dictionary<Player, int>();
        DraughtsPosition.Put(Board, rows, letter =>
        {
            var player = char.ToLowerInvariant(letter) == 'r' ? Player.RED : Player.BLUE;
            var piece = pieces[player].ElementAt(next[player] = next.GetValueOrDefault(player) + 1);
            piece.isKing = char.IsUpper(letter);
            return piece;
        });
        PlayUntil(() => game.canTap);
    }

    private void Move(string from, string to)
    {
        Tap(from);
        Tap(to);
    }

    private void Tap(string square) => Match.Tap(Square(square).GetPosition());

    private Casella Square(string name) => Board[name[0] - 'a', name[1] - '1'];
}
