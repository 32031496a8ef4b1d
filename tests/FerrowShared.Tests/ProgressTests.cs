public sealed class ProgressTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void EachDifficultyAndLanguageHasItsOwnProgress()
    {
        var game = NewGame();
        game.CurState.Filled.Add(7);
        game.SaveState();
        game.CurState.Filled.Add(8);
        game.UpdateDifficulty(Difficulty.Easy);
        Assert.Equal([7, 8], game.CurState.Filled);
        game.UpdateDifficultyAndLang(Difficulty.Easy, Language.German);
        Assert.Equal((9, 0), (game.CurState.Size, game.CurState.Filled.Count));

        world.Restart();
        game = NewGame();
        Assert.Equal([7], game.CurState.Filled);
        game.ResetProgressForCurrentDiff(Difficulty.Easy);
        Assert.Empty(game.CurState.Filled);
        Assert.Equal([7], NewGame().CurState.Filled);

        static GameState<Grid> NewGame() => new("grid", Difficulty.Easy, Language.English, (_, _) => new Grid(9));
    }

    [Theory]
    [InlineData("{\"Size\":9,\"Fil")]
    [InlineData("{\"Size\":-1}")]
    [InlineData("null")]
    public void ProgressThatCannotBeReadBeginsAnew(string stored)
    {
        new Model("grid").SetString("hard", stored);
        Assert.Equal(6, new GameState<Grid>("grid", Difficulty.Hard, _ => new Grid(6)).CurState.Size);
        Assert.NotEmpty(world.LoggedLines);
    }

    [Fact]
    public void WordsFitTheDifficultyAndDontComeAgainSoon()
    {
        Randomness.Seed(1);
        var solutions = Enumerable.Range(0, 1000).Select(i => $" w{i:000}\r").ToList();
        var words = new WordCommon("test");
        var given = Enumerable.Range(0, 60).Select(_ => words.SelectWord(solutions, Difficulty.Easy, word => word.Length == 4, extraEasiness: 2)!).ToList();
        Assert.Equal(60, given.Distinct().Count());
        Assert.All(given, word => Assert.InRange(int.Parse(word[1..]), 0, 428));

        Preferences.Flush();
        world.Restart();
        Assert.Equal(60, new WordCommon("test").RecentWordsCount);
        Assert.Null(words.SelectWord(solutions, Difficulty.Hard, _ => false));
        Assert.Equal("ONLY", WordCommon.SelectWord(["only"], Difficulty.Hard, _ => true, 0, ["ONLY"]));
    }

    [Theory]
    [InlineData(Difficulty.Hard, 0, 0.1f, 0.28f)]
    [InlineData(Difficulty.Hard, 5, 0.2f, 0.2f)]
    [InlineData(Difficulty.Medium, 0, 0.2f, 0.2f)]
    [InlineData(Difficulty.Medium, 1, 0.3f, 0.1f)]
    public void HardGamesPreferHardWords(Difficulty difficulty, int extraEasiness, float easiest, float hardest)
    {
        const int draws = 4000;
        Randomness.Seed(2);
        string[] solutions = ["a", "b", "c", "d", "e"];
        var given = Enumerable.Range(0, draws).Select(_ => WordCommon.SelectWord(solutions, difficulty, _ => true, extraEasiness, [])).ToList();
        Assert.Equal(easiest, given.Count(word => word == "A") / (float)draws, 0.03f);
        Assert.Equal(hardest, given.Count(word => word == "E") / (float)draws, 0.03f);
    }

    [Fact]
    public void GiftsBecomeRarer()
    {
        var helps = new PowerupCountHandler(0, 3);
        var gifts = new List<int>();
        for (var level = 1; level <= 17; level++) helps.OnNextLevel(() => gifts.Add(level), maxGiftEvery: 5);
        Assert.Equal([3, 7, 12, 17], gifts);
        Assert.Equal(4, helps.numRemaining);
    }

    private sealed class Grid
    {
        public Grid(int size)
        {
            ArgumentOutOfRangeException.ThrowIfNegative(size);
            Size = size;
        }

        public int Size { get; }

        public List<int> Filled { get; init; } = [];
    }
}
