using Corvane.NPlayers.Tris;
using Corvane.Shared.NPlayers;

public class GridTests
{
    [Theory]
    [InlineData("XXX OO   ", Player.RED, 0)]
    [InlineData("XO XO   O", Player.BLUE, -1)]
    [InlineData("XOXXO  O ", Player.BLUE, 4)]
    [InlineData("X OXO O X", Player.BLUE, 7)]
    public void TheFirstCompletedLineIsFound(string cells, Player player, int line) =>
        Assert.Equal(line, Read(cells).ControllaSeVinto(player));

    [Theory]
    [InlineData("X        ", 0, 4)]
    [InlineData("XX  OO   ", 1, 3)]
    [InlineData("XX  O    ", 1, 2)]
    [InlineData("O X X O  ", 1, 3)]
    [InlineData(" OOXX    ", 1, 0)]
    public void ACarefulComputerTakesTheCentreThenWinsThenBlocks(string cells, float care, int cell) =>
        Assert.Equal(cell, Read(cells).Choose(care));

    [Fact]
    public void ACarelessComputerStillPlaysAFreeCell()
    {
        var grid = Read("XOXOXOOX ");
        Assert.Equal(8, grid.Choose(0));
        grid[8] = TipoTris.O;
        Assert.True(grid.IsGrigliaPiena());
        Assert.Equal(-1, grid.MettilaDoveVuoi());
    }

    private static Grid Read(string cells)
    {
        var grid = new Grid();
        for (var i = 0; i < cells.Length; i++) grid[i] = cells[i] switch { 'X' => TipoTris.X, 'O' => TipoTris.O, _ => TipoTris.VUOTO };
        return grid;
    }
}
