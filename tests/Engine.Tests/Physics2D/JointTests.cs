public sealed class JointTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void AHingeMotorTurnsToItsLimitAndBack()
    {
        var flipper = Make.Body(Make.Box(Vector2.Zero, new Vector2(2, 0.3f)), gravity: 1);
        var hinge = flipper.Owner.Add<HingeJoint2D>(joint =>
        {
            joint.Anchor = new Vector2(-1, 0);
            joint.Limits = (-30, 30);
            (joint.MotorSpeed, joint.MaxMotorTorque) = (600, 1000);
        });
        world.Play(0.025f);
        Assert.InRange(flipper.AngularVelocity, 500, 600);
        world.Play(0.5f);
        Assert.Equal(30, flipper.Angle, 2.1f);
        AssertNear(new Vector2(-1, 0), flipper.Transform.ToWorld(new Vector3(-1, 0, 0)));
        hinge.MotorSpeed = -600;
        world.Play(0.5f);
        Assert.Equal(330, flipper.Angle, 2.1f);

        hinge.Enabled = false;
        world.Play(1);
        Assert.True(flipper.Position.Y < -3, $"The flipper hangs at {flipper.Position}.");
    }

    [Fact]
    public void ACarStandsOnItsWheelsAndDrives()
    {
        Make.Box(new Vector2(0, -0.5f), new Vector2(100, 1));
        var car = Make.Body(Make.Box(new Vector2(0, 1.2f), new Vector2(3, 0.6f)), gravity: 1);
        car.Mass = 3;
        var wheels = new[] { -1, 1 }.Select(x => Make.Body(Make.Circle(new Vector2(x, 0.5f)), gravity: 1)).ToList();
        wheels.ForEach(wheel => wheel.Owner.Add<WheelJoint2D>(joint => joint.ConnectedBody = car));
        world.Play(2);
        Assert.Equal(1.2f, car.Position.Y, 0.1f);
        for (var i = 0; i < 100; i++)
        {
            wheels.ForEach(wheel => wheel.AddTorque(-2));
            Physics2D.Step(Clock.DefaultPhysicsStep);
        }

        Assert.True(car.Position.X > 2, $"The car came only to {car.Position}.");
        Assert.Equal(car.Position.X + 1, wheels[1].Position.X, 0.1f);
    }

    [Fact]
    public void RopesRodsAndSpringsHold()
    {
        var hook = Make.Body(Make.Circle(Vector2.Zero), BodyKind.Static);
        var rope = Hang<DistanceJoint2D>(new Vector2(1, 0), joint => (joint.Distance, joint.MaxDistanceOnly) = (2, true));
        var rod = Hang<DistanceJoint2D>(new Vector2(-3, 0));
        var spring = Hang<SpringJoint2D>(new Vector2(0, -4), joint => (joint.Frequency, joint.Damping) = (2, 0.5f));
        world.Play(20);
        Assert.Equal(2, rope.Position.Length(), 0.05f);
        Assert.Equal(3, rod.Position.Length(), 0.05f);
        var stretch = 9.81f / MathF.Pow(2 * MathF.PI * 2, 2);
        Assert.Equal(-4 - stretch, spring.Position.Y, 0.02f);

        Body2D Hang<T>(Vector2 at, Action<T>? configure = null) where T : Joint2D, new()
        {
            var body = Make.Body(Make.Circle(at, 0.2f, trigger: true), gravity: 1);
            body.Drag = 0.5f;
            body.Owner.Add<T>(joint =>
            {
                joint.ConnectedBody = hook;
                configure?.Invoke(joint);
            });
            return body;
        }
    }

    [Fact]
    public void ARopeOfLightLinksSwingsAHeavyLoad()
    {
        const int links = 12;
        Body2D? above = null;
        for (var i = 0; i < links; i++)
        {
            var link = Make.Body(Make.Box(new Vector2(0.5f * i + 0.25f, 0), new Vector2(0.5f, 0.1f)), gravity: 1);
            link.Mass = 0.1f;
            link.Owner.Add<HingeJoint2D>(joint => (joint.ConnectedBody, joint.Anchor) = (above, new Vector2(-0.25f, 0)));
            above = link;
        }

        above!.Mass = 10;
        var longest = 0f;
        for (var i = 0; i < 1200; i++)
        {
            world.PlayFrames(1);
            longest = MathF.Max(longest, above.Position.Length());
        }

        Assert.InRange(longest, 5.75f, 6.5f);
    }

    private static void AssertNear(Vector2 expected, Vector3 actual) =>
        Assert.True(Vector2.Distance(expected, actual.AsVector2()) < 0.02f, $"{actual} is not {expected}.");
}
