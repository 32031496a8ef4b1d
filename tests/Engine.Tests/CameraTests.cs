public sealed class CameraTests
{
    private readonly TestWorld world = new();

    [Theory]
    [InlineData(0, 360, 960, 3, 3)]
    [InlineData(0, 360, 1280, 3, 5)]
    [InlineData(180, 360, 1280, 3, 1)]
    [InlineData(90, 360, 1280, 1, 3)]
    [InlineData(90, 720, 960, 3, 5.25f)]
    public void ATurnedCameraInTheUpperHalfFindsPointsBothWays(float angle, float screenX, float screenY, float worldX, float worldY)
    {
        var camera = MakeCamera(new Vector3(3, 3, -10));
        (camera.Size, camera.Viewport) = (2, new Rect(0, 0.5f, 1, 0.5f));
        camera.Transform.Angle = angle;

        var point = camera.ScreenToWorld(new Vector2(screenX, screenY));
        Assert.True(Vector3.Distance(new Vector3(worldX, worldY, 0), point) < 0.001f, $"{point}");
        Assert.True(Vector2.Distance(new Vector2(screenX, screenY), camera.WorldToScreen(point)) < 0.01f);
        Assert.True(Vector3.Distance(point, camera.ViewportToWorld(camera.WorldToViewport(point))) < 0.001f);
    }

    [Fact]
    public void APerspectiveCameraSeesAlongItsRays()
    {
        var camera = MakeCamera(new Vector3(0, -8, -6));
        camera.Orthographic = false;
        camera.Transform.Rotation = Rotations.Look(new Vector3(0, 8, 6), -Vector3.UnitZ) * Rotations.AroundZ(30);

        var pixel = new Vector2(500, 900);
        Assert.True(Vector2.Distance(pixel, camera.WorldToScreen(camera.ScreenRay(pixel).At(7))) < 0.05f);
        Assert.True(Vector2.Distance(pixel, camera.WorldToScreen(camera.ScreenToWorld(pixel, z: -1))) < 0.05f);
        Assert.Equal(-1, camera.ScreenToWorld(pixel, z: -1).Z, 3);
    }

    [Theory]
    [InlineData(1000, 640, false, 500, 320, 360, 640)]
    [InlineData(1000, 640, false, 0, 640, -640, 0)]
    [InlineData(360, 1000, false, 0, 0, 0, 1640)]
    [InlineData(1280, 1000, true, 0, 860, 720, 0)]
    [InlineData(1280, 1000, true, 1280, 140, 0, 1280)]
    public void WindowPixelsLieOnThePlayfieldOrBesideIt(int width, int height, bool turned, float x, float y, float playfieldX, float playfieldY)
    {
        Screen.IsLandscape = turned;
        var point = Display.ToPlayfield(new Vector2(x, y), new Vector2(width, height));
        Assert.True(Vector2.Distance(new Vector2(playfieldX, playfieldY), point) < 0.01f, $"{point}");
    }

    [Theory]
    [InlineData(1920, 1080, InterfacePlace.Row, 120, 135, 0, 0)]
    [InlineData(1920, 1080, InterfacePlace.Row, 1800, 1080, 720, 1280)]
    [InlineData(720, 1280, InterfacePlace.Row, 32, 1280, 0, 0)]
    [InlineData(3840, 1080, InterfacePlace.Columns, 960, 0, 0, 0)]
    public void AFieldThatLiesDownIsAsLargeAsTheInterfaceLeavesRoom(
        int width, int height, InterfacePlace place, float x, float y, float playfieldX, float playfieldY)
    {
        MakeCamera(Vector3.Zero).LiesDown = true;
        (Screen.HasInterface, Display.WindowSize) = (true, new Vector2(width, height));

        Assert.Equal(place, Screen.InterfacePlace);
        var point = Display.ToPlayfield(new Vector2(x, y), Display.WindowSize);
        Assert.True(Vector2.Distance(new Vector2(playfieldX, playfieldY), point) < 1, $"{point}");
    }

    [Fact]
    public void NothingStandsBesideViewsThatFillTheWindow()
    {
        MakeCamera(Vector3.Zero).LiesDown = true;
        MakeCamera(Vector3.Zero).IsCentred = true;
        (Screen.HasInterface, Display.WindowSize) = (true, new Vector2(3840, 1080));

        Assert.Equal(InterfacePlace.Row, Screen.InterfacePlace);
    }

    [Fact]
    public void AWideWindowComesCloserToWhatHasToBeSeen()
    {
        // Ten units are 1280 pixels: the board's upper left corner is 320 from the middle.
        MakeCamera(new Vector3(1, 2, 0)).Needs(new Rect(-1.5f, -0.5f, 5, 5));
        (Screen.HasInterface, Display.WindowSize) = (true, new Vector2(1920, 1080));

        Assert.Equal(InterfacePlace.Columns, Screen.InterfacePlace);
        Assert.Equal(new Rect(-640, -640, 1280, 1280), Screen.FieldInWindow);
        Assert.Equal(new Vector2(40, 960), Display.ToPlayfield(new Vector2(420, 0), Display.WindowSize));
    }

    /// <summary>A window may change while somebody pulls, and the camera has stepped back and aside.</summary>
    [Fact]
    public void WhatHasToBeSeenIsAskedOfTheCameraWhereItRests()
    {
        var camera = MakeCamera(new Vector3(1, 2, 0));
        camera.Needs(null);
        Display.WindowSize = new Vector2(1920, 1080);
        (camera.Size, camera.Transform.Position2D) = (8, new Vector2(3, -1));
        camera.Needs(new Rect(-1.5f, -0.5f, 5, 5));

        Assert.Equal(new Rect(40, 320, 640, 640), camera.Needed);
    }

    [Fact]
    public void AFieldForOnePersonAlsoTakesTheRoomAtTheRight()
    {
        MakeCamera(Vector3.Zero).Needs(new Rect(-3, -2, 6, 4));
        (Screen.HasInterface, Screen.IsForOne, Display.WindowSize) = (true, true, new Vector2(1920, 1080));

        Assert.Equal(InterfacePlace.Columns, Screen.InterfacePlace);
        Assert.Equal(new Rect(-800, -640, 1920, 1280), Screen.FieldInWindow);
    }

    [Fact]
    public void AViewThatIsUprightFindsPointsBothWaysWhereTheFieldLiesDown()
    {
        MakeCamera(Vector3.Zero).LiesDown = true;
        var camera = MakeCamera(new Vector3(7, 3, 0));
        (camera.Viewport, camera.StaysUpright, Display.WindowSize) = (new Rect(0, 0, 1, 0.5f), true, new Vector2(1920, 1080));

        // Its upper edge lies at the window's, which is the playfield's left one.
        Assert.True(Vector2.Distance(new Vector2(0, 320), camera.WorldToScreen(new Vector3(7, 8, 0))) < 0.01f);
        Assert.True(Vector3.Distance(new Vector3(7, 8, 0), camera.ScreenToWorld(new Vector2(0, 320))) < 0.001f);
    }

    [Theory]
    [InlineData(1920, 1080, true, 100, 700, Side.Blue)]
    [InlineData(1920, 1080, false, 100, 700, Side.Red)]
    [InlineData(720, 1280, false, 100, 700, Side.Blue)]
    public void RedsHalfIsTheLeftOneOrTheLowerOne(int width, int height, bool liesDown, float x, float y, Side side)
    {
        MakeCamera(Vector3.Zero).LiesDown = liesDown;
        Display.WindowSize = new Vector2(width, height);
        Assert.Equal(side, Screen.SideAt(new Vector2(x, y)));
        Assert.Equal(side, Screen.SideAt(Screen.MiddleOf(side)));
    }

    [Fact]
    public void AComponentIsToldOnceWhenItsPictureLeavesTheView()
    {
        MakeCamera(Vector3.Zero);
        var leaver = new SceneObject("leaver").Add<Leaver>();
        leaver.Owner.Add<SpriteRenderer>().Sprite = Sprite.FromDrawing(200, 200, _ => { });
        leaver.Transform.Position2D = new Vector2(0, 5.9f);
        world.PlayFrames(2);
        Assert.Equal(0, leaver.Leaves);

        leaver.Transform.Position2D = new Vector2(0, 6.1f);
        world.PlayFrames(2);
        Assert.Equal(1, leaver.Leaves);
    }

    private static Camera MakeCamera(Vector3 position)
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = position;
        return camera;
    }

    private sealed class Leaver : Component
    {
        public int Leaves { get; private set; }

        protected override void OnLeftView() => Leaves++;
    }
}
