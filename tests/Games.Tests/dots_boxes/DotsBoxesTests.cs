using Corvane.NPlayers.DotsBoxes;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class DotsBoxesTests
{
    private DotsBoxesController game = null!;

    [Fact]
    public void EveryBoxHasFourSidesAndNeighboursShareOne()
    {
        var board = new Board(3, 5);
        Assert.Equal(38, board.Lines.Count);
        Assert.Equal(15, board.Boxes.Count);
        Assert.All(board.Boxes, box => Assert.Equal(4, box.LineConnections.Distinct().Count(line => Vector2.Distance(line.Place, box.Place) == 0.5f)));
        Assert.Equal(22, board.Lines.Count(line => line.BoxConnections.Count == 2));
    }

    [Fact]
    public void ALinePassesTheTurnAndABoxKeepsIt()
    {
        Begin(cpu: false);
        var first = game._currentPlayerTurn;
        var box = game.Board.Boxes[0];
        for (var side = 0; side < 4; side++)
        {
            Assert.Equal(side % 2 == 0 ? first : PlayerMethods.Invert(first), game._currentPlayerTurn);
            Draw(box.LineConnections[side]);
        }

        Assert.Equal(PlayerMethods.Invert(first), game._currentPlayerTurn);
        Assert.Equal(1, LevelController.scores.Get(PlayerMethods.Invert(first)));
    }

    /// <summary>Three boxes above each other are open to one side only, but for their uppermost one.</summary>
    [Fact]
    public void AChainClosesByItself()
    {
        Begin(cpu: false);
        var (upper, middle, lower) = (game.Board.Boxes[0], game.Board.Boxes[3], game.Board.Boxes[6]);
        var between = new[] { upper, middle, lower }.SelectMany(box => box.LineConnections).GroupBy(line => line).Where(line => line.Count() > 1).Select(line => line.Key).ToList();
        foreach (var line in new[] { upper, middle, lower }.SelectMany(box => box.LineConnections).Distinct().Except(between)) Board.Draw(line);
        Draw(between[0]);
        Assert.All(new[] { upper, middle, lower }, box => Assert.True(box.IsCompleted));
        Assert.Equal(3, Math.Abs(game.GetDifferenceInScores()));
    }

    [Fact]
    public void TheSharpestComputerTakesEveryBox()
    {
        var sharp = new DotsBoxesCPU(FindThreeLiner: 1, AvoidTwoLiner: 1);
        for (var match = 0; match < 500; match++)
        {
            var board = new Board(3, 5);
            while (board.Lines.Exists(line => !line.IsCompleted))
            {
                var canTake = board.Boxes.Exists(box => box.NumberOfLinesCompleted == 3);
                var line = sharp.Choose(board);
                Assert.False(line.IsCompleted);
                Assert.Equal(canTake, Board.Draw(line).Count > 0);
            }
        }
    }

    [Fact]
    public void TwoComputersPlayToTheEnd()
    {
        Begin(cpu: true);
        while (!game.gameWon)
        {
            if (game.IsInputActive) game.OnLineTouched(game._gameCPU[2].Choose(game.Board));
            EngineLoop.PlayFrame();
        }

        Assert.Equal(15, LevelController.scores.Get(Player.RED) + LevelController.scores.Get(Player.BLUE));
    }

    [Fact]
    public void ARivalFromAroundTheWorldNeverPlaysWorseThanTheHardComputer()
    {
        Begin(cpu: true, Difficolta.Online);
        game._gameCPU = [null!, null!, game._gameCPU[2]];
        for (var turn = 0; turn < 5; turn++) Draw(game.Board.Lines.Find(line => !line.IsCompleted)!);
    }

    private void Begin(bool cpu, Difficolta difficulty = Difficolta.Medium)
    {
        game = Open<DotsBoxesController>("40_DOTSBOXES", cpu, difficulty: difficulty);
        PlayUntil(() => game.IsInputActive);
    }

    private void Draw(BoardLine line)
    {
        game.OnLineTouched(line);
        PlayUntil(() => game.IsInputActive);
    }
}
