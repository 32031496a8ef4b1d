namespace Corvane.Lumira.Stercorari;

/// <summary>The ball that ends the match: larger than a beetle.</summary>
public sealed class Burden : Component
{
    private const float LandingScale = 1.4f;

    /// <summary>Above whoever is under it, so that their face looks out.</summary>
    private const float Height = 0.6f;

    /// <summary>Its own, with all that sticks out.</summary>
    private const float Width = 1.9f;

    public Particles Crash { get; set; } = null!;

    public AudioClip Sound { get; set; } = null!;

    public void Land(Vector2 place)
    {
        Owner.Active = true;
        Transform.Position = Camera.Main!.KeepInView((place + Height * Screen.Up).ToVector3(), new Vector2(Width));
        TarselTween.Punch(Owner, LandingScale);
        Crash.Play();
        Sound.Play();
        Camera.Main!.Shake(2);
    }
}
