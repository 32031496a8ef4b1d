using Corvane.NPlayers.Battleship;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class BattleshipTests
{
    [Theory]
    [InlineData(180, 5, 2, true)]
    [InlineData(180, 2, 2, false)]
    [InlineData(0, 4, 5, false)]
    [InlineData(90, 6, 2, true)]
    [InlineData(90, 6, 3, false)]
    [InlineData(270, 0, 3, true)]
    [InlineData(270, 0, 2, false)]
    public void AToyStaysInsideTheBath(int rotation, int x, int y, bool fits) =>
        Assert.Equal(fits, Board().ValidateShip(4, rotation, new Vector2Int(x, y)));

    [Fact]
    public void ToysMeetAtCornersOnly()
    {
        var board = Board();
        var ship = board.PlaceShip(0, 2, 0, new Vector2Int(2, 2));
        Assert.True(board.ValidateShip(2, 0, new Vector2Int(4, 3)));
        Assert.False(board.ValidateShip(2, 0, new Vector2Int(4, 2)));
        Assert.False(board.ValidateShip(2, 0, new Vector2Int(2, 3)));
        Assert.True(new BattleshipBoard(7, 6, gapBetweenShips: false).ValidateShip(2, 0, new Vector2Int(4, 2)));
        board.RemoveShip(ship);
        Assert.True(board.ValidateShip(2, 0, new Vector2Int(2, 3)));
    }

    [Fact]
    public void TheComputerHitsAsOftenAsItIsStrongAndFinishesWhatItHasFound()
    {
        Randomness.Seed(1);
        Assert.Equal(9, ShotsToWin(strength: 1, followsHits: false), 1f);
        var weak = ShotsToWin(strength: 0.1f, followsHits: false);
        var medium = ShotsToWin(strength: 0.4f, followsHits: true);
        Assert.InRange(medium, 12, weak - 5);
    }

    /// <summary>Around a toy that is gone lies only water.</summary>
    [Fact]
    public void TheComputerSparesWhatCannotHideAnything()
    {
        var board = Board();
        var bot = new BattleshipBot(board);
        var sunk = board.PlaceShip(0, 3, 0, new Vector2Int(2, 2));
        board.PlaceShip(1, 2, 0, new Vector2Int(0, 5));
        foreach (var cell in sunk.Cells)
        {
            cell.HasBeenHit = true;
            bot.Remember(cell);
        }

        var around = sunk.Cells.SelectMany(cell => BattleshipBoard.Directions.Select(way => board[cell.Position + way]!)).ToHashSet();
        for (var shot = 0; shot < 25; shot++)
        {
            var cell = bot.Choose(strength: 0, followsHits: true);
            Assert.DoesNotContain(cell, around);
            cell.HasBeenHit = true;
            bot.Remember(cell);
        }
    }

    [Fact]
    public void AToyInTheWayIsLaidOnceThereIsRoom()
    {
        var game = BeginHiding();
        var bath = game.Tubs[Side.Red];
        DragTo(bath.Toys[0], new Vector2Int(2, 2));
        DragTo(bath.Toys[1], new Vector2Int(2, 2));
        Assert.True(bath.Toys[0].IsPlaced);
        Assert.False(bath.Toys[1].IsPlaced);

        DragTo(bath.Toys[0], new Vector2Int(2, 5));
        Assert.True(bath.Toys[1].IsPlaced);

        // At the edge a turned toy gives way.
        Tap(bath.Toys[0].Transform.Position);
        Assert.Equal(90, bath.Toys[0].Rotation);
        Assert.All(bath.Toys, toy => Assert.True(toy.IsPlaced || toy.IsInsideBoard || toy == bath.Toys[2]));
    }

    /// <summary>A finger gets hold of what is seen there.</summary>
    [Fact]
    public void TheToyThatWasMovedLastLiesOnTop()
    {
        var (octopus, boat) = BeginHiding().Tubs[Side.Red].Toys is [var first, _, var last] ? (first, last) : default;
        DragTo(boat, new Vector2Int(2, 2));
        DragTo(octopus, new Vector2Int(2, 2));
        Assert.True(octopus.SortingOrder > boat.SortingOrder);
        DragTo(boat, new Vector2Int(2, 5));
        Assert.Equal(new Vector2Int(1, 5), octopus.PlacedShip!.Cells[0].Position);
        Assert.Equal(new Vector2Int(2, 2), boat.PlacedShip!.Cells[0].Position);
    }

    [Fact]
    public void AnArrowIsFaintWhereTheToyHasNoRoomToTurn()
    {
        var toys = BeginHiding().Tubs[Side.Red].Toys;
        DragTo(toys[1], new Vector2Int(2, 2));
        Assert.Equal([1, 1], Strengths());
        DragTo(toys[2], new Vector2Int(2, 4));
        Assert.True(toys[2].IsPlaced);
        Assert.True(Strengths() is [< 0.5f, 1]);

        // A tap on the other one turns the toy.
        Tap(toys[1].EditElements.RotateArrows[1].Transform.Position);
        Assert.Equal(90, toys[1].Rotation);

        float[] Strengths() => [.. toys[1].EditElements.RotateArrows.Select(arrow => arrow.Color.A)];
    }

    /// <summary>The largest comes first. One that has no room goes to the next row.</summary>
    [Fact]
    public void ATapOnFoamMayLayTheNextToy()
    {
        var game = BeginHiding();
        game._placeByTap = true;
        var bath = game.Tubs[Side.Red];
        TapCell(6, 0);
        Assert.Equal([3, 4, 5, 6], bath.Toys[0].PlacedShip!.Cells.Select(cell => cell.Position.X));
        TapCell(2, 0);
        Assert.False(bath.Toys[1].IsInsideBoard);
        TapCell(1, 0);
        Assert.Equal([new(0, 1), new(1, 1), new(2, 1)], bath.Toys[1].PlacedShip!.Cells.Select(cell => cell.Position));

        void TapCell(int x, int y)
        {
            Tap(bath.PlaceOf(new Vector2(x, y)));
            Play(0.3f);
        }
    }

    /// <summary>There is room only two cells to the left.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)]
    public void AToyThatFacesLeftLooksForNoRoomAlongItself(int quarterTurns, bool findsRoom)
    {
        var bath = BeginHiding().Tubs[Side.Red];
        var toy = bath.Toys[1];
        for (; quarterTurns > 0; quarterTurns--) toy.Rotate();
        toy.RemoveShip();
        bath.Board.PlaceShip(id: 0, size: 2, rotation: 0, new Vector2Int(5, 0));
        toy.PlaceInCell(bath.Board[new Vector2Int(4, 0)]!);
        Assert.Equal(findsRoom, toy.IsPlaced);
    }

    /// <summary>Its face is over the bath; the cell by which it is held isn't.</summary>
    [Fact]
    public void AToyThatReachesTheBathGoesInWholly()
    {
        var game = BeginHiding();
        var octopus = game.Tubs[Side.Red].Toys[0];
        DragTo(octopus, new Vector2Int(-1, 3));
        Assert.Equal([0, 1, 2, 3], octopus.PlacedShip!.Cells.Select(cell => cell.Position.X));
    }

    [Fact]
    public void ToysThatLeaveNoRoomAreLaidAnew()
    {
        var game = BeginHiding();
        var bath = game.Tubs[Side.Red];

        // Three columns are left: if the largest toy stands in the middle one, the others have no room.
        var wall = new BattleshipShip(ID: 3, Rotation: 0, Cells: []);
        foreach (var cell in bath.Board.AllCells.Where(cell => cell.Position.X > 3)) cell.Ship = wall;
        for (var time = 0; time < 20; time++)
        {
            game.RandomButtonClicked();
            PlayUntil(() => bath.IsComplete, atMost: 1);
        }
    }

    [Fact]
    public void AHitGivesAnotherShotAndTheLastOneWins()
    {
        var game = BeginHiding();
        game.RandomButtonClicked();
        PlayUntil(() => game.Tubs[Side.Red].IsComplete, atMost: 1);
        game.PlacementOkButtonClicked();
        PlayUntil(() => !game.PlaceMode && game.canTap);
        Assert.Equal(Player.RED, game._currentPlayer);
        Assert.True(game.Tubs[Side.Red].Shade.Color.A > game.Tubs[Side.Blue].Shade.Color.A);
        var toys = game.Target.Board.AllCells.Where(cell => !cell.IsEmpty).ToList();
        foreach (var cell in toys)
        {
            PlayUntil(() => game.canTap, atMost: 2);
            Tap(game.Target.PlaceOf(cell.Position));
            PlayUntil(() => cell.HasBeenHit, atMost: 2);
        }

        Play(0.1f);
        Assert.True(game.gameWon);
        Assert.Equal(9 + 3 * 3, LevelController.scores.Get(Player.RED));
    }

    [Fact]
    public void NobodySeesWhereTheComputerHidesItsToys()
    {
        var game = BeginHiding();
        game.RandomButtonClicked();
        PlayUntil(() => game.Tubs[Side.Red].IsComplete, atMost: 1);
        game.PlacementOkButtonClicked();
        var bath = game.Tubs[Side.Blue];
        PlayUntil(() =>
        {
            Assert.DoesNotContain(bath.Toys, toy => toy.IsPlaced && toy.Owner.Active);
            Assert.All(bath.Board.AllCells, cell => Assert.Equal(Color.White, bath.ObjectOf(cell).Get<SpriteRenderer>()!.Color));
            return !game.PlaceMode && game.canTap;
        });
        Assert.True(bath.IsComplete);
    }

    [Fact]
    public void TimeThatRunsOutHidesTheRest()
    {
        var game = Open<ControllerBattleship>("43_BATTLESHIP", cpu: false);
        PlayUntil(() => game.PlacementPanels[Side.Red].Buttons.Any());
        game.PlacementPanels[Side.Red].SkipButtonClicked1();
        PlayUntil(() => game._currentPlayer == Player.BLUE, atMost: game._timeToPlaceShips + 2);
        Assert.True(game.Tubs[Side.Red].IsComplete);
        Assert.False(game.Tubs[Side.Red].Owner.Active);
    }

    [Fact]
    public void ToysThatWereLaidByHandStayWhenTimeRunsOutAmongTheOthers()
    {
        var game = Open<ControllerBattleship>("43_BATTLESHIP", cpu: false);
        var (bath, panel) = (game.Tubs[Side.Red], game.PlacementPanels[Side.Red]);
        game._timeToPlaceShips = 3;
        PlayUntil(() => panel.Buttons.Any());
        panel.SkipButtonClicked1();
        PlayUntil(() => game.canTap);
        DragTo(bath.Toys[0], new Vector2Int(2, 2));
        var cells = bath.Toys[0].PlacedShip!.Cells;
        PlayUntil(() => panel._timerText.Text == "00s");
        Play(0.4f);
        game.RandomButtonClicked();
        PlayUntil(() => !game.canTap, atMost: 2 * game._autoPlacementTimeBetweenShips);
        PlayUntil(() => game._currentPlayer == Player.BLUE);
        Assert.Equal(cells, bath.Toys[0].PlacedShip!.Cells);
    }

    private static BattleshipBoard Board() => new(7, 6, gapBetweenShips: true);

    private static ControllerBattleship BeginHiding()
    {
        var game = Open<ControllerBattleship>("43_BATTLESHIP", cpu: true);
        PlayUntil(() => game.canTap && game.PlacementPanels[Side.Red].Buttons.Any());
        return game;
    }

    private static void DragTo(BattleshipPlacementShip toy, Vector2Int cell)
    {
        var (from, to) = (Camera.Main!.WorldToScreen(toy.Transform.Position), Camera.Main.WorldToScreen(toy.Tub.PlaceOf(cell)));
        Fingers.Press(1, from);
        Play(0.05f);
        for (var step = 1; step <= 10; step++)
        {
            Fingers.Move(1, Vector2.Lerp(from, to, step / 10f));
            Play(Clock.FrameLength);
        }

        Fingers.Release(1);
        Play(0.1f);
    }

    /// <summary>In the median of many matches.</summary>
    private static float ShotsToWin(float strength, bool followsHits)
    {
        const int Matches = 201;
        var shots = new List<int>();
        for (var match = 0; match < Matches; match++)
        {
            var board = Board();
            for (var id = 0; id < 3; id++) board.PlaceShipRandom(id, 4 - id);
            var bot = new BattleshipBot(board);
            var count = 0;
            for (; board.PlacedShips.Exists(ship => !ship.IsDestroyed); count++)
            {
                var cell = bot.Choose(strength, followsHits);
                Assert.False(cell.HasBeenHit);
                cell.HasBeenHit = true;
                bot.Remember(cell);
            }

            shots.Add(count);
        }

        shots.Sort();
        return shots[Matches / 2];
    }
}
