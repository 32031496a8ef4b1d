namespace Corvane.Lumira.Pittura;

/// <summary>The painter, who naps on his ladder until it is nearly too late.</summary>
public sealed class Sloth : Component
{
    private const float SnoreInterval = 3;
    private const float SnoreVolume = 0.3f;

    private const float ScreamTime = 1.6f;

    private float sinceSnore;

    public Figure Figure { get; set; } = null!;

    public Particles Dreams { get; set; } = null!;

    public AudioClip Snore { get; set; } = null!;

    public AudioClip Scream { get; set; } = null!;

    public void WakeUp()
    {
        Enabled = false;
        Figure.Eyes.Mood = Mood.Awake;
        Figure.Eyes.Show(Mood.Ouch, ScreamTime);
        Figure.Squash();
        Scream.Play();
    }

    protected override void OnFrame()
    {
        sinceSnore += Clock.Delta;
        if (sinceSnore < SnoreInterval) return;
        sinceSnore -= SnoreInterval;
        Figure.Squash();
        Dreams.Emit(1);
        Snore.Play(volume: SnoreVolume);
    }
}
