using System.Runtime.CompilerServices;

namespace Corvane.Shared.NPlayers;

/// <summary>
/// What a newer game can ask of the program around it. An operation that the live view does not serve logs
/// an error and answers neutrally.
/// </summary>
public abstract class GameView : Component
{
    public static readonly Player[] DEFAULT_PLAYERS_ORDER =
        [Player.GREEN, Player.RED, Player.YELLOW, Player.BLUE, Player.RED2, Player.BLUE2];

    /// <summary>The live view; none before the main scene stands.</summary>
    public static GameView instance { get; set; } = null!;

    public Color blueColor { get; set; } = Palette.Blue.Base;
    public Color blueBackgroundColor { get; set; } = Palette.Blue.Glint;
    public Color redColor { get; set; } = Palette.Red.Base;
    public Color redBackgroundColor { get; set; } = Palette.Red.Glint;
    public Color greenColor { get; set; } = Palette.Leaf.Base;
    public Color greenBackgroundColor { get; set; } = Palette.Leaf.Glint;
    public Color yellowColor { get; set; } = Palette.Sun.Base;
    public Color yellowBackgroundColor { get; set; } = Palette.Sun.Glint;

    public Scores scores { get; } = new();

    /// <summary>What wins, as it is shown beside the scores. The bases of the games say what follows from the score that ends them.</summary>
    public virtual Goal goal { get; set; }

    public virtual Difficulty difficulty { get; set; } = Difficulty.Medium;

    public virtual bool playingTeamMatch { get; set; }

    public virtual bool playingAgainstBot { get; set; }

    public virtual bool playingSoloMode { get; set; }

    /// <summary>The match is decided.</summary>
    public virtual bool finished { get; set; }

    public virtual int playersCount { get; set; }

    public virtual string? gameId
    {
        get
        {
            LogNotImplemented();
            return null;
        }
    }

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed()
    {
        Log.Warning("The game view is being destroyed.");
        if (instance == this) instance = null!;
    }

    public virtual void InitTurnView(GameTurnView turnView) => LogNotImplemented();

    public virtual Player GetNextPlayerInTurnCycle(Player player) => GetNextPlayerInTurnCycle(DEFAULT_PLAYERS_ORDER, player);

    /// <summary>The next one who plays, going round the given order.</summary>
    public Player GetNextPlayerInTurnCycle(Player[] playersOrder, Player player)
    {
        var index = Array.IndexOf(playersOrder, player);
        for (var tries = 0; tries < playersOrder.Length; tries++)
        {
            index = (index + 1) % playersOrder.Length;
            if (IsPlayerPlaying(playersOrder[index])) return playersOrder[index];
        }

        // The braces belong to the text: callers know it letter for letter.
        throw new InvalidOperationException("Cannot find {player} in playersOrder!");
    }

    public virtual bool IsPlayerBot(Player player)
    {
        LogNotImplemented();
        return false;
    }

    public virtual bool IsPlayerPlaying(Player player)
    {
        LogNotImplemented();
        return true;
    }

    public List<Player> GetPlayersPlaying() => [.. Enum.GetValues<Player>().Where(IsPlayerPlaying)];

    /// <summary>The side that begins; it changes at every call.</summary>
    public virtual Player GetNextStartingPlayer()
    {
        LogNotImplemented();
        return Player.RED;
    }

    public virtual void ShowBannerAd() => LogNotImplemented();

    public virtual void HideBannerAd() => LogNotImplemented();

    public virtual bool IsRewardedAdReady()
    {
        LogNotImplemented();
        return false;
    }

    public virtual void ShowInterstitialMaybe(Action callback)
    {
        LogNotImplemented();
        callback();
    }

    /// <summary>Says for that long that a short break comes.</summary>
    public virtual void AnnounceBreak(float seconds)
    {
    }

    public virtual void ShowRewardedAd(Action<bool, string?> callback)
    {
        LogNotImplemented();
        callback(false, null);
    }

    public virtual void ShowHouseAd(int countdownSeconds, Action callback)
    {
        LogNotImplemented();
        callback();
    }

    public virtual void ShowCloseButton(bool show) => LogNotImplemented();

    public virtual void ShowCountdown(float gameRotation, Action initialize)
    {
        LogNotImplemented();
        initialize();
    }

    public virtual void StopCountdown() => LogNotImplemented();

    /// <summary>Lets the game have the fingers already: whoever holds something during the countdown holds it when play begins.</summary>
    public virtual void MakeCountdownClickThrough() => LogNotImplemented();

    public virtual void ShowPlayerStartSelection(Action<Player> onPlayerSelect) => onPlayerSelect(GetNextStartingPlayer());

    public virtual void ShowVictoryScreen() => LogNotImplemented();

    public virtual void ShowVictoryScreen(Dictionary<Player, int> playersWithPosition) => LogNotImplemented();

    public virtual void ShowVictoryScreenSinglePlayer(GameFinishedState gameFinishedState) => LogNotImplemented();

    public virtual void ShowGameOverExtraLifePopup(Action<bool> onExtraLifeGranted) => LogNotImplemented();

    public virtual void Exit() => LogNotImplemented();

    public virtual void UpdateScore(Player player, double score) => scores.Set(PlayerMethods.Normalize(player), score);

    public void UpdateScore(Player player, long score) => UpdateScore(player, (double)score);

    public virtual void UpdateScoreSingle(double score) => scores.Set(Player.RED, score);

    public void UpdateScoreSingle(long score) => UpdateScoreSingle((double)score);

    public virtual void ChangeTurn(Player player) => LogNotImplemented();

    /// <summary>The match is decided. Without a winner it is a tie.</summary>
    public virtual void Decide(Side? winner) => finished = true;

    public virtual void StartTurnTimer(Player player, float duration, Action onCompleted) => LogNotImplemented();

    public virtual void StopTurnTimer() => LogNotImplemented();

    public virtual void PrepareTurnTimer() => LogNotImplemented();

    public virtual void ShowUIScore(bool show) => LogNotImplemented();

    public virtual void SetJoystickActive(Player player, bool active) => LogNotImplemented();

    public virtual void InitGameJoystickView(GameJoystickView joystickView) => LogNotImplemented();

    public virtual JoystickMobile? GetJoystickMobile(Player player)
    {
        LogNotImplemented();
        return null;
    }

    private void LogNotImplemented([CallerMemberName] string operation = "") =>
        Log.Error($"{GetType().FullName}.{operation} requires implementation. Please implement it.");
}
