namespace Corvane.Lumira.Scacchi;

/// <summary>A piece: whose and what it is, and how it looks.</summary>
public sealed partial class PezzoScacchi : Component
{
    private const int Order = 28;
    private const int OrderInHand = 35;

    public Giocatore giocatore { get; set; }

    public TipoPezzo tipoPezzo { get; set; }

    public Casella casella { get; set; } = null!;

    public ControllerScacchi controller { get; private set; } = null!;

    public bool maiMosso { get; set; } = true;

    /// <summary>A pawn whose last move was its double step.</summary>
    public bool avanzatoDiDueCase { get; set; }

    public Figure Figure { get; set; } = null!;

    public SpriteRenderer spriteRendererOmbra { get; set; } = null!;

    /// <summary>Whoever is in turn is awake, and so is whoever could be taken now.</summary>
    private bool IsAwake => giocatore == controller.turno || controller.listaCaselleEvidenziate.Contains(casella);

    public void Inizializza(TipoPezzo tipoPezzo, Giocatore giocatore, Casella casella, ControllerScacchi controller)
    {
        this.giocatore = giocatore;
        Figure.Side = giocatore.Side;
        this.controller = controller;
        maiMosso = true;
        avanzatoDiDueCase = false;
        controller.scacchiera.Put(this, casella);
        Lift(false);
        Become(tipoPezzo);
        Figure.Owner.Appari();
    }

    /// <summary>Drawn above the others, for as long as it is on its way; at rest, above those behind it.</summary>
    public void Lift(bool inHand) => Figure.SortingOrder = inHand ? OrderInHand : Order - casella.coordinate.Y;

    public void Promuovi()
    {
        controller.suonoPromosso.Play();
        Become(TipoPezzo.Regina);
        TarselTween.Punch(Figure.Owner);
        Effects.Sparkles(Transform.Position, Palette.Sun.Light);
    }

    /// <summary>Taken.</summary>
    public void Muori()
    {
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, Color.Black, 0.2f, 100);
        controller.suonoMangiato.Play();
        Lift(true);
        Figure.Owner.Scompari(callbackScompari: () => Owner.Active = false);
        controller.LosePiece(giocatore);
    }

    /// <summary>It plays no more.</summary>
    public void Rest()
    {
        Enabled = false;
        Owner.Tag = "";
    }

    protected override void OnFrame()
    {
        // The stage's people look for this tag.
        Owner.Tag = IsAwake ? "Movable piece" : "";
        Figure.Eyes.Mood = this == controller.ThreatenedKing ? Mood.Ouch : IsAwake ? Mood.Awake : Mood.Asleep;
        Figure.Eyes.Target = controller.pezzoMosso?.Transform;
    }

    private void Become(TipoPezzo type)
    {
        tipoPezzo = type;
        Figure.Body.Sprite = spriteRendererOmbra.Sprite = controller.spritePezzi[(int)giocatore][(int)type];
        Figure.Eyes.Transform.LocalPosition = new Vector3(controller.FacePlaces[(int)type], 0);
    }
}
