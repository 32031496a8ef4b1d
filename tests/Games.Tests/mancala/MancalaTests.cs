using Corvane.NPlayers.Mancala;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class MancalaTests
{
    /// <summary>Red's pits and store, blue's pits and store; the pit; what it comes to, and whether the same player goes on.</summary>
    [Theory]
    [InlineData("4 4 4 4 4 4 0 4 4 4 4 4 4 0", Player.RED, 2, "4 4 0 5 5 5 1 4 4 4 4 4 4 0", true)]
    [InlineData("4 4 4 4 4 4 0 4 4 4 4 4 4 0", Player.RED, 0, "0 5 5 5 5 4 0 4 4 4 4 4 4 0", false)]
    [InlineData("1 0 4 0 0 0 2 3 3 3 3 6 3 0", Player.RED, 0, "0 0 4 0 0 0 9 3 3 3 3 0 3 0", false)]
    [InlineData("1 0 4 0 0 0 2 3 3 3 3 0 3 0", Player.RED, 0, "0 1 4 0 0 0 2 3 3 3 3 0 3 0", false)]
    [InlineData("0 0 0 0 0 8 0 1 1 1 1 1 1 0", Player.RED, 5, "0 0 0 0 0 0 4 2 2 2 2 2 0 0", false)]
    [InlineData("2 2 2 2 2 2 5 0 0 0 0 0 13 1", Player.BLUE, 12, "0 3 3 3 3 3 5 1 1 1 1 1 0 6", false)]
    public void AMoveFollowsTheRules(string before, Player player, int pit, string after, bool goesOn)
    {
        var result = Parse(before).Move(pit, player);
        Assert.Equal(after, string.Join(' ', Enumerable.Range(0, Board.Holes).Select(hole => result.Board[hole])));
        Assert.Equal(goesOn, result.Next == player);
    }

    [Fact]
    public void TheComputerPrefersAnotherMoveThatRobs()
    {
        // The last acorn of pit 9 gives another move, with which pit 7 robs ten.
        var board = Parse("0 0 0 10 0 1 0 1 0 4 0 0 0 0");
        Assert.Equal(9, new Bot(maxDepth: 3, CancellationToken.None).RankMoves(board)[^1]);
    }

    [Fact]
    public void NoAcornIsEverLost()
    {
        var random = new Random(1);
        for (var match = 0; match < 2000; match++)
        {
            var (board, player) = (Board.Start(4), Player.RED);
            while (!board.IsGameOver)
            {
                var moves = board.GetMoves(player).ToArray();
                (board, player, _, _) = board.Move(moves[random.Next(moves.Length)], player);
                Assert.Equal(48, Enumerable.Range(0, Board.Holes).Sum(hole => board[hole]));
            }
        }
    }

    [Fact]
    public void AcornsPushEachOtherAside()
    {
        var game = Open<MancalaController>("41_MANCALA", cpu: false);
        PlayUntil(() => game.Choices.Any());
        var places = game.Owner.GetAllInChildren<Hopper>().ConvertAll(acorn => acorn.Transform.Position2D);
        Assert.All(places, place => Assert.Single(places, other => Vector2.Distance(place, other) < 0.15f));
    }

    [Fact]
    public void WhatIsSeenIsWhatTheRulesSay()
    {
        var game = Open<MancalaController>("41_MANCALA", cpu: true);
        while (!game.gameWon)
        {
            if (game.Choices.FirstOrDefault() is { } pit)
            {
                var acorns = game.Owner.GetAllInChildren<Hopper>().ToList();
                Assert.All(game.holes, hole => Assert.Equal(game.Board[hole.index], acorns.Count(acorn => LiesIn(hole, acorn))));
                game.SelectHole(pit);
            }

            EngineLoop.PlayFrame();
        }

        // The last acorns count as they arrive.
        Assert.NotEqual(48, Total());
        Play(6);
        Assert.Equal(48, Total());
        Assert.Equal(game.Leader, Controller.Instance.Winner?.Side);

        static bool LiesIn(Hole hole, Hopper acorn) => ((acorn.Transform.Position2D - hole.Transform.Position2D) / hole.Size).Length() < 1.1f;

        static long Total() => LevelController.scores.Get(Player.RED) + LevelController.scores.Get(Player.BLUE);
    }

    private static Board Parse(string holes) => new(Array.ConvertAll(holes.Split(' '), int.Parse));
}
