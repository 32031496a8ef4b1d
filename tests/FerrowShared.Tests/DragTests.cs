public sealed class DragTests
{
    private static readonly Vector2 Here = new(300, 300);
    private static readonly Vector2 There = new(600, 900);

    private readonly TestWorld world = new();
    private readonly DragManager manager = new();
    private readonly List<Touch> seen = [];

    [Fact]
    public void ACancelledFingerEndsTheDrag()
    {
        Fingers.Press(1, Here);
        Play();
        Fingers.Move(1, There);
        Play();
        Assert.True(manager.AlreadyDragging);
        Fingers.Release(1, canceled: true);
        Play();
        Assert.False(manager.AlreadyDragging);
        Assert.Equal([TouchPhase.Began, TouchPhase.Moved, TouchPhase.Canceled], seen.Select(touch => touch.Phase));

        Fingers.Press(1, Here);
        Play();
        Assert.Equal((true, TouchPhase.Began), (manager.AlreadyDragging, seen[^1].Phase));
        Assert.Empty(world.LoggedLines);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void APauseEndsTheDragAtItsLastPlace(int frames)
    {
        Fingers.Press(1, Here);
        for (var i = 0; i < frames; i++) Play();
        manager.GameIsAboutToPause();
        Play();
        Assert.False(manager.AlreadyDragging);
        Assert.Equal((frames + 1, Here), (seen.Count, seen[^1].Position));
    }

    [Fact]
    public void AnotherFingerNeitherTakesNorEndsIt()
    {
        Fingers.Press(1, Here);
        Play();
        Fingers.Press(2, There);
        Play();
        Fingers.Release(2);
        Play();
        Play();
        Assert.True(manager.AlreadyDragging);
        Assert.All(seen, touch => Assert.Equal(1, touch.FingerId));

        Fingers.Press(2, There);
        Play();
        Fingers.Release(1);
        Play();
        Assert.Equal((false, TouchPhase.Ended), (manager.AlreadyDragging, seen[^1].Phase));
        Assert.Empty(world.LoggedLines);
    }

    [Fact]
    public void AnIgnoredFingerStartsNothing()
    {
        manager.IgnoreNextTouch = true;
        Fingers.Press(1, Here);
        Play();
        Assert.False(manager.AlreadyDragging || manager.IgnoreNextTouch);

        manager.IgnoreNextTouch = true;
        Fingers.Release(1);
        Play();
        Assert.False(manager.IgnoreNextTouch);
        Assert.Empty(seen);
    }

    private void Play()
    {
        EngineLoop.PlayFrame();
        manager.CheckForTouch(touch =>
        {
            seen.Add(touch);
            return true;
        });
    }
}
