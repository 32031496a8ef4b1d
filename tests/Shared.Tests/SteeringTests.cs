public sealed class SteeringTests
{
    private static readonly Vector2 RedHalf = new(100, 700);
    private static readonly Vector2 BlueHalf = new(620, 700);
    private static readonly Vector2 EdgeOfHand = RedHalf - new Vector2(0, 200);

    private readonly TestWorld world = new();
    private readonly SceneObject root = new("game");

    public SteeringTests()
    {
        Display.WindowSize = new Vector2(1920, 1080);
        root.AddCamera(Palette.Floors.Mint);
    }

    [Theory]
    [InlineData(false, true, false)]
    [InlineData(true, true, true)]
    public void AStickComesToTheFingerInItsHalfAndAnywhereForWhoPlaysAlone(bool alone, bool inRedHalf, bool inBlueHalf)
    {
        Hands.OnePlayer = alone;
        var (red, blue) = (root.AddStick(Side.Red), root.AddStick(Side.Blue));
        world.Play(0.1f);
        foreach (var (place, isReds) in new[] { (RedHalf, inRedHalf), (BlueHalf, inBlueHalf) })
        {
            Fingers.Press(1, place);
            Fingers.Move(1, place + new Vector2(0, 200));
            world.Play(0.1f);
            var (steering, resting) = isReds ? (red, blue) : (blue, red);
            Assert.Equal((Vector2.UnitY, true), (steering.direzione, steering.picture.Active));
            Assert.Equal((Vector2.Zero, false), (resting.direzione, resting.picture.Active));
            Assert.Equal(place, steering.Transform.Position2D);

            Fingers.Release(1);
            world.Play(0.1f);
            Assert.Equal((Vector2.Zero, false), (steering.direzione, steering.picture.Active));
        }
    }

    [Fact]
    public void KeysSteerAndShowNoStick()
    {
        var blue = root.AddStick(Side.Blue);
        var told = Vector2.Zero;
        blue.eventoOnKeep.AddRuntimeListener(way => told = way);
        world.Play(0.1f);
        Keyboard.Press(Key.Left);
        world.Play(Clock.FrameLength);
        Assert.True(told.X < 0);
        world.Play(0.2f);
        Assert.Equal((-Vector2.UnitX, false), (blue.direzione, blue.picture.Active));
    }

    /// <summary>Where a second stick aims, the next finger is for that one.</summary>
    [Theory]
    [InlineData(false, 1, false, true)]
    [InlineData(false, 1, true, true)]
    [InlineData(false, 0.1f, false, true)]
    [InlineData(false, 0.1f, true, true)]
    [InlineData(true, 1, false, false)]
    [InlineData(true, 0.1f, false, false)]
    [InlineData(true, 1, true, true)]
    public void APalmThatRestsKeepsNobodyFromSteering(bool aims, float restsFor, bool withKeys, bool steers)
    {
        var stick = aims ? root.AddTwoSticks(Side.Red).First : root.AddStick(Side.Red);
        Fingers.Press(1, RedHalf);
        world.Play(restsFor);
        if (withKeys) Keyboard.Press(Key.W);
        else Fingers.Press(2, RedHalf);
        Fingers.Move(2, RedHalf + new Vector2(0, 200));
        world.Play(0.2f);
        Fingers.Move(1, RedHalf - new Vector2(0, 3));
        world.Play(0.1f);
        Fingers.Release(1);
        world.Play(0.1f);
        Assert.Equal(steers ? Vector2.UnitY : Vector2.Zero, stick.direzione);
    }

    [Fact]
    public void TheEdgeOfAHandNeitherTakesNorKeepsTheStick()
    {
        Fingers.Press(1, RedHalf);
        world.Play(0.1f);
        var stick = root.AddStick(Side.Red);
        world.Play(0.7f);
        Fingers.Press(2, EdgeOfHand);
        world.Play(0.1f);
        Fingers.Move(1, RedHalf + new Vector2(0, 30));
        world.Play(0.1f);
        Assert.InRange(stick.direzione.Y, 0.5f, 0.9f);

        // It slides along, and is still there when the thumb lands anew.
        for (var step = 1; step <= 20; step++)
        {
            Fingers.Move(1, RedHalf + new Vector2(0, 30 + 6 * step));
            Fingers.Move(2, EdgeOfHand - new Vector2(0, 3 * step));
            world.Play(Clock.FrameLength);
            Assert.True(stick.direzione.Y > 0.5f);
        }

        Fingers.Release(1);
        world.Play(0.1f);
        Fingers.Press(1, RedHalf);
        world.Play(0.7f);
        Assert.Equal(Vector2.Zero, stick.direzione);
        Fingers.Move(1, RedHalf + new Vector2(0, 200));
        world.Play(0.1f);
        Fingers.Release(2);
        world.Play(0.1f);
        Assert.Equal(Vector2.UnitY, stick.direzione);
    }

    [Fact]
    public void MouseAndKeysInterruptEachOtherOnlyWhereTheyRest()
    {
        var stick = root.AddStick(Side.Red);
        Fingers.Press(Fingers.Mouse, RedHalf);
        world.Play(0.7f);
        Keyboard.Press(Key.D);
        world.Play(0.1f);
        Keyboard.Release(Key.D);
        world.Play(0.1f);
        Fingers.Move(Fingers.Mouse, RedHalf + new Vector2(0, 200));
        world.Play(0.1f);
        Assert.Equal(Vector2.UnitY, stick.direzione);
        Keyboard.Press(Key.D);
        world.Play(0.1f);
        Assert.Equal(Vector2.UnitY, stick.direzione);

        // Held until the mouse is let go, it steers, and isn't interrupted either.
        Fingers.Release(Fingers.Mouse);
        world.Play(0.1f);
        Assert.Equal(Vector2.UnitX, stick.direzione);
        Fingers.Press(Fingers.Mouse, RedHalf);
        Fingers.Move(Fingers.Mouse, RedHalf + new Vector2(0, 200));
        world.Play(0.1f);
        Assert.Equal(Vector2.UnitX, stick.direzione);
        Keyboard.Release(Key.D);
        world.Play(0.1f);
        Assert.Equal(Vector2.UnitY, stick.direzione);
    }

    [Fact]
    public void WhoeverHasTheMousePressesItAnywhereAndStopsNoKeys()
    {
        var (red, blue) = (root.AddStick(Side.Red), root.AddStick(Side.Blue));
        Fingers.Press(Fingers.Mouse, BlueHalf);
        world.Play(0.1f);
        Fingers.Release(Fingers.Mouse);
        Keyboard.Press(Key.D);
        world.Play(0.1f);
        Keyboard.Release(Key.D);
        world.Play(0.1f);
        Fingers.Press(Fingers.Mouse, RedHalf);
        Fingers.Move(Fingers.Mouse, RedHalf + new Vector2(0, 200));
        world.Play(0.2f);
        Assert.Equal((Vector2.Zero, Vector2.UnitY), (red.direzione, blue.direzione));
        Keyboard.Press(Key.D);
        world.Play(0.2f);
        Assert.Equal((Vector2.UnitX, Vector2.UnitY), (red.direzione, blue.direzione));
    }

    /// <summary>Somebody tries a match for two alone.</summary>
    [Fact]
    public void KeysThatRestLeaveBothSticksToTheMouse()
    {
        var (red, blue) = (root.AddStick(Side.Red), root.AddStick(Side.Blue));
        Keyboard.Press(Key.D);
        world.Play(0.1f);
        Keyboard.Release(Key.D);
        world.Play(8);
        foreach (var (stick, half) in new[] { (blue, BlueHalf), (red, RedHalf) })
        {
            Fingers.Press(Fingers.Mouse, half);
            Fingers.Move(Fingers.Mouse, half + new Vector2(0, 200));
            world.Play(0.2f);
            Assert.Equal(Vector2.UnitY, stick.direzione);
            Fingers.Release(Fingers.Mouse);
            world.Play(0.1f);
        }
    }

    [Fact]
    public void AMotorIsLouderAndHigherTheFasterItsCarIsUntilItIsOff()
    {
        var car = new SceneObject("car", root);
        var motor = car.AddMotor(Things.Motor(), topSpeed: 60, volume: 0.8f);
        motor.Pitch = (1, 2);
        Drive(30);
        Assert.Equal((0.4f, 1.5f), Heard());
        Drive(120);
        Assert.Equal((0.8f, 2), Heard());
        motor.IsOff = true;
        Drive(60);
        Assert.Equal((0, 2), Heard());

        void Drive(float speed)
        {
            for (var i = 0; i < 120; i++)
            {
                car.Transform.Position += new Vector3(speed * Clock.FrameLength, 0, 0);
                world.Play(Clock.FrameLength);
            }
        }

        (float, float) Heard()
        {
            var source = car.Get<AudioSource>()!;
            return (MathF.Round(source.Volume, 2), MathF.Round(source.Pitch, 2));
        }
    }
}
