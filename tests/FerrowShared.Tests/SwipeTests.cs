public sealed class SwipeTests
{
    private static readonly Vector2 Middle = Screen.Size / 2;

    private readonly TestWorld world = new();
    private readonly SwipeDetector detector = new SceneObject("detector").Add<SwipeDetector>();

    // A swipe has to go 41.6 / 1.725 = 24.1 pixels of the playfield, and more when it is not straight.
    [Theory]
    [InlineData(26, 0, 6, 1, 0)]
    [InlineData(22, 0, 6, 0, 0)]
    [InlineData(-200, 20, 6, -1, 0)]
    [InlineData(5, -80, 6, 0, -1)]
    [InlineData(26, 17.3f, 6, 0, 0)]
    [InlineData(26, 0, 30, 0, 0)]
    public void ASwipeIsLongStraightAndQuick(float x, float y, int frames, int wayX, int wayY) =>
        Assert.Equal(new Vector2Int(wayX, wayY), Swipe(Middle, new Vector2(x, y), frames).FirstOrDefault());

    [Fact]
    public void OneTouchSwipesOnceAndTheNextOneAgain()
    {
        Assert.Equal([Vector2Int.Right], Swipe(Middle, new Vector2(300, 0), 10));
        Assert.Equal([Vector2Int.Right], Swipe(Middle, new Vector2(300, 0), 10));
    }

    /// <summary>Out and back, and a moment later the finger lifts where it went down.</summary>
    [Fact]
    public void AFingerThatSwipedDoesNotTapAsItLifts()
    {
        (detector.swipeType, detector.requireFingerUpBetweenSwipes) = (SwipeType.SwipeOrTap, false);
        var start = new Vector2(100, 100);
        Fingers.Press(1, start);
        Ask();
        Fingers.Move(1, start + new Vector2(60, 0));
        Assert.Equal(Vector2Int.Right, Ask());
        Fingers.Move(1, start);
        Ask();
        world.Play(0.16f);
        Fingers.Release(1);
        Assert.Equal(Vector2Int.Zero, Ask());
    }

    [Fact]
    public void ACancelledSwipeIsNone()
    {
        detector.detectSwipeOnlyAfterRelease = true;
        Fingers.Press(1, Middle);
        Ask();
        Fingers.Move(1, Middle + new Vector2(200, 0));
        Ask();
        Fingers.Release(1, canceled: true);
        Assert.Equal(Vector2Int.Zero, Ask());
    }

    [Theory]
    [InlineData(600, 700, SwipeDetector.AllowedPlanes.Both, 1, 0)]
    [InlineData(400, 1200, SwipeDetector.AllowedPlanes.Both, 0, 1)]
    [InlineData(370, 650, SwipeDetector.AllowedPlanes.Both, 0, 0)]
    [InlineData(370, 1200, SwipeDetector.AllowedPlanes.Horizontal, 1, 0)]
    public void ATapLeadsToItsSideOfTheScreen(float x, float y, SwipeDetector.AllowedPlanes planes, int wayX, int wayY)
    {
        detector.swipeType = SwipeType.SwipeOrTap;
        Assert.Equal(new Vector2Int(wayX, wayY), Swipe(new Vector2(x, y), Vector2.Zero, 2, planes).FirstOrDefault());
    }

    [Fact]
    public void WhoAlwaysSwipesDidNotMeanToTap()
    {
        detector.swipeType = SwipeType.SwipeOrTap;
        for (var i = 0; i < 12; i++)
        {
            Assert.Single(Swipe(Middle, new Vector2(300, 0), 10));
            world.Play(0.5f);
        }

        Assert.Empty(Swipe(Middle + new Vector2(150, 0), Vector2.Zero, 2));
        world.Play(0.5f);
        Assert.Single(Swipe(new Vector2(100, 100), Vector2.Zero, 2));
    }

    [Theory]
    [InlineData(1, 5, 0, true)]
    [InlineData(7, 5, 0, true)]
    [InlineData(1, 30, 0, false)]
    [InlineData(1, 5, 50, false)]
    public void ATapIsShortAndStaysWhereItIs(int finger, int frames, float way, bool isTap)
    {
        var taps = new TapDetector();
        var found = new List<Vector2>();
        Fingers.Press(finger, Middle);
        Play(1);
        Fingers.Press(9, Vector2.Zero);
        Fingers.Move(finger, Middle + new Vector2(way, 0));
        Play(frames);
        Fingers.Release(finger);
        Play(1);
        Fingers.Release(9);
        Play(2);
        Assert.Equal(isTap ? [Middle] : [], found);

        void Play(int frames)
        {
            for (; frames > 0; frames--)
            {
                EngineLoop.PlayFrame();
                if (taps.CheckForTap(ignoreIfOnUIElement: true, maxMove: 20, maxTime: 0.4f) is { } tap) found.Add(tap);
            }
        }
    }

    [Fact]
    public void AFingerThatLiftedUnseenDoesNotHoldBackTheNextTap()
    {
        var taps = new TapDetector();
        Fingers.Press(1, Middle);
        Assert.Null(Check());
        Fingers.Release(1);
        world.Play(1);
        Fingers.Press(2, Middle);
        Assert.Null(Check());
        Fingers.Release(2);
        Assert.Equal(Middle, Check());

        Vector2? Check()
        {
            EngineLoop.PlayFrame();
            return taps.CheckForTap(ignoreIfOnUIElement: false, maxMove: 20, maxTime: 0.4f);
        }
    }

    private List<Vector2Int> Swipe(
        Vector2 from, Vector2 way, int frames, SwipeDetector.AllowedPlanes planes = SwipeDetector.AllowedPlanes.Both)
    {
        var found = new List<Vector2Int>();
        Fingers.Press(1, from);
        found.Add(Ask(planes));
        for (var i = 1; i <= frames; i++)
        {
            Fingers.Move(1, from + way * i / frames);
            found.Add(Ask(planes));
        }

        Fingers.Release(1);
        found.Add(Ask(planes));
        found.Add(Ask(planes));
        return found.FindAll(swipe => swipe != Vector2Int.Zero);
    }

    private Vector2Int Ask(SwipeDetector.AllowedPlanes planes = SwipeDetector.AllowedPlanes.Both)
    {
        world.Play(Clock.FrameLength);
        return detector.GetSwipe(planes);
    }
}
