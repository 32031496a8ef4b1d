namespace Corvane.Lumira.Snake;

/// <summary>The computer, which steers the blue snake. Every now and then it chooses a way. It sees no scarves.</summary>
public sealed class Driver : Component
{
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

    protected override void OnPhysicsStep()
    {
        var game = Snake.controllerLivello;
        if (!Side.Blue.IsComputer || !game.canTap) return;
        timerCambioDirezione += Clock.Delta;
        if (timerCambioDirezione > sogliaSecondiCambioDirezione) Choose(game.impostazioneDifficolta);
        Snake.direzione = Vector2.Lerp(Snake.direzione, wantedDirezione, Quickness);
        Snake.joystick.SetDirezione(Snake.direzione);
    }

    /// <summary>An easy one flees from the other head, the others crawl against it; only the hard one does so without wavering.</summary>
    private void Choose(Difficolta difficulty)
    {
        timerCambioDirezione = 0;
        sogliaSecondiCambioDirezione = Randomness.Range(difficulty.Pick(sogliaAzioneEasy, sogliaAzioneMedium, sogliaAzioneHard));
        var away = Snake.Transform.Position2D - Rival.Transform.Position2D;
        var way = difficulty.Pick(Vector2.Normalize(away), -Rival.Heading, -Rival.Heading);
        if (difficulty.Pick(true, true, false)) way += Randomness.InsideCircle(1);
        wantedDirezione = Vector2.Normalize(way);
    }
}
