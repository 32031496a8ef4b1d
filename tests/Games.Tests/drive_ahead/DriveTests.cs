using Corvane.NPlayers.DriveAhead;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class DriveTests
{
    private const float WheelRadius = 0.4f;

    public static TheoryData<int> ArenaNumbers => [.. Enumerable.Range(0, Arenas.All.Length)];

    /// <summary>Two minutes of rounds, with random feet on the pedals.</summary>
    [Theory]
    [MemberData(nameof(ArenaNumbers))]
    public void CarsNeitherSinkNorStickNorExplodeNorGetOutOfThePicture(int number)
    {
        var game = Open<DriveAheadController>("49_DRIVEAHEAD", cpu: false);
        game.arenaPrefabs = [game.arenaPrefabs[number]];
        game.scoreToWin = int.MaxValue;
        var random = new Random(number);
        var stillness = new float[2];
        for (var frame = 0; frame < 2 * 60 * Clock.FramesPerSecond; frame++)
        {
            EngineLoop.PlayFrame();
            if (!game.canTap) continue;
            var floors = game.currentArena!.GetAllInChildren<DriveAheadSurface>().ConvertAll(floor => floor.Get<Collider2D>()!);
            for (var i = 0; i < 2; i++)
            {
                var car = game.playersEntity[i];
                if (random.NextSingle() < 0.03f) car.SetDirection(random.Next(-1, 2));
                var place = car.vehicleBodyRigidbody.Position;
                var speed = car.vehicleBodyRigidbody.Velocity.Length();
                Assert.True(speed < 20, $"A car flies at {place} with {speed}.");
                stillness[i] = car.movementInput != 0 && speed < 0.2f ? stillness[i] + Clock.FrameLength : 0;
                Assert.True(stillness[i] < 2, $"A car sticks at {place}.");
                var isInPlayfield = MathF.Abs(place.X) < 8.9f && MathF.Abs(place.Y) < 4.9f;
                Assert.True(!isInPlayfield || Camera.Main!.View.Contains(place), $"The picture loses a car at {place}.");
                foreach (var wheel in new[] { car.frontWheelRigidbody.Position, car.backWheelRigidbody.Position })
                {
                    var height = floors.Min(floor => Vector2.Distance(floor.ClosestPoint(wheel), wheel));
                    Assert.True(height > 0.6f * WheelRadius, $"A wheel sinks to {height} at {wheel}.");
                }
            }
        }
    }

    [Theory]
    [MemberData(nameof(ArenaNumbers))]
    public void FullSpeedFromTheStartDoesNotTipACarOverAtOnce(int number)
    {
        var game = Open<DriveAheadController>("49_DRIVEAHEAD", cpu: false);
        game.arenaPrefabs = [game.arenaPrefabs[number]];
        PlayUntil(() => game.canTap);
        Assert.Equal(Arenas.All[number].Name, game.currentArena!.Name);
        game.playersEntity.Find(car => car.myPlayer == Player.RED)!.SetDirection(1);
        Play(1.9f);
        Assert.False(game.hasCollided);
    }
}
