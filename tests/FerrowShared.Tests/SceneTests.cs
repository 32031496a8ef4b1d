public sealed class SceneTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject canvas = UiObject.Create("canvas");

    public SceneTests() => canvas.Add<Canvas>();

    [Fact]
    public void AnElementsTopIsFoundWhateverItsPivot()
    {
        var element = new SceneObject("element", canvas);
        element.Rect().SizeDelta = new Vector2(100, 40);
        foreach (var pivot in new[] { Vector2.Zero, new Vector2(0.5f), Vector2.One })
        {
            element.Rect().Pivot = pivot;
            element.Rect().AnchoredPosition = pivot * element.Rect().SizeDelta;
            Assert.Equal(40, element.Rect().TopYInAncestor(canvas.Rect()), 0.001);
        }
    }

    [Fact]
    public void AnElementOnItsHeadIsStillMet()
    {
        var element = new SceneObject("element", canvas).Rect();
        var corner = element.Position + new Vector3(50, 50, 0);
        element.Rotate180();
        Assert.True(element.ContainsPoint(corner) && element.WorldTopY() > element.WorldBottomY());
        Assert.False(element.ContainsPoint(corner + Vector3.UnitX));
        Assert.True(element.ContainsPointWithLeniency(corner + new Vector3(10, 10, 0), 0.1f));
        element.Rotate180();
        Assert.Equal(Vector3.One, element.LocalScale);
    }

    [Fact]
    public void CanvasPlacesAreSeenFromItsMiddle()
    {
        var screen = canvas.Get<Canvas>()!;
        Assert.Equal(Vector2.Zero, screen.ScreenToCanvasPosition(Screen.Size / 2));
        Assert.Equal(new Vector3(Screen.Size / 2, 0), screen.ViewportToCanvasPosition(Vector2.One));
        Assert.Equal(Screen.Height, Utils.GetScreenHeightInUIUnits(screen), 0.01);
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(7, 7)]
    public void TheAmountOfObjectsIsMatched(int wanted, int active)
    {
        var dot = new Template("dot", item => item.Add<Dot>());
        for (var i = 0; i < 5; i++) dot.Instantiate(canvas);
        Assert.Equal(active, Utils.SetNumChildren<Dot>(canvas, wanted, dot).Count);
        Assert.Empty(world.LoggedLines);
    }

    [Fact]
    public void ADelayedCallEndsWithItsObject()
    {
        var calls = 0;
        var host = new SceneObject("host").Add<Dot>();
        host.DoAfterDelay(() => calls++, 0, doInstantlyIfNoDelay: true);
        Assert.Equal(1, calls);
        host.DoAfterDelay(0.5f, () => calls++);
        world.Play(0.6f);
        Assert.Equal(2, calls);
        host.DoAfterDelay(0.5f, () => calls++);
        host.Owner.Destroy();
        world.Play(1);
        Assert.Equal(2, calls);
    }

    [Fact]
    public void DirectionsTurnTheUpperEnd()
    {
        var item = new SceneObject("item");
        item.FaceDir(Vector2.UnitX);
        Assert.Equal(270, item.Transform.Angle, 0.01);
        item.FaceDir(Vector2.UnitY);
        Assert.Equal(0, item.Transform.Angle, 0.01);
        var child = item.Transform.CreateChild("child");
        Assert.False(item.Add<Dot>().HasAncestorOfType<Dot>());
        Assert.True(child.Add<Dot>().HasAncestorOfType<Dot>());
    }

    private sealed class Dot : Component;
}
