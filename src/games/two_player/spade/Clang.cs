namespace Corvane.Lumira.Spade;

/// <summary>Two blades have met: what is seen and heard of it.</summary>
public sealed class Clang : Component
{
    private const float WordSize = 3;

    private static readonly StringaTradotta Word = new("Clang!");

    public Particles Burst { get; set; } = null!;

    /// <summary>The pieces of both blades.</summary>
    public Particles[] Pieces { get; set; } = [];

    public AudioClip Sound { get; set; } = null!;

    public void Play(Vector2 place)
    {
        Transform.Position2D = place;
        Burst.Play();
        foreach (var piece in Pieces) piece.Play();
        Sound.Play(randomPitch: 0.1f);
        Effects.FloatingText(Transform.Position, Word, Palette.Plum, WordSize);
    }
}
