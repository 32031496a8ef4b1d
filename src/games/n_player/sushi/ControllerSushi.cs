using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Sushi;

/// <summary>Four pieces of sushi ride past two pairs of chopsticks. Who pinches air pays for it.</summary>
public sealed class ControllerSushi : LevelController
{
    private const int OnigiriPoints = 3;

    /// <summary>Seconds from the start until the first pieces lie there, and until the plate turns at full speed.</summary>
    private const float Serving = 0.3f;
    private const float SpinUp = 1.5f;

    private const float Braking = 0.6f;

    /// <summary>Seconds in which everybody sees the new pieces.</summary>
    private const float Look = 0.7f;

    /// <summary>How much a plate may be slower or faster than the first one.</summary>
    private const float Variety = 1;

    private const float ShakeSize = 0.6f;

    private int numeroPezziInGioco;
    private bool isCreatingPezzi;
    private float timerErroreCPU;

    /// <summary>How fast the plate turns, in hundreds of degrees a second.</summary>
    public float velocitaRotazione { get; set; } = -6;

    /// <summary>What a pinch of air costs.</summary>
    public int puntiInMenoPerErrore { get; set; } = 2;

    /// <summary>The chance that the computer pinches what comes into its reach.</summary>
    public float difficoltaCPU { get; private set; } = 0.2f;

    /// <summary>Seconds between two moments in which the computer pinches without looking.</summary>
    public DifficultyValue sogliaErroreCPU { get; set; } = null!;

    public BacchetteSushi giocatoreBlu { get; set; } = null!;

    /// <summary>The plate.</summary>
    public Rotazione scriptRotazione { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    public Transform[] posizioniInizialiPezzi { get; set; } = [];

    public Template prefabSashimi { get; set; } = null!;

    public List<Sashimi> pezziInCampo { get; } = [];

    public AudioClip suonoErrore { get; set; } = null!;

    public AudioClip suonoChomp { get; set; } = null!;

    public float Spin { get => scriptRotazione.rotazione.Z; private set => scriptRotazione.rotazione = new Vector3(0, 0, value); }

    /// <summary>A piece has reached a mouth.</summary>
    public void TogliPezzo(Player player, bool isOnigiri)
    {
        if (gameWon) return;
        suonoChomp.Play();
        numeroPezziInGioco--;
        if (AddPoints(player.Side, isOnigiri ? OnigiriPoints : 1)) EndMatchAfterFrame();
        else if (numeroPezziInGioco < 1) PezziFiniti();
    }

    /// <summary>Nothing was between the chopsticks. Whoever has just won loses nothing by it.</summary>
    public void Mancato(Side side, Vector3 place)
    {
        if (GetPoints(side) >= scoreToWin) return;
        telecamera.Shake(ShakeSize);
        var loss = Math.Min(GetPoints(side), puntiInMenoPerErrore);
        if (loss > 0) Effects.FloatingText(place, $"−{loss}", side.Colors);
        DecreasePlayerScore(side.Player, puntiInMenoPerErrore);
        suonoErrore.Play(randomPitch: 0.1f);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        difficoltaCPU = difficultyCalculated;
        Run(InizializzaCoroutine());
    }

    protected override void OnFrame()
    {
        if (!inited || !Side.Blue.IsComputer) return;
        timerErroreCPU += Clock.Delta;
        if (timerErroreCPU < sogliaErroreCPU.GetValue(difficultySetting)) return;
        timerErroreCPU = 0;
        giocatoreBlu.Pizzica();
    }

    protected override void OnMatchEnded(Side? winner)
    {
        ChangeSpin(0, Braking);
        Celebrate(winner);
    }

    private IEnumerator InizializzaCoroutine()
    {
        yield return Wait.Seconds(Serving);
        Run(CreaPezziCoroutine());
        ChangeSpin(velocitaRotazione, SpinUp, TipoCurvaAnimazione.Esponenziale);
    }

    private IEnumerator CreaPezziCoroutine()
    {
        foreach (var place in posizioniInizialiPezzi)
        {
            var piece = prefabSashimi.Instantiate(scriptRotazione.Owner, item => item.Transform.Position = place.Position);
            pezziInCampo.Add(piece.Get<Sashimi>()!);
        }

        numeroPezziInGioco = pezziInCampo.Count;
        yield return Wait.Seconds(Look);
    }

    private void PezziFiniti()
    {
        if (!isCreatingPezzi) Run(PezziFinitiCoroutine());
    }

    private IEnumerator PezziFinitiCoroutine()
    {
        isCreatingPezzi = true;
        ChangeSpin(0, Braking);
        yield return Wait.Seconds(Braking);
        foreach (var piece in pezziInCampo) piece.Owner.Destroy();
        pezziInCampo.Clear();
        yield return CreaPezziCoroutine();
        if (!gameWon) Spin = velocitaRotazione + Randomness.Range(-Variety, Variety);
        isCreatingPezzi = false;
    }

    private void ChangeSpin(float value, float seconds, TipoCurvaAnimazione curve = TipoCurvaAnimazione.Lineare) =>
        TarselTween.Valore(Owner, Spin, value, seconds).SetCurvaAnimazione(curve).SetOnUpdate((float spin) => Spin = spin);
}
