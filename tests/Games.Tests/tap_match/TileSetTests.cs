using Corvane.Lumira.TapMatch;

public sealed class TileSetTests
{
    [Fact]
    public void PicturesAreNumberedInTheirOrder()
    {
        var templates = new[] { "Tile00", "MandatoryA", "B", "MandatoryC" }.Select(name => new Template(name, _ => { })).ToArray();
        var set = new SceneObject("Chapter01").Add<TileSetView>(set => set.templates = templates);
        Assert.Equal([1, 3], set.tileSet.mandatoryIconNumbers);
        Assert.Equal([2], set.tileSet.otherIconNumbers);
        Assert.Equal("Cannot find", Assert.Throws<InvalidOperationException>(() => set.InstantiateTileView(4, set.Owner)).Message[11..22]);
        set.Owner.Destroy();
    }

    [Fact]
    public void EveryChapterPlaysWithTwentyToysThatAreDrawn()
    {
        var pictures = typeof(TileSetView).Assembly.GetManifestResourceNames();
        Assert.Equal(Chapter.CHAPTERS_COUNT, ToySets.OfChapters.Count);
        Assert.All(ToySets.OfChapters, toys =>
        {
            Assert.Equal(Level.ICON_NUMBERS_COUNT, toys.Distinct().Count());
            Assert.All(toys, toy => Assert.Contains(pictures, picture => picture.EndsWith($"toy_box/{Toys.Find(toy).Name}.svg", StringComparison.Ordinal)));
        });
    }
}
