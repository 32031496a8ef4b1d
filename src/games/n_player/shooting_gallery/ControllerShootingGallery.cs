using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.ShootingGallery;

/// <summary>Sardines ride across a valley in cable cars made from their own tins, and two sights are after them.</summary>
public sealed class ControllerShootingGallery : LevelController
{
    /// <summary>Seconds from tin to tin when all that are left open at the end.</summary>
    private const float FinaleRhythm = 0.18f;

    private float untilSpawn;

    public ShootingGalleryPlayerController[] playerControllers { get; set; } = [];

    public ShootingGalleryTargetSpawner targetSpawner { get; set; } = null!;

    public ShootingGalleryBot bot { get; set; } = null!;

    public ShootingGalleryTree[] trees { get; set; } = [];

    public Camera gameCamera { get; set; } = null!;

    /// <summary>Where sights can fly.</summary>
    public Rect Field { get; set; }

    /// <summary>Units a second, between two people.</summary>
    public float crosshairSpeed { get; set; }

    /// <summary>No more cars come while there are so many.</summary>
    public int maxNumberOfTargets { get; set; }

    /// <summary>Seconds until a sight comes back after a shot.</summary>
    public float delayToRespawnCrosshair { get; set; }

    public float timeBetweenTargetSpawns { get; set; }

    /// <summary>Off: the middle of a tin counts no more than the rest.</summary>
    public bool checkBullseye { get; set; } = true;

    public float targetHitCameraShake { get; set; }

    public float bullseyeHitCameraShake { get; set; }

    /// <summary>Easy, medium and hard.</summary>
    public ShootingGalleryDifficulty[] difficultySettings { get; set; } = [];

    /// <summary>How far people may miss a car, and its middle.</summary>
    public float shotAreaHelper { get; set; }
    public float bullseyeHelper { get; set; }

    public Particles shootParticle { get; set; } = null!;

    public Particles hitParticle { get; set; } = null!;

    public Particles hitParticleBullseye { get; set; } = null!;

    public AudioClip targetAppearSound { get; set; } = null!;

    public AudioClip tapSound { get; set; } = null!;

    public AudioClip shootSound { get; set; } = null!;

    public AudioClip scoreSound { get; set; } = null!;

    public AudioClip scoreBullseyeSound { get; set; } = null!;

    public AudioClip gameFinishedSound { get; set; } = null!;

    /// <summary>The tins that can be hit.</summary>
    public List<ShootingGalleryTarget> Targets { get; } = [];

    public ShootingGalleryDifficulty CurrentDifficultySettings => difficultySetting.Pick(difficultySettings[0], difficultySettings[1], difficultySettings[2]);

    public float CrosshairSpeed => Side.Blue.IsComputer ? CurrentDifficultySettings.CrosshairSpeed : crosshairSpeed;

    public float TargetSpeedMultipler => Side.Blue.IsComputer ? CurrentDifficultySettings.TargetSpeedMultipler : 1;

    public float ShotAreaHelper => shotAreaHelper * HelperMultiplier;

    public float BullseyeHelper => bullseyeHelper * HelperMultiplier;

    private float HelperMultiplier => Side.Blue.IsComputer ? CurrentDifficultySettings.PlayerHelperMultiplier : 1;

    /// <summary>The side has shot at what is in the middle of its sight.</summary>
    public void CheckTargetsHit(ShootingGalleryPlayerController shooter)
    {
        var place = shooter.crosshair.Transform.Position2D;
        var isHuman = !shooter.player.IsComputer;
        shootSound.Play(randomPitch: 0.05f);
        foreach (var rope in targetSpawner.ropes) rope.Push(place);
        Play(shootParticle, place);
        var hits = Targets.FindAll(target => target.OverlapPoint(place, ignoreHelper: true));
        if (hits.Count == 0 && isHuman) hits = Targets.FindAll(target => target.OverlapPoint(place, ignoreHelper: false));
        if (hits.Count > 0) Hit(shooter.player, place, hits);
        else ShakeTrees(place);
        if (!isHuman) return;
        if (hits.Count > 0) Haptic.HeavyFeedback();
        else Haptic.TrulyLightFeedback();
    }

    /// <summary>It has gone behind the other peak.</summary>
    public void DespawnTarget(ShootingGalleryTarget target)
    {
        Targets.Remove(target);
        target.Owner.Destroy();
    }

    protected override void Initialize()
    {
        base.Initialize();
        if (Side.Blue.IsComputer) bot.Play();
    }

    protected override void OnFrame()
    {
        untilSpawn -= Clock.Delta;
        if (!inited || gameWon || untilSpawn > 0 || Targets.Count >= maxNumberOfTargets) return;
        untilSpawn = timeBetweenTargetSpawns;
        Targets.Add(targetSpawner.SpawnTarget(1));
        Targets.Add(targetSpawner.SpawnTarget(-1));
        targetAppearSound.Play(volume: 0.5f);
    }

    private void Hit(Side side, Vector2 place, List<ShootingGalleryTarget> hits)
    {
        var (points, isBullseye) = (0, false);
        foreach (var target in hits)
        {
            var isInMiddle = checkBullseye && target.BullseyeOverlapPoint(place, ignoreHelper: side.IsComputer);
            points += isInMiddle ? target.bullseyeScore : target.score;
            isBullseye |= isInMiddle;
            Targets.Remove(target);
            target.Open(isInMiddle);
        }

        Play(isBullseye ? hitParticleBullseye : hitParticle, place);
        (isBullseye ? scoreBullseyeSound : scoreSound).Play();
        gameCamera.Shake(isBullseye ? bullseyeHitCameraShake : targetHitCameraShake);
        Effects.FloatingText(place.ToVector3(), $"+{points}", side.Colors);
        if (AddPoints(side, points)) EndGame();
    }

    private void ShakeTrees(Vector2 place)
    {
        foreach (var tree in trees) tree.ShakeAt(place);
    }

    /// <summary>All that are left open, one after the other.</summary>
    private void EndGame()
    {
        foreach (var player in playerControllers) player.crosshair.Hide();
        gameFinishedSound.Play();
        EndMatch(gameFinishedSound.Length);
        Run(OpenAll());
    }

    private IEnumerator OpenAll()
    {
        while (Targets is [var next, ..])
        {
            yield return Wait.Seconds(FinaleRhythm);
            if (!Targets.Remove(next)) continue;
            next.Open(isBullseye: true);
            Play(hitParticleBullseye, next.Bullseye.Position2D);
        }
    }

    private static void Play(Particles effect, Vector2 place)
    {
        effect.Transform.Position = place.ToVector3();
        effect.Play();
    }
}
