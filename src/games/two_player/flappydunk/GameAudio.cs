namespace Corvane.Lumira.FlappyDunk;

/// <summary>What the flight sounds like.</summary>
public sealed class GameAudio
{
    public AudioClip[] Jump { get; set; } = [];

    public AudioClip Score { get; set; } = null!;

    /// <summary>Somebody drops through a hoop without waking up.</summary>
    public AudioClip Snore { get; set; } = null!;

    public AudioClip[] Bounce { get; set; } = [];

    public AudioClip Ring { get; set; } = null!;
}
