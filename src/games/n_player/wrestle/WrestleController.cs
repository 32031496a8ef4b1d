using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>
/// Two wrestlers on one leg each. A button bends the limbs, and from the ground it makes its wrestler leap. Whose head
/// touches anything has lost the round. Each round is fought in another arena.
/// </summary>
public sealed class WrestleController : LevelController
{
    private readonly Dictionary<(WrestleBodyType Type, bool IsPressed), RotationInfo> bodyRotations = [];
    private bool isRoundEnded;
    private int? redSideTouchID;
    private int? blueSideTouchID;

    public static event Action<Player> OnButtonPress = delegate { };

    public static event Action<Player> OnButtonRelease = delegate { };

    /// <summary>The countdown of a round is over.</summary>
    public static event Action OnPlayersRelease = delegate { };

    public static event Action OnNewRoundStarted = delegate { };

    /// <summary>A head was hit.</summary>
    public static event Action OnRoundEnd = delegate { };

    public static WrestleController instance { get; private set; } = null!;

    /// <summary>The layer of every part of every wrestler.</summary>
    public int playerLayer { get; set; }

    public WrestleSettings settings { get; set; } = null!;

    public Color bluePlayerColor { get; set; }

    public Color redPlayerColor { get; set; }

    /// <summary>Between the countdown and the first hit, wrestlers move.</summary>
    public bool isPlayersReleased { get; private set; }

    /// <summary>The heads of this round.</summary>
    public List<Transform> playersTransform { get; } = [];

    public static void Press(Player player) => OnButtonPress(player);

    public static void Release(Player player) => OnButtonRelease(player);

    public RotationInfo GetPose(WrestleBodyType type, bool isPressed) => bodyRotations[(type, isPressed)];

    public void StartNewRound()
    {
        playersTransform.Clear();
        isPlayersReleased = false;
        isRoundEnded = false;
        SlowMotion.End();
        OnNewRoundStarted();

        // Before the first round one is already running, which ends in Initialize.
        NextRound();
    }

    protected override void OnCreated()
    {
        instance = this;
        foreach (var pose in settings.twoPlayersBodyRotations) bodyRotations[(pose.type, pose.isPressed)] = pose;
    }

    protected override void OnEnabled() => WrestlerHead.OnHeadHit += OnHeadHit;

    protected override void OnDisabled()
    {
        WrestlerHead.OnHeadHit -= OnHeadHit;
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        instance = null!;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartNewRound();
    }

    protected override void Initialize()
    {
        base.Initialize();
        ReleasePlayers();
    }

    protected override void OnFrame() => HandleMobileTouch();

    private void ReleasePlayers()
    {
        isPlayersReleased = true;
        OnPlayersRelease();
    }

    private void OnHeadHit(Player player)
    {
        if (!isRoundEnded) HandleRoundEnd(PlayerMethods.Invert(player));
    }

    private void HandleRoundEnd(Player winner)
    {
        isRoundEnded = true;
        OnRoundEnd();
        if (AddPoints(winner.Side))
        {
            EndMatch();
            return;
        }

        SlowMotion.Start(settings.slowMotionTimeScale);
        TarselTween.DelayedCall(Owner, StartNewRound, settings.newRoundDelay * Clock.TimeScale);
    }

    /// <summary>The first finger in a side's half is its button; others there do nothing.</summary>
    private void HandleMobileTouch()
    {
        foreach (var touch in InputUtil.touches)
        {
            if (touch.Phase == TouchPhase.Began)
            {
                if (touch.Side == Side.Red) Hold(ref redSideTouchID, touch, Player.RED);
                else Hold(ref blueSideTouchID, touch, Player.BLUE);
            }
            else if (touch.Phase is TouchPhase.Ended or TouchPhase.Canceled)
            {
                LetGo(ref redSideTouchID, touch, Player.RED);
                LetGo(ref blueSideTouchID, touch, Player.BLUE);
            }
        }
    }

    private static void Hold(ref int? finger, in Touch touch, Player player)
    {
        if (finger is not null) return;
        finger = touch.FingerId;
        OnButtonPress(player);
    }

    private static void LetGo(ref int? finger, in Touch touch, Player player)
    {
        if (finger != touch.FingerId) return;
        finger = null;
        OnButtonRelease(player);
    }
}
