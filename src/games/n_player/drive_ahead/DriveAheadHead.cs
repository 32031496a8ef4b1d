using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>A driver's head, which sticks out of the roof. Whatever it touches ends the round.</summary>
public sealed class DriveAheadHead : Component
{
    private const float DrawPause = 0.2f;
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

    private static DriveAheadController Game => DriveAheadController.Instance;

    private static DriveAheadSettings Settings => Game.driveAheadSettings;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (Game.hasCollided) return;
        Settings.headCrashSound.Play();
        VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.Radiale, contact.Point.ToVector3(), Settings.hitEffectColor, Settings.hitEffectSizeMultiplier, BurstOrder);
        TryAwardPoint(isDraw: contact.Other.Owner == opponentHead, contact.Other.Owner.Name + (contact.Other.Body is null ? "" : contact.Other is CircleCollider2D ? "Wheel" : "Hull"));
    }

    /// <summary>The concrete reaches it.</summary>
    protected override void OnTriggerEntered(Collider2D other)
    {
        TryAwardPoint(cause: "flood");
        if (!canSplash) return;
        canSplash = false;
        Settings.splashSound.Play();
        splashParticles.Play();
    }

    protected override void OnLeftView()
    {
        if (Game.isChangingArena || Game.hasCollided || !Owner.ActiveInHierarchy) return;
        TryAwardPoint(cause: "left");
        Settings.offscreenExplosionSound.Play();
        Settings.headCrashSound.Play();
        explosionParticles.Play();
    }

    /// <summary>The first head that is hit decides the round; when both hit each other, nobody wins it.</summary>
    private void TryAwardPoint(bool isDraw = false, string cause = "")
    {
        if (Game.hasCollided) return;
        if (Game.LOG) { var other = Game.playersEntity.Find(c => c.myPlayer != player)!; File.AppendAllText("/tmp/driveahead/rounds.txt", $"{Game.currentArena!.Name};{player};{(isDraw ? "draw" : cause)};{Clock.Now - Game.BEGIN:0.0};{Transform.Position.X:0.0};{Rotations.Difference(0, Transform.Angle):0};{Rotations.Difference(0, other.Transform.Angle):0}\n"); }
        Game.SetHeadCollisionState(isDraw);
        if (!isDraw) Driver.Suffer();
        Game.CloseUp.Begin(Transform);
        OnHeadCollided?.Invoke(player);
        Run(HandleGameLoopRoutine());
    }

    private IEnumerator HandleGameLoopRoutine()
    {
        if (Game.isDraw)
        {
            yield return Wait.Seconds(DrawPause);
        }
        else
        {
            yield return Wait.RealSeconds(Settings.winnerParticleDelay);
            Settings.pointAwardedSound.Play();
            winParticles.Transform.Position = opponentHead.Transform.Position;
            winParticles.Play();
            opponentHead.Get<Driver>()!.Rejoice();
            yield return Wait.While(() => winParticles.IsAlive);
        }

        Game.EndRound();
    }
}
