/*
 * Answers each new round by destroying the last arena with its wrestlers and building the next.
 * InstantiateArena picks the arena, draws the wind, makes arena and wrestlers, sets the floor's
 * friction and only then raises OnArenaInstantiated, so listeners find everything in place. Other
 * components read the current arena and wind through the static instance.
 */
namespace Corvane.NPlayers.Wrestle;

/// <summary>Builds an arena for each round, with its wrestlers and its wind. None comes again before all were there.</summary>
public sealed class WrestleArenaManager : Component
{
    /// <summary>
    /// The arenas still to come in this pass. It is a list of its own, so taking from it leaves
    /// settings.arenas whole.
    /// </summary>
    private readonly List<WrestleArenaInfo> arenaList = [];
    private SceneObject? currentPlayersParent;

    public static event Action OnArenaInstantiated = delegate { };

    public static WrestleArenaManager instance { get; private set; } = null!;

    public WrestleSettings settings { get; set; } = null!;

    /// <summary>Arenas and wrestlers are made below it.</summary>
    public SceneObject arenaParent { get; set; } = null!;

    public WrestleWindUIController WindDisplay { get; set; } = null!;

    public SceneObject? currentArena { get; private set; }

    public WrestleArenaInfo currentArenaInfo { get; private set; } = null!;

    public float windForce { get; private set; }

    /// <summary>-1 or 1.</summary>
    public int windDirection { get; private set; }

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed() => instance = null!;

    protected override void OnEnabled() => WrestleController.OnNewRoundStarted += InstantiateArena;

    protected override void OnDisabled() => WrestleController.OnNewRoundStarted -= InstantiateArena;

    private void InstantiateArena()
    {
        currentArena?.Destroy();
        // The wrestlers stand beside the arena below arenaParent, not inside it, so they must be
        // destroyed separately.
        currentPlayersParent?.Destroy();
        currentArenaInfo = NextArena();
        // Needs the arena's disableWind, so it follows NextArena. It comes before the arena is
        // made, whose ReceiveWindForce reads the wind in its first frame.
        SetWind();
        currentArena = currentArenaInfo.arenaPrefab.Instantiate(arenaParent);
        var spawnPoint = currentArena.Get<WrestleSpawnPoint>();
        if (spawnPoint is null) Log.Error($"No spawn point found for the arena {currentArena.Name}");
        currentPlayersParent = settings.LumiraPrefab.Instantiate(spawnPoint?.position ?? WrestleSpawnPoint.Usual, arenaParent);
        SetFloorSlipValue();
        OnArenaInstantiated();
    }

    private WrestleArenaInfo NextArena()
    {
        // A forced arena is not taken from the list, so it comes back every round.
        if (settings.arenas.Find(arena => arena.forceThisLevel) is { } forced) return forced;
        // With seven arenas the eighth round refills the list. The last of one pass can then be
        // the first of the next.
        if (arenaList.Count == 0) arenaList.AddRange(settings.arenas);
        var next = TarselFramework.RandomElemento(arenaList)!;
        arenaList.Remove(next);
        return next;
    }

    private void SetFloorSlipValue()
    {
        var surface = new Material2D(currentArenaInfo.floorFrictionValue);
        // Only colliders marked with WrestleFloor take the arena's friction; walls and props keep
        // their own.
        foreach (var floor in currentArena!.GetAllInChildren<WrestleFloor>()) floor.SetPhysicsMaterial2D(surface);
    }

    private void SetWind()
    {
        windDirection = Randomness.Value < 0.5f ? -1 : 1;
        windForce = currentArenaInfo.disableWind ? 0 : TarselFramework.RandomElemento(settings.windForces);
        WindDisplay.SetWindUI(windDirection, windForce);
    }
}
