using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Chess2;

/// <summary>A guest at the ball: whose and what it is, and how it behaves.</summary>
public sealed class Chess2Piece : Component
{
    private const int Order = 20;
    private const int OrderInHand = 35;
    private const float FaceHeight = 0.1f;
    private const float SeatSize = 0.52f;

    /// <summary>The match is decided, and it feels one way about it.</summary>
    private bool isOver;

    public Player player { get; private set; }

    public TipoPezzo tipoPezzo { get; private set; }

    /// <summary>None once it has been taken.</summary>
    public Chess2Square? square { get; set; }

    public ControllerChess2 controller { get; private set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>It has a move now.</summary>
    public bool CanMove
    {
        get;
        set
        {
            field = value;
            Owner.Tag = value ? StageTags.MovablePiece : "";
        }
    }

    /// <summary>Whoever could be taken now or has been is awake, too.</summary>
    private bool IsAwake => CanMove || square is null || controller.IsThreatened(this);

    public void Initialize(TipoPezzo tipoPezzo, Player player, Chess2Square square, ControllerChess2 controller)
    {
        this.player = player;
        this.square = square;
        this.controller = controller;
        square.piece = this;
        Become(tipoPezzo);
        Lift(false);
        Figure.Owner.Appari();
    }

    /// <summary>Drawn above the others, for as long as it is on its way; at rest, above those behind it.</summary>
    public void Lift(bool inHand) => Figure.SortingOrder = inHand || square is null ? OrderInHand : Order - square.coordinate.Y;

    public void Promote()
    {
        controller.suonoPromosso.Play();
        Become(TipoPezzo.Regina);
        TarselTween.Punch(Figure.Owner);
        Effects.Sparkles(Transform.Position, Palette.Sun.Light);
    }

    /// <summary>Taken: it leaves the floor for the bench, and sulks there.</summary>
    public void Die(Vector3 seat)
    {
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, Transform.Position, Color.Black, 0.2f, 100);
        controller.suonoMangiato.Play();
        Lift(true);
        Figure.Eyes.Lids = player.Side.Colors.Shade;
        Figure.Eyes.Show(Mood.Ouch, 1);
        TarselTween.Scala(Owner, SeatSize, 0.5f);
        TarselTween.Muovi(Owner, seat, 0.5f).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica).SetOnComplete(Figure.Squash);
    }

    /// <summary>A king without his crown has lost.</summary>
    public void LoseCrown()
    {
        Figure.Body.Sprite = controller.spritePezzi[player.Side][^1];
        Figure.Grieve();
    }

    /// <summary>The match is over; a tie has no winner.</summary>
    public void HearResult(Player? winner)
    {
        isOver = true;
        if (player == winner) Figure.Rejoice(0.35f);
        else Figure.Eyes.Mood = Mood.Awake;
    }

    /// <summary>Even sleepers look up for a moment.</summary>
    public void LookUp() => Figure.Eyes.Show(Mood.Awake, 1.2f);

    /// <summary>Back onto its square at once.</summary>
    public void ResetPosition() => Transform.Position = square!.piecePosition;

    protected override void OnFrame()
    {
        var eyes = Figure.Eyes;
        eyes.Target = controller.Attraction;
        if (!isOver) eyes.Mood = this == controller.ThreatenedKing ? Mood.Ouch : IsAwake ? Mood.Awake : Mood.Asleep;
    }

    private void Become(TipoPezzo type)
    {
        tipoPezzo = type;
        Figure.Body.Sprite = controller.spritePezzi[player.Side][(int)type];
        Figure.Eyes.Transform.LocalPosition = new Vector3(0, type == TipoPezzo.Pedone ? 0 : FaceHeight, 0);
    }
}
