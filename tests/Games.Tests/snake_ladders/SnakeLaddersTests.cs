using Corvane.NPlayers.SnakeLadders;

public sealed class SnakeLaddersTests
{
    private readonly SnakeLaddersController game = Match.Open<SnakeLaddersController>("59_SNAKELADDERS", cpu: false);

    [Fact]
    public void LaddersLeadUpAndSnakesDownBeforeTheScoreIsCounted()
    {
        foreach (var item in game.gameBoard.BoardItems)
        {
            Match.PlayUntil(() => game.canTap);
            var (player, traveller) = (game.Turn.Player, game.currentPlayer);
            Walk(traveller, item.BoardSlotFrom - 2);
            Throw(1);
            Match.PlayUntil(() => game.canTap);
            Assert.Equal(item.BoardSlotTo, game.GetPlayerScore(player));
            Assert.Equal(SnakeLaddersBoard.PlaceOf(item.BoardSlotTo), traveller.Transform.Position);
        }
    }

    [Fact]
    public void AThrowBeyondTheLastPatchWinsOnIt()
    {
        Match.PlayUntil(() => game.canTap);
        var player = game.Turn.Player;
        Walk(game.currentPlayer, game.finalSlotID - 2);
        Throw(6);
        Match.PlayUntil(() => game.gameWon);
        Assert.Equal(48, game.GetPlayerScore(player));
        Assert.Equal(player, game.GetPlayerWithHighestScore());
        Assert.Equal(player.Side, Controller.Instance.Winner?.Side);
        var hud = Controller.Instance.hud;
        Assert.False(hud.Red.Waits || hud.Blue.Waits);
    }

    [Fact]
    public void ASixGivesNoOtherThrow()
    {
        Match.PlayUntil(() => game.canTap);
        var first = game.Turn;
        Throw(6);
        Match.PlayUntil(() => game.canTap);
        Assert.Equal(first.Other, game.Turn);
    }

    [Fact]
    public void ATravellerMayWaitForItsPersonsKeyToo()
    {
        game.enablePieceSelection = true;
        Match.PlayUntil(() => game.canTap);
        var (side, traveller) = (game.Turn, game.currentPlayer);
        Throw(2);
        Match.PlayUntil(() => game.canTap);
        Match.Play(2);
        Assert.Equal(0, traveller.CurrentBoardSlotID);
        Match.Press(Hands.KeyOf(side, HandKey.Action));
        Match.PlayUntil(() => game.Turn != side);
        Assert.True(traveller.CurrentBoardSlotID >= 2);
    }

    [Fact]
    public void MatchesTakeOneLayoutAfterTheOther()
    {
        var seen = Enumerable.Range(0, 4).Select(_ => OpenBoard().BoardItems[0].BoardSlotFrom).ToList();
        Assert.Equal(3, seen.Distinct().Count());
        Assert.Equal(seen[0], seen[3]);
    }

    [Fact]
    public void NoSnakeOrLadderEndsWhereAnotherStarts()
    {
        SnakeLaddersBoardLayout[] layouts = [.. SnakeLaddersBoardLayout.Easy, .. SnakeLaddersBoardLayout.Medium, .. SnakeLaddersBoardLayout.Hard];
        Assert.All(layouts, layout =>
        {
            var ends = layout.Ways.SelectMany(way => new[] { way.From, way.To }).ToList();
            Assert.Equal(ends.Count, ends.Distinct().Count());
            Assert.All(ends, end => Assert.InRange(end, 2, 47));
        });
        Assert.Equal(layouts.Length, layouts.Select(layout => layout.layoutID).Distinct().Count());
    }

    private static SnakeLaddersBoard OpenBoard()
    {
        var match = Match.Open<SnakeLaddersController>("59_SNAKELADDERS", cpu: false);
        Match.PlayUntil(() => match.canTap);
        return match.gameBoard;
    }

    private void Walk(SnakeLaddersPlayer traveller, int target)
    {
        var walk = traveller.Run(traveller.MovePiece(game.gameBoard.BoardSlots, target));
        Match.PlayUntil(() => walk.Finished);
    }

    private void Throw(int value)
    {
        // The landing place is drawn first.
        var seed = Enumerable.Range(0, 1000).First(seed =>
        {
            Randomness.Seed(seed);
            _ = Randomness.Value;
            return Randomness.Range(1, 7) == value;
        });
        game.Touch(game.gameDice.Transform.Position);
        Randomness.Seed(seed);
        Match.PlayUntil(() => !game.canTap);
        Assert.Equal(value, game.gameDice.Value);
    }
}
