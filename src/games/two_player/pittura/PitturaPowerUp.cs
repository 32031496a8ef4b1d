namespace Corvane.Lumira.Pittura;

/// <summary>A tin on the floor. The same one appears again and again, with something else in it.</summary>
public sealed class PitturaPowerUp : Component
{
    private const int BurstOrder = 100;

    public TipoPowerUp tipoPowerUp { get; private set; }

    /// <summary>It can be collected.</summary>
    public bool attivo { get; set; }

    public ControllerPittura controller { get; set; } = null!;

    public SpriteRenderer spriteRenderer { get; set; } = null!;

    public Sprite spriteVelocita { get; set; } = null!;

    public Sprite spriteIngrandimento { get; set; } = null!;

    public Sprite spriteBomba { get; set; } = null!;

    public AudioClip suonoVelocita { get; set; } = null!;

    public AudioClip suonoIngrandimento { get; set; } = null!;

    public AudioClip suonoBomba { get; set; } = null!;

    public AudioClip suonoCreato { get; set; } = null!;

    public void Crea(TipoPowerUp tipo)
    {
        tipoPowerUp = tipo;
        spriteRenderer.Sprite = Pick(spriteVelocita, spriteIngrandimento, spriteBomba);
        suonoCreato.Play();
    }

    /// <summary>A roller has run into it.</summary>
    public void Raccolto(Giocatore giocatore)
    {
        Pick(suonoVelocita, suonoIngrandimento, suonoBomba).Play();
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, Color.Black, 0.5f, BurstOrder);
        attivo = false;
        Get<Transizione>()!.Scompari();
        controller.powerUpInCampo = false;
        controller.Rullo(giocatore).Usa(tipoPowerUp);
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (attivo && controller.matchInCorso && other.Owner.Get<RulloPittura>() is { } rullo) Raccolto(rullo.giocatore);
    }

    private T Pick<T>(T velocita, T ingrandimento, T bomba) => tipoPowerUp switch
    {
        TipoPowerUp.Velocita => velocita,
        TipoPowerUp.Ingrandimento => ingrandimento,
        _ => bomba,
    };
}
