using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.TapMatch;

/// <summary>A level for one: three toys alike leave the train, and seven strangers are too many.</summary>
public sealed class TapMatchController : LevelController, LevelViewHandler
{
    private const float VictoryDelay = 0.6f;

    private static readonly StringaTradotta LevelName = new("Level {0}");

    private bool isCleared;

    public static TapMatchController? instance { get; private set; }

    /// <summary>A level is there, but not yet played.</summary>
    public static event Action<Level> OnBeforePlay = delegate { };

    public Level lastPlayedLevel { get; private set; } = null!;

    public Label levelInfoValueText { get; set; } = null!;

    public TapMatchGameOver gameOver { get; set; } = null!;

    public ToyTrain train { get; set; } = null!;

    private static LevelView levelView => LevelView.instance;

    public void OnLevelFinished(Level level)
    {
        level.levelProgress.LevelFinished(level);
        switch (level.finishReason)
        {
            case Level.FinishReason.Success:
                train.TakeAlong(levelView.tileSetView);
                train.Depart();
                GameFinishedSingle(GameFinishedState.SINGLE_WIN, VictoryDelay);
                break;
            case Level.FinishReason.StackIsFull:
                train.Sulk();
                RememberLoss();
                gameOver.Open();
                break;
            default:
                throw new InvalidOperationException($"Unsupported finishedReason: {level.finishReason}");
        }
    }

    public void TilesSolved()
    {
        UpdateScore();
        train.Celebrate();
    }

    /// <summary>A power works when there is a use left, or for nothing in the level that presents it; else an advertisement pays for it.</summary>
    public IEnumerator UsePowerCo(PowerView powerView)
    {
        var power = powerView.power;
        if (power.locked && !powerView.forceAvailable) throw new InvalidOperationException("Locked!");
        var free = powerView.isFree;
        if (free || power.amount > 0)
        {
            if (!powerView.PerformAction()) yield break;
            power.Use(free);
            powerView.UpdateState();
            yield break;
        }

        bool? watched = null;
        levelView.BlockInput();
        ShowAnnouncedAd(success => watched = success);
        while (watched is null) yield return null;
        levelView.UnblockInput();
        if (watched == false) yield break;
        power.Increase(1);
        powerView.UpdateState();
        levelView.UsePower(powerView);
    }

    /// <summary>Plays a lost level on.</summary>
    public void Continue()
    {
        train.Forgive();
        CompletePowerController.instance!.Continue();
    }

    /// <summary>Leaves it.</summary>
    public void GiveUp()
    {
        train.Depart();
        GameFinishedSingle(GameFinishedState.SINGLE_LOSE);
    }

    protected override void OnCreated() => instance = this;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        canTap = false;

        // The question alone lets advertisements pay for powers again.
        gameView.IsRewardedAdReady();
        Power.GrantForMatch(difficultySetting);
        LoadLevel();
        DelegateUtil.Invoke(OnBeforePlay, lastPlayedLevel);
    }

    protected override void Initialize()
    {
        base.Initialize();
        Run(PlayLevelCo());
    }

    /// <summary>A cleared level counts at once, also for whoever leaves while its last toys hop off.</summary>
    protected override void OnFrame()
    {
        if (isCleared || lastPlayedLevel.remainingTiles.Count > 0) return;
        isCleared = true;
        TapMatchUser.instance.IncreaseLevelNumber();
    }

    protected override void OnDestroyed() => instance = null;

    private void LoadLevel()
    {
        var user = TapMatchUser.instance;
        if (user.currentLevelNumberUncapped == 0) user.IncreaseLevelNumber();
        levelInfoValueText.Text = LevelName.Fill(user.currentLevelNumberUncapped);
        var path = LevelLoader.levelConfigs.GetLevelPath(user.currentLevelNumberCapped);

        levelView.ClearLevel();
        levelView.levelViewHandler = this;
        levelView.tileSetView = TileSetsView.instance!.GetTileSetView(path);
        lastPlayedLevel = LevelLoader.LoadLevel(path, new GameLevelInitializer(levelView.tileSetView.tileSet));
        levelView.Initialize(lastPlayedLevel);
        levelView.BlockInput();
    }

    private IEnumerator PlayLevelCo()
    {
        lastPlayedLevel.levelProgress.startedCount++;
        UpdateScore();
        gameView.ShowUIScore(true);
        yield return levelView.AddTileViewsCo();
        yield return levelView.PlayCo();
        levelView.UnblockInput();
    }

    /// <summary>Shows how many toys are left.</summary>
    private void UpdateScore() =>
        gameView.UpdateScoreSingle((long)(lastPlayedLevel.remainingTiles.Count + lastPlayedLevel.stack.entries.Count));

    private static void RememberLoss()
    {
        var user = TapMatchUser.instance;
        if (user.hasEverLost) return;
        user.hasEverLost = true;
        user.Save();
    }
}
