/*
 * Checks the moves, catches, turns and computer choices of a board game with dice. Walk sets up a
 * position by running a jack's moves directly, without dice or turns. Throw and Choose then play
 * as a finger would: Throw makes the dice show a wanted value, and Choose touches the jack that is
 * to move. A test that throws first waits until canTap is true, because the player whose turn it
 * is may be either colour.
 */
using Corvane.NPlayers.Ludo;
using Corvane.Shared.NPlayers;

public sealed class LudoTests
{
    /// <summary>Steps from a jack's start to the last tile of its lane.</summary>
    private const int WholeWay = 31;

    /// <summary>
    /// The test framework creates the class anew for each test, so every test begins with a freshly
    /// opened board.
    /// </summary>
    private readonly LudoController game = Match.Open<LudoController>("56_LUDO", cpu: false);

    [Fact]
    public void OnlyASixLetsAJackOutAndItNeedsTheExactThrowToComeHome()
    {
        var jack = game.redPieces[0];
        Assert.Equal([6], ThrowsThatMove(jack));
        Walk(jack, WholeWay - 3);
        // Three steps before the last tile, a throw of 4, 5 or 6 would go too far and gives no
        // slot.
        Assert.Equal([1, 2, 3], ThrowsThatMove(jack));
        Assert.True(jack.GetSlotAfterMove(3)!.isFinal);
    }

    /// <summary>Red starts four tiles ahead of blue.</summary>
    [Fact]
    public void WhoeverIsLandedOnGoesBackButNotByAJackThatJustLeftItsBox()
    {
        var (hunter, inBox, victims) = (game.bluePieces[0], game.redPieces[3], game.redPieces[..2]);
        Walk(hunter, 0);
        foreach (var victim in victims) Walk(victim, 0);
        // Blue is on its start and both reds are on theirs, four tiles on, so a 4 catches the two
        // at once and a 3 falls short.
        Assert.Equal(victims, hunter.GetKilledPiece(4));
        Assert.Empty(hunter.GetKilledPiece(3));

        // Now blue stands on red's start, where a red jack comes out with a 6, and still it is not
        // caught.
        Walk(game.bluePieces[1], 4);
        Assert.Empty(inBox.GetKilledPiece(6));
    }

    [Fact]
    public void ACatchStuffsTheRivalIntoItsBoxAndGivesAnotherThrow()
    {
        Match.PlayUntil(() => game.canTap);
        var (hunter, victim) = game.currentPlayer == Player.RED ? (game.redPieces[0], game.bluePieces[0]) : (game.bluePieces[0], game.redPieces[0]);
        Walk(hunter, 10);
        // The two must be four tiles apart on the shared way. Red's start is blue's step 4, so a
        // red jack at 10 stands at blue's step 14. That is four ahead of a blue hunter at 10 and
        // four behind a blue victim at 18.
        Walk(victim, hunter.player == Player.BLUE ? 10 : 18);
        Throw(4);
        Choose(hunter);
        Match.PlayUntil(() => game.canTap);
        Assert.True(victim.isLocked);
        Assert.Equal(hunter.player, game.currentPlayer);
    }

    [Fact]
    public void TheThirdSixOfATurnMovesNobodyAndEndsIt()
    {
        Match.PlayUntil(() => game.canTap);
        var (player, jack) = (game.currentPlayer, game.GetPieces(game.currentPlayer)[0]);
        Walk(jack, 0);
        for (var sixes = 1; sixes <= 2; sixes++)
        {
            Throw(6);
            Choose(jack);
            Match.PlayUntil(() => game.canTap);
            Assert.Equal(player, game.currentPlayer);
        }

        var slot = jack.currentSlot;
        Throw(6);
        Match.PlayUntil(() => game.canTap);
        Assert.NotEqual(player, game.currentPlayer);
        // The jack has not moved for the third six, and the dice is back at 1 for the next player.
        Assert.Equal((slot, 1), (jack.currentSlot, game.dice.Value));
    }

    [Fact]
    public void TheFirstJackAtHomeWins()
    {
        Match.PlayUntil(() => game.canTap);
        var (player, jack) = (game.currentPlayer, game.GetPieces(game.currentPlayer)[0]);
        Walk(jack, WholeWay - 2);
        Throw(2);
        Choose(jack);
        Match.PlayUntil(() => game.gameWon);
        Assert.Equal(player.Side, Controller.Instance.Winner?.Side);
    }

    [Fact]
    public void TheComputerPrefersToWinThenToCatchThenASix()
    {
        // The first jack wins with a 1. The second stands on blue's start, and the red one at
        // blue's step 5, so a 5 catches it. After these come the sixes, first for the jack on the
        // way and then for the two still in their box.
        Walk(game.bluePieces[0], WholeWay - 1);
        Walk(game.bluePieces[1], 0);
        Walk(game.redPieces[0], 1);
        var options = game.GetBotOptionsList().Select(option => (option.Value, Array.IndexOf(game.bluePieces, option.Piece)));
        Assert.Equal([(1, 0), (5, 1), (6, 1), (6, 2), (6, 3)], options.Take(5));
    }

    private static int[] ThrowsThatMove(Piece jack) => [.. Enumerable.Range(1, 6).Where(value => jack.GetSlotAfterMove(value) is not null)];

    /// <summary>Out of its box, and so many steps on.</summary>
    private static void Walk(Piece jack, int steps)
    {
        // The 6 only lets the jack out onto its start, so it must still be in its box. The steps
        // are then made in one move, which may be longer than a dice throw.
        foreach (var way in new[] { 6, steps })
        {
            var walk = jack.Run(jack.Move(way));
            Match.PlayUntil(() => walk.Finished);
        }
    }

    private void Throw(int value)
    {
        // Looks for a seed whose first draw from 1 to 6 is the wanted value. The search uses up
        // that draw, so the seed is set again before the dice is touched, and nothing else may
        // draw in between.
        var seed = Enumerable.Range(0, 1000).First(seed =>
        {
            Randomness.Seed(seed);
            return Randomness.Range(1, 7) == value;
        });
        Randomness.Seed(seed);
        game.Touch(game.dice.Transform.Position);
        Match.PlayUntil(() => !game.canTap);
        Assert.Equal(value, game.dice.Value);
    }

    private void Choose(Piece jack)
    {
        Match.PlayUntil(() => jack.canInteract && game.canTap);
        game.Touch(jack.Mouth.Transform.Position);
        Match.PlayUntil(() => !game.canTap);
    }
}
