namespace Corvane.Lumira.Scacchi;

/// <summary>A piece: whose and what it is, and how it looks.</summary>
public sealed partial class PezzoScacchi : Component
{
    private const int Ordine = 20;
    private const int OrdineInMano = 30;

    public Giocatore giocatore { get; set; }

    public TipoPezzo tipoPezzo { get; set; }

    public Casella casella { get; set; } = null!;

    public ControllerScacchi controller { get; private set; } = null!;

    public bool maiMosso { get; set; } = true;

    /// <summary>A pawn whose last move was its double step.</summary>
    public bool avanzatoDiDueCase { get; set; }

    public SpriteRenderer spriteRenderer { get; set; } = null!;

    public SpriteRenderer spriteRendererOmbra { get; set; } = null!;

    /// <summary>Draws the piece and its face as one.</summary>
    public SortingGroup gruppo { get; set; } = null!;

    public Eyes occhi { get; set; } = null!;

    /// <summary>Whoever is in turn is awake, and so is whoever could be taken now.</summary>
    private bool IsSveglio => giocatore == controller.turno || controller.listaCaselleEvidenziate.Contains(casella);

    public void Inizializza(TipoPezzo tipoPezzo, Giocatore giocatore, Casella casella, ControllerScacchi controller)
    {
        this.giocatore = giocatore;
        this.controller = controller;
        (maiMosso, avanzatoDiDueCase) = (true, false);
        controller.scacchiera.Metti(this, casella);
        Diventa(tipoPezzo);
        spriteRenderer.Owner.Appari();
    }

    /// <summary>Drawn above the others, for as long as it is on its way.</summary>
    public void Solleva(bool inMano) => gruppo.SortingOrder = inMano ? OrdineInMano : Ordine;

    public void Promuovi()
    {
        controller.suonoPromosso.Play();
        Diventa(TipoPezzo.Regina);
        TarselTween.Punch(spriteRenderer.Owner);
        Effects.Sparkles(Transform.Position, Palette.Sun.Light);
    }

    /// <summary>Taken.</summary>
    public void Muori()
    {
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, Color.Black, 0.2f, 100);
        controller.suonoMangiato.Play();
        Solleva(true);
        spriteRenderer.Owner.Scompari(callbackScompari: () => Owner.Active = false);
        controller.PerdiPezzo(giocatore);
    }

    protected override void OnFrame()
    {
        // The stage's people look for this tag.
        (occhi.Mood, Owner.Tag) = IsSveglio ? (Mood.Awake, "Movable piece") : (Mood.Asleep, "");
        occhi.Target = controller.pezzoMosso?.Transform;
    }

    private void Diventa(TipoPezzo tipo)
    {
        tipoPezzo = tipo;
        spriteRenderer.Sprite = spriteRendererOmbra.Sprite = controller.spritePezzi[(int)giocatore][(int)tipo];
        occhi.Transform.LocalPosition = new Vector3(controller.posizioniVolto[(int)tipo], 0);
    }
}
