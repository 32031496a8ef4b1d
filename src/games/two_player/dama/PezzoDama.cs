using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Dama;

/// <summary>A piece: red's are pancakes, blue's are waffles, and a king wears butter.</summary>
public sealed class PezzoDama : Component
{
    private const int Order = 28;
    private const int OrderOnTheWay = 40;
    private const float MoveTime = 0.4f;
    private const float LiftedSize = 1.15f;
    private const float SyrupOfStep = 0.08f;
    private const float SyrupOfJump = 0.24f;

    public Player player { get; set; }

    public bool isKing { get; set; }

    /// <summary>It can capture from where it stands, as far as the last search of its moves saw.</summary>
    public bool puoMangiare { get; set; }

    public ControllerDama Controller { get; private set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Mouth Mouth { get; set; } = null!;

    public PerSide<Sprite> Pictures { get; set; } = null!;

    /// <summary>The butter.</summary>
    public SceneObject corona { get; set; } = null!;

    /// <summary>Shows that it must capture.</summary>
    public SceneObject selettore { get; set; } = null!;

    public Particles Steam { get; set; } = null!;

    /// <summary>Shows for a moment where it came from.</summary>
    public TrailRenderer Syrup { get; set; } = null!;

    public Particles Crumbs { get; set; } = null!;

    public void Inizializza(Player giocatore, ControllerDama controller)
    {
        player = giocatore;
        Controller = controller;
        Figure.Side = giocatore.Side;
        Figure.Body.Sprite = Pictures[giocatore.Side];
        Settle();
    }

    /// <summary>Hops to its new square; over another piece, higher and with more syrup.</summary>
    public void GoTo(Vector3 place, bool captures)
    {
        // In a quick chain, the last hop is still on its way.
        TarselTween.Cancella(Owner);
        TarselTween.Cancella(Figure.Owner);
        Figure.Transform.LocalPosition = Vector3.Zero;
        Figure.Transform.LocalScale = Transform.LocalScale = Vector3.One;

        Figure.SortingOrder = OrderOnTheWay;
        Syrup.StartWidth = captures ? SyrupOfJump : SyrupOfStep;
        Syrup.Emitting = true;
        TarselTween.Salta(Figure.Owner, new Vector3(0, captures ? 0.7f : 0.2f, 0), MoveTime).SetLocalCoordinate();
        TarselTween.Muovi(Owner, place, MoveTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica).SetOnComplete(() => Land(captures));
    }

    /// <summary>Becomes a king at once; the butter drops when it has landed.</summary>
    public void Promuovi()
    {
        isKing = true;
        TarselTween.DelayedCall(Owner, DropButter, MoveTime);
    }

    /// <summary>Eaten.</summary>
    public void Muori()
    {
        Rest();
        Figure.Eyes.Mood = Mood.Ouch;
        Crumbs.Play();
        Figure.Owner.Scompari(callbackScompari: () => Owner.Active = false);
    }

    /// <summary>It plays no more.</summary>
    public void Rest()
    {
        Enabled = false;
        Owner.Tag = "";
        Steam.Emitting = false;
        selettore.Active = false;
    }

    protected override void OnFrame()
    {
        var isEligible = Controller.ControllaSePezzoEligible(this);
        var isReady = isEligible && Controller.statoDelGioco != StatoDelGioco.Mosso;
        Owner.Tag = isReady ? StageTags.MovablePiece : "";
        Steam.Emitting = isReady;
        selettore.Active = isReady && puoMangiare;
        Mouth.Usual = selettore.Active ? Mouth.Joyful : null;
        Figure.Eyes.Mood = isEligible || Controller.IsInDanger(this) ? Mood.Awake : Mood.Asleep;
        Transform.LocalScale = new Vector3(Controller.IsInHand(this) ? LiftedSize : 1);
        Figure.Eyes.Target = Controller.pezzoSelezionato?.Transform;
    }

    private void DropButter()
    {
        Controller.suonoPromosso.Play();
        corona.Appari();
        Figure.Eyes.Show(Mood.Hooray, 1.2f);
        Effects.Sparkles(Transform.Position, Palette.Sun.Light);
    }

    private void Land(bool hasEaten)
    {
        Settle();
        Syrup.Emitting = false;
        if (hasEaten) Figure.Eyes.Show(Mood.Hooray);
        Figure.Squash();
        Effects.Dust(Transform.Position, Palette.Floors.Butter.Pattern, 0.8f, order: 15);
    }

    /// <summary>At rest, pieces in front hide those behind them.</summary>
    private void Settle() => Figure.SortingOrder = Order - (int)Transform.Position.Y;
}
