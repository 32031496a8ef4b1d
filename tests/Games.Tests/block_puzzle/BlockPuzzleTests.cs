using Corvane.Lumira.BlockPuzzle;
using Corvane.Shared.NPlayers;
using static Match;

/// <summary>Whole matches with chosen shapes, played by a finger.</summary>
public class BlockPuzzleTests
{
    private const string Id = "62_BLOCKPUZZLE";
    private const string Line = "#o#";

    private static BlockPuzzleController Game => BlockPuzzleController.instance;

    private static List<Piece> Tray => [.. Game.Owner.GetAllInChildren<Piece>().OrderBy(piece => piece.Transform.Position.X)];

    private static string Score => Controller.Instance.scrittaPuntiSingle.Text;

    [Theory]
    [InlineData(Difficolta.Easy, 3, 3, 3)]
    [InlineData(Difficolta.Medium, 2, 1, 3)]
    public void AFullRowBurstsAndTheTrayIsFilledAsTheDifficultySays(Difficolta difficulty, int afterOne, int afterTwo, int afterThree)
    {
        Start(difficulty, Line);
        Drag(Tray[0], 1, 0);
        Assert.Equal(("3", afterOne), (Score, Tray.Count));
        Drag(Tray[0], 4, 0);
        Assert.Equal(("6", afterTwo), (Score, Tray.Count));
        Drag(Tray[0], 7, 0);
        Assert.Equal(("24", afterThree), (Score, Tray.Count));
        Assert.True(Enumerable.Range(0, 9).All(x => SlotAt(x, 0).IsFree()));
    }

    [Fact]
    public void BlockedCellsCountForALineAndStay()
    {
        var cross = Enumerable.Range(0, 9).Where(i => i != 4).SelectMany(i => new Vector2Int[] { new(i, 4), new(4, i) }).ToArray();
        Start(Difficolta.Hard, "o", new Grid(cross));
        Drag(Tray[0], 4, 4);
        Assert.Equal("46", Score);
        Assert.True(SlotAt(4, 4).IsFree());
        Assert.All(cross, cell => Assert.True(SlotAt(cell.X, cell.Y).isBlocked));
    }

    [Fact]
    public void StreaksMultiplyUntilAPieceClearsNothing()
    {
        var rows = Enumerable.Range(1, 8).SelectMany(x => new Vector2Int[] { new(x, 0), new(x, 4), new(x, 8) }).ToArray();
        Start(Difficolta.Hard, "o", new Grid(rows));
        Drag(Tray[0], 0, 0);
        Drag(Tray[0], 0, 4);
        Assert.Equal(($"{18 + 2 * 18}", "2x Streak"), (Score, Game.streakText.Text));
        Drag(Tray[0], 0, 6);
        Drag(Tray[0], 0, 8);
        Assert.Equal($"{54 + 1 + 18}", Score);
    }

    [Fact]
    public void APieceThatDoesNotFitFliesBack()
    {
        Start(Difficolta.Medium, Line);
        var place = Tray[1].Transform.Position;
        Drag(Tray[1], 0, 3);
        Drag(Tray[1], 4, -3);
        Assert.Equal(("0", 3, place), (Score, Tray.Count, Tray[1].Transform.Position));
        Drag(Tray[1], 4, 3);
        Drag(Tray[0], 3, 3);
        Assert.Equal(("3", 2), (Score, Tray.Count));
    }

    [Fact]
    public void PiecesAreTakenFromTheTrayWhereverAChangingWindowPutsIt()
    {
        Start(Difficolta.Medium, Line);
        Display.WindowSize = new Vector2(1920, 1080);
        Play(0.1f);
        Assert.All(Tray, piece => Assert.True(piece.Transform.Position.X > SlotAt(8, 0).Transform.Position.X));
        Drag(Tray[0], 1, 0);
        Display.WindowSize = Screen.Size;
        Play(0.1f);
        Assert.All(Tray, piece => Assert.True(piece.Transform.Position.Y < SlotAt(0, 0).Transform.Position.Y));
        Drag(Tray[0], 4, 0);
        Assert.Equal(("6", 1), (Score, Tray.Count));
    }

    [Fact]
    public void HoweverShortItIsHeldAPieceNeverStaysInTheAir()
    {
        Start(Difficolta.Medium, Line);
        var place = Tray[0].Transform.Position;
        for (var frames = 1; frames < 14; frames++)
        {
            Fingers.Press(1, Game.myCamera.WorldToScreen(place));
            Play(frames * Clock.FrameLength);
            Fingers.Release(1);
            Play(0.5f);
            Assert.True(Tray[0].Transform.Position == place, $"{frames} frames");
        }
    }

    [Theory]
    [InlineData("", "0", "ALLTIME", GameFinishedState.SINGLE_WIN)]
    [InlineData("1,2", "5", "MONTHLY", GameFinishedState.SINGLE_WIN)]
    [InlineData("0,5", "5", "DAILY", GameFinishedState.SINGLE_GAME_OVER)]
    [InlineData("3", "3", null, GameFinishedState.SINGLE_GAME_OVER)]
    public void WithoutRoomItIsOverAndMoreThanTheBestOfTodayWins(
        string dailyScores, string allTimeHighscore, string? record, GameFinishedState result)
    {
        // The line fits once; what else is free lies alone.
        Vector2Int[] free = [new(0, 0), new(1, 0), new(2, 0), new(8, 0), new(1, 2), new(0, 4), new(2, 6)];
        var others = Enumerable.Range(0, 81).Select(i => new Vector2Int(i / 9, i % 9)).Except(free).ToArray();
        var key = $"TemporalHighscores.{Id}.{(int)Difficolta.Hard}.";
        Preferences.SetString(key + "dailyScores", dailyScores);
        Preferences.SetString(key + "allTimeHighscore", allTimeHighscore);
        Preferences.SetString(key + "dateOfLastDailyScore", WallClock.Today.ToString("u"));
        Start(Difficolta.Hard, Line, new Grid(others));
        GameFinishedState? finished = null;
        Controller.Instance.MatchFinished += state => finished = state;
        Drag(Tray[0], 1, 0);
        Play(3);

        Assert.Equal(record is not null, ScoreController.instance.HasNewRecord(out var beaten));
        Assert.Equal(record, beaten?.scoreType.ToString());
        Assert.Equal((record is null, record is not null), (Game.noNewScoreObject.Active, Game.newScoreObject.Active));
        Assert.False(Hands.Playing, "The keys still move pieces.");
        UserInterface.Press(MenuKey.Confirm);
        Play(1);
        Assert.Equal(result, finished);
    }

    [Fact]
    public void RecordsOfAnOlderVersionMoveBeforeTheyAreRead()
    {
        const string old = "TemporalHighscores.blockpuzzle.$0.";
        Preferences.SetString(old + "dailyScores", "70,90");
        Preferences.SetInt(old + "allTimeHighscore", 120);
        Preferences.SetString(old + "dateOfLastDailyScore", WallClock.Today.ToString("u"));
        Start(Difficolta.Easy, Line);
        var records = ScoreController.instance.temporalHighscores;
        Assert.Equal((70, 90, 120), (records.GetToday(), records.GetWeek(), records.GetAllTime()));
        Assert.False(Preferences.Has(old + "allTimeHighscore"));
    }

    private static void Start(Difficolta difficulty, string shape, Grid? grid = null)
    {
        Open<BlockPuzzleController>(Id, cpu: true, difficulty: difficulty);
        Game.pieces = [.. Enum.GetValues<Difficulty>().Select(category => PieceInfo.Read(category, shape))];
        if (grid is not null) Game.grids = [grid];
        Play(3);
    }

    private static Slot SlotAt(int x, int y) =>
        Game.gridParent.Children.Select(child => child.Owner.Get<Slot>()!).First(slot => slot.position == new Vector2Int(x, y));

    /// <summary>Carries the piece until its middle is over a cell, which may lie beside the board, and lets it go in the same frame.</summary>
    private static void Drag(Piece piece, int x, int y)
    {
        var (corner, next) = (SlotAt(0, 0).Transform.Position, SlotAt(1, 1).Transform.Position);
        var target = corner + (next - corner) * new Vector3(x, y, 0) - new Vector3(0, piece.touchOffset, 0);
        Fingers.Press(1, Game.myCamera.WorldToScreen(piece.Transform.Position));
        Play(0.3f);
        Fingers.Move(1, Game.myCamera.WorldToScreen(target));
        Fingers.Release(1);
        Play(1.5f);
    }
}
