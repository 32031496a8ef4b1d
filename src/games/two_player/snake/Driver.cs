namespace Corvane.Lumira.Snake;

/// <summary>The computer, which steers the blue snake. Every now and then it chooses a way, and turns aside from scarves that it sees in time.</summary>
public sealed class Driver : Component
{
    /// <summary>How far it looks to either side of the way that it wants, in degrees.</summary>
    private const int LookAside = 150;

    private const int LookStep = 30;

    /// <summary>The share of the way to its new direction that it turns in a step.</summary>
    private const float Quickness = 0.1f;

    private float timerCambioDirezione;
    private float sogliaSecondiCambioDirezione = 0.01f;
    private Vector2 wantedDirezione;

    public Snake Snake { get; set; } = null!;

    public Snake Rival { get; set; } = null!;

    /// <summary>Seconds from one choice to the next, for each strength.</summary>
    public Vector2 sogliaAzioneEasy { get; set; }

    public Vector2 sogliaAzioneMedium { get; set; }

    public Vector2 sogliaAzioneHard { get; set; }

    /// <summary>Seconds that it thinks ahead, from the easy one to the hard one.</summary>
    public Vector3 Foresight { get; set; }

    protected override void OnPhysicsStep()
    {
        var game = Snake.controllerLivello;
        if (!game.CPU || !game.canTap) return;
        timerCambioDirezione += Clock.Delta;
        if (timerCambioDirezione > sogliaSecondiCambioDirezione) Choose(game.impostazioneDifficolta);
        Snake.direzione = Vector2.Lerp(Snake.direzione, wantedDirezione, Quickness);
        Snake.joystick.SetDirezione(Snake.direzione);
    }

    /// <summary>An easy one flees from the other head, the others crawl against it; only the hard one does so without wavering.</summary>
    private void Choose(Difficolta difficulty)
    {
        timerCambioDirezione = 0;
        sogliaSecondiCambioDirezione = TarselFramework.Random(difficulty.Pick(sogliaAzioneEasy, sogliaAzioneMedium, sogliaAzioneHard));
        var away = Snake.controllerLivello.Field.Way(Rival.Transform.Position2D, Snake.Transform.Position2D);
        var way = difficulty.Pick(Vector2.Normalize(away), -Rival.Heading, -Rival.Heading);
        if (difficulty.Pick(true, true, false)) way += Randomness.InsideCircle(1);
        wantedDirezione = FindFreeWay(Vector2.Normalize(way), difficulty.Pick(Foresight.X, Foresight.Y, Foresight.Z));
    }

    /// <summary>The nearest way on which it touches nothing for so long, or else the one on which it lasts longest.</summary>
    private Vector2 FindFreeWay(Vector2 wanted, float seconds)
    {
        var (best, longest) = (wanted, Snake.TimeLeft(wanted, Rival, seconds));
        for (var aside = LookStep; aside <= LookAside && longest < seconds; aside += LookStep)
        {
            foreach (var angle in new[] { aside, -aside })
            {
                var way = Rotations.Turn(wanted, angle);
                var time = Snake.TimeLeft(way, Rival, seconds);
                if (time > longest) (best, longest) = (way, time);
            }
        }

        return best;
    }
}
