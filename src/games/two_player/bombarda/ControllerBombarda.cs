using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Bombarda;

/// <summary>Knights with saucepans for helmets march on two castles. Each has a cannon against them.</summary>
public sealed class ControllerBombarda : ControllerLivello
{
    /// <summary>From a castle's line to where its knights come from.</summary>
    private const float Gate = 2;

    private float timer;
    private float timerSpawn;
    private float sogliaSpawn;

    public int vitaIniziale { get; set; } = 20;

    /// <summary>Seconds that a knight takes to the other castle, at first and at last.</summary>
    public Vector2 velocitaSoldati { get; set; }

    /// <summary>Seconds from knights to the next ones, at first and at last.</summary>
    public Vector2 intervalloTempoSpawn { get; set; }

    /// <summary>Swings of the cannons in a second, at first and at last.</summary>
    public Vector2 intervalloVelocitaPendolo { get; set; }

    /// <summary>Seconds until it gets no harder any more.</summary>
    public float tempoPerDifficoltaMassima { get; set; } = 30;

    /// <summary>Half of the field: from side to side, and from castle to castle.</summary>
    public Vector2 Field { get; set; }

    public Bombarda giocatoreRosso { get; set; } = null!;

    public Bombarda giocatoreBlu { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

    public PoolSystem poolSoldati { get; set; } = null!;

    public IEnumerable<SoldatoMedievale> Soldiers => poolSoldati.oggettiPool.Where(item => item.Active).Select(item => item.Get<SoldatoMedievale>()!);

    protected override Goal goal => new(GoalKind.Keep, vitaIniziale);

    private float Ramp => Math.Clamp(timer / tempoPerDifficoltaMassima, 0, 1);

    /// <summary>A knight has struck the other castle.</summary>
    public void PrendiDanno(SoldatoMedievale knight)
    {
        if (vinto) return;
        var castle = knight.Side == Side.Red ? giocatoreBlu : giocatoreRosso;
        castle.TakeBlow();
        if (!LoseLife(castle.giocatore.Side)) return;
        EndMatch(knight.Side);
        Celebrate(knight.Side);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        sogliaSpawn = intervalloTempoSpawn.X;
    }

    protected override void OnFrame()
    {
        if (!canTap) return;
        timer += Clock.Delta;
        giocatoreRosso.pendolo.velocita = giocatoreBlu.pendolo.velocita = TarselFramework.Lerpa(intervalloVelocitaPendolo, Ramp);
        timerSpawn += Clock.Delta;
        if (timerSpawn < sogliaSpawn) return;
        timerSpawn = 0;
        sogliaSpawn = TarselFramework.Lerpa(intervalloTempoSpawn, Ramp);
        SpawnaSoldati();
    }

    /// <summary>One for each side, in columns that mirror each other. Neither side's is always the first to strike.</summary>
    public void SpawnaSoldati()
    {
        var x = Randomness.Range(-Field.X, Field.X);
        var first = Randomness.Value < 0.5f ? Side.Red : Side.Blue;
        foreach (var side in new[] { first, first.Other }) Spawn(side, side.Forward * new Vector2(x, -Field.Y - Gate));
    }

    private void Spawn(Side side, Vector2 place) =>
        poolSoldati.Istanzia(place.ToVector3())?.Get<SoldatoMedievale>()!.Inizializza(side, side.Forward * Field.Y, TarselFramework.Lerpa(velocitaSoldati, Ramp));
}
