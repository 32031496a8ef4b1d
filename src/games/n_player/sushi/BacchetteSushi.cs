using System.Collections;

namespace Corvane.NPlayers.Sushi;

/// <summary>A pair of chopsticks, which closes over one place of the plate, and the mouth behind it.</summary>
public sealed class BacchetteSushi : Component
{
    /// <summary>How far each stick is turned when they are open, in degrees.</summary>
    private const float OpenAngle = 8;
    private const float ClosedAngle = 1.5f;

    private const float FlashTime = 0.3f;
    private const float SparkleSize = 0.6f;

    /// <summary>How small a piece is when it disappears in the mouth.</summary>
    private const float Bite = 0.25f;

    /// <summary>The part of the way to the mouth on which the chopsticks go with it.</summary>
    private const float Swing = 0.4f;

    private const float ChewingTime = 0.5f;

    /// <summary>The computer looks away while the plate is so much slower than usual.</summary>
    private const float Calm = 1.1f;

    /// <summary>Degrees that the plate turns in a second for each unit of its spin.</summary>
    private const float DegreesPerUnit = 100;

    /// <summary>The order of a piece on its way, before everything else.</summary>
    private const int FlyingOrder = 30;

    private bool isPizzicando;
    private Sashimi? seen;

    public Side Side { get; set; }

    public ControllerSushi controller { get; set; } = null!;

    /// <summary>Seconds to close the chopsticks, and to open them again.</summary>
    public float velocitaRaccolta { get; set; } = 0.1f;
    public float velocitaRitorno { get; set; } = 0.5f;

    public float tempoPortareAllaBocca { get; set; } = 0.7f;

    /// <summary>Holds both chopsticks.</summary>
    public SceneObject Hand { get; set; } = null!;

    public Transform bacchettaDestra { get; set; } = null!;

    public Transform bacchettaSinistra { get; set; } = null!;

    /// <summary>Where they close, and how far from there the middle of a piece may be.</summary>
    public Transform posizioneSushi { get; set; } = null!;
    public float raggioCerchioSushi { get; set; } = 1;

    /// <summary>The ring that shows it. It flashes when nothing was there.</summary>
    public SpriteRenderer visualizzazioneDanno { get; set; } = null!;

    public Transform bocca { get; set; } = null!;

    public Figure Eater { get; set; } = null!;

    public Mouth Mouth { get; set; } = null!;

    public Sprite Hungry { get; set; } = null!;

    public Sprite Chewing { get; set; } = null!;

    public AudioClip suonoPreso { get; set; } = null!;

    public AudioClip suonoPresoOnigiri { get; set; } = null!;

    public void Pizzica()
    {
        if (controller.canTap && !isPizzicando) Run(PizzicaCoroutine());
    }

    protected override void OnFirstFrame() => Run(Invite());

    protected override void OnFrame()
    {
        if (!Side.IsComputer || !controller.canTap) return;
        var coming = FindPiece(velocitaRaccolta);
        if (coming == seen) return;
        seen = coming;
        if (coming is not null) PizzicoCPU();
    }

    /// <summary>Clicks over the ring as play begins.</summary>
    private IEnumerator Invite()
    {
        while (!controller.inited) yield return null;
        for (var i = 0; i < 2; i++)
        {
            Turn(ClosedAngle, velocitaRaccolta);
            yield return Wait.Seconds(velocitaRaccolta);
            Turn(OpenAngle, velocitaRaccolta);
            yield return Wait.Seconds(velocitaRaccolta);
        }
    }

    /// <summary>A piece has come into the computer's reach.</summary>
    private void PizzicoCPU()
    {
        if (MathF.Abs(controller.Spin) <= MathF.Abs(controller.velocitaRotazione) - Calm) return;
        if (Randomness.Value < controller.difficoltaCPU) Pizzica();
    }

    private IEnumerator PizzicaCoroutine()
    {
        isPizzicando = true;
        Turn(ClosedAngle, velocitaRaccolta);
        yield return Wait.Seconds(velocitaRaccolta);
        if (FindPiece() is { } piece) Take(piece);
        else if (!controller.gameWon) Miss();
        Turn(OpenAngle, velocitaRitorno);
        yield return Wait.Seconds(velocitaRitorno);
        isPizzicando = false;
    }

    /// <summary>The piece that is in reach so many seconds from now.</summary>
    private Sashimi? FindPiece(float ahead = 0)
    {
        var turn = controller.Spin * DegreesPerUnit * ahead;
        return controller.pezziInCampo.Find(piece => !piece.IsTaken
            && Vector2.Distance(Rotations.Turn(piece.Transform.Position2D, turn), posizioneSushi.Position2D) < raggioCerchioSushi);
    }

    private void Take(Sashimi piece)
    {
        piece.IsTaken = true;
        (piece.isOnigiri ? suonoPresoOnigiri : suonoPreso).Play(randomPitch: 0.02f);
        if (piece.isOnigiri) Effects.Sparkles(posizioneSushi.Position, Palette.Sun.Base, SparkleSize);
        Run(Eat(piece));
    }

    private IEnumerator Eat(Sashimi piece)
    {
        piece.Transform.SetParent(controller.Transform);
        piece.spriteRenderer.SortingOrder = FlyingOrder;
        Mouth.Usual = Mouth.Joyful;
        TarselTween.Salta(Hand, (bocca.Position - posizioneSushi.Position) * Swing, velocitaRitorno);
        TarselTween.Muovi(piece.Owner, StaysUpright.PlaceOf(bocca).ToVector3(), tempoPortareAllaBocca);
        TarselTween.Scala(piece.Owner, Bite, tempoPortareAllaBocca).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        yield return Wait.Seconds(tempoPortareAllaBocca);
        piece.Owner.Active = false;
        Mouth.Usual = Chewing;
        Eater.Squash();
        controller.TogliPezzo(Side.Player, piece.isOnigiri);
        yield return Wait.Seconds(ChewingTime);
        Mouth.Usual = Hungry;
    }

    private void Miss()
    {
        visualizzazioneDanno.Color = Palette.Steel.Shade;
        TarselTween.Colore(visualizzazioneDanno, Color.White, FlashTime);
        Eater.Eyes.Show(Mood.Ouch);
        controller.Mancato(Side, posizioneSushi.Position);
    }

    private void Turn(float angle, float seconds)
    {
        TarselTween.RuotaZ(bacchettaDestra.Owner, angle, seconds);
        TarselTween.RuotaZ(bacchettaSinistra.Owner, -angle, seconds);
    }
}
