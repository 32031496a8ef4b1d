namespace Corvane.Lumira.CrabbyVolley;

/// <summary>A starfish on the net's post, who has seen everything.</summary>
public sealed class Umpire : Component
{
    private const float CallTime = 0.8f;

    public Figure Figure { get; set; } = null!;

    public AudioClip Whistle { get; set; } = null!;

    /// <summary>The ball is down.</summary>
    public void Call()
    {
        Whistle.Play(volume: 0.25f);
        Figure.Squash();
        Figure.Eyes.Show(Mood.Hooray, CallTime);
    }
}
