using Corvane.FerrowShared.SaveGame;

public sealed class StateTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void AGameGoesOnWhereItWasLeftUntilItIsFinished()
    {
        var board = "";
        var loader = new StateLoader("board");
        loader.SaveState(() => "a1b2", gameIsFinished: false, new Notes { Moves = 7 });
        Assert.True(new StateLoader("board").LoadState(Restore, out Notes notes));
        Assert.Equal(("a1b2", 7), (board, notes.Moves));

        loader.SaveState(() => "won", gameIsFinished: true);
        Assert.False(loader.CheckIfAnyPreviousSaveStateExists());
        Assert.False(loader.LoadState(_ => throw new InvalidOperationException(), out notes));
        Assert.Equal(7, notes.Moves);

        bool Restore(string text)
        {
            board = text;
            return true;
        }
    }

    [Fact]
    public void AStateThatBreaksIsReportedAndNotLoaded()
    {
        var loader = new StateLoader("board");
        loader.SaveState(() => "torn", gameIsFinished: false);
        Assert.False(loader.LoadState(_ => throw new FormatException("torn")));
        Assert.Contains("LoadState(board) #STATE - Error deserializing state for stateKey:state", world.LoggedLines);
    }

    [Fact]
    public void ACheckpointSurvivesAsText()
    {
        var checkpoint = BinaryCheckPoint.Create((BitWriter writer) => writer.WriteBits(5, 3))!;
        Assert.Equal("BQ==", checkpoint.ToBase64String());
        Assert.True(BinaryCheckPoint.FromBase64String("BQ==").Restore((BitReader reader) => reader.ReadBits(3) == 5));
        Assert.False(checkpoint.Restore((BinaryReader reader) => reader.ReadInt32() == 5));
        Assert.Null(BinaryCheckPoint.Create((BinaryWriter _) => throw new InvalidOperationException()));
    }

    [Fact]
    public void ResultsAddUpToWhatIsShown()
    {
        Statistics.NoteTwoPlayerWin("nim", Difficulty.Hard, includeScore: true, 12.7);
        Statistics.NoteTwoPlayerWin("nim", Difficulty.Hard, includeScore: true, 4);
        Statistics.NoteTwoPlayerDraw("nim", Difficulty.Hard, includeScore: false, 0);
        Statistics.NoteTwoPlayerRestart("nim", Difficulty.Hard, includeScore: false, 0);
        Assert.Equal(
            "Wins:2, Draws:1, Losses:1, Win percentage:63%, Current streak:0, Best streak:2, High score:12, Average score:8",
            Statistics.GetStatistics("nim", Difficulty.Hard, isTwoPlayer: true, isFourPlayer: false, includeScoreIn2pStats: true).Join());

        foreach (var place in (int[])[1, 2, 1, 3]) Statistics.NoteFourPlayerResult("ludo", Difficulty.Easy, place);
        var stats = Statistics.GetFourPlayerStats("ludo", Difficulty.Easy);
        Assert.Equal((0, 1, 3), (stats.currentWinStreak, stats.longestWinStreak, stats.longestTop2Streak));
    }

    [Fact]
    public void AValueTakesThePlaceOfItsFormerOne()
    {
        Statistics.UpdateStatistics("maze", Difficulty.Easy, [new("steps", 10), new("time", 2.5f)], goOnTop: false);
        Statistics.UpdateStatistics("maze", Difficulty.Easy, [new("keys", 1), new("steps", 8)], goOnTop: true);
        Assert.Equal("keys:1, steps:8, time:2.50", Statistics.GetStatistics("maze", Difficulty.Easy, false, false, false).Join());
    }

    private sealed class Notes
    {
        public int Moves { get; set; }
    }
}
