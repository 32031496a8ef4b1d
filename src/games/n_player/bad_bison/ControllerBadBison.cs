using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BadBison;

/// <summary>Two gophers wait for the bus on a track that others use. Whoever is swept away gives the other one a point.</summary>
public sealed partial class ControllerBadBison : LevelController
{
    /// <summary>Seconds for which everybody only sees who was hit last.</summary>
    private const float LastLook = 0.5f;

    private const float PointSize = 2;
    private const float Applause = 0.5f;

    private const float WindVolume = 0.4f;
    private const float WindChange = 1;

    /// <summary>On the winner's outer side, where it jumps into nothing.</summary>
    private static readonly Vector2 BesideHat = new(-2, 2);

    public AudioClip winSfx { get; set; } = null!;

    /// <summary>The wind of the prairie, silent until play begins.</summary>
    public AudioSource ambientVoice { get; set; } = null!;

    public float victoryScreenDelay { get; set; }

    public PlayerBadBison playerRed { get; set; } = null!;

    public PlayerBadBison playerBlue { get; set; } = null!;

    public BotBadBison botBadBison { get; set; } = null!;

    public Camera gameCamera { get; set; } = null!;

    /// <summary>Pups that only watch.</summary>
    public Figure[] Audience { get; set; } = [];

    public Bus Bus { get; set; } = null!;

    /// <summary>A player was touched.</summary>
    public void Score(PlayerBadBison hit)
    {
        gameCamera.Shake();
        var winner = hit.opponet;
        Effects.FloatingText(winner.Transform.Position + (BesideHat * new Vector2(winner.Side.Forward, 1)).ToVector3(), "+1", winner.Side.Colors, PointSize);
        if (winner.isAlive) winner.Figure.Eyes.Show(Mood.Hooray);
        foreach (var pup in Audience) pup.Rejoice(Applause);
        if (AddPoints(winner.Side)) Finish();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetCurrentDifficultyValues(difficultySetting);
    }

    protected override void Initialize()
    {
        base.Initialize();
        TarselTween.Audio(ambientVoice, WindVolume, WindChange);
    }

    protected override void OnFrame()
    {
        if (!gameWon) HazardAttackTimer();
    }

    private void Finish()
    {
        EndMatch(victoryScreenDelay);
        TarselTween.Audio(ambientVoice, 0, WindChange);
        if (currentEnemy is { isAttacking: true }) currentEnemy.Stop();
        TarselTween.DelayedCall(Owner, Bus.Arrive, LastLook);
        TarselTween.DelayedCall(Owner, Rejoice, victoryScreenDelay / 2);
    }

    private void Rejoice()
    {
        winSfx.Play();

        // Its hat hops with it.
        var winner = Leader == Side.Red ? playerRed : playerBlue;
        winner.Hat.Transform.SetParent(winner.Figure.Transform);
        Celebrate(winner.Side);
    }
}
