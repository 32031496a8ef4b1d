/*
 * Carries one shot from muzzle to burst. PlayerTurret.Shoot sets the game and the owner while
 * instantiating, since OnCreated already reads the game's settings. Contacts then use up the
 * allowed bounces until Explode swaps the ball for an ExplosionTurret. The ball adds itself to
 * activeBullets, but that burst takes it off again, so the match's end waits for both.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Turret;

/// <summary>A ball in flight. It bursts where it lands, or bounces first.</summary>
public sealed class BulletTurret : Component
{
    /// <summary>
    /// Seconds until a ball that is still about bursts anyway, so that it can't hold up the end of
    /// the match.
    /// </summary>
    private const float Fuse = 8;

    private Body2D body = null!;
    private SceneObject? outOfScreenIndicator;
    /// <summary>
    /// Bounces still allowed; at 0 the next contact bursts the ball.
    /// </summary>
    private int bounces;

    public enum BulletTypes
    {
        bouncy = 1,
        sizeChange = 2,
        normal = 3,
    }

    public BulletTypes bulletType { get; set; }

    public Template explosionEffect { get; set; } = null!;

    /// <summary>Its picture, which points where it flies.</summary>
    public Transform look { get; set; } = null!;

    public int bouncesDone { get; private set; }

    public bool exploded { get; private set; }

    public ControllerTurret game { get; set; } = null!;

    public Player ownerPlayer { get; set; }

    public void Explode()
    {
        // Fuse and contact can both call this; a second burst would lower activeBullets twice for
        // one ball.
        if (exploded) return;
        exploded = true;
        var size = bulletType == BulletTypes.sizeChange
            ? game.currentTurretData.bigBulletsExplosionSize
            : game.currentTurretData.explosionSize;
        explosionEffect.Instantiate(game.Owner, item =>
        {
            item.Transform.Position = Transform.Position;
            item.Transform.LocalScale = new Vector3(size);
            var explosion = item.Get<ExplosionTurret>()!;
            explosion.game = game;
            explosion.ownerPlayer = ownerPlayer;
        });
        game.BulletExplosion.Play(randomPitch: 0.1f, channel: 1);
        Owner.Destroy();
    }

    protected override void OnCreated()
    {
        body = Get<Body2D>()!;
        game.activeBullets++;
        bounces = game.currentTurretData.bounceTimes;
        TarselTween.DelayedCall(Owner, Explode, Fuse);
    }

    protected override void OnFrame()
    {
        // The picture points up at angle 0, so flight to the right, at 0 degrees, needs -90.
        look.Angle = Rotations.Of(body.Velocity) - 90;
        if (Transform.Position.Y > game.TopOfView) SetBulletIndicator();
        else DestroyBulletIndicator();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (exploded) return;
        // Other kinds burst at first contact, and a turret ends even a bouncy ball's flight. With
        // bounceTimes 2, a bouncy ball bursts at its third contact with anything else.
        if (bulletType != BulletTypes.bouncy || contact.Object.Get<PlayerTurret>() is not null) bounces = 0;
        if (bounces == 0)
        {
            // The solver has already sent it on its way back.
            Transform.Position = contact.Point.ToVector3();
            Explode();
            return;
        }

        bounces--;
        bouncesDone++;
        game.bounceSound.Play(randomPitch: 0.1f, channel: 1);
        Effects.Dust(contact.Point.ToVector3(), Palette.Shell.Shade, 3, order: 30);
    }

    /// <summary>Shows below the upper edge where it flies above it.</summary>
    private void SetBulletIndicator()
    {
        outOfScreenIndicator ??= game.outOfScreenIndicator.Instantiate(Owner);
        outOfScreenIndicator.Transform.Position = new Vector3(Transform.Position.X, game.TopOfView, 0);
        outOfScreenIndicator.Transform.Angle = 0;
    }

    private void DestroyBulletIndicator()
    {
        outOfScreenIndicator?.Destroy();
        // Cleared so that the next climb above the view makes a new one.
        outOfScreenIndicator = null;
    }
}
