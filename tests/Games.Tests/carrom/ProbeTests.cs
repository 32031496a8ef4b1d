using Corvane.Lumira.Carrom;
using Corvane.Shared.NPlayers;

public sealed class ProbeTests
{
    [Fact]
    public void Probe()
    {
        var lines = new List<string>();
        foreach (var radius in new[] { 2.4f, 3f, 3.6f, 4.2f })
        foreach (var (x, y) in new[] { (-5f, -3f), (4f, 0f), (6f, -6f), (0f, 2f), (-7f, 3f), (2f, -5f), (3f, 5f), (-3f, -7f) })
        {
            using var match = new CarromMatch(againstComputer: true);
            var game = match.Controller;
            game._carromAI._strikerAngleOffsetRadius = radius;
            var target = match.Get(PuckType.BLUE_PUCK);
            CarromMatch.Put(target, x, y);
            foreach (var puck in match.Pucks.Where(p => p != target)) puck.Pocketed(Vector3.Zero);
            // red shoots nothing
            game._redStriker.LaunchStriker(new Vector2(1, 0), 1);
            CarromMatch.Play(0.8f);
            game._carromAI.UpdateDifficulty(0);
            CarromMatch.Play(3);
            lines.Add($"r {radius} puck {x},{y}: {match.Score} potted {target.IsPocketed} striker {game._blueStriker.Position} puck now {target.Place}");
        }
        File.WriteAllLines("/tmp/carrom/probe.txt", lines);
    }
}
