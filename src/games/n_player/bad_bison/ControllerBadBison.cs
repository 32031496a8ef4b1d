using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BadBison;

/// <summary>Two gophers wait for the bus on a track that others use. Whoever is swept away gives the other one a point.</summary>
public sealed partial class ControllerBadBison : LevelController
{
    /// <summary>The longest match, in seconds.</summary>
    private const float LastBus = 90;

    public AudioClip winSfx { get; set; } = null!;

    public float victoryScreenDelay { get; set; }

    public PlayerBadBison playerRed { get; set; } = null!;

    public PlayerBadBison playerBlue { get; set; } = null!;

    public BotBadBison botBadBison { get; set; } = null!;

    public Camera gameCamera { get; set; } = null!;

    /// <summary>A player was touched.</summary>
    public void Score(PlayerBadBison hit)
    {
        gameCamera.Shake();
        if (AddPoints(hit.opponet.Side)) Finish();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetCurrentDifficultyValues(difficultySetting);
    }

    protected override void Initialize()
    {
        base.Initialize();
        nextHazardAttackTime = Clock.Now + FirstPause;
        StartClock(LastBus, timeUp: Finish);
    }

    protected override void OnFrame()
    {
        if (inited && !gameWon) HazardAttackTimer();
    }

    private void Finish()
    {
        EndMatch(victoryScreenDelay);
        if (currentEnemy is { isAttacking: true }) currentEnemy.Stop();
        Side? winner = GetDifferenceInScores() switch { > 0 => Side.Red, < 0 => Side.Blue, _ => null };
        TarselTween.DelayedCall(Owner, () => Rejoice(winner), victoryScreenDelay / 3);
    }

    private void Rejoice(Side? winner)
    {
        winSfx.Play();
        Celebrate(winner);
    }
}
