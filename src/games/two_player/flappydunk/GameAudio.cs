namespace Corvane.Lumira.FlappyDunk;

/// <summary>What the flight sounds like.</summary>
public sealed class GameAudio : Component
{
    public AudioClip[] Jump { get; set; } = [];

    /// <summary>Somebody drops through a hoop without waking up: red's voice and blue's.</summary>
    public AudioClip[] Snore { get; set; } = [];

    public AudioClip[] Bounce { get; set; } = [];

    /// <summary>A touched rim wakes them.</summary>
    public AudioClip[] Ring { get; set; } = [];
}
