using SkiaSharp;

public sealed class DrawingTests
{
    private const string Red = "#FF0000";
    private const string Green = "#00FF00";
    private const string Blue = "#0000FF";
    private const string White = "#FFFFFF";

    private readonly TestWorld world = new();
    private readonly Camera camera = new SceneObject("camera").Add<Camera>();

    [Fact]
    public void OrderThenDepthThenAgeDecideWhatLiesOnTop()
    {
        var red = Square(Red);
        var green = Square(Green);
        Assert.Equal(Green, OnTop());
        red.Transform.Position = new Vector3(0, 0, -1);
        Assert.Equal(Red, OnTop());
        green.SortingOrder = 1;
        Assert.Equal(Green, OnTop());
        green.Owner.Active = false;
        Assert.Equal(Red, OnTop());
        camera.LayerMask = Layers.Mask("Elsewhere");
        Assert.Equal(White, OnTop());
    }

    [Fact]
    public void AShakenPictureGivesWayAndShowsWhatLiesBeyondItsEdge()
    {
        var edge = camera.View.Right;
        Square(Red).Transform.Position2D = new Vector2(edge + 1.5f, 0);
        camera.Sway = new Vector2(1, 2);
        using var frame = new DrawnFrame();
        Assert.Equal((Red, White), (frame.AtWorld(edge - 0.3f, -2), frame.AtWorld(edge - 0.3f, 0)));
    }

    /// <summary>They may compute sounds.</summary>
    [Fact]
    public async Task APictureDoesNotWaitForBusyCores()
    {
        using var drawn = new ManualResetEventSlim();
        var others = Enumerable.Range(0, 100)
            .Select(_ => Task.Factory.StartNew(() => drawn.Wait(TimeSpan.FromSeconds(5)), TaskCreationOptions.PreferFairness))
            .ToList();
        using (new DrawnFrame(1920, 1080)) drawn.Set();
        Assert.DoesNotContain(false, await Task.WhenAll(others));
    }

    [Fact]
    public void AGroupIsDrawnAsOne()
    {
        var group = new SceneObject("group");
        var back = Square(Red, group);
        var front = Square(Green, group);
        (back.SortingOrder, front.SortingOrder) = (5, 9);
        var between = Square(Blue);
        between.SortingOrder = 7;
        Assert.Equal(Green, OnTop());

        var sorting = group.Add<SortingGroup>();
        Assert.Equal(Blue, OnTop());
        sorting.SortingOrder = 8;
        Assert.Equal(Green, OnTop());
        back.SortingOrder = 10;
        Assert.Equal(Red, OnTop());
    }

    [Fact]
    public void WhatStandsStaysUprightWhereTheFieldLiesDown()
    {
        (camera.LiesDown, Display.WindowSize) = (true, new Vector2(1280, 720));
        var figure = new SceneObject("figure");
        var hat = Square(Red, figure);
        hat.Transform.Position2D = new Vector2(0, 2);
        var lip = Square(Blue);
        lip.Hang = 2;

        using (var lying = new DrawnFrame(1280, 720)) Assert.Equal((Red, Blue), (lying.At(896, 360), lying.At(640, 616)));
        figure.Add<StaysUpright>();
        using var standing = new DrawnFrame(1280, 720);
        Assert.Equal((Red, Blue, White), (standing.At(640, 104), standing.At(640, 616), standing.At(896, 360)));
    }

    [Fact]
    public void ATintMultipliesAndAFlipMirrorsAboutThePivot()
    {
        var halves = Sprite.FromDrawing(200, 100, canvas =>
        {
            canvas.Clear(SKColors.White);
            canvas.ClipRect(new SKRect(0, 0, 100, 100));
            canvas.Clear(SKColors.Yellow);
        }, pivot: Vector2.Zero);
        var picture = new SceneObject("halves").Add<SpriteRenderer>(renderer => (renderer.Sprite, renderer.Color) = (halves, Color.Hex("#FF00FF")));
        using (var frame = new DrawnFrame()) Assert.Equal([Red, "#FF00FF"], [frame.AtWorld(0.5f, 0.5f), frame.AtWorld(1.5f, 0.5f)]);

        picture.FlipX = true;
        picture.Color = Color.White.WithAlpha(0.5f);
        Assert.Equal(new Rect(-2, 0, 2, 1), picture.Bounds);
        using (var frame = new DrawnFrame()) Assert.Equal("#FFFF7F", frame.AtWorld(-0.5f, 0.5f));
    }

    [Fact]
    public void TheBoundsOfATurnedAndScaledPictureHoldItAll()
    {
        var picture = Square(Red);
        picture.Transform.LocalScale = new Vector3(2, 1, 1);
        picture.Transform.Angle = 90;
        picture.Transform.Position2D = new Vector2(3, 0);
        var (bounds, expected) = (picture.Bounds, new Rect(2, -2, 2, 4));
        Assert.True(Vector2.Distance(bounds.Center, expected.Center) + Vector2.Distance(bounds.Size, expected.Size) < 0.001f, $"{bounds}");
    }

    [Fact]
    public void SpareWindowWidthShowsMoreOfTheWorldButSplitViewsKeepTheirHalves()
    {
        Square(Red).Transform.Position2D = new Vector2(4, 0);
        using (var wide = new DrawnFrame(1400, 1280)) Assert.Equal(Red, wide.At(700 + 4 * 128, 640));

        camera.Viewport = new Rect(0, 0, 1, 0.5f);
        var upper = new SceneObject("upper camera").Add<Camera>();
        (upper.Viewport, upper.Background) = (new Rect(0, 0.5f, 1, 0.5f), Color.Hex(Green));
        upper.Transform.Position2D = new Vector2(4, 5);
        using var split = new DrawnFrame(1400, 1280);
        Assert.Equal([Green, Red, Red], [split.At(700, 500), split.At(700, 639), split.At(700 + 4 * 64, 960)]);
    }

    [Fact]
    public void ACameraPaintsOnItsTextureInEveryFrameAndCanLeaveWhatIsThere()
    {
        var texture = new Texture(100, 200);
        (camera.Target, camera.ClearsBackground) = (texture, false);
        var brush = Square(Red);
        brush.Transform.Position2D = new Vector2(0, -4);
        world.PlayFrames(1);
        brush.Transform.Position2D = new Vector2(0, 4);
        world.PlayFrames(1);

        Assert.Equal([Color.Hex(Red), default, Color.Hex(Red)], [texture[50, 20], texture[50, 100], texture[50, 180]]);
    }

    [Fact]
    public void AGrowingPictureIsDrawnAnewOnlyNowAndThen()
    {
        var drawings = 0;
        var picture = new SceneObject("growing").Add<SpriteRenderer>();
        picture.Sprite = Sprite.FromDrawing(100, 100, canvas =>
        {
            drawings++;
            canvas.Clear(SKColors.Red);
        });
        for (var i = 0; i <= 60; i++)
        {
            picture.Transform.LocalScale = new Vector3(i / 30f);
            new DrawnFrame().Dispose();
        }

        Assert.InRange(drawings, 2, 8);
    }

    [Fact]
    public void APicturesOutlineLiesWhereThePictureIsSeen()
    {
        var picture = Sprite.FromDrawing(200, 100, canvas =>
        {
            using var paint = new SKPaint();
            canvas.DrawRect(20, 10, 100, 60, paint);
        }, pivot: new Vector2(0, 1));
        var outline = Assert.Single(Outlines.Of(picture));
        var (left, right) = (outline.Min(point => point.X), outline.Max(point => point.X));
        var (bottom, top) = (outline.Min(point => point.Y), outline.Max(point => point.Y));
        AssertNear(new Vector4(0.2f, -0.7f, 1.2f, -0.1f), new Vector4(left, bottom, right, top));

        static void AssertNear(Vector4 expected, Vector4 actual) =>
            Assert.True(Vector4.Distance(expected, actual) < 0.02f, $"It lies at {actual}.");
    }

    [Fact]
    public void AShotTakesACraterOutOfAHillThatHasACave()
    {
        Vector2[] hill = [new(-3, -4), new(3, -4), new(3, 0), new(-3, 0)];
        Vector2[] cave = [new(-2, -3), new(-1, -3), new(-1, -2), new(-2, -2)];
        Vector2[] shot = [.. Enumerable.Range(0, 24).Select(i => Rotations.Direction(i * 15))];
        var renderer = new SceneObject("hill").Add<PolygonRenderer>(hill => hill.Color = Color.Hex(Red));
        var ground = renderer.Owner.Add<PolygonCollider2D>();
        renderer.Outlines = ground.Outlines = [hill, cave];
        using (var whole = new DrawnFrame()) Assert.Equal([Red, White], [whole.AtWorld(0, -0.5f), whole.AtWorld(-1.5f, -2.5f)]);

        renderer.Outlines = ground.Outlines = Outlines.Without(ground.Outlines, shot);
        (renderer.EdgeWidth, renderer.EdgeColor) = (0.2f, Color.Hex(Blue));
        using var frame = new DrawnFrame();
        Assert.Equal([White, Red, White, Blue], [frame.AtWorld(0, -0.5f), frame.AtWorld(0, -1.5f), frame.AtWorld(-1.5f, -2.5f), frame.AtWorld(0, -1)]);
        Assert.Equal([false, true, false], new[] { new Vector2(0, -0.5f), new Vector2(0, -1.5f), new Vector2(-1.5f, -2.5f) }.Select(ground.Contains));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.3f)]
    public void ATrailThatComesBackDoesNotShineThroughItself(float aside)
    {
        var ball = new SceneObject("ball");
        ball.Add<TrailRenderer>(trail =>
        {
            (trail.Lifetime, trail.StartWidth, trail.EndWidth) = (100, 1, 1);
            trail.StartColor = trail.EndColor = Color.Black.WithAlpha(0.5f);
        });
        foreach (var place in new[] { new Vector2(-2, 0), new Vector2(2, 0), new Vector2(-2, aside) })
        {
            ball.Transform.Position2D = place;
            world.PlayFrames(1);
        }

        using var frame = new DrawnFrame();
        Assert.Equal([frame.AtWorld(-2, 0), White, frame.AtWorld(-2, 0)], [frame.AtWorld(0, 0), frame.AtWorld(2.6f, 0), frame.AtWorld(2.4f, 0)]);
    }

    private static SpriteRenderer Square(string color, SceneObject? parent = null) => new SceneObject(color, parent).Add<SpriteRenderer>(
        renderer => renderer.Sprite = Sprite.FromDrawing(200, 200, canvas => canvas.Clear(SKColor.Parse(color))));

    private string OnTop()
    {
        using var frame = new DrawnFrame();
        return frame.At(360, 640);
    }
}
