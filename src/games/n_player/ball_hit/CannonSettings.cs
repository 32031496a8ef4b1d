using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BallHit;

/// <summary>A duck as a cannon: when it may spit, and what that does.</summary>
public sealed class CannonSettings : Component
{
    private const float Recoil = 0.25f;
    private const float RecoilTime = 0.15f;
    private const float WordHeight = 2.4f;
    private const float WordSize = 1.1f;

    public BallHitController game { get; set; } = null!;

    public Player player { get; set; }

    /// <summary>What turns. At 0 degrees it faces the rival's end.</summary>
    public Transform cannonObj { get; set; } = null!;

    /// <summary>It may shoot up to the first angle, and again from the second one on.</summary>
    public Vector2 shootThreshold { get; set; } = new(45, 315);

    /// <summary>The impulse of a bullet.</summary>
    public float shootForce { get; set; } = 20;

    public float cooldownBetweenShots { get; set; }

    /// <summary>For so long it stands still after a shot.</summary>
    public float timeToReArmCannon { get; set; }

    public Template bulletPrefab { get; set; } = null!;

    /// <summary>Where bullets appear. They fly its way up.</summary>
    public Transform bulletSpawnPos { get; set; } = null!;

    public Particles shootParticle { get; set; } = null!;

    public Shaker shakerEffect { get; set; } = null!;

    public AudioClip[] shootSound { get; set; } = [];

    public Duck Duck { get; set; } = null!;

    /// <summary>It has breath for another shot.</summary>
    public bool canShoot { get; private set; } = true;

    public bool canRotate { get; private set; } = true;

    /// <summary>A shot would leave now.</summary>
    public bool IsReady => canShoot && game.canTap && IsCorrectAngle();

    public bool IsCorrectAngle()
    {
        var angle = cannonObj.LocalAngle;
        return angle <= shootThreshold.X || angle >= shootThreshold.Y;
    }

    public void Shoot()
    {
        if (!IsReady)
        {
            if (canShoot && game.canTap) player.Side.AskToWait(Duck.Transform.Position2D + WordHeight * Screen.Up, WordSize);
            return;
        }

        var bullet = bulletPrefab.Instantiate(game.Owner, item =>
        {
            item.Transform.Position = bulletSpawnPos.Position;
            item.Transform.Angle = bulletSpawnPos.Angle;
            item.Get<BulletSettings>()!.bulletColor = player;
        });
        bullet.Get<Body2D>()!.AddForce(shootForce * bulletSpawnPos.Up.ToVector2(), ForceKind.Impulse);
        shootParticle.Play();
        shakerEffect.OneShot(Recoil, RecoilTime);
        shootSound.Play(randomPitch: 0.08f, volume: 0.75f, channel: player == Player.RED ? 3 : 4);
        canShoot = canRotate = false;
        TarselTween.DelayedCall(Owner, () => canRotate = true, timeToReArmCannon);
        TarselTween.DelayedCall(Owner, () => canShoot = true, cooldownBetweenShots);
    }
}
