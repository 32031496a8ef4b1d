using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Diamante;

/// <summary>A thief, whose head shoots out at the gem and comes back.</summary>
public sealed class ManoDiamante : Component
{
    private const int ImpactOrder = 200;

    /// <summary>Seconds for which it enjoys its luck, or minds somebody else's.</summary>
    private const float Feeling = 1.3f;

    private float posizioneManoIniziale;

    public Player player { get; set; }

    public ControllerDiamante controllerDiamante { get; set; } = null!;

    /// <summary>What moves.</summary>
    public Transform mano { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>How far it reaches.</summary>
    public Transform posizioneDiamante { get; set; } = null!;

    /// <summary>Where the beak hits what is in its way.</summary>
    public Transform posizioneImpatto { get; set; } = null!;

    /// <summary>Where it takes the gem.</summary>
    public Transform posizioneRiportoDiamante { get; set; } = null!;

    /// <summary>Seconds to the gem.</summary>
    public float velocitaPrendi { get; set; } = 0.1f;

    public Curve curvaAnimazionePrendi { get; set; } = CurvaAnimazione.Lineare();

    /// <summary>Seconds back with the gem.</summary>
    public float velocitaRitorna { get; set; } = 1;

    public Curve curvaAnimazioneRitorna { get; set; } = CurvaAnimazione.Smooth();

    /// <summary>Seconds back without it.</summary>
    public float velocitaRitornaPiano { get; set; } = 1;

    /// <summary>The share of these in which it is too dazed to move.</summary>
    public float Daze { get; set; }

    public Curve curvaAnimazioneRitornaPiano { get; set; } = CurvaAnimazione.Smooth();

    public AudioClip[] suonoTeca { get; set; } = [];

    public AudioClip suonoPreso { get; set; } = null!;

    /// <summary>The neck runs out, and in again.</summary>
    public AudioClip NeckOut { get; set; } = null!;

    public AudioClip NeckIn { get; set; } = null!;

    public AudioClip BittenAir { get; set; } = null!;

    public bool isPrendendo { get; private set; }

    public bool isRitornando { get; private set; }

    public bool IsReady => !isPrendendo && !isRitornando;

    /// <summary>Shoots out, unless it is on its way.</summary>
    public void Prendi()
    {
        if (IsReady) Run(CoroutinePrendi());
    }

    /// <summary>It was first.</summary>
    public void TakeGem()
    {
        suonoPreso.Play();
        Figure.Eyes.Show(Mood.Hooray, Feeling);
        var gem = controllerDiamante.diamante;
        TarselTween.MuoviY(gem, posizioneRiportoDiamante.Position.Y, velocitaRitorna).SetCurvaAnimazione(curvaAnimazioneRitorna);
        Ritorna(piano: false);
        TarselTween.DelayedCall(Owner, () => controllerDiamante.DiamanteScompari(this), velocitaRitorna);
    }

    /// <summary>It hit the glass, or it came too late.</summary>
    public void Miss(bool hitsGlass)
    {
        if (hitsGlass) suonoTeca.Play(randomPitch: 0.02f);
        else BittenAir.Play(randomPitch: 0.04f);
        Figure.Eyes.Show(Mood.Ouch, Daze * velocitaRitornaPiano);
        Figure.Squash();
        var back = MathF.Sign(posizioneManoIniziale - posizioneDiamante.Position.Y);
        VFXManager.Instance!.Esplosione(
            TipoImpatto.Direzione, posizioneImpatto.Position, Vector3.UnitZ, new Vector3(0, back, 0), Color.White, 1, ImpactOrder);
        Ritorna(piano: true);
    }

    /// <summary>It saw what happened to the other one.</summary>
    public void Watch(Mood mood)
    {
        if (IsReady) Figure.Eyes.Show(mood, Feeling);
    }

    protected override void OnCreated() => posizioneManoIniziale = mano.Position.Y;

    private IEnumerator CoroutinePrendi()
    {
        isPrendendo = true;
        NeckOut.Play(randomPitch: 0.04f);
        TarselTween.MuoviY(mano.Owner, posizioneDiamante.Position.Y, velocitaPrendi).SetCurvaAnimazione(curvaAnimazionePrendi);
        yield return Wait.Seconds(velocitaPrendi);
        isPrendendo = false;
        controllerDiamante.Arrive(this);
    }

    private void Ritorna(bool piano) => Run(CoroutineRitorno(piano));

    private IEnumerator CoroutineRitorno(bool piano)
    {
        isRitornando = true;
        if (piano) yield return Wait.Seconds(Daze * velocitaRitornaPiano);
        var (time, curve) = piano ? ((1 - Daze) * velocitaRitornaPiano, curvaAnimazioneRitornaPiano) : (velocitaRitorna, curvaAnimazioneRitorna);
        NeckIn.Play(randomPitch: 0.04f, volume: 0.5f);
        TarselTween.MuoviY(mano.Owner, posizioneManoIniziale, time).SetCurvaAnimazione(curve);
        yield return Wait.Seconds(time);
        isRitornando = false;
    }
}
