/*
 * Races two snails around a hat and checks laps, the win, the computer's steering and what happens
 * at the edges of the road. Start opens the race and waits until driving is allowed. The tests
 * then move a car in one of three ways: Drive steers it along the road, SetDirezione holds it in
 * one direction, or its place and velocity are set outright. The game itself counts laps, and
 * frames have to be played before any of this shows in the score or in a position.
 */
using Corvane.Lumira.Macchinina;
using static Match;

/// <summary>Races in which cars are steered along the road, or thrown at its edges.</summary>
public class MacchinineTests
{
    private const string Id = "55_MACCHININE";

    /// <summary>As a share of a lap.</summary>
    private const float LookAhead = 0.07f;

    private ControllerMacchinine game = null!;

    private Macchinina Red => game.macchininaRossa;

    private Macchinina Blue => game.macchininaBlu;

    [Fact]
    public void ALapAroundTheHatCountsAndCrossingTheFinishToAndFroDoesNot()
    {
        Start(cpu: false);
        // One second on, two back and two on again cross the finish to and fro and leave the car
        // about one second ahead, which must not count as a lap. Up to eight more seconds then
        // complete a real one.
        Drive(Red, seconds: 1);
        Drive(Red, seconds: 2, backwards: true);
        Drive(Red, seconds: 2);
        Assert.Equal(0, game.punteggioRosso);
        for (var left = 8; left > 0 && game.punteggioRosso == 0; left--) Drive(Red, seconds: 1);
        Assert.Equal((1, 0), (game.punteggioRosso, game.punteggioBlu));
        Assert.False(game.vinto);
    }

    [Fact]
    public void TheLastLapWinsAndStopsBothCars()
    {
        Start(cpu: true);
        game.punteggioPerVincere = 1;
        PlayUntil(() => game.vinto, atMost: 15);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
        // Compared exactly, so even a slow roll after the win would fail.
        var place = Blue.myRigid.Position;
        Play(0.3f);
        Assert.Equal(place, Blue.myRigid.Position);
    }

    /// <summary>Wherever it was pushed to, and whichever way it looks.</summary>
    [Theory]
    [InlineData(0.2f, 180)]
    [InlineData(0.5f, 90)]
    [InlineData(0.9f, 180)]
    public void TheComputerFindsItsWayOn(float share, float turn)
    {
        Start(cpu: true);
        // Waits until the computer aims for a waypoint beyond the given share of the lap, then
        // sets it back by 0.15, turned and at rest. With a share of 0.2 it stands at 0.05 and has
        // to find the way to a goal well ahead.
        PlayUntil(() => Blue.waypointDaRaggiungere > share * game.listaWaypoint.Length);
        Blue.Transform.Position = game.Track.Way.PointAlong(share - 0.15f);
        Blue.Transform.Angle += turn;
        Blue.myRigid.Velocity = Vector2.Zero;
        PlayUntil(() => game.punteggioBlu == 1, atMost: 12);
    }

    [Fact]
    public void NothingThrowsACarOffTheRoad()
    {
        Start(cpu: false);
        // Throws the car from 24 places spread evenly over the lap, each time at speed 12 and in a
        // direction 100 degrees further round, so it meets the edges at many angles.
        for (var i = 0; i < 24; i++)
        {
            var start = game.Track.Way.PointAlong(i / 24f).ToVector2();
            Red.Transform.Position2D = start;
            Red.myRigid.Velocity = 12 * Rotations.Direction(i * 100);
            Play(0.6f);
            var place = Red.myRigid.Position;
            // The road lies within 2.7 of the middle and outside a box that reaches 0.9 to each
            // side and 0.7 up and down.
            Assert.True(place.Length() < 2.7f && (MathF.Abs(place.X) > 0.9f || MathF.Abs(place.Y) > 0.7f), $"Thrown from {start}, it lies at {place}.");
        }
    }

    [Fact]
    public void TwoFitSideBySideBetweenARoseAndTheHat()
    {
        Start(cpu: false);
        Send(Red, new Vector2(1.1f, -0.7f), new Vector2(0.4f, 0.92f));
        Send(Blue, new Vector2(1.55f, -0.9f), new Vector2(-0.2f, 0.98f));
        Play(2.5f);
        // Both set out below the middle, at -0.7 and -0.9, so passing 0 means that neither has
        // blocked the other.
        Assert.True(Red.myRigid.Position.Y > 0 && Blue.myRigid.Position.Y > 0, $"They are stuck at {Red.myRigid.Position} and {Blue.myRigid.Position}.");

        static void Send(Macchinina snail, Vector2 from, Vector2 way)
        {
            snail.Transform.Position2D = from;
            // An angle of 0 looks up, while Rotations.Of gives 90 for that direction.
            snail.Transform.Angle = Rotations.Of(way) - 90;
            snail.joystick.SetDirezione(way);
        }
    }

    [Fact]
    public void AKeyHeldDuringTheCountdownDrivesOffAtGo()
    {
        game = Open<ControllerMacchinine>(Id, cpu: false);
        // Pressed before canTap is true and held from then on, so no new key press comes after the
        // start. The key belongs to blue, and red must stay where it is.
        Keyboard.Press(Key.Right);
        PlayUntil(() => game.canTap);
        var (red, blue) = (Red.myRigid.Position, Blue.myRigid.Position);
        Play(0.5f);
        Assert.True(Blue.myRigid.Position.X > blue.X + 0.3f);
        Assert.Equal(red.X, Red.myRigid.Position.X, 0.05f);
        Keyboard.Release(Key.Right);
    }

    [Fact]
    public void TheHatComesToRestHoweverOftenSheSneezes()
    {
        Start(cpu: false);
        // The first pauses are short, so that a sneeze may come while the hat still moves from the
        // one before. The last leaves two seconds to settle, and the hat must then be exactly at
        // its origin.
        foreach (var pause in new[] { 0.1f, 0.25f, 0.5f, 2 })
        {
            game.Lady.Sneeze(height: 0.2f);
            Play(pause);
        }

        Assert.Equal(Vector3.Zero, game.Lady.Hat.Transform.Position);
    }

    private void Start(bool cpu)
    {
        game = Open<ControllerMacchinine>(Id, cpu);
        PlayUntil(() => game.canTap);
    }

    private void Drive(Macchinina car, float seconds, bool backwards = false)
    {
        var road = game.Track.Way;
        for (var end = Clock.Now + seconds; Clock.Now < end; EngineLoop.PlayFrame())
        {
            // Aims anew in every frame at a point 0.07 of a lap ahead or behind. Near the finish
            // the share runs past the ends, as 0.97 + 0.07 = 1.04, and is handed on like that.
            var goal = road.PointAlong(road.NearestTo(car.Transform.Position) + (backwards ? -LookAhead : LookAhead));
            car.joystick.SetDirezione(Vector3.Normalize(goal - car.Transform.Position));
        }

        // Lets go of the stick, or the car would keep driving in the last direction after the
        // call.
        car.joystick.SetDirezione(Vector2.Zero);
    }
}
