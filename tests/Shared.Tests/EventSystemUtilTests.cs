public sealed class EventSystemUtilTests
{
    private readonly TestWorld world = new();

    [Theory]
    [InlineData(null, "UI", true)]
    [InlineData(null, "Board", false)]
    [InlineData("Board", "UI", false)]
    [InlineData("Board", "Board", true)]
    public void APartWithoutALayerOfItsOwnIsOnTheUsualOne(string? layer, string asked, bool isOver)
    {
        var screen = UiObject.Create("screen");
        screen.Add<Canvas>();
        var image = UiObject.Create("image", screen);
        image.Rect().SizeDelta = new Vector2(100);
        image.Add<Image>();
        if (layer is not null) image.Layer = Layers.Get(layer);
        world.Play(0.1f);
        Assert.Equal(isOver, EventSystemUtil.IsOverUI(asked, Screen.Size / 2));
        Assert.False(EventSystemUtil.IsOverUI(asked, Vector2.Zero));
    }
}
