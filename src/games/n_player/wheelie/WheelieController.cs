using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wheelie;

/// <summary>
/// Two bakers ride along the sea on their rear wheels. Points come in while the front wheel is up, and the most of them just
/// before the cake falls. Alone, a baker has a minute.
/// </summary>
public sealed class WheelieController : LevelController
{
    public const float VictoryDelay = 0.5f;

    /// <summary>Play begins: whoever waits on a moped may ride.</summary>
    public event Action? OnGameInited;

    public WheelieSettings settings { get; set; } = null!;

    /// <summary>Both promenades, for two.</summary>
    public SceneObject versusTrack { get; set; } = null!;

    public Template soloTrackPrefab { get; set; } = null!;

    /// <summary>The promenade of whoever plays alone, made anew for each game.</summary>
    public SceneObject? currentSoloTrack { get; private set; }

    public bool isSoloMode => gameView.playingSoloMode;

    public override bool HasTwoViews => !isSoloMode;

    public override bool CanRestart() => isSoloMode;

    protected override void OnCreated()
    {
        versusTrack.Active = !isSoloMode;
        if (isSoloMode) AddSoloTrack();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.MakeCountdownClickThrough();
    }

    protected override void Initialize()
    {
        base.Initialize();
        OnGameInited?.Invoke();
    }

    protected override void OnMatchEnded(Side? winner)
    {
        if (!isSoloMode) Celebrate(winner, height: 0.3f);
    }

    protected override void Restart()
    {
        canTap = false;
        gameView.UpdateScoreSingle(0);
        currentSoloTrack!.Destroy();
        AddSoloTrack();
        CountDown();
        gameView.MakeCountdownClickThrough();
    }

    private void AddSoloTrack() => currentSoloTrack = soloTrackPrefab.Instantiate(Owner);
}
