public sealed class QueryTests
{
    public QueryTests()
    {
        Make.Box(new Vector2(4, 0), new Vector2(2, 2), name: "box").Owner.Layer = Layers.Get("Box");
        Make.Circle(new Vector2(8, 0), 1, name: "circle");
        Make.Circle(new Vector2(6, 0), 0.5f, trigger: true, name: "trigger");
        Make.Circle(new Vector2(10, 0), name: "hidden").Owner.Layer = Layers.IgnoreRaycast;
        var hill = new SceneObject("hill");
        hill.Transform.Position2D = new Vector2(0, 10);
        hill.Add<PolygonCollider2D>().Outlines = [[new(-3, 0), new(3, 0), new(3, 2), new(1, 2), new(1, 1), new(-1, 1), new(-1, 2), new(-3, 2)]];
        var frame = new SceneObject("frame").Add<PolygonCollider2D>();
        frame.Outlines = [[new(-20, -20), new(-10, -20), new(-10, -10), new(-20, -10)], [new(-18, -18), new(-12, -18), new(-12, -12), new(-18, -12)]];
        new SceneObject("rope").Add<EdgeCollider2D>().Points = [new(-5, -5), new(0, -4), new(5, -5)];
        var pill = new SceneObject("pill");
        pill.Transform.Position2D = new Vector2(-8, 5);
        pill.Add<CapsuleCollider2D>().Size = new Vector2(1, 3);
    }

    [Theory]
    [InlineData(0, 0, 1, 0, "box@3 trigger@5.5 circle@7")]
    [InlineData(4, 0, 1, 0, "box@0 trigger@1.5 circle@3")]
    [InlineData(12, 0, -1, 0, "circle@3 trigger@5.5 box@7")]
    [InlineData(0, 20, 0, -1, "hill@9 rope@24")]
    [InlineData(2, 20, 0, -1, "hill@8 rope@24.4")]
    [InlineData(0, -8, 0, 1, "rope@4 hill@18")]
    [InlineData(-12, 5, 1, 0, "pill@3.5")]
    [InlineData(0, 3, 1, 0, "")]
    public void ARayFindsAllInOrder(float x, float y, float directionX, float directionY, string expected)
    {
        var hits = Physics2D.RaycastAll(new Vector2(x, y), new Vector2(directionX, directionY) * 3);
        AssertHits(expected, hits);
        var nearest = Physics2D.Raycast(new Vector2(x, y), new Vector2(directionX, directionY));
        Assert.Equal(hits.Count > 0 ? hits[0] : null, nearest);
    }

    [Fact]
    public void MasksTriggersAndLengthLimitWhatIsSeen()
    {
        AssertHits("box@3", Physics2D.RaycastAll(Vector2.Zero, Vector2.UnitX, mask: Layers.Mask("Box")));
        AssertHits("box@3 circle@7", Physics2D.RaycastAll(Vector2.Zero, Vector2.UnitX, triggers: false));
        AssertHits("box@3 trigger@5.5", Physics2D.RaycastAll(Vector2.Zero, Vector2.UnitX, 6));
        AssertHits("box@3 trigger@5.5 circle@7 hidden@9.5", Physics2D.RaycastAll(Vector2.Zero, Vector2.UnitX, mask: Layers.All));
    }

    [Fact]
    public void AMovingCircleMeetsSidesAndCorners()
    {
        var hit = Physics2D.CircleCast(new Vector2(0, 0.5f), 0.5f, Vector2.UnitX)!.Value;
        AssertNear(new Vector2(3, 0.5f), hit.Point);
        AssertNear(-Vector2.UnitX, hit.Normal);
        Assert.Equal(2.5f, hit.Distance, 0.02f);

        hit = Physics2D.CircleCast(new Vector2(0, 1.3f), 0.5f, Vector2.UnitX)!.Value;
        AssertNear(new Vector2(3, 1), hit.Point);
        Assert.Equal(3 - 0.4f, hit.Distance, 0.02f);
        AssertNear(new Vector2(-0.8f, 0.6f), hit.Normal);
    }

    [Fact]
    public void ShapesOverlapWhatTheyTouch()
    {
        AssertNames("box", Physics2D.OverlapPointAll(new Vector2(3.1f, 0.9f)));
        AssertNames("", Physics2D.OverlapPointAll(new Vector2(0, 11.5f)));
        AssertNames("hill", Physics2D.OverlapPointAll(new Vector2(2, 11.5f)));
        AssertNames("", Physics2D.OverlapPointAll(new Vector2(-15, -15)));
        AssertNames("frame", Physics2D.OverlapPointAll(new Vector2(-11, -15)));
        AssertNames("trigger box circle", Physics2D.OverlapCircleAll(new Vector2(5.9f, 0), 1.2f));
        AssertNames("", Physics2D.OverlapCircleAll(new Vector2(2.2f, 1.8f), 1));
        AssertNames("box", Physics2D.OverlapBoxAll(new Vector2(4, 2.3f), new Vector2(2, 2), 45));
        AssertNames("", Physics2D.OverlapBoxAll(new Vector2(4, 2.3f), new Vector2(2, 2)));
        AssertNames("box trigger", Physics2D.OverlapBoxAll(new Vector2(4, 0), new Vector2(3.2f, 0.1f)));
    }

    [Fact]
    public void AColliderFindsWhatItMeets()
    {
        var stick = Make.Box(new Vector2(0, 0), new Vector2(1, 0.2f), name: "stick");
        Make.Body(stick).Angle = 90;
        AssertHits("box@2.9 trigger@5.4 circle@6.9", Physics2D.CastCollider(stick, Vector2.UnitX));
        stick.Transform.Position2D = new Vector2(2.95f, 0);
        Assert.True(stick.Contains(new Vector2(2.95f, 0.45f)));
        Assert.False(stick.Contains(new Vector2(3.4f, 0)));
        AssertNear(new Vector2(3.05f, 0.2f), stick.ClosestPoint(new Vector2(5, 0.2f)));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AGroundFullOfCratersAndCavesIsSolidWhereItsPixelsAre(int seed)
    {
        const int width = 400;
        const int height = 300;
        var random = new Random(seed);
        var holes = Enumerable.Range(0, 20)
            .Select(_ => (Center: new Vector2(random.Next(width), random.Next(height)), Radius: random.Next(8, 35))).ToList();
        var ground = new SceneObject("ground").Add<PolygonCollider2D>();
        ground.Trace(width, height, IsSolid, pixelsPerUnit: 50);

        Assert.True(ground.Outlines.Count > 1);
        var wrong = 0;
        for (var x = 0; x < width; x += 5)
        {
            for (var y = 0; y < height; y += 5)
            {
                var point = new Vector2(x + 0.5f - width / 2, y + 0.5f - height / 2) / 50;
                if (ground.Contains(point) != IsSolid(x, y)) wrong++;
            }
        }

        Assert.InRange(wrong, 0, width * height / 25 / 40);

        bool IsSolid(int x, int y) => y < 220 && !holes.Exists(hole => Vector2.Distance(hole.Center, new Vector2(x, y)) < hole.Radius);
    }

    [Theory]
    [InlineData(100, 200, 30)]
    [InlineData(4, 150, 25)]
    [InlineData(395, 8, 20)]
    [InlineData(200, 219, 1)]
    public void AfterAChangeOnlyThatPartNeedsToBeTraced(int x, int y, int radius)
    {
        const int width = 400;
        const int height = 300;
        var holes = new List<(Vector2 Center, float Radius)> { (new Vector2(120, 190), 25) };
        var (ground, anew) = (new SceneObject("ground").Add<PolygonCollider2D>(), new SceneObject("anew").Add<PolygonCollider2D>());
        ground.Trace(width, height, IsSolid);
        holes.Add((new Vector2(x, y), radius));
        ground.Retrace(new Vector2Int(x - radius, y - radius), new Vector2Int(x + radius, y + radius));
        anew.Trace(width, height, IsSolid);
        Assert.Equal(Corners(anew), Corners(ground));

        bool IsSolid(int x, int y) => y < 220 && !holes.Exists(hole => Vector2.Distance(hole.Center, new Vector2(x, y)) < hole.Radius);

        static IEnumerable<(float, float)> Corners(PolygonCollider2D collider) =>
            collider.Outlines.SelectMany(outline => outline).Select(point => (point.X, point.Y)).Order();
    }

    [Fact]
    public void NothingGetsThroughTheOutlineOfAHollowShape()
    {
        var ground = new SceneObject("ground").Add<PolygonCollider2D>(polygon => polygon.IsHollow = true);
        ground.Outlines = [[new(-5, -4), new(5, -4), new(5, 0), new(0, 1), new(-5, 0)]];
        foreach (var speed in new[] { 5f, 40, 200 })
        {
            var ball = Make.Circle(new Vector2(1, 6), 0.3f);
            Make.Body(ball).Velocity = new Vector2(0, -speed);
            for (var i = 0; i < 100; i++) Physics2D.Step(0.02f);
            Assert.True(ball.Transform.Position2D.Y > 0.3f, $"At {speed} it got to {ball.Transform.Position2D}.");
            ball.Owner.Destroy();
        }
    }

    [Fact]
    public void OutlinesThatTouchLieSideBySide()
    {
        var angle = new SceneObject("angle").Add<PolygonCollider2D>();
        angle.Outlines = [[new(30, 0), new(34, 0), new(34, 4), new(33, 4), new(33, 1), new(30, 1)], [new(30, 0), new(30, -2), new(34, -2), new(34, 0)]];
        Assert.True(angle.Contains(new Vector2(32, -1)));
        Assert.False(angle.Contains(new Vector2(31, 2)));
    }

    private static void AssertHits(string expected, List<Hit2D> hits)
    {
        var wanted = expected.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(text => text.Split('@')).ToList();
        Assert.Equal(wanted.Select(parts => parts[0]), hits.Select(hit => hit.Object.Name));
        Assert.All(wanted, (parts, i) => Assert.Equal(float.Parse(parts[1]), hits[i].Distance, 0.03f));
    }

    private static void AssertNames(string expected, List<Collider2D> found) =>
        Assert.Equal(expected, string.Join(' ', found.Select(collider => collider.Owner.Name)));

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.03f, $"{actual} is not {expected}.");
}
