using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GravityRun;

/// <summary>Two geckos run between two hotels, and leap from wall to wall. Whoever stays in the picture longer wins the round.</summary>
public sealed partial class GravityRunController : LevelController
{
    /// <summary>How dark the street is before a run begins.</summary>
    private const float countdownOverlayAlpha = 0.5f;

    /// <summary>Seconds for which nothing is seen while it is laid anew.</summary>
    private const float fadeInStartDelay = 0.15f;

    private static readonly StringaTradotta Plop = new("Plop!");
    private static readonly StringaTradotta Draw = new("Draw!");

    private readonly Dictionary<Player, float> playersXOffsetDictionary = [];
    private readonly HashSet<Player> alivePlayers = [];
    private readonly HashSet<Side> sidesTouched = [];
    private Player playerInFront;

    /// <summary>Everybody goes back to the start.</summary>
    public event Action? OnRoundReset;

    public event Action? OnRoundStart;

    public event Action? OnRoundEnd;

    public GravityRunSettings settings { get; set; } = null!;

    public GravityRunTrackSpawner Track { get; set; } = null!;

    public GravityRunCamera Camera { get; set; } = null!;

    public PerSide<GravityRunEntity> playersEntity { get; set; } = null!;

    /// <summary>Walls, and what stands on them.</summary>
    public ulong groundMask { get; set; }

    /// <summary>Where the one in front starts, and the one behind.</summary>
    public float[] playersXOffset { get; set; } = [];

    /// <summary>Seconds in which the last one may be lost, too; then nobody wins the round.</summary>
    public float drawInterval { get; set; }

    /// <summary>Whoever is lost doesn't lose, so that a track can be looked at.</summary>
    public bool ignorePlayerDeath { get; set; }

    /// <summary>From all balconies, when somebody is lost.</summary>
    public AudioClip GuestsSound { get; set; } = null!;

    public AudioClip winParticleSound { get; set; } = null!;

    /// <summary>Hides the street while it is laid anew.</summary>
    public Renderer blackPanel { get; set; } = null!;

    /// <summary>Two people show that they are ready before they first run.</summary>
    public bool IsWaiting { get; private set; }

    public float GetPlayerXOffset(Player player) => playersXOffsetDictionary[player];

    public void AddLivingPlayer(Player player) => alivePlayers.Add(player);

    public bool HasTapped(Side side) => sidesTouched.Contains(side);

    /// <summary>A side's only button.</summary>
    public void Press(Side side)
    {
        var isFirst = sidesTouched.Add(side);
        if (!IsWaiting)
        {
            (playersEntity[side] as GravityRunPlayer)?.OnJumpTry();
            return;
        }

        if (!isFirst) return;
        playersEntity[side].jumpSound.Play();
        if (!HasTapped(side.Other)) return;
        IsWaiting = canTap = false;
        Run(BeginFirstRound());
    }

    public void HandlePlayerDeath(GravityRunEntity runner)
    {
        if (!canTap || ignorePlayerDeath || !alivePlayers.Remove(runner.myPlayer)) return;
        Camera.PlayDeathParticle(runner.Transform.Position, runner.myPlayer.Side);
        if (alivePlayers.Count == 1) TarselTween.DelayedCall(Owner, HandleWinOrDraw, drawInterval);
    }

    /// <summary>Whoever is ready waits for the other one.</summary>
    protected override bool IsInTurn(Side side) => !IsWaiting || !HasTapped(side);

    protected override void OnCreated() => Clock.StepsWithFrames = true;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        playerInFront = ChooseWhoBegins(computerToo: true).Player;
        StartOver();
        if (Side.Blue.IsComputer) return;
        gameView.StopCountdown();
        Initialize();
    }

    protected override void Initialize()
    {
        base.Initialize();
        IsWaiting = !Side.Blue.IsComputer && sidesTouched.Count == 0;
        if (IsWaiting) blackPanel.Color = blackPanel.Color.WithAlpha(countdownOverlayAlpha);
        else OnRoundStart?.Invoke();
    }
}
