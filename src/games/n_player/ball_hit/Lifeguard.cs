namespace Corvane.NPlayers.BallHit;

/// <summary>A snail that watches over the pool, and whistles whenever everything is over.</summary>
public sealed class Lifeguard : Component
{
    private const float Slowness = 1.1f;

    public Figure Figure { get; set; } = null!;

    public AudioClip Whistle { get; set; } = null!;

    public void Notice() => TarselTween.DelayedCall(Owner, Act, Slowness);

    private void Act()
    {
        Whistle.Play(volume: 0.4f);
        Figure.Squash();
    }
}
