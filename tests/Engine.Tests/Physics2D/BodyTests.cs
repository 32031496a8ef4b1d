/// <summary>
/// Runs 2D bodies in small scenes and checks where they end up and how fast they are: stacks,
/// bounces, forces, frozen axes and bodies that scripts move. Most scenes run through the test
/// world, which plays frames and the physics steps that fall into them; a few call the physics step
/// directly to check after each one. Frames and steps come at different rates, 60 and 50 a second,
/// and many tests check that this difference does not show. Nested components let a test act from
/// either kind of callback.
/// </summary>
public sealed class BodyTests
{
    private const float Step = Clock.DefaultPhysicsStep;

    private readonly TestWorld world = new();

    [Fact]
    public void ABodyThatIsLetGoAfterALongRestFalls()
    {
        // A kinematic body does not fall, so it has three seconds of rest in which it could go to
        // sleep. Changing its kind must wake it.
        var crate = Make.Body(Make.Box(Vector2.Zero, Vector2.One), BodyKind.Kinematic, gravity: 1);
        world.Play(3);
        crate.Kind = BodyKind.Dynamic;
        world.Play(1);
        // A free fall of one second covers about 4.9 units, so 3 leaves ample room.
        Assert.True(crate.Position.Y < -3, $"The crate hangs at {crate.Position}.");
    }

    [Fact]
    public void ATowerOfTenBoxesStandsAndSleeps()
    {
        // The floor's top lies at zero and box i is centred at i + 0.5, so the boxes start out
        // just touching and any movement comes from the solver.
        Make.Box(new Vector2(0, -0.5f), new Vector2(20, 1));
        var boxes = Enumerable.Range(0, 10).Select(i => Make.Body(Make.Box(new Vector2(0, i + 0.5f), Vector2.One), gravity: 1)).ToList();
        world.Play(60);
        for (var i = 0; i < boxes.Count; i++)
        {
            AssertNear(new Vector2(0, i + 0.5f), boxes[i].Position, 0.05f);
            Assert.False(boxes[i].Awake);
            // Compared exactly: a sleeping body has no remaining drift.
            Assert.Equal(Vector2.Zero, boxes[i].Velocity);
        }
    }

    [Fact]
    public void ATowerStandsWhoseUpperHalfWeighsTenTimesAsMuch()
    {
        Make.Box(new Vector2(0, -0.5f), new Vector2(20, 1));
        var boxes = Enumerable.Range(0, 10).Select(i => Make.Body(Make.Box(new Vector2(0, i + 0.5f), Vector2.One), gravity: 1)).ToList();
        // Heavy on light is hard for a solver that works contact by contact, as the lower contacts
        // have to carry far more than their own boxes suggest.
        foreach (var heavy in boxes[5..]) heavy.Mass = 10;
        world.Play(60);
        // The top box is enough, since sinking or leaning anywhere below adds up in it.
        AssertNear(new Vector2(0, 9.5f), boxes[^1].Position, 0.1f);
    }

    [Fact]
    public void InShortStepsAHeavyBoxStandsOnLightOnes()
    {
        // A hundred times the weight on top is asked for only with steps a quarter as long. The
        // step must be set before the world plays.
        Clock.PhysicsStep = Clock.DefaultPhysicsStep / 4;
        Make.Box(new Vector2(0, -0.5f), new Vector2(20, 1));
        var boxes = Enumerable.Range(0, 6).Select(i => Make.Body(Make.Box(new Vector2(0, i + 0.5f), Vector2.One), gravity: 1)).ToList();
        boxes[^1].Mass = 100;
        world.Play(60);
        AssertNear(new Vector2(0, 5.5f), boxes[^1].Position, 0.05f);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(0.1f)]
    public void AFastBallStaysInItsBoxAndKeepsItsSpeed(float radius)
    {
        var smooth = new Material2D(friction: 0, bounce: 1);
        Make.Room(10, 18, smooth);
        var ball = Make.Body(Make.Circle(Vector2.Zero, radius));
        ball.Material = smooth;
        // At 60 units a second the ball moves 1.2 in a step, six times the width of the smaller
        // ball, so it would jump through a wall if only its end position were tested.
        ball.Velocity = Rotations.Direction(37) * 60;
        for (var minute = 0; minute < 10; minute++)
        {
            world.Play(60);
            // The walls stand at 5 and 9, so the ball's centre may go at most 0.1 beyond the place
            // where it touches.
            Assert.True(MathF.Abs(ball.Position.X) < 5.1f - radius && MathF.Abs(ball.Position.Y) < 9.1f - radius, $"The ball got out to {ball.Position}.");
            Assert.InRange(ball.Velocity.Length(), 59.9f, 60.1f);
        }
    }

    [Fact]
    public void ATemplateMaySendABodyOff()
    {
        // The impulse is given while the template is set up, so it has to survive until the copy
        // is simulated: 10 / 2 = 5 units a second, and so 5 units after one.
        var shot = new Template("shot", item => item.Add<Body2D>(body =>
        {
            (body.GravityScale, body.Mass) = (0, 2);
            body.AddForce(new Vector2(10, 0), ForceKind.Impulse);
        })).Instantiate().Get<Body2D>()!;
        world.Play(1);
        Assert.Equal(5, shot.Position.X, 0.1f);
    }

    [Fact]
    public void AForceLastsAMomentAndAnImpulseActsAtOnce()
    {
        var body = Make.Body(Make.Box(Vector2.Zero, Vector2.One));
        body.Mass = 2;
        body.AddForce(new Vector2(100, 0));
        world.Play(0.5f);
        // A force given once acts for one frame: 100 / 60 / 2 = 0.83, however long the world plays
        // on.
        Assert.Equal(100 * Clock.FrameLength / 2, body.Velocity.X, 4);

        body.AddForceAt(new Vector2(0, 2), body.Position + new Vector2(0.5f, 0), ForceKind.Impulse);
        // No step has run since the impulse, so velocities must change within the call.
        Assert.Equal(1, body.Velocity.Y, 4);
        var inertia = body.Mass / 6;
        // A unit square has the inertia mass / 6 = 1/3. An impulse of 2 at an arm of 0.5 turns it
        // by 1 / (1/3) = 3 radians, about 172 degrees, a second.
        Assert.Equal(180 / MathF.PI * 2 * 0.5f / inertia, body.AngularVelocity, 0);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AHeldForcePushesAlikeFromFramesAndFromSteps(bool fromFrames)
    {
        var body = Make.Body(Make.Circle(Vector2.Zero));
        var ball = new SceneObject("ball").Add<Body3D>(ball => ball.UseGravity = false);
        new SceneObject("hand").Add<Hand>(hand =>
        {
            hand.WorksInFrames = fromFrames;
            hand.Work = () =>
            {
                body.AddForce(new Vector2(3, 0));
                ball.AddForce(new Vector3(3, 0, 0));
            };
        });
        world.Play(2);
        // 3 units of force for two seconds on a mass of one. If each call from a frame counted for
        // a whole step, 120 calls of 0.02 seconds would give 7.2.
        Assert.Equal(6, body.Velocity.X, 0.1f);
        Assert.Equal(6, ball.Velocity.X, 0.1f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatIsMovedInFramesPushesAtAnEvenSpeed(bool hasBody)
    {
        var wall = Make.Box(new Vector2(-3, 0), Vector2.One);
        // Without a body the wall is a bare collider that is moved through its transform, and it
        // must push just as evenly.
        var body = hasBody ? Make.Body(wall, BodyKind.Kinematic) : null;
        var puck = Make.Body(Make.Circle(new Vector2(-1.5f, 0)));
        new SceneObject("hand").Add<Hand>(hand =>
        {
            hand.WorksInFrames = true;
            hand.Work = () => wall.Transform.Position2D += new Vector2(3 * Clock.Delta, 0);
        });
        world.Play(1);
        for (var i = 0; i < 60; i++)
        {
            world.PlayFrames(1);
            // The wall moves 0.05 a frame. A step that sees one frame's movement would take it for
            // 2.5 units a second and one that sees two for 5, so the speed has to be evened out
            // over steps.
            Assert.InRange(puck.Velocity.X, 2.9f, 3.1f);
            if (body is not null) Assert.Equal(3, body.Velocity.X, 0.01f);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALegThatScriptsSwingOnItsBodyKicksTheBall(bool inFrames)
    {
        var player = Make.Body(Make.Box(new Vector2(0, 2), Vector2.One));
        (player.Mass, player.FreezeRotation) = (50, true);
        // The leg has a collider but no body of its own, so it belongs to the player's. The offset
        // hangs it below its pivot, which makes turning the object swing the foot.
        var leg = new SceneObject("leg", player.Owner);
        leg.Add<BoxCollider2D>(box => (box.Size, box.Offset) = (new Vector2(0.3f, 2), new Vector2(0, -1)));
        var ball = Make.Body(Make.Circle(new Vector2(1, 0.2f), 0.3f));
        new SceneObject("hand").Add<Hand>(hand =>
        {
            hand.WorksInFrames = inFrames;
            hand.Work = () => leg.Transform.LocalAngle = MathF.Min(60, leg.Transform.LocalAngle + 300 * Clock.Delta);
        });
        world.Play(0.5f);
        // Its foot moves at two units times 300 degrees a second.
        Assert.InRange(ball.Velocity.Length(), 7, 12);
        Assert.True(player.Velocity.X < 0, $"The player does not feel the kick: {player.Velocity}.");
    }

    [Fact]
    public void AWindPushesABodyOnceHoweverManyCollidersItHas()
    {
        Make.Box(Vector2.Zero, new Vector2(20, 20), trigger: true).Owner.Add<ForceArea2D>(wind => wind.Force = new Vector2(2, 0));
        var body = Make.Body(Make.Circle(Vector2.Zero));
        body.Owner.Add<CircleCollider2D>(second => second.Offset = new Vector2(0, 1));
        body.Owner.Add<CircleCollider2D>(third => third.Offset = new Vector2(0, -1));
        world.Play(1);
        // Pushed once for each of its three colliders, the body would reach 6.
        Assert.Equal(2, body.Velocity.X, 0.1f);
    }

    [Theory]
    [InlineData(1, -9.81f)]
    [InlineData(0, 0)]
    [InlineData(-0.5f, 4.9f)]
    public void GravityScaleSaysHowItFalls(float scale, float speedAfterOneSecond)
    {
        var body = Make.Body(Make.Circle(Vector2.Zero), gravity: scale);
        world.Play(1);
        // The tolerance is about what gravity adds in one step, 9.81 * 0.02.
        Assert.Equal(speedAfterOneSecond, body.Velocity.Y, 0.2f);
    }

    [Fact]
    public void AFrozenAxisHoldsAgainstEverything()
    {
        var slider = Make.Body(Make.Box(Vector2.Zero, Vector2.One));
        slider.FreezeX = slider.FreezeRotation = true;
        // The speed along the frozen axis must have no effect, while the other axis goes on moving
        // freely.
        slider.Velocity = new Vector2(5, 1);
        var hammer = Make.Body(Make.Box(new Vector2(-5, 0), Vector2.One));
        (hammer.Mass, hammer.FreezeRotation, hammer.Material) = (50, true, new Material2D(0, 0.5f));
        hammer.Velocity = new Vector2(20, 0);
        world.Play(1);
        Assert.Equal(0, slider.Position.X, 4);
        Assert.Equal(1, slider.Position.Y, 0.1f);
        // To bounce back this fast from a body of far less mass, the hammer must meet the frozen
        // axis as if it were immovable.
        Assert.True(hammer.Velocity.X < -5, $"The hammer goes on at {hammer.Velocity}.");

        slider.FreezeX = false;
        slider.AddForce(new Vector2(3, 0), ForceKind.Impulse);
        world.Play(1);
        // Once freed, the axis takes up the impulse of 3, but none of the earlier speed or of the
        // blow comes back.
        Assert.Equal(3, slider.Position.X, 0.1f);

        slider.FreezeX = slider.FreezeY = slider.FreezeRotation = true;
        var place = slider.Position;
        slider.AddForce(new Vector2(500, 500));
        world.Play(1);
        Assert.Equal(place, slider.Position);
    }

    [Fact]
    public void WhatScriptsMovePushesOthers()
    {
        var paddle = Make.Body(Make.Circle(new Vector2(-3, 0)), BodyKind.Kinematic);
        var puck = Make.Body(Make.Circle(Vector2.Zero));
        for (var i = 1; i <= 50; i++)
        {
            // Each step gets a target 0.1 further on, which at 0.02 seconds a step is a speed of
            // 5. After 50 steps the paddle has gone from -3 to 2.
            paddle.MovePosition(new Vector2(-3 + i * 0.1f, 0));
            Physics2D.Step(Step);
        }

        AssertNear(new Vector2(2, 0), paddle.Position, 1e-4f);
        Assert.Equal(5, paddle.Velocity.X, 2);
        // Both circles have a radius of 0.5, so a puck that is pushed and not passed through is at
        // least one unit ahead, less a little overlap.
        Assert.True(puck.Position.X > 2.95f && puck.Velocity.X > 4.9f, $"The puck is at {puck.Position}, {puck.Velocity}.");
    }

    [Fact]
    public void WithStepsInFramesWhatFollowsAFingerIsDrawnWhereItIs()
    {
        Clock.StepsWithFrames = true;
        var finger = Vector2.Zero;
        var paddle = Make.Body(Make.Circle(finger), BodyKind.Kinematic);
        // The paddle reads the finger in a step and the finger moves in a frame. They agree at the
        // end of each frame only if the step runs after that movement and the paddle is drawn
        // without lag.
        paddle.Owner.Add<Hand>(hand => hand.Work = () => paddle.MovePosition(finger));
        new SceneObject("finger").Add<Hand>(hand => (hand.WorksInFrames, hand.Work) = (true, () => finger.X += 0.1f));
        // The finger moves by a fixed amount a frame, so slowed time must not make the paddle fall
        // behind.
        foreach (var pace in new[] { 1, 0.3f })
        {
            Clock.TimeScale = pace;
            for (var frame = 0; frame < 30; frame++)
            {
                world.PlayFrames(1);
                AssertNear(finger, paddle.Transform.Position2D, 1e-4f);
            }
        }
    }

    [Fact]
    public void AFastPaddleNeitherSwallowsNorPassesThePuck()
    {
        var smooth = new Material2D(0, 1);
        Make.Room(10, 18, smooth);
        var paddle = Make.Body(Make.Circle(new Vector2(0, -6), 0.8f), BodyKind.Kinematic);
        var puck = Make.Body(Make.Circle(Vector2.Zero, 0.4f));
        puck.Material = smooth;
        var random = new Random(5);
        for (var i = 0; i < 20000; i++)
        {
            // A new target can be almost 18 units away. At the edge the paddle leaves 0.2 to the
            // wall, too little for a puck 0.8 wide, which must then be pushed aside instead of
            // through the wall. The fixed seed repeats the same moves in each run.
            if (i % 7 == 0) paddle.MovePosition(new Vector2(random.NextSingle() * 8 - 4, random.NextSingle() * 16 - 8));
            Physics2D.Step(Step);
            Assert.True(MathF.Abs(puck.Position.X) < 5 && MathF.Abs(puck.Position.Y) < 9, $"The puck got out to {puck.Position} in step {i}.");
            // Checked just before the next move, when six further steps have had time to part
            // them. They touch at 1.2, so an overlap of up to 0.2 is let pass.
            if (i % 7 == 6) Assert.True(Vector2.Distance(puck.Position, paddle.Position) > 1, $"The puck is in the paddle in step {i}.");
        }
    }

    [Fact]
    public void WritingTheTransformMovesTheBody()
    {
        var turntable = new SceneObject("turntable");
        var knife = Make.Body(Make.Box(new Vector2(2, 0), new Vector2(1, 0.2f)));
        knife.Velocity = new Vector2(0, 3);
        world.Play(0.5f);
        knife.Transform.Position2D = new Vector2(5, 0);
        knife.Transform.LocalScale = new Vector3(2, 2, 1);
        // Read before any step: the body and its collider's bounds must follow the transform at
        // once.
        Assert.Equal(new Vector2(5, 0), knife.Position);
        Assert.Equal(2, knife.Get<Collider2D>()!.Bounds.Width, 0.01f);
        world.Play(1);
        // Being moved does not cost the body its speed, so it rises 3 in a second from its new
        // place.
        Assert.Equal(3, knife.Position.Y, 0.1f);

        (knife.Kind, knife.Velocity) = (BodyKind.Kinematic, default);
        knife.Transform.Position2D = new Vector2(5, 0);
        knife.Transform.SetParent(turntable.Transform);
        // Turning the parent by 90 degrees carries the point (5, 0) to (0, 5), and the body must
        // follow although its own transform was not written.
        turntable.Transform.Angle = 90;
        world.Play(0.1f);
        AssertNear(new Vector2(0, 5), knife.Position, 0.001f);
        Assert.Equal(90, knife.Angle, 2);
        AssertNear(new Vector2(0, 5), knife.Get<Collider2D>()!.Bounds.Center, 0.001f);
    }

    [Fact]
    public void MotionIsSmoothInFramesAndExactInSteps()
    {
        var body = Make.Body(Make.Circle(Vector2.Zero));
        body.Velocity = new Vector2(6, 0);
        var watcher = body.Owner.Add<StepWatcher>();
        world.PlayFrames(10);
        for (var i = 0; i < 60; i++)
        {
            var before = body.Transform.Position.X;
            world.PlayFrames(1);
            // 6 units a second at 60 frames is 0.1 in each frame, even in those that contain no
            // step.
            Assert.Equal(0.1f, body.Transform.Position.X - before, 3);
            // The drawn place may trail the simulated one by up to one step, 0.12 units, as it is
            // blended between steps.
            Assert.InRange(body.Position.X - body.Transform.Position.X, 0, 6 * Step + 1e-4f);
        }

        // Inside a step the transform shows the exact place and not the blended one: 0, 0.12, 0.24
        // and so on.
        Assert.All(watcher.Seen, (x, i) => Assert.Equal(i * 6 * Step, x, 3));
        body.Transform.Position2D = new Vector2(-5, body.Transform.Position.Y);
        Assert.Equal(-5, body.Position.X);
        world.PlayFrames(1);
        // After a jump the drawing must not glide over from the old place.
        Assert.InRange(body.Transform.Position.X, -5, -4.8f);
    }

    [Theory]
    [InlineData(1, 0.5f, false)]
    [InlineData(1, 2, true)]
    [InlineData(0.0001f, 0.001f, true)]
    [InlineData(0.0001f, 2, true)]
    public void OnlyHitsAboveTheThresholdBounce(float threshold, float speed, bool bounces)
    {
        Physics2D.BounceThreshold = threshold;
        Make.Box(new Vector2(1, 0), Vector2.One).Material = new Material2D(0, 1);
        // The ball touches the box when its centre is at zero. Starting a tenth of a second's
        // travel before that makes each speed hit at the same time.
        var ball = Make.Body(Make.Circle(new Vector2(0 - speed * 0.1f, 0)));
        ball.Velocity = new Vector2(speed, 0);
        world.Play(1);
        Assert.Equal(bounces ? -speed : 0, ball.Velocity.X, speed * 0.01f);
    }

    [Fact]
    public void TheSameStartGivesTheSameEnd()
    {
        Assert.Equal(Jostle(), Jostle());

        List<Vector2> Jostle()
        {
            // Both runs begin from a reset engine, so nothing left over from the first can sway
            // the second.
            EngineLoop.Reset();
            Make.Room(8, 8);
            var bodies = new List<Body2D>();
            for (var i = 0; i < 40; i++)
            {
                // Whole-number division lays the bodies out in rows of seven, with x from -3 to 3
                // and y from -3 to 2.
                var place = new Vector2(i % 7 - 3, i / 7 - 3);
                bodies.Add(Make.Body(i % 2 == 0 ? Make.Circle(place, 0.4f) : Make.Box(place, new Vector2(0.7f, 0.7f)), gravity: 1));
                bodies[i].Velocity = Rotations.Direction(i * 50) * 10;
            }

            world.Play(10);
            // The positions are compared exactly, so even a different order of contacts that
            // shifts the rounding would be noticed.
            return bodies.ConvertAll(body => body.Position);
        }
    }

    private static void AssertNear(Vector2 expected, Vector2 actual, float tolerance) =>
        Assert.True(Vector2.Distance(expected, actual) <= tolerance, $"{actual} is not {expected}.");

    /// <summary>
    /// Runs a test's action either once a frame or once a physics step. The action must be set
    /// while the component is being added, since the callbacks call it without a check for null.
    /// </summary>
    private sealed class Hand : Component
    {
        public bool WorksInFrames { get; set; }

        public Action Work { get; set; } = null!;

        protected override void OnFrame()
        {
            if (WorksInFrames) Work();
        }

        protected override void OnPhysicsStep()
        {
            if (!WorksInFrames) Work();
        }
    }

    private sealed class StepWatcher : Component
    {
        /// <summary>
        /// One place for each step, in order, so that the index tells how many steps came before.
        /// </summary>
        public List<float> Seen { get; } = [];

        protected override void OnPhysicsStep() => Seen.Add(Transform.Position.X);
    }
}
