public sealed class ContactTests
{
    private readonly TestWorld world = new();
    private readonly List<string> log = [];

    [Fact]
    public void BothSidesLearnWhereAndHowFastTheyMet()
    {
        var ball = Make.Body(Make.Circle(new Vector2(-2, 0), name: "ball"));
        ball.Velocity = new Vector2(10, 0);
        var wall = Make.Box(new Vector2(2, 0), new Vector2(1, 4), name: "wall");
        var (atBall, atWall) = (Listen(ball.Owner), Listen(wall.Owner));
        world.Play(1);

        var contact = Assert.Single(atBall.Hits);
        AssertNear(new Vector2(1.5f, 0), contact.Point);
        AssertNear(new Vector2(-1, 0), contact.Normal);
        AssertNear(new Vector2(-10, 0), contact.RelativeVelocity);
        Assert.Same(wall.Owner, contact.Object);
        contact = Assert.Single(atWall.Hits);
        AssertNear(new Vector2(1, 0), contact.Normal);
        AssertNear(new Vector2(10, 0), contact.RelativeVelocity);
        Assert.Same(ball.Owner, contact.Object);
    }

    [Fact]
    public void ACompoundBodyHearsOfItsPartsContacts()
    {
        var body = new SceneObject("figure").Add<Body2D>(b => (b.GravityScale, b.Velocity) = (0, new Vector2(0, -5)));
        var leg = new SceneObject("leg", body.Owner);
        leg.Transform.LocalPosition = new Vector3(1, -1, 0);
        leg.Add<BoxCollider2D>();
        Make.Box(new Vector2(0, -3), new Vector2(10, 1), name: "floor");
        Listen(body.Owner);
        Listen(leg);
        world.Play(1);
        Assert.Equal(["leg hit floor", "figure hit floor"], log.Take(2));
    }

    [Theory]
    [InlineData(BodyKind.Kinematic)]
    [InlineData(BodyKind.Dynamic)]
    public void AllContactsOfAStepArriveThoughTheFirstMovesTheObjectAway(BodyKind kind)
    {
        var star = Make.Body(Make.Circle(Vector2.Zero, name: "star"), kind);
        Make.Circle(new Vector2(2, 0.4f), trigger: true, name: "cane 1");
        Make.Circle(new Vector2(2, -0.4f), trigger: true, name: "cane 2");
        Listen(star.Owner).Reaction = () => (star.Position, star.Velocity) = (new Vector2(0, 9), default);
        star.Velocity = new Vector2(30, 0);
        world.Play(0.5f);
        Assert.Equal(["star entered cane 1", "star entered cane 2", "star left cane 1", "star left cane 2"], log.Order());
        AssertNear(new Vector2(0, 9), star.Position);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void CollidersMovedByScriptsMeetOnce(bool areTriggers)
    {
        var fish = Make.Circle(new Vector2(-3, 0), trigger: true, name: "fish");
        var hook = Make.Circle(new Vector2(3, 0), trigger: areTriggers, name: "hook");
        Listen(fish.Owner);
        Listen(hook.Owner);
        for (var i = 0; i < 120; i++)
        {
            fish.Transform.Position2D += new Vector2(0.05f, 0);
            hook.Transform.Position2D -= new Vector2(0.05f, 0);
            world.PlayFrames(1);
        }

        Assert.Equal(["fish entered hook", "hook entered fish", "fish left hook", "hook left fish"], log);
    }

    [Theory]
    [InlineData(0.05f, 60, false)]
    [InlineData(0.3f, 30, false)]
    [InlineData(0.05f, 60, true)]
    public void NothingIsTooFastForAThinTrigger(float radius, float speed, bool byScript)
    {
        for (var i = 0; i < 20; i++)
        {
            var gate = Make.Box(new Vector2(5 + i * 0.06f, 0), new Vector2(0.1f, 3), trigger: true, name: "gate");
            Listen(gate.Owner);
            var arrow = Make.Circle(Vector2.Zero, radius, trigger: byScript, name: "arrow");
            if (!byScript) Make.Body(arrow).Velocity = new Vector2(speed, 0);
            for (var frame = 0; frame < 30; frame++)
            {
                if (byScript) arrow.Transform.Position2D += new Vector2(speed * Clock.FrameLength, 0);
                world.PlayFrames(1);
            }

            Assert.Equal(["gate entered arrow", "gate left arrow"], log);
            log.Clear();
            gate.Owner.Destroy();
            arrow.Owner.Destroy();
        }
    }

    [Fact]
    public void ArrowsThatFlyInFileDoNotMeet()
    {
        for (var i = 0; i < 4; i++)
        {
            var arrow = Make.Circle(new Vector2(i * 0.25f, 0), 0.1f, trigger: true, name: "arrow");
            Make.Body(arrow, i < 2 ? BodyKind.Kinematic : BodyKind.Dynamic).Velocity = new Vector2(60, 0);
            Listen(arrow.Owner);
        }

        world.Play(1);
        Assert.Empty(log);
    }

    [Fact]
    public void PartsThatTheirParentCarriesDoNotMeetEachOther()
    {
        var parent = new SceneObject("parent");
        foreach (var x in new[] { 0, 0.5f })
        {
            var part = Make.Circle(new Vector2(x, 0), trigger: true);
            part.Transform.SetParent(parent.Transform);
            Listen(part.Owner);
        }

        for (var i = 0; i < 60; i++)
        {
            parent.Transform.Position2D += new Vector2(0.1f, 0);
            parent.Transform.Angle += 5;
            world.PlayFrames(1);
        }

        Assert.Empty(log);
    }

    [Fact]
    public void SwitchingOffEndsContactsForTheOtherSide()
    {
        var zone = Make.Box(Vector2.Zero, new Vector2(4, 4), trigger: true, name: "zone");
        Listen(zone.Owner);
        var ball = Make.Body(Make.Circle(Vector2.Zero, name: "ball"));
        world.Play(0.1f);
        ball.Owner.Active = false;
        world.Play(0.1f);
        ball.Owner.Active = true;
        world.Play(0.1f);
        ball.Get<Collider2D>()!.Enabled = false;
        ball.Get<Collider2D>()!.Enabled = true;
        world.Play(0.1f);
        ball.Simulated = false;
        world.Play(0.1f);
        ball.Simulated = true;
        world.Play(0.1f);
        ball.Owner.Destroy();
        world.Play(0.1f);
        Assert.Equal(Enumerable.Repeat(new[] { "zone entered ball", "zone left ball" }, 4).SelectMany(pair => pair), log);
    }

    [Fact]
    public void ABulletThatEndsWithItsFirstHitHitsNothingElse()
    {
        var bullet = Make.Body(Make.Circle(Vector2.Zero, name: "bullet"));
        foreach (var y in new[] { 0.4f, -0.4f }) Listen(Make.Circle(new Vector2(2, y), name: "enemy").Owner);
        Listen(bullet.Owner).Reaction = () => bullet.Owner.Destroy();
        bullet.Velocity = new Vector2(10, 0);
        world.Play(1);
        Assert.Equal(["bullet hit enemy", "enemy hit bullet", "enemy parted from bullet"], log);
    }

    [Fact]
    public void AHookMaySwitchACollidersOff()
    {
        var ball = Make.Body(Make.Circle(new Vector2(0, 1), name: "ball"), gravity: 1);
        var floor = Make.Box(new Vector2(0, -0.5f), new Vector2(4, 1), name: "floor");
        Listen(floor.Owner).Reaction = () => floor.Enabled = false;
        world.Play(1);
        Assert.Equal(["floor hit ball", "floor parted from ball"], log);
        Assert.True(ball.Position.Y < -1, $"The ball still lies at {ball.Position}.");
    }

    [Fact]
    public void SleepersNoticeWhatAppearsAndVanishes()
    {
        var floor = Make.Box(new Vector2(0, -0.5f), new Vector2(4, 1));
        var ball = Make.Body(Make.Circle(new Vector2(0, 0.5f), name: "ball"), gravity: 1);
        world.Play(2);
        Assert.False(ball.Awake);
        Listen(Make.Circle(new Vector2(0, 1), trigger: true, name: "blast").Owner);
        world.Play(2);
        Assert.Equal(["blast entered ball"], log);
        Assert.False(ball.Awake);
        floor.Owner.Destroy();
        world.Play(1);
        Assert.True(ball.Position.Y < -1, $"The ball still lies at {ball.Position}.");
    }

    [Fact]
    public void IgnoredPairsAndLayersPassThroughEachOther()
    {
        var floor = Make.Box(Vector2.Zero, new Vector2(10, 1));
        var ball = Make.Body(Make.Circle(new Vector2(0, 2)), gravity: 1);
        var collider = ball.Get<Collider2D>()!;
        Assert.True(Lands(() => { }));
        Assert.False(Lands(() => Physics2D.IgnorePair(collider, floor)));
        Assert.False(Lands(() => (collider.Enabled, collider.Enabled) = (false, true)));
        Assert.True(Lands(() => Physics2D.IgnorePair(floor, collider, ignore: false)));
        Assert.False(Lands(() => ball.ExcludedLayers = Layers.Mask("Floor") | 1));
        Assert.True(Lands(() => ball.ExcludedLayers = 0));
        Assert.True(Lands(() => Physics2D.IgnoreLayers(Layers.Get("Ball"), 0)));
        Assert.False(Lands(() => ball.Owner.Layer = Layers.Get("Ball")));
        Assert.True(Lands(Physics2D.RestoreDefaults));

        bool Lands(Action change)
        {
            change();
            (ball.Position, ball.Velocity) = (new Vector2(0, 2), default);
            world.Play(2);
            return ball.Position.Y > 0;
        }
    }

    private Listener Listen(SceneObject item) => item.Add<Listener>(listener => listener.Log = log);

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.02f, $"{actual} is not {expected}.");

    private sealed class Listener : Component
    {
        public List<string> Log { get; set; } = null!;

        public List<Contact2D> Hits { get; } = [];

        public Action? Reaction { get; set; }

        protected override void OnCollisionStarted(Contact2D contact)
        {
            Hits.Add(contact);
            Note("hit", contact.Other);
        }

        protected override void OnCollisionEnded(Contact2D contact) => Log.Add($"{Owner.Name} parted from {contact.Other.Owner.Name}");

        protected override void OnTriggerEntered(Collider2D other) => Note("entered", other);

        protected override void OnTriggerLeft(Collider2D other) => Log.Add($"{Owner.Name} left {other.Owner.Name}");

        private void Note(string what, Collider2D other)
        {
            Log.Add($"{Owner.Name} {what} {other.Owner.Name}");
            Reaction?.Invoke();
        }
    }
}
