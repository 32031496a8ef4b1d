using Corvane.Lumira.Sottacqua;
using static Match;

/// <summary>Dives with fish that are steered along the canyon, or thrown at what is in it.</summary>
public class SottacquaTests
{
    private ControllerSottacqua game = null!;

    private PesceSottacqua Red => game.pesceRosso;

    private PesceSottacqua Blue => game.pesceBlu;

    /// <summary>At every speed, for a whole match.</summary>
    [Fact]
    public void TwoGoodSwimmersBesideEachOtherGetThroughUnhurt()
    {
        var log = new List<string>();
        for (var seed = 1; seed <= 40; seed++)
        {
            Start(cpu: false, seed);
            for (var end = Clock.Now + 60; Clock.Now < end;)
            {
                Swim(Red, 1);
                Swim(Blue, -1);
                EngineLoop.PlayFrame();
                if (game.punteggioRosso + game.punteggioBlu < 10) { log.Add($"seed {seed}: {game.punteggioRosso} {game.punteggioBlu} at {game.difficoltaPercorso} x {game.containerCamera.Position.X} red {Red.Transform.Position2D} blue {Blue.Transform.Position2D}"); break; }
            }
        }
        Assert.Fail(string.Join("\n", log));
    }

    private void Start(bool cpu, int seed = 1)
    {
        game = Open<ControllerSottacqua>("12_SOTTACQUA", cpu, seed);
        PlayUntil(() => game.canTap);
    }

    /// <summary>Steers towards the next way through, above its middle (1) or below it.</summary>
    private void Swim(PesceSottacqua fish, int side)
    {
        const float aside = 0.8f;
        var place = fish.Transform.Position2D;
        var next = game.Checkpoints.Where(checkpoint => checkpoint.Position.X > place.X - 1.2f).MinBy(checkpoint => checkpoint.Position.X)!;
        var goal = new Vector2(game.containerCamera.Position.X - 1, next.Position.Y + side * aside);
        var speed = new Vector2(game.velocitaMovimentoCamera, 0) + 4 * (goal - place);
        var push = (fish.rigidbodyPesce.Drag * speed + 8 * (speed - fish.rigidbodyPesce.Velocity)) / fish.velocitaAccelerazione;
        fish.Muovi(push / MathF.Max(1, push.Length()));
    }
}
