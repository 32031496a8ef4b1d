public sealed class PullAimTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject disc = new("disc");

    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(1, 0)]
    [InlineData(3, 0.5f)]
    [InlineData(5, 1)]
    [InlineData(9, 1)]
    public void APullIsStrongerTheLongerItIsBetweenItsLimits(float length, float strength)
    {
        var aim = disc.AddPullAim(radius: 0.5f, reach: 5, order: 0, aim => aim.DeadZone = 1);
        aim.Show(new Vector2(0, -length));
        Assert.Equal(strength, aim.Strength);
        Assert.Equal(strength > 0, aim.Owner.Active);
        if (strength > 0) Assert.Equal(Vector2.UnitY, aim.Direction);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheFigureIsSeenToLeanTowardsTheFinger(bool standsInLyingField)
    {
        Display.WindowSize = new Vector2(1280, 720);
        new SceneObject("camera").AddCamera(Palette.Floors.Mint).LiesDown = standsInLyingField;
        var look = disc.AddItem(0, 0);
        look.Add<StaysUpright>();
        var figure = look.AddItem(0, 0).Transform;
        var aim = disc.AddPullAim(radius: 0.5f, reach: 5, order: 0, aim => aim.Figure = figure);
        world.Play(0.1f);
        aim.Show(new Vector2(3, 0));
        var lean = StaysUpright.PlaceOf(figure);
        Assert.True(lean.X > 0.1f && MathF.Abs(lean.Y) < 0.001f, $"It leans to {lean}.");
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(0.9f, true)]
    [InlineData(1.1f, false)]
    public void ItSaysWhatWillBeHit(float aside, bool isHit)
    {
        var other = new SceneObject("other") { Layer = Layers.Get("Others") };
        other.Transform.Position2D = new Vector2(aside, 4);
        other.Add<CircleCollider2D>(circle => circle.Radius = 0.5f);
        other.Add<Body2D>().GravityScale = 0;
        var aim = disc.AddPullAim(radius: 0.5f, reach: 5, order: 0, aim => aim.Line.Obstacles = Layers.Mask("Others"));
        world.Play(0.1f);
        aim.Show(new Vector2(0, -5));
        Assert.Equal(isHit ? other : null, aim.Line.Target);
    }
}
