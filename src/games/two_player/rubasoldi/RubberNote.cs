namespace Corvane.Lumira.Rubasoldi;

/// <summary>The picture of a banknote: the sausage dog on it gets longer and longer, and minds. It creaks, higher and higher.</summary>
public sealed class RubberNote : Component
{
    private const float FearfulStretch = 1.25f;
    private const float SilentStretch = 1.03f;

    public RubberRenderer Paper { get; set; } = null!;

    public Eyes Dog { get; set; } = null!;

    /// <summary>Height of the dog's eyes in the picture, as a share.</summary>
    public float EyeHeight { get; set; }

    public AudioSource Creak { get; set; } = null!;

    /// <summary>How long it is, as a share of its own length.</summary>
    public float Stretch { get => Paper.Stretch; set => Paper.Stretch = value; }

    protected override void OnEnabled() => OnLateFrame();

    protected override void OnLateFrame()
    {
        Dog.Transform.LocalPosition = new Vector3(0, Paper.HeightOf(EyeHeight), 0);
        Dog.Mood = Stretch > FearfulStretch ? Mood.Ouch : Mood.Awake;
        Creak.Volume = Math.Clamp(3 * (Stretch - SilentStretch), 0, 0.8f);
        Creak.Pitch = Stretch;
    }
}
