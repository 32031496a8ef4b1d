public sealed class TouchTests
{
    private readonly TestWorld world = new();
    private readonly Camera camera;
    private readonly List<string> calls = [];

    public TouchTests()
    {
        camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
    }

    public static TheoryData<string, Action<TouchTests>, string> Courses => new()
    {
        { "tap", test => test.Hold(0.1f), "enter press release tap" },
        { "long press", test => test.Hold(0.6f), "enter press long release" },
        { "drag", test => test.Drag(seconds: 0.5f), "enter press begin drag exit end release" },
        { "swipe", test => test.Drag(seconds: 0.1f), "enter press begin drag exit swipe end release" },
        { "flick within a frame", test => test.Drag(seconds: 0), "enter press exit begin drag swipe end release" },
        { "slides in", test => test.SlideIn(), "enter exit" },
        { "taken away", test => test.Hold(0.1f, canceled: true), "enter press lost" },
    };

    [Theory]
    [MemberData(nameof(Courses))]
    public void AFingerIsToldFromPressToRelease(string what, Action<TouchTests> move, string expected)
    {
        AddArea<BoxCollider2D>("", Vector3.Zero);
        move(this);
        Assert.True(expected == string.Join(' ', calls), $"{what}: {string.Join(' ', calls)}");
    }

    [Fact]
    public void TwoFingersOnTwoAreasDoNotMixAndOneCanBeCancelled()
    {
        var red = AddArea<BoxCollider2D>("red ", new Vector3(0, -3, 0));
        AddArea<BoxCollider3D>("blue ", new Vector3(0, 3, 0));
        Press(1, red.Transform.Position);
        Press(2, new Vector3(0, 3, 0));
        world.PlayFrames(1);
        Assert.Equal((1, 1), (red.activeTouches.Count, red.activeTouches[0].fingerId));
        calls.Clear();

        red.CancellaTuttiTocchi();
        world.PlayFrames(2);
        Fingers.Release(1);
        Fingers.Release(2);
        world.PlayFrames(2);
        Assert.Equal(["red cancel", "blue release", "blue tap"], calls);
    }

    [Fact]
    public void TheRecordFollowsTheFingerBeyondTheArea()
    {
        var area = AddArea<BoxCollider2D>("", new Vector3(1, 0, 0));
        Press(1, new Vector3(0.8f, 0, 0));
        world.PlayFrames(1);
        var touch = area.activeTouches[0];
        AssertNear(new Vector3(0.2f, 0, 0), touch.offsetToccoInizialeWorld);

        MoveTo(1, new Vector3(-2, 0, 0));
        world.PlayFrames(1);
        AssertNear(new Vector3(-2, 0, 0), touch.posizioneWorld);
        AssertNear(new Vector3(-2.8f, 0, 0), touch.deltaPosizioneWorld);
        AssertNear(new Vector3(-1.4f, 0, 0), touch.deltaPosizioneWorldSmooth);
        Assert.False(touch.isOnGameObject);
        Assert.Equal(2.8f / 10, touch.distanzaPercorsaScreen * Screen.Width / Screen.Height, 3);
    }

    [Fact]
    public void AFingerOnTheInterfaceOrTooManyOrNoneAllowedLeaveTheAreaAlone()
    {
        var area = AddArea<BoxCollider2D>("", Vector3.Zero);
        area.tocchiMassimiConsentiti = 1;
        var canvas = UiObject.Create("canvas");
        canvas.Add<Canvas>();
        var cover = new SceneObject("cover", canvas);
        cover.Add<Image>();
        Hold(0.1f);
        Assert.Empty(calls);

        cover.Destroy();
        Press(2, Vector3.Zero);
        Hold(0.1f);
        Assert.Equal(["enter", "press"], calls);
        area.permettiSoloTocchiVirtuali = true;
        world.PlayFrames(1);
        Hold(0.1f);
        Assert.Equal(["enter", "press", "cancel"], calls);
    }

    [Fact]
    public void AFingerThatOnlyRestsWhereTheAreaComesTakesNobodysPlace()
    {
        var area = AddArea<BoxCollider2D>("", new Vector3(5, 0, 0));
        area.tocchiMassimiConsentiti = 1;
        Press(1, Vector3.Zero);
        world.PlayFrames(2);
        area.Transform.Position = Vector3.Zero;
        world.PlayFrames(2);
        Press(2, Vector3.Zero);
        world.PlayFrames(2);
        Assert.Equal(["enter", "enter", "press"], calls);
    }

    [Fact]
    public void AnAreaSwitchedOffByItsFirstFingerIgnoresTheSecond()
    {
        var area = AddArea<BoxCollider2D>("", Vector3.Zero);
        area.eventiTocco.onPress += _ => area.Enabled = false;
        Press(1, Vector3.Zero);
        Press(2, Vector3.Zero);
        world.PlayFrames(2);
        Assert.Equal(["enter", "press", "cancel"], calls);
    }

    [Fact]
    public void AScriptedFingerTakesNoPlaceOnTheAreasBesideIt()
    {
        AddArea<BoxCollider2D>("", Vector3.Zero).tocchiMassimiConsentiti = 1;
        var finger = new SceneObject("finger").Add<ToccoVirtuale>();
        finger.SetPosizione(new Vector3(3, 0, 0));
        finger.Press();
        Press(1, Vector3.Zero);
        world.PlayFrames(2);
        Assert.Equal(["enter", "press"], calls);
    }

    [Fact]
    public void AScriptedFingerTapsAndDragsLikeARealOne()
    {
        var area = AddArea<BoxCollider2D>("", Vector3.Zero);
        area.permettiSoloTocchiVirtuali = true;
        var finger = new SceneObject("finger").Add<ToccoVirtuale>();
        finger.Tap();
        finger.Press();
        world.PlayFrames(2);
        Assert.Equal("enter press release tap", string.Join(' ', calls));

        finger.Press();
        TarselTween.Muovi(finger.Owner, new Vector3(3, 0, 0), 0.2f);
        world.Play(0.4f);
        AssertNear(new Vector3(3, 0, 0), area.activeTouches[0].posizioneWorld);
        finger.Release();
        finger.Release();
        Assert.Equal("enter press begin drag exit end release", string.Join(' ', calls[4..]));

        finger.SetPosizione(Vector3.Zero);
        finger.Press();
        area.eventiTocco.onRelease += _ => finger.Press();
        finger.Release();
        Assert.Single(area.activeTouches);
    }

    [Fact]
    public void TwoFingersMakeAGesture()
    {
        var area = AddArea<BoxCollider2D>("", Vector3.Zero);
        area.eventiTocco.onGestureEnd += _ => calls.Add("gesture end");
        Press(1, new Vector3(-0.5f, 0, 0));
        Press(2, new Vector3(0.5f, 0, 0));
        world.PlayFrames(1);
        var gesture = area.gesture!;
        MoveTo(2, new Vector3(-0.5f, -1, 0));
        world.PlayFrames(1);
        Assert.Equal(-90, gesture.deltaRotazione, 3);
        Assert.Equal(0, gesture.rotazione, 3);
        Fingers.Release(1);
        world.PlayFrames(1);
        Assert.Contains("gesture end", calls);
        Assert.Null(area.gesture);
    }

    [Fact]
    public void ADraggedBodyFollowsTheFingerAndFliesOn()
    {
        var area = AddArea<BoxCollider2D>("", Vector3.Zero);
        var body = area.Owner.Add<Body2D>(body => body.GravityScale = 0);
        var drag = area.Owner.Add<Draggable>();
        Press(1, new Vector3(0.3f, 0, 0));
        world.PlayFrames(1);
        for (var x = 0f; x < 3; x += 0.2f)
        {
            MoveTo(1, new Vector3(0.3f + x, 0, 0));
            world.PlayFrames(1);
        }

        Assert.Equal(1, drag.numeroVincoli);
        Assert.InRange(area.Transform.Position.X, 1, 3);
        Fingers.Release(1);
        world.PlayFrames(2);
        Assert.Equal(0, drag.numeroVincoli);
        Assert.InRange(body.Velocity.X, 5, 13);
    }

    [Fact]
    public void ADraggedBodyInSpaceIsCarriedAtItsHeight()
    {
        camera.Transform.Rotation = Rotations.FromAngles(90, 0, 0);
        camera.Transform.Position = new Vector3(0, 20, 0);
        var area = AddArea<SphereCollider3D>("", Vector3.Zero);
        area.Owner.Add<Body3D>(body => body.UseGravity = false);
        area.Owner.Add<Draggable>(drag => drag.CarryHeight = 2);
        Press(1, Vector3.Zero);
        for (var x = 0f; x < 3; x += 0.1f)
        {
            world.PlayFrames(1);
            MoveTo(1, new Vector3(x, 0, 0));
        }

        Assert.Same(area.Owner, area.activeTouches[0].raycastInfo?.Object);
        world.PlayFrames(60);
        Assert.Equal(2, area.Transform.Position.Y, 0.1f);
        Assert.Equal(3, area.Transform.Position.X, 0.3f);
    }

    [Fact]
    public void ATouchStaysInTheHalfOfTheScreenWhereItBegan()
    {
        camera.Viewport = new Rect(0, 0, 1, 0.5f);
        var upper = new SceneObject("upper camera").Add<Camera>(upper => upper.Viewport = new Rect(0, 0.5f, 1, 0.5f));
        upper.Transform.Position = new Vector3(50, 0, -10);
        var area = AddArea<BoxCollider2D>("upper ", new Vector3(50, 0, 0));

        Fingers.Press(1, new Vector2(360, 960));
        world.PlayFrames(1);
        Fingers.Move(1, new Vector2(360, 320));
        world.PlayFrames(1);
        AssertNear(new Vector3(50, -10, 0), area.activeTouches[0].posizioneWorld);
        Assert.Equal(["upper enter", "upper press", "upper begin", "upper drag"], calls.Where(call => call != "upper exit"));
    }

    [Fact]
    public void AFingerBelongsToTheHalfInWhichItWentDown()
    {
        var halves = Enum.GetValues<Side>().Select(side => new SceneObject($"{side}").Add<Touchable>(area => area.Half = side)).ToArray();
        Fingers.Press(1, new Vector2(360, 320));
        world.PlayFrames(1);
        Fingers.Move(1, new Vector2(360, 960));
        world.PlayFrames(1);
        Assert.Equal([1, 0], halves.Select(half => half.activeTouches.Count));

        // One person has all of the screen.
        Hands.OnePlayer = true;
        Fingers.Press(2, new Vector2(360, 960));
        world.PlayFrames(1);
        Assert.Equal([2, 0], halves.Select(half => half.activeTouches.Count));
    }

    private Touchable AddArea<TCollider>(string name, Vector3 position) where TCollider : Component, new()
    {
        var item = new SceneObject(name);
        item.Transform.Position = position;
        item.Add<TCollider>();
        return item.Add<Touchable>(area =>
        {
            var events = area.eventiTocco;
            events.onEnter += _ => calls.Add(name + "enter");
            events.onPress += _ => calls.Add(name + "press");
            events.onLongPress += _ => calls.Add(name + "long");
            events.onBeginDrag += _ => calls.Add(name + "begin");
            events.onDrag += _ => Once(name + "drag");
            events.onExit += _ => calls.Add(name + "exit");
            events.onSwipe += _ => calls.Add(name + "swipe");
            events.onEndDrag += _ => calls.Add(name + "end");
            events.onRelease += touch => calls.Add(name + (touch.wasTakenAway ? "lost" : "release"));
            events.onTap += _ => calls.Add(name + "tap");
            events.onCancel += _ => calls.Add(name + "cancel");
        });
    }

    private void Once(string call)
    {
        if (!calls.Contains(call)) calls.Add(call);
    }

    private void Hold(float seconds, bool canceled = false)
    {
        Press(1, Vector3.Zero);
        world.Play(seconds);
        Fingers.Release(1, canceled);
        world.PlayFrames(1);
    }

    private void Drag(float seconds)
    {
        Press(1, Vector3.Zero);
        world.PlayFrames(1);
        for (var time = 0f; time < seconds; time += Clock.FrameLength)
        {
            MoveTo(1, new Vector3(0, 2 * time / seconds, 0));
            world.PlayFrames(1);
        }

        MoveTo(1, new Vector3(0, 2, 0));
        Fingers.Release(1);
        world.PlayFrames(2);
    }

    private void SlideIn()
    {
        Press(1, new Vector3(-2, 0, 0));
        world.PlayFrames(1);
        MoveTo(1, Vector3.Zero);
        world.PlayFrames(1);
        MoveTo(1, new Vector3(2, 0, 0));
        world.PlayFrames(1);
        Fingers.Release(1);
        world.PlayFrames(1);
    }

    private void Press(int finger, Vector3 point) => Fingers.Press(finger, camera.WorldToScreen(point));

    private void MoveTo(int finger, Vector3 point) => Fingers.Move(finger, camera.WorldToScreen(point));

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-3f, $"{actual} is not {expected}.");
}
