/*
 * Ends a round when a head strikes something, is reached by the concrete or leaves the view. These
 * events lead to TryAwardPoint, which does nothing once Game.hasCollided is set; otherwise it
 * marks the drivers, stops the cars through OnHeadCollided and hands the closing routine to
 * Game.EndRound. Unless it is a draw, the head that runs this is the loser's, and it reaches the
 * winner through opponentHead.
 */
using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>A driver's head, which sticks out of the roof. Whatever it touches ends the round.</summary>
public sealed class DriveAheadHead : Component
{
    private const float DrawPause = 0.2f;
    private const float AboveHead = 0.7f;
    private const int BurstOrder = 100;

    private bool canSplash = true;

    /// <summary>Tells whose head was hit, once a round.</summary>
    public static event Action<Player>? OnHeadCollided;

    public Player player { get; set; }

    public SceneObject opponentHead { get; set; } = null!;

    /// <summary>Played at the winner's head.</summary>
    public Particles winParticles { get; set; } = null!;

    public Particles splashParticles { get; set; } = null!;

    public Particles explosionParticles { get; set; } = null!;

    public Driver Driver { get; set; } = null!;

    private Driver Rival => opponentHead.Get<Driver>()!;

    private static DriveAheadController Game => DriveAheadController.Instance;

    private static DriveAheadSettings Settings => Game.driveAheadSettings;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (Game.hasCollided) return;
        Game.headCrashSound.Play();
        VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.Radiale, contact.Point.ToVector3(), Settings.hitEffectColor, Settings.hitEffectSizeMultiplier, BurstOrder);
        TryAwardPoint(isDraw: contact.Other.Owner == opponentHead);
    }

    /// <summary>The concrete reaches it.</summary>
    protected override void OnTriggerEntered(Collider2D other)
    {
        // The splash has its own flag, so a head whose round is already decided still splashes,
        // but just once.
        TryAwardPoint();
        if (!canSplash) return;
        canSplash = false;
        Game.splashSound.Play();
        splashParticles.Play();
    }

    protected override void OnLeftView()
    {
        // A head also leaves the view when its arena is switched off or exchanged, which must not
        // cost a point.
        if (Game.isChangingArena || Game.hasCollided || !Owner.ActiveInHierarchy) return;
        TryAwardPoint();
        Game.offscreenExplosionSound.Play();
        Game.headCrashSound.Play();
        explosionParticles.Play();
    }

    /// <summary>The first head that is hit decides the round; when both hit each other, nobody wins it.</summary>
    private void TryAwardPoint(bool isDraw = false)
    {
        if (Game.hasCollided) return;
        // The result is stored before EndRound gets the routine, because the routine reads
        // Game.isDraw to choose its branch.
        Game.SetHeadCollisionState(isDraw);
        Driver.Suffer(loses: !isDraw);
        if (isDraw) Rival.Suffer(loses: false);
        Game.Cameraman.GoTo(Transform);
        OnHeadCollided?.Invoke(player);
        Game.EndRound(HandleGameLoopRoutine());
    }

    private IEnumerator HandleGameLoopRoutine()
    {
        if (Game.isDraw)
        {
            yield return Wait.Seconds(DrawPause);
        }
        else
        {
            yield return Wait.PlaySeconds(Settings.winnerParticleDelay);
            Game.pointAwardedSound.Play();
            // These particles belong to the loser's head, so they are first moved to 0.7 above the
            // winner's.
            winParticles.Transform.Position = opponentHead.Transform.Position + new Vector3(0, AboveHead, 0);
            winParticles.Play();
            Rival.Rejoice();
            yield return Wait.While(() => winParticles.IsAlive);
        }
    }
}
