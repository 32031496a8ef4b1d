using System.Collections;

namespace Corvane.Lumira.Rubasoldi;

/// <summary>
/// Money appears on a table between two safes, and every finger may pull at it. What touches a safe belongs to the safe's
/// owner. The computer hooks what appears and never lets go.
/// </summary>
public sealed class ControllerRubasoldi : ControllerLivello
{
    private const int MostCoins = 3;
    private const float SpawnHeight = 3;
    private const float SpawnTime = 1;
    private const float NoteProbability = 0.2f;

    /// <summary>The most items that the computer holds when a new one appears and it reaches for that, too.</summary>
    public int rampiniMassimiEasyModeCPU { get; set; }

    public int rampiniMassimiMediumModeCPU { get; set; }

    public int rampiniMassimiHardModeCPU { get; set; }

    /// <summary>Seconds from the appearance of an item to the computer's grab.</summary>
    public Vector2 intervalloTempoReazioneEasyCPU { get; set; }

    public Vector2 intervalloTempoReazioneMediumCPU { get; set; }

    public Vector2 intervalloTempoReazioneHardCPU { get; set; }

    public Camera telecamera { get; set; } = null!;

    /// <summary>The fingers that hold an item.</summary>
    public List<Tocco> listaTocchiPresenti { get; } = [];

    public List<Trascinabile.ToccoCPU> listaTocchiCPUPresenti { get; } = [];

    public PoolSystem poolRampini { get; set; } = null!;

    public RampinoRubasoldi[] rampini { get; private set; } = [];

    public Template prefabMoneta { get; set; } = null!;

    public Template prefabBanconota { get; set; } = null!;

    public Transform latoSinistro { get; set; } = null!;

    public Transform latoDestro { get; set; } = null!;

    public Particles particellaSpawn { get; set; } = null!;

    /// <summary>Seconds between two appearances.</summary>
    public float sogliaSpawn { get; set; } = 5;

    /// <summary>Items that have appeared, or will in a moment, and are neither banked nor torn.</summary>
    public int moneteInGioco { get; private set; }

    public Cassaforte cassaforteRossa { get; set; } = null!;

    public Cassaforte cassaforteBlu { get; set; } = null!;

    public Transform containerSoldi { get; set; } = null!;

    /// <summary>What lies on the table.</summary>
    public IEnumerable<SceneObject> Money => containerSoldi.Children
        .Where(item => item.Owner.Active && item.Owner.Get<Trascinabile>() is { inCassaforte: false })
        .Select(item => item.Owner);

    public bool isSpawning { get; private set; }

    public float timerSpawn { get; private set; }

    /// <summary>Collects the hooks once their pool is filled.</summary>
    public void PrendiRampini() => rampini = [.. poolRampini.oggettiPool.Select(item => item.Get<RampinoRubasoldi>()!)];

    public void AggiungiTocco(Tocco tocco)
    {
        listaTocchiPresenti.Add(tocco);
        TakeHook()?.AssegnaTocco(tocco, Fingers.Touches.First(finger => finger.FingerId == tocco.fingerId).Side);
    }

    public void AggiungiTocco(Trascinabile.ToccoCPU tocco)
    {
        listaTocchiCPUPresenti.Add(tocco);
        TakeHook()?.AssegnaTocco(tocco, Side.Blue);
    }

    public void RimuoviTocco(Tocco tocco)
    {
        listaTocchiPresenti.Remove(tocco);
        RemoveHook(tocco);
    }

    public void RimuoviTocco(Trascinabile.ToccoCPU tocco)
    {
        listaTocchiCPUPresenti.Remove(tocco);
        RemoveHook(tocco);
    }

    /// <summary>The hand pulls at some money.</summary>
    public bool IsHeldBy(HandBinding hand) => listaTocchiPresenti.Exists(finger => hand.Holds(finger.fingerId));

    /// <summary>The hook that draws a grab, if the pool had one left for it.</summary>
    public RampinoRubasoldi? TrovaRampinoConToccoAssociato(object tocco)
    {
        foreach (var hook in rampini)
        {
            if (hook.toccoAssociato == tocco) return hook;
        }

        return null;
    }

    public void Punto(Giocatore giocatore, int points)
    {
        moneteInGioco--;
        (giocatore.IsRosso() ? cassaforteBlu : cassaforteRossa).Raccoon.Envy();
        if (!AddPoints(giocatore.Side, points)) return;
        EndMatch();
        cassaforteRossa.Chiudi();
        cassaforteBlu.Chiudi();
    }

    /// <summary>Nobody gets it.</summary>
    public void LoseTornNote(Vector3 posizione)
    {
        moneteInGioco--;
        cassaforteRossa.Raccoon.Tumble();
        cassaforteBlu.Raccoon.Tumble();
        telecamera.Shake();
        Effects.Confetti(posizione, 2);
    }

    public void SpawnaOggetto() => Run(SpawnaOggettoCoroutine());

    /// <summary>The computer reaches for an item that has just appeared, unless its hands are full.</summary>
    public void PrendiCPU(Trascinabile money)
    {
        if (listaTocchiCPUPresenti.Count >= PrendiRampiniMassimiCPU()) return;
        TarselTween.DelayedCall(money.Owner, money.OnPressCPU, Randomness.Range(PrendiIntervalloTempoReazioneCPU()));
    }

    public int PrendiRampiniMassimiCPU() => impostazioneDifficolta.Pick(
        rampiniMassimiEasyModeCPU, rampiniMassimiMediumModeCPU, rampiniMassimiHardModeCPU);

    public Vector2 PrendiIntervalloTempoReazioneCPU() => impostazioneDifficolta.Pick(
        intervalloTempoReazioneEasyCPU, intervalloTempoReazioneMediumCPU, intervalloTempoReazioneHardCPU);

    protected override void OnFrame()
    {
        if (!canTap || moneteInGioco > MostCoins) return;
        timerSpawn += Clock.Delta;
        if (timerSpawn <= sogliaSpawn) return;
        timerSpawn = 0;
        if (!isSpawning) SpawnaOggetto();
    }

    private IEnumerator SpawnaOggettoCoroutine()
    {
        isSpawning = true;
        moneteInGioco++;
        var posizione = new Vector3(
            Randomness.Range(latoSinistro.Position.X, latoDestro.Position.X), Randomness.Range(-SpawnHeight, SpawnHeight), 0);
        var prefab = Randomness.Value < NoteProbability ? prefabBanconota : prefabMoneta;
        var money = prefab.Instantiate(containerSoldi.Owner, item =>
        {
            item.Active = false;
            item.Transform.Position = posizione;
        });

        yield return Wait.Seconds(SpawnTime);
        money.Active = true;
        particellaSpawn.Transform.Position = posizione;
        particellaSpawn.Play();
        cassaforteRossa.Raccoon.LookAt(money.Transform);
        cassaforteBlu.Raccoon.LookAt(money.Transform);
        isSpawning = false;
    }

    private RampinoRubasoldi? TakeHook() => poolRampini.Istanzia(Vector3.Zero)?.Get<RampinoRubasoldi>();

    private void RemoveHook(object tocco)
    {
        if (TrovaRampinoConToccoAssociato(tocco) is { } hook) hook.Owner.Active = false;
    }
}
