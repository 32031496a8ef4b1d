/// <summary>
/// Checks the components that move, turn, scale or shake an object, and the helpers that steer a
/// Body2D. A component is configured while it is added, then TestWorld plays a set time and the
/// transform or body is compared with a value worked out by hand. Several tests stop or restart the
/// motion midway, because the place it returns to must be the one before it began.
/// </summary>
public sealed class MotionTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject item = new("item");

    [Fact]
    public void TwoPendulumsHalfACycleApartSwingAgainstEachOther()
    {
        var first = AddPendulum(item, offset: 0);
        var second = AddPendulum(new SceneObject("other"), offset: 0.5f);
        world.Play(0.3f);
        Assert.InRange(Turn(first), 3, 20);
        Assert.Equal(Turn(first), -Turn(second), 0.01f);

        first.isPlaying = false;
        var frozen = Turn(first);
        world.Play(0.3f);
        Assert.Equal(frozen, Turn(first));
        first.isPlaying = true;
        world.PlayFrames(1);
        // Going on after a pause may move the pendulum by a frame's worth, within 3 degrees, but
        // not jump to where it would have been.
        Assert.Equal(frozen, Turn(first), 3f);
        Assert.NotEqual(frozen, Turn(first));
    }

    [Fact]
    public void AOneShotPlaysOneCycleAndEndsWhereItBegan()
    {
        var pulse = item.Add<Scala>(pulse => (pulse.isPlaying, pulse.scalaFinale) = (false, new Vector3(2)));
        world.Play(0.5f);
        Assert.Equal(Vector3.One, item.Transform.LocalScale);
        pulse.PlayOneShot();
        world.Play(0.5f);
        // A cycle lasts one second, so the peak comes at 0.5. The further 0.6 goes past the end,
        // and the scale must be exactly one again.
        Assert.Equal(2, item.Transform.LocalScale.X, 0.01f);
        world.Play(0.6f);
        Assert.Equal(Vector3.One, item.Transform.LocalScale);
    }

    [Fact]
    public void SpinningCountsHundredsOfDegreesInRealTime()
    {
        Clock.TimeScale = 0;
        item.Add<Rotazione>(spin => spin.rotazione = new Vector3(0, 0, 0.9f));
        world.Play(1);
        // A value of 0.9 means 90 degrees a second, and it counts although game time stands still.
        Assert.Equal(90, item.Transform.Angle, 0.01f);
    }

    [Fact]
    public void ATurnThatBeginsAnewEndsWhereTheFirstOneBegan()
    {
        var spin = item.Add<Rotazione>(spin => (spin.isPlaying, spin.curva) = (false, CurvaAnimazione.Lineare()));
        spin.PlayOneShot();
        world.Play(0.3f);
        // The second start finds the object already turned. If it took that angle as its
        // beginning, the turn would end there and not at 0.
        spin.PlayOneShot();
        world.Play(1.5f);
        Assert.Equal(0, Rotations.Difference(0, item.Transform.Angle), 0.01f);
    }

    [Fact]
    public void ABodyTurnsTheShorterWayAndIsDrivenUpToItsTopSpeed()
    {
        item.Add<CircleCollider2D>();
        var body = item.Add<Body2D>(body => body.GravityScale = 0);
        item.Transform.Angle = 10;
        // Played before turning, so that the body works from the angle just set on the transform.
        world.PlayFrames(1);
        body.TurnTowards(Vector2.UnitX, 0.5f);
        // UnitX lies at 270, which is 100 degrees back from 10. Half of that way ends at -40, that
        // is 320.
        Assert.Equal(320, body.Angle, 0.01f);
        // A zero direction has no angle, so the body stays as it is.
        body.TurnTowards(Vector2.Zero, 0.5f);
        Assert.Equal(320, body.Angle, 0.01f);

        for (var i = 0; i < 60; i++)
        {
            // The direction has length 0.5, yet the body still reaches the full top speed.
            body.Drive(0.5f * Vector2.UnitX, force: 10, topSpeed: 2);
            world.PlayFrames(1);
        }

        Assert.Equal(2, body.Velocity.X, 0.2f);
    }

    [Fact]
    public void ShakesEndWhereTheyBeganAndNoneComeWhileItIsOff()
    {
        var shaker = item.Add<Shaker>();
        item.Transform.LocalPosition = Vector3.One;
        shaker.OneShot(1, 0.3f);
        world.Play(0.1f);
        Assert.NotEqual(Vector3.One, item.Transform.LocalPosition);
        world.Play(0.3f);
        Assert.Equal(Vector3.One, item.Transform.LocalPosition);

        shaker.intensitaCostante = 0.5f;
        world.Play(0.1f);
        shaker.Disattiva();
        // Asked for while off, this shake of 10 must be dropped and not begin with Attiva.
        shaker.OneShot(1, 10);
        world.PlayFrames(1);
        shaker.Attiva();
        world.PlayFrames(3);
        shaker.Disattiva();
        world.Play(0.2f);
        Assert.Equal(Vector3.One, item.Transform.LocalPosition);
    }

    [Fact]
    public void ALinkSitsWhereItsTargetWas()
    {
        var target = new SceneObject("target");
        item.Add<SeguiCatenaFisso>(link => (link.target, link.frameDiDistacco) = (target.Transform, 5));
        var way = new List<float>();
        for (var frame = 0; frame < 60; frame++)
        {
            target.Transform.Position = new Vector3(frame, 0, 0);
            var steps = Clock.PhysicsSteps;
            world.PlayFrames(1);
            // Only frames with a physics step are recorded, as the link counts its distance in
            // those steps.
            if (Clock.PhysicsSteps > steps) way.Add(frame);
        }

        // The last entry is the newest, so the sixth from the end is five steps behind it.
        Assert.Equal(way[^6], item.Transform.Position.X);
    }

    [Theory]
    [InlineData(false, 3, 4)]
    [InlineData(true, 3, 8)]
    public void ASpeedLimitKeepsTheDirectionAndLeavesExcludedAxes(bool excludesY, float x, float y)
    {
        var body = item.Add<Body2D>(body => (body.GravityScale, body.Drag) = (0, 0));
        item.Add<LimitaVelocita>(limit => (limit.velocitaMassima, limit.escludiY) = (5, excludesY));
        body.Velocity = new Vector2(6, 8);
        world.PlayFrames(3);
        Assert.Equal(x, body.Velocity.X, 0.01f);
        Assert.Equal(y, body.Velocity.Y, 0.01f);
    }

    private static Pendolo AddPendulum(SceneObject owner, float offset) => owner.Add<Pendolo>(pendulum =>
        (pendulum.angolo, pendulum.offsetAnimazione) = (20, offset));

    /// <summary>
    /// A signed turn from zero, so that opposite swings differ just in their sign.
    /// </summary>
    private static float Turn(Component component) => Rotations.Difference(0, component.Transform.LocalAngle);
}
