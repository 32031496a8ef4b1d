/// <summary>
/// Plays small 3D scenes for a given time and then reads positions, rotations, velocities and
/// reported contacts. The helpers at the end build the scenes: a floor whose top lies at height 0,
/// ten pins, a rolling ball and a dropped ball. A dropped ball carries a Reports component, which
/// turns collision and trigger callbacks into lines of text and can hand a contact to the test.
/// Scenes are set up first and then played, as the checks depend on what happened during the played
/// time.
/// </summary>
public sealed class Physics3DTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void PinsStandForAMinuteAndFallWhenABallHitsThem()
    {
        AddFloor();
        var pins = SetPins();
        world.Play(60);
        // Up.Y is the cosine of the lean, so 0.999 allows about 2.6 degrees.
        Assert.All(pins, pin => Assert.True(pin.Transform.Up.Y > 0.999f, $"{pin.Name} leans: {pin.Transform.Up}"));

        RollBall();
        world.Play(4);
        // Below 0.96 a pin leans more than about 16 degrees. The range leaves room for a throw
        // that is no strike.
        Assert.InRange(pins.Count(pin => pin.Transform.Up.Y < 0.96f), 6, 10);
    }

    [Theory]
    [InlineData(0.4f, true)]
    [InlineData(0.7f, false)]
    public void OnlyASmallBallFallsThroughARing(float ball, bool falls)
    {
        new SceneObject("ring").Add<RingCollider3D>();
        var item = new SceneObject("ball");
        item.Transform.Position = new Vector3(0, 2, 0);
        item.Add<SphereCollider3D>(sphere => sphere.Radius = ball);
        item.Add<Body3D>();
        world.Play(1);
        // Falling freely from 2 for one second covers about 4.9 units and ends near -2.9; a ball
        // held by the ring stays well above -1.
        Assert.Equal(falls, item.Transform.Position.Y < -1);
    }

    [Fact]
    public void TheSameThrowEndsTheSame()
    {
        Vector3[] Throw()
        {
            // The reset clears away the first throw's scene. Without it the second throw would run
            // among the old pins and ball.
            EngineLoop.Reset();
            AddFloor();
            var pins = SetPins();
            RollBall();
            world.Play(4);
            return [.. pins.Select(pin => pin.Transform.Position)];
        }

        // The positions are compared without a tolerance, so the smallest difference in the order
        // or rounding of the simulation's sums fails the test.
        Assert.Equal(Throw(), Throw());
    }

    [Fact]
    public void ThrownDiceComeToRestOnAFaceWithinThreeSeconds()
    {
        AddFloor();
        // The fixed seed gives the same twelve throws in each run, so a failure can be repeated.
        var random = new Random(1);
        for (var throws = 0; throws < 12; throws++)
        {
            var die = new SceneObject("die");
            die.Transform.Position = new Vector3(0, 1, 0);
            die.Transform.Rotation = Rotations.FromAngles(random.Next(360), random.Next(360), random.Next(360));
            die.Add<BoxCollider3D>(box => box.Size = new Vector3(0.3f));
            var body = die.Add<Body3D>(body =>
            {
                body.Velocity = new Vector3(2, 0, 1);
                body.AngularVelocity = new Vector3(random.Next(20), random.Next(20), random.Next(20));
            });
            world.Play(3);
            Assert.False(body.Awake);
            // A sleeping body must have exactly no speed left, not merely little.
            Assert.Equal((Vector3.Zero, Vector3.Zero), (body.Velocity, body.AngularVelocity));
            // The world's up direction is turned into the die's own axes. On a flat face it lies
            // along one of them: a die on its side gives, say, (-1, 0, 0), the absolute value
            // makes that (1, 0, 0), and the largest part is 1. On an edge the largest part would
            // be about 0.71.
            var up = Vector3.Abs(Vector3.Transform(Vector3.UnitY, Quaternion.Inverse(die.Transform.Rotation)));
            Assert.InRange(MathF.Max(up.X, MathF.Max(up.Y, up.Z)), 0.999f, 1.001f);
            // The die has to go before the next throw, which starts at the same place and could
            // land on it.
            die.Destroy();
        }
    }

    [Fact]
    public void ATriggerTellsBothSidesOnceOnTheWayInAndOnceOnTheWayOut()
    {
        var net = new SceneObject("net");
        net.Add<BoxCollider3D>(box => box.IsTrigger = true);
        var netReports = net.Add<Reports>();
        var ball = DropBall(new Vector3(0, 3, 0));
        world.Play(2);
        // Comparing the whole list also rules out repeated reports while the ball is inside.
        Assert.Equal(["entered ball", "left ball"], netReports.Lines);
        Assert.Equal(["entered net", "left net"], ball.Get<Reports>()!.Lines);
        // The ball has to be below the net, which shows that a trigger reports without holding
        // anything up.
        Assert.True(ball.Transform.Position.Y < -1);
    }

    [Fact]
    public void WhatMovesAboutInATriggerNeverLeavesIt()
    {
        var ball = new SceneObject("ball");
        ball.Add<SphereCollider3D>(sphere => sphere.Radius = 0.78f);
        ball.Add<Body3D>(body => body.UseGravity = false);
        var room = new SceneObject("room");
        room.Add<SphereCollider3D>(sphere =>
        {
            sphere.IsTrigger = true;
            sphere.Radius = 2.17f;
        });
        var reports = room.Add<Reports>();
        for (var turn = 0; turn < 600; turn++)
        {
            // The ball leaps about on a widening spiral: its distance from the centre grows from 0
            // to just under 2, while the direction changes by 47 degrees a turn. The two spheres
            // touch up to a distance of 0.78 + 2.17 = 2.95, so they overlap throughout and no leap
            // may count as leaving and entering again.
            ball.Transform.Position = Vector3.Transform(new Vector3(turn / 300f, 0, 0), Rotations.FromAngles(0, 47 * turn, 0));
            world.Play(0.02f);
        }

        Assert.Equal(["entered ball"], reports.Lines);
    }

    [Fact]
    public void EveryContactOfAStepArrivesThoughTheFirstOneMovesTheBallAway()
    {
        foreach (var side in (float[])[-1, 1])
        {
            var half = new SceneObject(side < 0 ? "left" : "right");
            // The boxes are 4 wide and centred at -2 and 2, so they meet at x = 0 with their tops
            // at height 0.
            half.Transform.Position = new Vector3(side * 2, -0.5f, 0);
            half.Add<BoxCollider3D>(box => box.Size = new Vector3(4, 1, 4));
        }

        var ball = new SceneObject("plank");
        ball.Transform.Position = new Vector3(0, 1, 0);
        ball.Add<BoxCollider3D>(box => box.Size = new Vector3(2, 0.2f, 1));
        ball.Add<Body3D>();
        // The plank lies across the seam and meets both boxes in one step. The first callback
        // lifts it to 50, and the second contact must still be reported.
        var reports = ball.Add<Reports>(reports => reports.Touched = () => ball.Transform.Position = new Vector3(0, 50, 0));
        world.Play(1);
        // Sorted, since either box may be reported first.
        Assert.Equal(["hit left", "hit right"], reports.Lines.Where(line => line.StartsWith("hit")).Order());
        // Less than a second of falling takes under 5 units off the 50, so the position set in the
        // callback must have lasted.
        Assert.InRange(ball.Transform.Position.Y, 40, 50);
    }

    [Fact]
    public void AContactSaysWhereAndHowFast()
    {
        AddFloor();
        Contact3D? first = null;
        var ball = DropBall(new Vector3(1, 5, 2));
        // Later bounces are ignored, because they would be slower than the first hit.
        ball.Get<Reports>()!.Contact = contact => first ??= contact;
        world.Play(2);
        var contact = Assert.NotNull(first);
        Assert.True(Vector3.Distance(contact.Point, new Vector3(1, 0, 2)) < 0.02f);
        Assert.True(Vector3.Distance(contact.Normal, Vector3.UnitY) < 0.001f);
        // The centre falls from 5 to 0.5, which gives sqrt(2 * 9.81 * 4.5), about 9.4. The value
        // is positive although the ball moves down, so it is the floor's velocity as seen from the
        // ball.
        Assert.InRange(contact.RelativeVelocity.Y, 9, 9.6f);
    }

    [Fact]
    public void ABodyThatTurnsKinematicStaysWhereScriptsPutItAndFallsAfterwards()
    {
        AddFloor();
        var ball = DropBall(new Vector3(0, 5, 0));
        var body = ball.Get<Body3D>()!;
        world.Play(0.5f);
        body.Velocity = Vector3.Zero;
        body.IsKinematic = true;
        ball.Transform.Position = new Vector3(0, 3, 0);
        world.Play(1);
        // Exact equality: neither gravity nor what was left of the fall may shift a kinematic
        // body.
        Assert.Equal(new Vector3(0, 3, 0), ball.Transform.Position);

        body.IsKinematic = false;
        world.Play(2);
        // At rest the centre is one radius, 0.5, above the floor. The small range allows for a
        // slight sinking in.
        Assert.InRange(ball.Transform.Position.Y, 0.48f, 0.51f);
    }

    [Fact]
    public void ForcesActByMassAndAccelerationsWithoutIt()
    {
        // Gives a fresh body of mass 4 one push and lets it move for 0.1 seconds without gravity,
        // so that its velocity comes from the push alone.
        Body3D Push(Action<Body3D> push)
        {
            var body = new SceneObject("body").Add<Body3D>(body =>
            {
                body.Mass = 4;
                body.UseGravity = false;
            });
            push(body);
            world.Play(0.1f);
            return body;
        }

        // An impulse changes the velocity at once by 8 / 4 = 2.
        Assert.Equal(2, Push(body => body.AddForce(new Vector3(8, 0, 0), ForceKind.Impulse)).Velocity.X, 0.001f);
        // A force acts for a single step of 1/60 second, though several are played: 8 / 4 / 60 is
        // about 0.033. The acceleration below leaves out the mass and gives 8 / 60, about 0.133.
        Assert.Equal(8 / 4f / 60, Push(body => body.AddForce(new Vector3(8, 0, 0))).Velocity.X, 0.001f);
        Assert.Equal(8 / 60f, Push(body => body.Accelerate(new Vector3(8, 0, 0))).Velocity.X, 0.001f);
    }

    [Fact]
    public void ABodyThatMayNotTurnSlidesAndOthersRoll()
    {
        AddFloor();
        var (sliding, rolling) = (DropBall(new Vector3(0, 0.5f, 0)), DropBall(new Vector3(3, 0.5f, 0)));
        sliding.Get<Body3D>()!.FreezeRotation = true;
        foreach (var ball in new[] { sliding, rolling }) ball.Get<Body3D>()!.Velocity = new Vector3(0, 0, 4);
        world.Play(1);
        Assert.Equal(Quaternion.Identity, sliding.Transform.Rotation);
        Assert.True(rolling.Transform.Up.Y < 0.9f);
        // Friction keeps braking the sliding ball, whereas the other one loses little more once it
        // rolls.
        Assert.True(sliding.Transform.Position.Z < rolling.Transform.Position.Z);
    }

    [Fact]
    public void ChildCollidersMakeOneBodyThatBalancesOnItsCentreOfMass()
    {
        AddFloor();
        var hammer = new SceneObject("hammer");
        hammer.Transform.Position = new Vector3(0, 0.1f, 0);
        foreach (var (x, size) in new[] { (0f, 0.2f), (2f, 1f) })
        {
            var part = new SceneObject("part", hammer);
            // Raising a part by half its size puts the undersides of both cubes at the hammer's
            // own height.
            part.Transform.LocalPosition = new Vector3(x, size / 2, 0);
            part.Transform.LocalScale = new Vector3(size);
            part.Add<BoxCollider3D>();
        }

        var body = hammer.Add<Body3D>();
        // The cubes weigh as their volumes, 0.008 and 1, so x is 2 * 1 / 1.008 = 1.984 and y is
        // (0.008 * 0.1 + 1 * 0.5) / 1.008 = 0.497. The point is relative to the hammer, not to the
        // world.
        Assert.True(Vector3.Distance(body.CenterOfMass, new Vector3(1.984f, 0.497f, 0)) < 0.001f);
        world.Play(2);
        // The centre of mass lies above the big cube. A body balanced about its object's origin
        // would tip over instead.
        Assert.True(hammer.Transform.Up.Y > 0.999f);
        // The ray meets the big cube's collider, which belongs to a child, yet has to name the
        // body on the parent.
        Assert.Same(body, Physics3D.Raycast(new Ray(new Vector3(2, 5, 0), -Vector3.UnitY))?.Collider.Body);
    }

    [Fact]
    public void RaysFindTheNearestFirstAndHeedTheMask()
    {
        // Created out of order, so that the sorted hits below can't come from the order of
        // creation.
        var boxes = ((int[])[6, 2, 4]).ToDictionary(z => z, z =>
        {
            var box = new SceneObject($"box {z}") { Layer = z == 2 ? Layers.Get("Glass") : Layers.Default };
            box.Transform.Position = new Vector3(0, 0, z);
            box.Add<BoxCollider3D>();
            return box;
        });

        var ray = new Ray(Vector3.Zero, Vector3.UnitZ);
        // The boxes have sides of 1, so their near faces lie half a unit before their centres.
        Assert.Equal([1.5f, 3.5f, 5.5f], Physics3D.RaycastAll(ray).Select(hit => hit.Distance));
        Assert.Equal("box 4", Physics3D.Raycast(ray, mask: ~Layers.Mask("Glass"))?.Object.Name);
        Assert.Null(Physics3D.Raycast(ray, distance: 1));

        // No frame is played after the move: a ray must see a changed transform at once.
        boxes[2].Transform.Position = new Vector3(5, 0, 0);
        Assert.Equal("box 4", Physics3D.Raycast(ray)?.Object.Name);
    }

    private static SceneObject DropBall(Vector3 position)
    {
        var ball = new SceneObject("ball");
        ball.Transform.Position = position;
        ball.Add<SphereCollider3D>();
        ball.Add<Body3D>();
        ball.Add<Reports>();
        return ball;
    }

    private static void AddFloor() => new SceneObject("floor").Add<BoxCollider3D>(floor =>
    {
        floor.Size = new Vector3(20, 1, 20);
        // The object stays at the origin and the box is lowered by half its height, which puts the
        // top at height 0.
        floor.Offset = new Vector3(0, -0.5f, 0);
    });

    /// <summary>Ten pins of the usual measures, the first one at the origin.</summary>
    private static List<SceneObject> SetPins()
    {
        (float Height, float Radius)[] profile =
            [(0, 0.0258f), (0.019f, 0.0358f), (0.057f, 0.05f), (0.114f, 0.06f), (0.149f, 0.058f), (0.2f, 0.042f), (0.254f, 0.023f), (0.3f, 0.025f), (0.343f, 0.0323f), (0.365f, 0.026f), (0.381f, 0.008f)];
        // Each ring of the profile becomes twelve points, 30 degrees apart. For the ring at height
        // 0.114 with radius 0.06, i = 3 gives about (0, 0.114, 0.06).
        var points = profile.SelectMany(ring => Enumerable.Range(0, 12).Select(i =>
            new Vector3(ring.Radius * MathF.Cos(i * MathF.Tau / 12), ring.Height, ring.Radius * MathF.Sin(i * MathF.Tau / 12)))).ToList();
        var pins = new List<SceneObject>();
        for (var row = 0; row < 4; row++)
        {
            for (var i = 0; i <= row; i++)
            {
                var pin = new SceneObject($"pin {pins.Count}");
                // Row r holds r + 1 pins centred on x = 0. The last row has x = -0.4575, -0.1525,
                // 0.1525 and 0.4575 at z = 0.792.
                pin.Transform.Position = new Vector3((i - row / 2f) * 0.305f, 0, row * 0.264f);
                pin.Add<HullCollider3D>(hull => hull.Points = points);
                pin.Add<Body3D>(body =>
                {
                    body.Mass = 1.5f;
                    body.SleepThreshold = 0;
                });
                pins.Add(pin);
            }
        }

        return pins;
    }

    private static Body3D RollBall()
    {
        var ball = new SceneObject("ball");
        // The height equals the radius, so the ball starts on the floor. Slightly off the middle,
        // it needs about half a second for the 4 units to the first pin.
        ball.Transform.Position = new Vector3(0.03f, 0.11f, -4);
        ball.Add<SphereCollider3D>(sphere => sphere.Radius = 0.11f);
        return ball.Add<Body3D>(body =>
        {
            body.Mass = 6;
            body.Velocity = new Vector3(0, 0, 8);
        });
    }

    /// <summary>
    /// Keeps the callbacks of its object in the order in which they arrive.
    /// </summary>
    private sealed class Reports : Component
    {
        public List<string> Lines { get; } = [];

        public Action? Touched { get; set; }

        public Action<Contact3D>? Contact { get; set; }

        protected override void OnCollisionStarted(Contact3D contact)
        {
            Lines.Add($"hit {contact.Object.Name}");
            // Contact comes before Touched, since Touched may move the object while the contact is
            // still of interest.
            Contact?.Invoke(contact);
            Touched?.Invoke();
        }

        protected override void OnTriggerEntered(Collider3D other) => Lines.Add($"entered {other.Owner.Name}");

        protected override void OnTriggerLeft(Collider3D other) => Lines.Add($"left {other.Owner.Name}");
    }
}
