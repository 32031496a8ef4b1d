using Corvane.NPlayers.Backgammon;
using static Match;

public sealed class BackgammonTests
{
    private const int Campers = 15;

    private readonly BackgammonController game = Open<BackgammonController>("58_BACKGAMMON", cpu: false);

    [Fact]
    public void WhoIsThrownOutSitsOnTheCamelUntilThatIsTakenBack()
    {
        LieDown("13:2 6:13", "9:1 24:14");
        Roll(4, 1);
        Play(13, 8);
        Assert.Equal("9:0 0:1", $"9:{Lineup.Rivals[9]} 0:{Lineup.Rivals[0]}");
        Assert.Empty(game._dices.Left);

        game.Touch(game._undoButton.Transform.Position);
        PlayUntilNextChoice();
        Assert.Equal("9:1 0:0", $"9:{Lineup.Rivals[9]} 0:{Lineup.Rivals[0]}");
        Assert.Equal(2, Lineup.Own[13]);
        Assert.Equal([4, 1], game._dices.Left);
    }

    [Fact]
    public void TheTurnEndsWhenItsPlayerSaysSo()
    {
        LieDown("13:2 6:13", "24:15");
        var side = game.Turn;
        Roll(2, 1);
        Play(13, 10);
        Match.Play(3);
        Assert.Equal(side, game.Turn);
        game.Touch(game._completeButton.Transform.Position);
        Match.Play(0.1f);
        Assert.Equal(side.Other, game.Turn);
    }

    [Fact]
    public void WhoCannotLeaveTheCamelMissesTheTurn()
    {
        LieDown("25:1 6:14", "22:2 24:2 1:11");
        var side = game.Turn;
        Roll(3, 1);
        Assert.Equal(side.Other, game.Turn);
    }

    [Fact]
    public void TheLastOneInThePondWins()
    {
        LieDown("0:14 2:1", "24:15");
        var side = game.Turn;
        Roll(5, 4);
        Play(2, Lineup.Home);
        Assert.True(game.gameWon);
        Assert.Equal(Campers, game.GetPlayerScore(side.Player));
    }

    private Lineup Lineup => game._board.GetLineup(game.Turn);

    /// <summary>Brings everybody where the side that is about to roll wants them, as "place:count".</summary>
    private void LieDown(string own, string rivals)
    {
        PlayUntil(() => game.canTap);
        foreach (var (side, campers) in new[] { (game.Turn, own), (game.Turn.Other, rivals) })
        {
            var pieces = new Queue<BackgammonPiece>(game._board.Pieces.Where(piece => piece.Side == side));
            foreach (var entry in campers.Split(' '))
            {
                var (place, count) = (int.Parse(entry.Split(':')[0]), int.Parse(entry.Split(':')[1]));
                if (side != game.Turn) place = Lineup.Camel - place;
                for (; count > 0; count--) game._board.SpotOf(side, place).Receive(pieces.Dequeue());
            }
        }

        foreach (var spot in game._board.Spots) spot.Arrange();
    }

    private void Roll(int die1, int die2)
    {
        Randomness.Seed(Enumerable.Range(0, 10_000).First(seed =>
        {
            Randomness.Seed(seed);
            return Randomness.Range(1, 7) == die1 && Randomness.Range(1, 7) == die2;
        }));
        game.Touch(game._dices.Transform.Position);
        PlayUntilNextChoice();
    }

    private void Play(int from, int to)
    {
        if (!game.OpenGoals.Any()) game.Touch(game._board.SpotOf(game.Turn, from).Transform.Position);
        game.Touch(game._board.SpotOf(game.Turn, to).Transform.Position);
        PlayUntilNextChoice();
    }

    private void PlayUntilNextChoice()
    {
        PlayUntil(() => !game.canTap);
        PlayUntil(() => game.canTap || game.gameWon);
    }
}
