namespace Corvane.Lumira.Minigolf;

/// <summary>Two clouds that blow across the lawn from both sides, straight or at a slant.</summary>
public sealed class VentoMinigolf : Component
{
    private const float Slant = 25;
    private const float TurningTime = 1;
    private const float FullRate = 10;

    /// <summary>What is seen of the wind, and what pushes the ball: one area for each cloud.</summary>
    public Particles[] particellaVento { get; set; } = [];

    public ForceArea2D[] Areas { get; set; } = [];

    public AudioSource suonoVento { get; set; } = null!;

    public float Strength { get; set; }

    public void MettiRotazioneCaso()
    {
        var angle = Slant * Randomness.Range(-1, 2);
        for (var i = 0; i < Areas.Length; i++)
        {
            var direction = angle + 180 * i;
            Areas[i].Force = Strength * Rotations.Direction(direction);
            particellaVento[i].Direction = direction;
        }
    }

    public void AccendiVento() => Blow(0.3f, FullRate);

    public void SpegniVento() => Blow(0, 0);

    private void Blow(float volume, float rate)
    {
        TarselTween.Audio(suonoVento, volume, TurningTime);
        foreach (var breath in particellaVento) breath.Rate = rate;
    }
}
