namespace Corvane.Lumira.Scacchi;

/// <summary>A piece: whose and what it is, and how it looks.</summary>
public sealed partial class PezzoScacchi : Component
{
    private const int Order = 28;
    private const int OrderInHand = 35;

    // Of a piece that is kicked off the board.
    private const int OrderInFlight = 90;
    private const float FlightTime = 1.1f;
    private const float FlightWay = 13;
    private const float FlightSize = 1.8f;
    private const float FlightSpin = 5;

    private const float WideEyes = 1.4f;

    private Vector3 usualEyes;

    public Giocatore giocatore { get; set; }

    public TipoPezzo tipoPezzo { get; set; }

    public Casella casella { get; set; } = null!;

    public ControllerScacchi controller { get; private set; } = null!;

    public bool maiMosso { get; set; } = true;

    /// <summary>A pawn whose last move was its double step.</summary>
    public bool avanzatoDiDueCase { get; set; }

    public Figure Figure { get; set; } = null!;

    public SpriteRenderer spriteRendererOmbra { get; set; } = null!;

    public Particles Sweat { get; set; } = null!;

    /// <summary>Whoever is in turn is awake, and so is whoever could be taken now.</summary>
    private bool IsAwake => giocatore == controller.turno || controller.listaCaselleEvidenziate.Contains(casella);

    private bool IsKingInDanger => controller.KingInDanger == this;

    public void Inizializza(TipoPezzo tipoPezzo, Giocatore giocatore, Casella casella, ControllerScacchi controller)
    {
        this.giocatore = giocatore;
        Figure.Side = giocatore.Side;
        this.controller = controller;
        maiMosso = true;
        avanzatoDiDueCase = false;
        usualEyes = Figure.Eyes.Transform.LocalScale;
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

    /// <summary>Taken: it is kicked off the board, and complains.</summary>
    /// <param name="kick">Where to; its length doesn't matter.</param>
    public void Muori(Vector3 kick)
    {
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, Color.Black, 0.2f, 100);
        controller.suonoMangiato.Play();
        Rest();
        Fly(Vector3.Normalize(kick));
        controller.LosePiece(giocatore);
    }

    /// <summary>It plays no more.</summary>
    public void Rest()
    {
        Enabled = false;
        Owner.Tag = "";
        Frighten(false);
    }

    protected override void OnFrame()
    {
        Owner.Tag = IsAwake ? StageTags.MovablePiece : "";
        Figure.Eyes.Mood = IsAwake || IsKingInDanger ? Mood.Awake : Mood.Asleep;
        Figure.Eyes.Target = controller.pezzoMosso?.Transform;
        Frighten(IsKingInDanger);
    }

    /// <summary>Its eyes open wide, and it sweats.</summary>
    private void Frighten(bool value)
    {
        if (value == Sweat.IsPlaying) return;
        Figure.Eyes.Transform.LocalScale = usualEyes * (value ? WideEyes : 1);
        if (value) Sweat.Play();
        else Sweat.Stop();
    }

    private void Fly(Vector3 direction)
    {
        Figure.SortingOrder = OrderInFlight;
        Figure.Eyes.Mood = Mood.Ouch;
        spriteRendererOmbra.Owner.Active = false;
        Figure.Owner.Add<Rotazione>(spin => spin.rotazione = new Vector3(0, 0, direction.X > 0 ? -FlightSpin : FlightSpin));
        TarselTween.Scala(Figure.Owner, FlightSize, FlightTime);
        TarselTween.Muovi(Owner, Transform.Position + FlightWay * direction, FlightTime).SetOnComplete(() => Owner.Active = false);
    }

    private void Become(TipoPezzo type)
    {
        tipoPezzo = type;
        Figure.Body.Sprite = spriteRendererOmbra.Sprite = controller.spritePezzi[giocatore.Side][(int)type];
        Figure.Eyes.Transform.LocalPosition = new Vector3(controller.FacePlaces[(int)type], 0);
    }
}
