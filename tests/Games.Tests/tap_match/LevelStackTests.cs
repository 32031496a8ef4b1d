using Corvane.Lumira.TapMatch;

public sealed class LevelStackTests
{
    private readonly LevelStack stack = new(new Level());

    [Theory]
    [InlineData("1232", "1223", "1223")]
    [InlineData("1121", "1112", "2")]
    [InlineData("11121", "11112", "12")]
    [InlineData("1234562", "1223456", "1223456")]
    public void TilesAlikeLieTogetherAndThreeAreSolved(string icons, string tray, string unsolved)
    {
        Add(icons);
        Assert.Equal(tray, string.Concat(stack.tiles.Select(tile => tile.iconNumber)));
        Assert.Equal(unsolved, string.Concat(stack.tiles.Where(tile => !tile.solved).Select(tile => tile.iconNumber)));
    }

    [Fact]
    public void SevenUnsolvedTilesFillIt()
    {
        Add("1112345662");
        Assert.True(stack.isFull);
        Assert.Throws<InvalidOperationException>(() => Add("7"));
        Assert.Equal(3, stack.AddTileAndSolve(new Tile { iconNumber = 6 }, 0, allowOverProvision: true)!.Count);
        Assert.False(stack.isFull);
    }

    [Fact]
    public void TheLastTileThatHasLandedComesBack()
    {
        Add("123");
        stack.entries[2].tile.stacking = true;
        Assert.Equal(2, stack.RemoveLastEntry()!.tile.iconNumber);
        Assert.Equal([1, 3], stack.tiles.Select(tile => tile.iconNumber));
        Add("33");
        Assert.Equal(1, stack.RemoveLastEntry()!.tile.iconNumber);
        Assert.Null(stack.RemoveLastEntry());
    }

    private void Add(string icons)
    {
        foreach (var icon in icons) stack.AddTileAndSolve(new Tile { iconNumber = icon - '0' }, 0, allowOverProvision: false);
    }
}
