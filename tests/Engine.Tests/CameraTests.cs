public sealed class CameraTests : IDisposable
{
    private readonly TestWorld world = new();

    public void Dispose()
    {
        Screen.Turned = false;
        world.Dispose();
    }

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
        Screen.Turned = turned;
        var point = Display.ToPlayfield(new Vector2(x, y), new Vector2(width, height));
        Assert.True(Vector2.Distance(new Vector2(playfieldX, playfieldY), point) < 0.01f, $"{point}");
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
