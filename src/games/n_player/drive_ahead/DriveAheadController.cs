using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>
/// Two cars on a building site, and a head that sticks out of each. Whoever's head is hit loses the round; each round
/// has another arena.
/// </summary>
public sealed partial class DriveAheadController : LevelController
{
    private const int SequenceLength = 100;
    private const float countdownOverlayAlpha = 0.5f;
    private const float fadeInStartDelay = 0.15f;

    private readonly List<int> arenaSequence = [];
    private bool isGameOver;

    /// <summary>A round begins.</summary>
    public static event Action? OnGameInited;

    /// <summary>The computer's driver has to think again.</summary>
    public static event Action? OnBotDecisionRequired;

    public static DriveAheadController Instance { get; private set; } = null!;

    public DriveAheadSettings driveAheadSettings { get; set; } = null!;

    public AudioClip headCrashSound => driveAheadSettings.headCrashSound;

    public AudioClip offscreenExplosionSound => driveAheadSettings.offscreenExplosionSound;

    public AudioClip pointAwardedSound => driveAheadSettings.pointAwardedSound;

    public AudioClip splashSound => driveAheadSettings.splashSound;

    /// <summary>The cars of this round.</summary>
    public List<DriveAheadEntity> playersEntity { get; } = [];

    public SceneObject parentObject { get; set; } = null!;

    public Template[] arenaPrefabs { get; set; } = [];

    /// <summary>Covers the change of arenas.</summary>
    public Renderer blackPanel { get; set; } = null!;

    public Cameraman Cameraman { get; set; } = null!;

    public SceneObject? currentArena { get; private set; }

    /// <summary>The cars that disappear now did not leave the screen.</summary>
    public bool isChangingArena { get; private set; }

    /// <summary>The round is decided.</summary>
    public bool hasCollided { get; private set; }

    /// <summary>The heads hit each other.</summary>
    public bool isDraw { get; private set; }

    /// <summary>The computer's car has fled from the concrete as far as it goes.</summary>
    public bool hasReachedSafeWaypoint { get; set; }

    public static void TriggerBotDecisionRequired() => OnBotDecisionRequired?.Invoke();

    public void SetHeadCollisionState(bool isDraw = false)
    {
        hasCollided = true;
        this.isDraw = isDraw;
    }

    /// <summary>Ends the round once the winner has been cheered.</summary>
    public void EndRound(IEnumerator cheers)
    {
        if (isGameOver) EndMatch(Leader, cheers);
        else Run(FadeAnimationRoutine(cheers));
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnEnabled()
    {
        DriveAheadHead.OnHeadCollided += HandlePlayerDeath;
        OnGameInited += StartFloodTimer;
    }

    protected override void OnDisabled()
    {
        DriveAheadHead.OnHeadCollided -= HandlePlayerDeath;
        OnGameInited -= StartFloodTimer;
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        isChangingArena = true;
        Instance = null!;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ActivateNextArena();
        ResetFlood();
    }

    protected override void Initialize()
    {
        base.Initialize();
        isChangingArena = false;
        OnGameInited?.Invoke();
    }

    /// <summary>Each block of as many rounds as there are arenas has all of them.</summary>
    private void GenerateArenaSequence(int rounds)
    {
        arenaSequence.Clear();
        var bag = new List<int>();
        for (var round = 0; round < rounds; round++)
        {
            if (bag.Count == 0) bag.AddRange(Enumerable.Range(0, arenaPrefabs.Length));
            var place = Randomness.Range(0, bag.Count);
            arenaSequence.Add(bag[place]);
            bag.RemoveAt(place);
        }
    }

    private void ActivateNextArena()
    {
        if (arenaSequence.Count == 0) GenerateArenaSequence(SequenceLength);
        var next = arenaPrefabs[arenaSequence[0]];
        arenaSequence.RemoveAt(0);
        isChangingArena = true;
        playersEntity.Clear();
        currentArena?.Destroy();
        currentArena = next.Instantiate(parentObject);
    }

    private void HandlePlayerDeath(Player deadPlayer)
    {
        canTap = false;
        SlowMotion.Start(driveAheadSettings.slowMotionScale);
        var winner = PlayerMethods.Invert(deadPlayer).Side;
        isGameOver = !isDraw && AddPoints(winner);
    }

    private IEnumerator FadeAnimationRoutine(IEnumerator cheers)
    {
        yield return cheers;
        yield return Fade(from: 0, to: 1);
        SlowMotion.End();
        Cameraman.Return();
        ActivateNextArena();
        ResetFlood();
        hasCollided = isDraw = false;
        yield return Wait.PlaySeconds(fadeInStartDelay);
        yield return Fade(from: 1, to: countdownOverlayAlpha);
        NextRound();
        blackPanel.Color = blackPanel.Color.WithAlpha(0);
    }

    private IEnumerator Fade(float from, float to)
    {
        for (var share = 0f; share < 1; share += Clock.PlayDelta / driveAheadSettings.roundFadeOutDuration)
        {
            blackPanel.Color = blackPanel.Color.WithAlpha(float.Lerp(from, to, share));
            yield return null;
        }

        blackPanel.Color = blackPanel.Color.WithAlpha(to);
    }
}
