/// <summary>
/// Checks emitters through what a game can see of them: the number of living particles, the playing
/// and alive flags, and the hits that reach components. Each test sets up emitters through a small
/// helper, lets the test world run for some seconds and compares the counts with rate times time.
/// The tests also hold the emitters to their surroundings: parents, stopped game time, the shared
/// random numbers and the garbage collector.
/// </summary>
public sealed class ParticlesTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void ItSendsOutItsRateForItsDurationAndIsOverWithItsLastParticle()
    {
        var smoke = Emitter(new SceneObject("smoke"), emitter =>
        {
            emitter.Rate = 20;
            emitter.Duration = 2;
            emitter.Lifetime = (1, 1);
        });
        world.Play(0.5f);
        // 20 a second for half a second gives about 10, and none has reached its lifetime of one
        // second yet.
        Assert.InRange(smoke.Count, 9, 11);
        world.Play(1);
        // After 1.5 seconds 30 were sent out, but the first 10 are gone: the count levels off at
        // rate times lifetime.
        Assert.InRange(smoke.Count, 19, 21);
        world.Play(1.4f);
        // At 2.9 seconds sending has been over for 0.9, so only those born after 1.9 are left,
        // about two. The emitter still counts as playing until they are gone.
        Assert.True(smoke is { IsPlaying: true, Count: > 0 and < 5 });
        world.Play(0.3f);
        Assert.True(smoke is { IsPlaying: false, IsAlive: false, Count: 0 });
    }

    [Theory]
    [InlineData(5)]
    [InlineData(200)]
    public void AParticleEndsOnABodyAndTellsIt(float speed)
    {
        // The collider sits on a child and the body on its parent. Both get a component that
        // counts hits, as both are to be told.
        var body = new SceneObject("body").Add<Body2D>(body => body.Kind = BodyKind.Static);
        var head = new SceneObject("head", body.Owner);
        head.Transform.Position2D = new Vector2(0, -5);
        head.Add<CircleCollider2D>(circle => circle.Radius = 0.3f);
        var (onBody, onHead) = (body.Owner.Add<Victim>(), head.Add<Victim>());
        // Particles fly straight down. At a speed of 200 they cover more than three units a frame,
        // far more than the circle's width of 0.6, so testing only where they end up would miss
        // it. They live for ten seconds, so an empty count after two means they ended on the
        // circle.
        var meteors = Emitter(new SceneObject("meteors"), emitter =>
        {
            (emitter.Burst, emitter.Rate, emitter.Lifetime, emitter.Speed) = (3, 0, (10, 10), (speed, speed));
            (emitter.Direction, emitter.Spread, emitter.HitMask) = (-90, 0, Layers.Mask("Default"));
        });
        world.Play(2);
        Assert.Equal((3, 3, 0), (onBody.Hits, onHead.Hits, meteors.Count));
    }

    [Fact]
    public void ChildrenPlayAndStopWithTheirParentAndKeepItAlive()
    {
        var parent = new SceneObject("parent");
        var flash = Emitter(parent, emitter => emitter.PlaysOnEnable = false);
        var sparks = Emitter(new SceneObject("sparks", parent), emitter =>
        {
            emitter.PlaysOnEnable = false;
            emitter.Burst = 5;
            emitter.Lifetime = (2, 2);
        });
        world.PlayFrames(2);
        Assert.False(flash.IsAlive);

        flash.Play();
        world.PlayFrames(1);
        // Only the parent was started, so the burst shows that playing reaches the child.
        Assert.Equal(5, sparks.Count);
        flash.Stop();
        Assert.False(sparks.IsPlaying);
        // Stopping ends the sending, but the sparks live for two seconds and are still in the air.
        // Only clearing removes them at once.
        Assert.True(flash.IsAlive);
        flash.Stop(clear: true);
        Assert.False(flash.IsAlive);
    }

    [Fact]
    public void ConfettiFallsWhileTheGameStandsStill()
    {
        Clock.TimeScale = 0;
        var confetti = Emitter(new SceneObject("confetti"), emitter =>
        {
            emitter.UsesRealTime = true;
            emitter.Rate = 60;
        });
        var smoke = Emitter(new SceneObject("smoke"), emitter => emitter.Rate = 60);
        world.Play(0.5f);
        // In real time 60 a second for half a second gives at most 30, although the game's time
        // does not move.
        Assert.InRange(confetti.Count, 20, 30);
        Assert.Equal(0, smoke.Count);
    }

    [Fact]
    public void PicturesNeitherChangeAMatchNorAllocate()
    {
        Randomness.Seed(5);
        // The value that the seed yields first. It must come out again after seeding anew and
        // running an emitter, which shows that particles draw no numbers from the shared sequence.
        var expected = Randomness.Value;
        Randomness.Seed(5);
        Emitter(new SceneObject("smoke"), emitter =>
        {
            emitter.Rate = 100;
            emitter.Looping = true;
        });
        // These three seconds also bring the looping emitter to its steady count, so that the
        // measurement below does not see its start.
        world.Play(3);
        Assert.Equal(expected, Randomness.Value);

        var before = GC.GetAllocatedBytesForCurrentThread();
        world.Play(1);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static Particles Emitter(SceneObject item, Action<Particles> configure) => item.Add(configure);

    /// <summary>
    /// Counts one hit for each call from the engine, so a particle reported twice would show.
    /// </summary>
    private sealed class Victim : Component
    {
        public int Hits { get; private set; }

        protected override void OnParticleHit(Particles emitter) => Hits++;
    }
}
