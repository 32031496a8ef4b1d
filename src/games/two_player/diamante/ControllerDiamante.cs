using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Diamante;

/// <summary>
/// A gem in a glass case, which opens when nobody expects it. Whoever is first at the open case takes the gem; whoever
/// is too early hits the glass.
/// </summary>
public sealed class ControllerDiamante : LevelController
{
    private const float LongestHesitation = 0.4f;
    private const float PauseAfterPoint = 1;
    private const float GemTime = 0.5f;
    private const float PauseAfterClosing = 0.1f;

    private Vector3 posizioneTecaIniziale;
    private Vector3 posizioneDiamanteIniziale;
    private float timerAlzaTeca;
    private float sogliaAlzaTeca;

    public float velocitaTogliTeca { get; set; } = 0.3f;

    public float velocitaMettiTeca { get; set; } = 2;

    public Curve curvaAnimazioneTogliTeca { get; set; } = CurvaAnimazione.Smooth();

    public Curve curvaAnimazioneMettiTeca { get; set; } = CurvaAnimazione.Smooth();

    /// <summary>Shortest and longest wait before the case opens.</summary>
    public float sogliaMinimaAlzaTeca { get; set; } = 1;

    public float sogliaMassimaAlzaTeca { get; set; } = 5;

    /// <summary>The weakest computer's reaction.</summary>
    public float velocitaMassimaCPU { get; set; } = 1;

    /// <summary>The room with the case closed, and open.</summary>
    public Color coloreTecaMessa { get; set; }

    public Color coloreTecaTolta { get; set; }

    public ManoDiamante manoRossa { get; set; } = null!;

    public ManoDiamante manoBlu { get; set; } = null!;

    public SceneObject teca { get; set; } = null!;

    /// <summary>Where the case is when it is open.</summary>
    public Transform posizioneTecaAlzata { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    public SceneObject diamante { get; set; } = null!;

    /// <summary>The light barriers, which go out when the case opens.</summary>
    public SceneObject[] raggi { get; set; } = [];

    public Shaker Rattle { get; set; } = null!;

    public AudioClip suonoDiamantePreso { get; set; } = null!;

    public AudioClip OpeningSound { get; set; } = null!;

    public AudioClip RattlingSound { get; set; } = null!;

    /// <summary>The case is open, opening or closing.</summary>
    public bool isTecaAlzata { get; private set; }

    /// <summary>The gem is gone since the case opened.</summary>
    public bool diamantePreso { get; private set; }

    /// <summary>A beak has reached the gem, or the glass above it.</summary>
    public void Arrive(ManoDiamante thief) => TakeInRandomOrder(() => Reach(thief));

    /// <summary>The gem is at home with its thief.</summary>
    public void DiamanteScompari(ManoDiamante thief)
    {
        suonoDiamantePreso.Play();
        if (AddPoints(thief.player.Side))
        {
            EndMatch();
            Celebrate(thief);
            return;
        }

        TarselTween.Scala(diamante, 0, GemTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
        Run(CoroutineResetta());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        posizioneDiamanteIniziale = diamante.Transform.Position;
        posizioneTecaIniziale = teca.Transform.Position;
        DrawWait();
    }

    protected override void OnFrame()
    {
        if (!inited || isTecaAlzata) return;
        timerAlzaTeca += Clock.Delta;
        if (timerAlzaTeca < sogliaAlzaTeca) return;
        DrawWait();
        TogliTeca();
    }

    private void Reach(ManoDiamante thief)
    {
        telecamera.Shake(isTecaAlzata ? 0.5f : 1);
        if (!isTecaAlzata)
        {
            thief.Miss(hitsGlass: true);
            RivalOf(thief).Watch(Mood.Hooray);
            RattleCase();
        }
        else if (diamantePreso)
        {
            thief.Miss(hitsGlass: false);
        }
        else
        {
            diamantePreso = true;
            thief.TakeGem();
            RivalOf(thief).Watch(Mood.Ouch);
        }
    }

    /// <summary>The last gem stays in the beak, for all to see.</summary>
    private void Celebrate(ManoDiamante winner)
    {
        winner.Figure.Eyes.Mood = Mood.Hooray;
        RivalOf(winner).Figure.Grieve();
        Effects.Sparkles(diamante.Transform.Position, Color.White);
        Effects.Confetti(diamante.Transform.Position);
        TarselTween.Punch(diamante, 1.4f, tempo: 0.5f);
    }

    private ManoDiamante RivalOf(ManoDiamante thief) => thief == manoRossa ? manoBlu : manoRossa;

    private void DrawWait()
    {
        timerAlzaTeca = 0;
        sogliaAlzaTeca = Randomness.Range(sogliaMinimaAlzaTeca, sogliaMassimaAlzaTeca);
    }

    private void RattleCase()
    {
        Rattle.OneShot(0.06f, 0.3f);
        Effects.Sparkles(posizioneDiamanteIniziale, Color.White, 0.8f);
        RattlingSound.Play(randomPitch: 0.04f, volume: 0.5f);
    }

    private void TogliTeca()
    {
        isTecaAlzata = true;
        OpeningSound.Play();
        if (Side.Blue.IsComputer)
        {
            var reaction = difficultyCalculatedInverse * velocitaMassimaCPU + Randomness.Range(0, LongestHesitation);
            TarselTween.DelayedCall(Owner, manoBlu.Prendi, reaction);
        }

        MoveCase(posizioneTecaAlzata.Position.X, coloreTecaTolta, light: 0, velocitaTogliTeca, curvaAnimazioneTogliTeca);
    }

    private void MettiTeca() =>
        MoveCase(posizioneTecaIniziale.X, coloreTecaMessa, light: 1, velocitaMettiTeca, curvaAnimazioneMettiTeca);

    private void MoveCase(float x, Color room, float light, float time, Curve curve)
    {
        telecamera.FadeTo(room, time);
        TarselTween.MuoviX(teca, x, time).SetCurvaAnimazione(curve);
        foreach (var ray in raggi) TarselTween.ScalaX(ray, light, time).SetCurvaAnimazione(curve);
    }

    /// <summary>The next gem is laid out, and the case closes over it.</summary>
    private IEnumerator CoroutineResetta()
    {
        yield return Wait.Seconds(PauseAfterPoint);
        canTap = false;
        diamante.Transform.Position = posizioneDiamanteIniziale;
        TarselTween.Scala(diamante, 1, GemTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        MettiTeca();
        yield return Wait.Seconds(velocitaMettiTeca);
        isTecaAlzata = false;
        yield return Wait.Seconds(PauseAfterClosing);
        diamantePreso = false;
        canTap = true;
    }
}
