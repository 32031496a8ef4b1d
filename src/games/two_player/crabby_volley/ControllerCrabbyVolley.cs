namespace Corvane.Lumira.CrabbyVolley;

/// <summary>
/// Volleyball between two crabs. Every touch sends the ball to the rival's half, and whoever touched it can bend its flight,
/// less and less as it comes down. Where it lands, it is a point. The longer a rally, the faster it becomes.
/// </summary>
public sealed partial class ControllerCrabbyVolley : ControllerLivello
{
    private const float ShortestFlight = 0.7f;
    private const int TouchesToFullSpeed = 50;

    /// <summary>How far from the middle the balls of a computer of strength 1 land, at most.</summary>
    private const float ComputersScatter = 8;

    private const float Distraction = 0.05f;

    private const float JoyTime = 1;
    private const float WordSize = 2.8f;
    private const float ConfettiSize = 3.5f;
    private const float SandSize = 4;

    /// <summary>How far the sea carries whoever has lost the match.</summary>
    private const float WayOut = 45;

    private const float WaveDelay = 0.5f;

    /// <summary>Seconds until the wave has reached the crabs.</summary>
    private const float WaveRise = 0.4f;

    private const float ResetDelay = 1;
    private const float TumbleTime = 0.5f;
    private const float DecorationTime = 1;

    private static readonly StringaTradotta Bye = new("Bye!");

    private Vector3 centroCampoNord;
    private Vector3 centroCampoSud;
    private CurvaBezier curvaTraiettoria = null!;
    private Tween? tweenTraiettoria;

    /// <summary>The computer's strength until the next touch.</summary>
    public float difficolta { get; private set; }

    /// <summary>Touches in this rally.</summary>
    public int rimbalzi { get; private set; }

    /// <summary>The share of its flight that the ball has behind it; none while it doesn't fly.</summary>
    public float? Flown => TarselTween.IsTweening(tweenTraiettoria) ? tweenTraiettoria!.percentualeProgresso : null;

    /// <summary>Whoever has struck the ball can bend its flight now.</summary>
    public bool canEffetto { get; private set; }

    /// <summary>How much that still moves the landing place, from 1 to 0: the nearer the ball is to the ground, the less.</summary>
    public float BendingPower => Flown is { } flown ? 1 - flown * flown : 0;

    /// <summary>The way up as it is seen, in the world.</summary>
    internal static Vector2 Up => Screen.IsLying ? -Vector2.UnitX : Vector2.UnitY;

    public Granchio GranchioDi(Giocatore giocatore) => giocatore.IsRosso() ? granchioRosso : granchioBlu;

    /// <summary>That side has touched the ball.</summary>
    public void Rimbalza(Vector3 posizioneRimbalzo, Giocatore giocatoreCheHaColpito)
    {
        if (!canTap) return;
        TarselTween.Cancella(tweenTraiettoria);
        TarselFramework.RandomElemento(suonoRimbalzo)!.Play(randomPitch: 0.1f);
        GranchioDi(giocatoreCheHaColpito).corpo.Squash();
        rimbalzi++;
        if (Side.Blue.IsComputer) DrawStrength();
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, scriptPalla.Look.Transform.Position, Color.Black, 0.5f, 95);

        posizioneLancio.Position = posizioneRimbalzo;
        posizioneArrivo.Position = LandingPlace(giocatoreCheHaColpito);
        canEffetto = false;
        TarselTween.DelayedCall(Owner, () => canEffetto = true, ritardoEffetto);
        var time = MathF.Max(ShortestFlight, velocitaPalla * (1 - MathF.Min(1, (float)rimbalzi / TouchesToFullSpeed)));
        tweenTraiettoria = TarselTween.Muovi(scriptPalla.Owner, curvaTraiettoria, time)
            .SetCurvaAnimazione(curvaAnimazioneTraiettoria)
            .SetOnComplete(PallaTerra);
    }

    /// <summary>The ball has landed: a point for whoever touched it last.</summary>
    public void PallaTerra()
    {
        suonoFallo.Play();
        canTap = false;
        granchioRosso.Ferma();
        granchioBlu.Ferma();
        Effects.Dust(scriptPalla.Transform.Position, Palette.Floors.Butter.Lip, SandSize, order: 6);
        Umpire.Call();
        var scorer = scriptPalla.ultimoGiocatoreCheHaColpito;
        var loser = GranchioDi(scorer.Inverso());
        if (AddPoints(scorer.Side))
        {
            EndMatch(JoyTime);
            Celebrate(scorer.Side);
            Effects.Confetti(GranchioDi(scorer).Transform.Position, ConfettiSize);
            SendWave();
            TarselTween.DelayedCall(Owner, () => WashAway(loser), WaveRise);
            return;
        }

        GranchioDi(scorer).corpo.Eyes.Show(Mood.Hooray, JoyTime);
        loser.corpo.Eyes.Show(Mood.Ouch, JoyTime);
        TarselTween.DelayedCall(Owner, SendWave, WaveDelay);
        TarselTween.DelayedCall(Owner, () => ResettaPosizioni(scorer), ResetDelay);
    }

    /// <summary>Everything is ready for a serve by the side that lost the point.</summary>
    public void ResettaPosizioni(Giocatore giocatoreCheHaFattoPunto)
    {
        granchioRosso.Resetta(TumbleTime);
        granchioBlu.Resetta(TumbleTime);
        GiveBallTo(giocatoreCheHaFattoPunto.Inverso());
        TarselTween.DelayedCall(Owner, () => canTap = true, TumbleTime);
    }

    /// <summary>Bends the flight of the ball that this side has struck.</summary>
    public void EffettoPalla(Vector2 direzione, Giocatore giocatore)
    {
        if (!canEffetto || giocatore != scriptPalla.ultimoGiocatoreCheHaColpito) return;
        var way = direzione * potenzaEffetto * BendingPower;
        posizioneArrivo.Position = TarselFramework.ClampBox(posizioneArrivo.Position + way.ToVector3(), CampoOpposto(giocatore));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        curvaTraiettoria = new CurvaBezier(posizioneLancio, manigliaLancio, manigliaArrivo, posizioneArrivo);
        centroCampoNord = campoNord.centro;
        centroCampoSud = campoSud.centro;
        GiveBallTo(ChooseWhoBegins().Giocatore);
        if (Side.Blue.IsComputer) DrawStrength();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        SlideAway(scriptOmbrellone, -7);
        SlideAway(scriptPalme, 5);
    }

    protected override void OnFrame()
    {
        if (Side.Blue.IsComputer && canTap) MoveComputer();
    }

    private static void SlideAway(AncoraAiBordi decoration, float offset) =>
        TarselTween.Valore(decoration.Owner, decoration.offset.X, offset, DecorationTime)
            .SetCurvaAnimazione(TipoCurvaAnimazione.BackIn)
            .SetOnUpdate((float x) => decoration.offset = decoration.offset with { X = x })
            .SetOnComplete(() => decoration.Owner.Active = false);

    private void WashAway(Granchio loser)
    {
        Effects.Announce(loser.Transform.Position, Bye, loser.giocatore.Inverso().Side.Colors, WordSize);
        loser.Tumble(WayOut * Up, TumbleTime);
    }

    private void SendWave()
    {
        WaveSound.Play();
        onda.Appari(() => onda.Owner.Active = false);
    }

    private void GiveBallTo(Giocatore server)
    {
        rimbalzi = 0;
        scriptPalla.LieAt((server.IsRosso() ? posizionePallaSud : posizionePallaNord).Position);
        posizioneArrivo.Position = server.IsRosso() ? centroCampoNord : centroCampoSud;
    }

    private Box CampoOpposto(Giocatore giocatore) => giocatore.IsRosso() ? campoNord : campoSud;

    /// <summary>The middle of the rival's half, or around it when the computer strikes.</summary>
    private Vector3 LandingPlace(Giocatore giocatore)
    {
        if (giocatore.IsRosso()) return centroCampoNord;
        return Side.Blue.IsComputer ? centroCampoSud + Randomness.InsideCircle(ComputersScatter * difficolta).ToVector3() : centroCampoSud;
    }

    private void DrawStrength()
    {
        CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        difficolta = difficoltaCalcolata * (Randomness.Value < Distraction ? 0.5f : 1);
    }

    /// <summary>Walks to its serve, or to where the ball will land.</summary>
    private void MoveComputer()
    {
        var serves = scriptPalla.vergine && scriptPalla.Transform.Position.Y > 0;
        if (!serves && scriptPalla.ultimoGiocatoreCheHaColpito == Giocatore.BLU)
        {
            granchioBlu.Ferma();
            return;
        }

        var goal = serves ? Vector2.Zero : posizioneArrivo.Position2D;
        granchioBlu.Muovi(difficolta * granchioBlu.WayTo(goal));
    }
}
