namespace Corvane.Lumira.FlappyDunk;

/// <summary>What the flight sounds like.</summary>
public sealed class GameAudio : Component
{
    public AudioClip[] Jump { get; set; } = [];

    /// <summary>Somebody drops through a hoop without waking up.</summary>
    public PerSide<AudioClip> Snore { get; set; } = null!;

    public AudioClip[] Bounce { get; set; } = [];

    /// <summary>A touched rim wakes them.</summary>
    public PerSide<AudioClip> Ring { get; set; } = null!;
}
