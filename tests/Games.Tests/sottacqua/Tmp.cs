using Corvane.Lumira.Sottacqua;
using static Match;
public class SottaTmp
{
    [Fact]
    public void Cpu()
    {
        var log = new List<string>();
        foreach (var d in new[] { Difficolta.Easy, Difficolta.Medium, Difficolta.Hard })
        for (var seed = 1; seed <= 6; seed++)
        {
            var game = Open<ControllerSottacqua>("12_SOTTACQUA", true, seed, false, d);
            PlayUntil(() => game.canTap);
            game.pesceRosso.Owner.Active = false;
            var t = Clock.Now; log.Add($"{d} {seed}"); var last = 5;
            var track = "";
            for (var f = 0; f < 60 * 60 && !game.vinto; f++)
            {
                EngineLoop.PlayFrame();
                var b = game.pesceBlu;
                if (f % 15 == 0) track += $"({b.Transform.Position.X - game.containerCamera.Position.X:0.0},{b.Transform.Position.Y:0.0}) ";
                if (game.punteggioBlu < last) { last = game.punteggioBlu; log[^1] += $" {Clock.Now - t:0.0}"; track = ""; }
            }
        }
        Assert.Fail(string.Join("\n", log));
    }
}
