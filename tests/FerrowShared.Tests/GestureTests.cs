public sealed class GestureTests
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
    public void ACoveredAreaFollowsFingersButIsNotPressed()
    {
        Utils.GetAllComponentsInAllScenes<Camera>().First().Transform.Position = new Vector3(0, 0, -10);
        map.dontRequirePressesToBeOnGameObject = false;
        map.Owner.Add<BoxCollider2D>(box => box.Size = new Vector2(100));
        var cover = new SceneObject("cover");
        cover.Transform.Position = new Vector3(0, 0, -1);
        cover.Add<BoxCollider2D>(box => box.Size = new Vector2(100));
        map.touchEvents.onPress += _ => told.Add("press");
        map.touchEvents.onKeep += _ => told.Add("keep");
        map.touchEvents.onEnter += _ => told.Add("enter");
        Fingers.Press(1, Left);
        world.Play(2 * Clock.FrameLength);
        cover.Destroy();
        world.Play(Clock.FrameLength);
        Assert.Equal("keep enter keep", told.Join(" "));
        Fingers.Press(2, Right);
        world.Play(Clock.FrameLength);
        Assert.Equal((2, "press"), (map.NumTouches, told[^1]));
    }

    [Fact]
    public void AGestureThatIsTakenAwayHasNoEnd()
    {
        map.gestureEvents.onGestureBegin = _ => told.Add("begin");
        map.gestureEvents.onGestureEnd = _ => told.Add("end");
        map.gestureEvents.onGestureCancel = _ => told.Add("cancel");
        Fingers.Press(1, Left);
        Fingers.Press(2, Right);
        world.Play(0.1f);
        map.CancelGesture();
        world.Play(0.1f);
        Fingers.Release(2);
        world.Play(0.1f);
        Fingers.Press(2, Right);
        world.Play(0.1f);
        Fingers.Release(1);
        world.Play(0.1f);
        Assert.Equal("begin cancel begin end", told.Join(" "));
    }

    [Fact]
    public void AGestureKnowsWhatItIsAndCanBeEndedByWhoHearsOfIt()
    {
        map.gestureEvents.onPanBegin = gesture =>
        {
            told.Add($"{gesture.hasPinched} {gesture.hasPanned} {gesture.hasRotated}");
            gesture.Destroy();
        };
        map.gestureEvents.onGestureEnd = _ => told.Add("end");
        map.touchEvents.onRelease += touch => told.Add($"release {touch.fingerId}");
        map.touchEvents.onCancel += touch => told.Add($"cancel {touch.fingerId}");
        Fingers.Press(1, Left);
        Fingers.Press(2, Right);
        world.Play(0.1f);
        Fingers.Move(1, Left + new Vector2(0, 50));
        Fingers.Move(2, Right + new Vector2(0, 50));
        world.Play(0.1f);
        map.touchesList[0].Destroy();
        map.touchesList[0].Cancel();
        Assert.Equal("False True False, end, release 1, cancel 2", told.Join());
    }

    [Fact]
    public void TheMouseHasAFingerForEachButton()
    {
        var button = new SceneObject("button").Add<Touchable>(area => area.dontRequirePressesToBeOnGameObject = true);
        Fingers.Press(Fingers.RightButton, Left);
        world.Play(0.1f);
        Fingers.Press(Fingers.Mouse, Left);
        world.Play(0.1f);
        Assert.Equal([-2, -1], map.touchesList.Select(touch => touch.fingerId));
        Assert.All(map.touchesList, touch => Assert.Equal(TouchType.Mouse, touch.touchType));
        Assert.Equal([Fingers.Mouse], button.activeTouches.Select(touch => touch.fingerId));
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
            for (var frames = (int)(seconds * Clock.FramesPerSecond); frames > 1; frames--)
            {
                world.Play(Clock.FrameLength);
                checker.IsActive();
            }

            world.Play(Clock.FrameLength);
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
