using Corvane.NPlayers.Collapse;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class CollapseTests
{
    private readonly CollapseBoard board = new(3, 6);

    [Fact]
    public void ABurstStartsCupsAndTakesOverOthers()
    {
        var middle = At(1, 2);
        CollapseBoard.Place(middle, Player.RED, 3);
        CollapseBoard.Place(At(2, 2), Player.BLUE, 1);
        CollapseBoard.Place(At(1, 1), Player.BLUE, 3);
        Assert.True(CollapseBoard.Raise(middle));

        var next = CollapseBoard.Land(CollapseBoard.Burst([middle]), Player.RED);
        Assert.Equal([At(1, 1)], next);
        Assert.Null(middle.Owner);
        Assert.Equal((Player.RED, 2), (At(2, 2).Owner, At(2, 2).Number));
        Assert.Equal((Player.RED, 1), (At(0, 2).Owner, At(0, 2).Number));
        Assert.Equal(Player.RED, board.SoleOwner);
    }

    /// <summary>Neighbours that burst together send each other something to begin anew with.</summary>
    [Fact]
    public void CupsThatBurstTogetherLeaveNoHole()
    {
        foreach (var space in new[] { At(0, 0), At(1, 0) }) CollapseBoard.Place(space, Player.RED, 4);
        Assert.Empty(CollapseBoard.Land(CollapseBoard.Burst([At(0, 0), At(1, 0)]), Player.RED));
        Assert.Equal((1, 1), (At(0, 0).Number, At(1, 0).Number));
    }

    [Fact]
    public void ChainsEndHoweverFullTheBoardIs()
    {
        var random = new Random(1);
        for (var match = 0; match < 300; match++)
        {
            var game = new CollapseBoard(3, 6);
            foreach (var space in game.Spaces) CollapseBoard.Place(space, random.Next(2) == 0 ? Player.RED : Player.BLUE, random.Next(1, 4));
            List<CollapseBoardSpace> ready = [game.Spaces[random.Next(game.Spaces.Count)]];
            var waves = 0;
            for (CollapseBoard.Place(ready[0], Player.RED, 4); ready.Count > 0 && game.SoleOwner is null; waves++)
            {
                Assert.True(waves < 15);
                ready = CollapseBoard.Land(CollapseBoard.Burst(ready), Player.RED);
            }
        }
    }

    [Fact]
    public void TheComputerStrikesAtTheLongestChain()
    {
        CollapseBoard.Place(At(0, 0), Player.BLUE, 3);
        CollapseBoard.Place(At(0, 1), Player.RED, 3);
        CollapseBoard.Place(At(2, 3), Player.BLUE, 3);
        CollapseBoard.Place(At(2, 4), Player.RED, 3);
        CollapseBoard.Place(At(2, 5), Player.RED, 3);
        CollapseBoard.Place(At(1, 2), Player.BLUE, 2);
        foreach (var difficulty in new[] { Difficulty.Medium, Difficulty.Hard }) Assert.Equal(At(2, 3), new CollapseCPU(board, difficulty).SelectBoardSpaceToPlay());
    }

    [Fact]
    public void AMatchGoesToTheLastCup()
    {
        var game = Open<CollapseController>("44_COLLAPSE", cpu: true);
        while (!game.gameWon)
        {
            if (game.Choices.Any()) game.OnBoardSpaceTouched(game.Choices.MaxBy(space => space.Number)!);
            EngineLoop.PlayFrame();
        }

        Assert.NotNull(game.Board.SoleOwner);
    }

    private CollapseBoardSpace At(int column, int row) => board.Spaces[3 * row + column];
}
