using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>
/// In turns the players drop sleeping animals onto a tower. Whoever makes one fall has lost. Alone it goes on for as long
/// as the tower stands, and its height counts.
/// </summary>
public sealed partial class AnimalTowerController : LevelController
{
    /// <summary>Everything stands on everything: a snail must bear a hippo.</summary>
    private const float PhysicsStep = Clock.DefaultPhysicsStep / 4;

    private bool isFirstTurnAfterExtraLife;

    /// <summary>Raised at every change, also at those that a listener makes meanwhile.</summary>
    public static event Action<AnimalTowerGameState>? onGameStateChanged;

    public static event Action<Player>? onPlayerLoss;

    public static AnimalTowerController instance { get; private set; } = null!;

    /// <summary>The tower is made of animals crossed with household things.</summary>
    public static bool isUsingBrainrot => gameView.gameId?.Contains("BRAINROT", StringComparison.Ordinal) == true;

    public AnimalTowerGameState gameState { get; private set; }

    public Player currentPlayer => Turn.Player;

    public AnimalTowerAnimal? currentAnimal { get; private set; }

    /// <summary>Sides that have not lost, in the order of their turns.</summary>
    public List<Player> alivePlayers { get; private set; } = [];

    /// <summary>Every animal that was dropped and is still there, the oldest first.</summary>
    public List<AnimalTowerAnimal> stackedAnimals { get; } = [];

    /// <summary>Follows the one finger that slides an animal.</summary>
    public DragManager dragManager { get; } = new();

    public AnimalTowerSelector selector { get; set; } = null!;

    public AnimalTowerSettings settings { get; set; } = null!;

    public AnimalTowerPlatformInfoProvider platformInfoProvider { get; set; } = null!;

    public AnimalTowerUproar Uproar { get; set; } = null!;

    /// <summary>The tower moves from the drop on, and each animal has its own weight. Otherwise it stands fast until something light lands on it.</summary>
    public bool wobblyStack { get; set; }

    /// <summary>The longer a tower moves, the more it is slowed.</summary>
    public bool helpStabilizeStack { get; set; }

    public Transform platformTop { get; set; } = null!;

    public Camera mainCamera { get; set; } = null!;

    public SceneObject stackParent { get; set; } = null!;

    public bool isSoloMode => gameView.playingSoloMode;

    public bool IsComputersTurn => Turn.IsComputer;

    public void ChangeStateAndNotify(AnimalTowerGameState newState)
    {
        if (newState == gameState)
        {
            Log.Warning($"[AnimalTower] ChangeStateAndNotify(): Failed changing state from {gameState} to {newState}");
            return;
        }

        gameState = newState;
        onGameStateChanged?.Invoke(newState);
    }

    /// <summary>Called by whoever does the work of that state.</summary>
    public void FinishStateAndNotify(AnimalTowerGameState finishedState)
    {
        if (finishedState == gameState) ChangeStateAndNotify(gameState + 1);
        else Log.Warning($"[AnimalTower] FinishStateAndNotify(): Trying to finish state {finishedState}, but the current state is {gameState}");
    }

    public override bool CanRestart() => isSoloMode;

    protected override void OnCreated()
    {
        instance = this;
        onGameStateChanged += OnStateChanged;
        Clock.PhysicsStep = PhysicsStep;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (isSoloMode)
        {
            gameView.StopCountdown();
            Initialize();
        }

        selector.Setup();
        Restart();
    }

    protected override void Restart()
    {
        StopSequences();
        alivePlayers = AnimalTowerUtils.GetPlayersList();
        ChangeStateAndNotify(AnimalTowerGameState.Restart);
        DestroyAllAnimals();
        Run(GameRoutine());
    }

    protected override void OnDestroyed()
    {
        instance = null!;
        onGameStateChanged = null;
        onPlayerLoss = null;
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state != AnimalTowerGameState.SpawningAnimal) return;
        var kind = isFirstTurnAfterExtraLife ? selector.GetSmallAnimal() : selector.Get();
        currentAnimal = selector.Templates[kind].Instantiate(stackParent).Get<AnimalTowerAnimal>()!;
        currentAnimal.Setup(HandleAnimalDropped, this);
        isFirstTurnAfterExtraLife = false;
        FinishStateAndNotify(AnimalTowerGameState.SpawningAnimal);
    }

    private void HandleAnimalDropped()
    {
        stackedAnimals.Add(currentAnimal!);
        ChangeStateAndNotify(AnimalTowerGameState.WaitingForStabilization);
    }

    private void DestroyAllAnimals()
    {
        TarselFramework.DestroyChildren(stackParent);
        stackedAnimals.Clear();
        currentAnimal = null;
    }
}
