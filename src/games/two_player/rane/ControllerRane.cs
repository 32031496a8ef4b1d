using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Rane;

/// <summary>Two frogs turn on their lily pads and jump where they look: over insects to the next pad, or into the water.</summary>
public sealed class ControllerRane : LevelController
{
    private const float DragonflyChance = 0.2f;

    private PosizioneMosca[] posizioniMosca = [];
    private RandomizerNonRipete randomizzatore = null!;
    private float timerSpawn;
    private float sogliaSpawn;

    /// <summary>Shortest and longest pause between two insects.</summary>
    public float sogliaSpawnMinima { get; set; } = 3;

    public float sogliaSpawnMassima { get; set; } = 6;

    /// <summary>A new insect comes only while there are no more than this many.</summary>
    public int moscheMassimeContemporaneamente { get; set; } = 5;

    /// <summary>Seconds between two looks of the computer's frog.</summary>
    public DifficultyValue valoreSogliaCPU { get; set; } = null!;

    public Rana ranaRossa { get; set; } = null!;

    public Rana ranaBlu { get; set; } = null!;

    public Transform[] posizioniSpawnMosca { get; set; } = [];

    public PoolSystem poolMosche { get; set; } = null!;

    public PoolSystem poolLibellule { get; set; } = null!;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ranaBlu.cpu = Side.Blue.IsComputer;
        posizioniMosca = [.. posizioniSpawnMosca.Select(place => new PosizioneMosca(place))];
        randomizzatore = new RandomizerNonRipete(0, posizioniMosca.Length);
        ImpostaSogliaSpawn();
    }

    public Rana FrogOf(Player player) => player == Player.RED ? ranaRossa : ranaBlu;

    public void Catch(Rana frog, SceneObject insect) => TakeInRandomOrder(() =>
    {
        if (insect.Active) frog.Eat(insect);
    });

    protected override void OnMatchEnded(Side? winner) => Celebrate(winner, 0.3f);

    /// <summary>Insects come during the countdown, too.</summary>
    protected override void OnFrame()
    {
        timerSpawn += Clock.Delta;
        if (timerSpawn < sogliaSpawn) return;
        timerSpawn %= sogliaSpawn;
        ImpostaSogliaSpawn();
        CompariMosca();
    }

    private void ImpostaSogliaSpawn() => sogliaSpawn = Randomness.Range(sogliaSpawnMinima, sogliaSpawnMassima);

    private void CompariMosca()
    {
        SvuotaPosizioniLibere();
        if (posizioniMosca.Count(spot => spot.occupata) > moscheMassimeContemporaneamente) return;
        var spot = posizioniMosca[randomizzatore.Estrai()];
        if (!spot.occupata) SpawnaMosca(spot);
    }

    /// <summary>An eaten insect comes back elsewhere, so its spot must forget it.</summary>
    private void SvuotaPosizioniLibere()
    {
        foreach (var spot in posizioniMosca.Where(spot => !spot.occupata)) spot.mosca = null;
    }

    private void SpawnaMosca(PosizioneMosca spot)
    {
        spot.mosca = (Randomness.Value < DragonflyChance ? poolLibellule : poolMosche).Istanzia(spot.posizione.Position);
        if (spot.mosca is not null) TarselTween.Scala(spot.mosca, 1, 0.24f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
