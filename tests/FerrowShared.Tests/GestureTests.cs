public sealed class GestureTests : IDisposable
{
    private static readonly Vector2 Left = new(260, 640);
    private static readonly Vector2 Right = new(460, 640);

    private readonly TestWorld world = new();
    private readonly List<string> told = [];
    private readonly JTouchable map;

    public GestureTests()
    {
        new SceneObject("camera").Add<Camera>();
        map = new SceneObject("map").Add<JTouchable>(area => area.dontRequirePressesToBeOnGameObject = true);
        map.gestureEvents.onPinchBegin = _ => told.Add("pinch");
        map.gestureEvents.onPanBegin = _ => told.Add("pan");
        map.gestureEvents.onRotateBegin = _ => told.Add("turn");
        map.gestureEvents.onPinchChanged = gesture => told.Add(gesture.distanceChange > 0 ? "wider" : "closer");
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(-50, 0, 50, 0, false, "pinch wider")]
    [InlineData(50, 60, 50, 60, false, "pan")]
    [InlineData(0, -20, 0, 20, false, "turn")]
    [InlineData(0, 0, 60, 60, false, "pinch pan turn wider")]
    [InlineData(0, 0, 60, 60, true, "pinch wider")]
    public void TwoFingersPinchPanAndTurn(float leftX, float leftY, float rightX, float rightY, bool onlyOne, string expected)
    {
        map.allowOnlyOneGestureAtATime = onlyOne;
        Fingers.Press(1, Left);
        Fingers.Press(2, Right);
        world.Play(0.1f);
        for (var step = 1; step <= 2; step++)
        {
            Fingers.Move(1, Left + step * new Vector2(leftX, leftY));
            Fingers.Move(2, Right + step * new Vector2(rightX, rightY));
            world.Play(0.1f);
        }

        Assert.Equal(expected, told.Join(" "));
        Fingers.Press(3, Left);
        world.Play(0.1f);
        Assert.Equal(2, map.activeTouches.Count);
    }

    [Fact]
    public void APersonIsBusyUntilTheirLastFingerHasBeenAwayForAWhile()
    {
        var checker = new UserActiveChecker();
        Assert.True(checker.IsActive());
        Fingers.Press(1, Left);
        Assert.True(IsActiveAfter(5));
        Fingers.Release(1);
        Assert.True(IsActiveAfter(1.9f));
        Assert.False(IsActiveAfter(0.2f));

        bool IsActiveAfter(float seconds)
        {
            for (var frames = (int)(seconds * 60); frames > 1; frames--)
            {
                world.Play(1 / 60f);
                checker.IsActive();
            }

            world.Play(1 / 60f);
            return checker.IsActive();
        }
    }

    [Fact]
    public void ASecondPressHasToWait()
    {
        var guard = new ButtonGuard();
        Assert.True(guard.CanPressButton());
        world.Play(0.2f);
        Assert.False(guard.CanPressButton());
        world.Play(0.15f);
        Assert.True(guard.CanPressButton());
    }
}
