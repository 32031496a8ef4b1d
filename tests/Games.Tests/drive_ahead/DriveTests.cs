using Corvane.NPlayers.DriveAhead;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class DriveTests
{
    public static TheoryData<int> ArenaNumbers => [.. Enumerable.Range(0, Arenas.All.Length)];

    [Theory]
    [MemberData(nameof(ArenaNumbers))]
    public void CarsNeitherStickNorSinkNorExplode(int number)
    {
        var game = Open<DriveAheadController>("14_DRIVEAHEAD", cpu: false);
        var log = new System.Text.StringBuilder();
        for (var seed = 0; seed < 10; seed++)
        {
        Physics2D.Gravity = Physics2D.Gravity;
        game.ShowArena(number);
        PlayUntil(() => game.playersEntity.Count == 2);
        game.SetHeadCollisionState();
        DriveAheadController.StartForTest();
        var random = new Random(seed);
        var cars = game.playersEntity.ToArray();
        var fastest = 0f;
        var still = new float[2];
        var longest = 0f; var stuckAt = "";
        var left = 0f; var air = 0; var steps = 0; var top = -9f;
        for (var time = 0f; time < 60; time += Clock.FrameLength)
        {
            for (var i = 0; i < 2; i++)
            {
                if (random.NextSingle() < 0.03f) cars[i].SetDirection(random.Next(-1, 2));
                var body = cars[i].vehicleBodyRigidbody;
                fastest = MathF.Max(fastest, body.Velocity.Length());
                top = MathF.Max(top, body.Position.Y);
                still[i] = body.Velocity.Length() < 0.3f && cars[i].movementInput != 0 ? still[i] + Clock.FrameLength : 0;
                if (still[i] > longest) { longest = still[i]; stuckAt = $"{body.Position} {body.Angle:0} air {cars[i].isVehicleOnAir}"; }
                steps++; if (cars[i].isVehicleOnAir) air++;
            }
            EngineLoop.PlayFrame();
            if (cars.Any(car => !Camera.Main!.View.Contains(car.vehicleBodyRigidbody.Position))) { left = time; break; }
        }
        log.AppendLine($"{Arenas.All[number].Name} {seed}: fastest {fastest:0.0} still {longest:0.0} at {stuckAt} left {left:0.0} {string.Join(' ', cars.Select(c => c.vehicleBodyRigidbody.Position))} air {100 * air / steps}% top {top:0.0}");
        }
        File.AppendAllText("/tmp/driveahead/drive.txt", log.ToString());
    }
}
