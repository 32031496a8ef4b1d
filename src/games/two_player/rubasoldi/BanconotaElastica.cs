namespace Corvane.Lumira.Rubasoldi;

/// <summary>The picture of a banknote: the giraffe on it gets longer and longer, and minds. It creaks, higher and higher.</summary>
public sealed class BanconotaElastica : Component
{
    private const float Paura = 1.25f;
    private const float Silenzio = 1.03f;

    public RubberRenderer carta { get; set; } = null!;

    public Eyes giraffa { get; set; } = null!;

    /// <summary>Of the giraffe's eyes in the picture, as a share.</summary>
    public float altezzaOcchi { get; set; }

    public AudioSource cigolio { get; set; } = null!;

    /// <summary>How long it is, as a share of its own length.</summary>
    public float Allungamento { get => carta.Stretch; set => carta.Stretch = value; }

    protected override void OnEnabled() => OnLateFrame();

    protected override void OnLateFrame()
    {
        giraffa.Transform.LocalPosition = new Vector3(0, carta.HeightOf(altezzaOcchi), 0);
        giraffa.Mood = Allungamento > Paura ? Mood.Ouch : Mood.Awake;
        cigolio.Volume = Math.Clamp(3 * (Allungamento - Silenzio), 0, 0.8f);
        cigolio.Pitch = Allungamento;
    }
}
