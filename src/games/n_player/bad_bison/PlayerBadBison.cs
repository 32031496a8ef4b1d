using System.Collections;

namespace Corvane.NPlayers.BadBison;

/// <summary>A gopher in a huge hat. It can jump.</summary>
public sealed class PlayerBadBison : Component
{
    private const float AppearingTime = 0.25f;

    /// <summary>Seconds for which the hat hangs in the air before it follows.</summary>
    private const float HatPause = 0.45f;

    /// <summary>Turns of whoever flies off, in degrees a second.</summary>
    private static readonly Vector2 Spin = new(250, 500);

    private float jumpedAt;
    private float nextAllowedJumpTime;
    private BaseEnemyBadBison? dodged;

    public Side Side { get; set; }

    public PlayerBadBison opponet { get; set; } = null!;

    public ControllerBadBison game { get; set; } = null!;

    public float maxJumpHeight { get; set; }

    /// <summary>Seconds up, and down again.</summary>
    public float jumpGoingUpDuration { get; set; }

    public float jumpComingDownDuration { get; set; }

    /// <summary>Seconds on the ground before the next jump.</summary>
    public float delayBetweenJumps { get; set; }

    /// <summary>Seconds for which it is away after a hit.</summary>
    public float playerRespawnDelay { get; set; }

    public float gettingHitThrowPower { get; set; }

    /// <summary>Its width and height, as far as it can be hurt, from the ground up.</summary>
    public Vector2 HitSize { get; set; }

    /// <summary>All that jumps.</summary>
    public SceneObject Look { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public Flung Body { get; set; } = null!;

    public Flung Hat { get; set; } = null!;

    public Particles hitParticle { get; set; } = null!;

    public AudioClip jumpSfx { get; set; } = null!;

    public AudioClip gettingHitSfx { get; set; } = null!;

    public AudioClip successfulDodgeAudioClip { get; set; } = null!;

    public bool isAlive { get; private set; } = true;

    public bool isInAir { get; private set; }

    private float Height => Look.Transform.LocalPosition.Y;

    private Rect HitBox => new(Transform.Position.X - HitSize.X / 2, Transform.Position.Y + Height, HitSize.X, HitSize.Y);

    public void Jump()
    {
        if (!game.canTap || !isAlive || isInAir || Clock.Now < nextAllowedJumpTime) return;
        isInAir = true;
        jumpedAt = Clock.Now;
        jumpSfx.Play(randomPitch: 0.1f);
        Figure.Squash();
    }

    protected override void OnFrame()
    {
        if (!isAlive) return;
        if (isInAir) Fly(Clock.Now - jumpedAt);
        if (game.gameWon || game.currentEnemy is not { isAttacking: true } enemy) return;
        if (enemy.HitBox.Overlaps(HitBox)) TakeHit(enemy);
        else if (isInAir && enemy != dodged && enemy.HitBox.Overlaps(HitBox with { Y = Transform.Position.Y })) Dodge(enemy);
    }

    private void Fly(float time)
    {
        var share = time < jumpGoingUpDuration
            ? MathF.Sin(time / jumpGoingUpDuration * MathF.PI / 2)
            : MathF.Cos((time - jumpGoingUpDuration) / jumpComingDownDuration * MathF.PI / 2);
        var isDown = time >= jumpGoingUpDuration + jumpComingDownDuration;
        Look.Transform.LocalPosition = new Vector3(0, isDown ? 0 : maxJumpHeight * share, 0);
        if (!isDown) return;
        isInAir = false;
        dodged = null;
        nextAllowedJumpTime = Clock.Now + delayBetweenJumps;
        Figure.Squash();
    }

    private void Dodge(BaseEnemyBadBison enemy)
    {
        dodged = enemy;
        successfulDodgeAudioClip.Play(volume: 0.6f);
    }

    private void TakeHit(BaseEnemyBadBison enemy)
    {
        isAlive = isInAir = false;
        var away = Body.Transform.Position2D - enemy.Transform.Position2D;
        hitParticle.Transform.Position = (Body.Transform.Position + enemy.Transform.Position) / 2;
        hitParticle.Play();
        gettingHitSfx.Play(randomPitch: 0.1f);
        Figure.Eyes.Show(Mood.Ouch, playerRespawnDelay);
        var velocity = gettingHitThrowPower * Vector2.Normalize(away with { Y = MathF.Abs(away.Y) } + Randomness.Range(1f, 2f) * Vector2.UnitY);
        var spin = Randomness.Range(Spin) * -MathF.Sign(velocity.X);
        Body.Fly(velocity, spin);
        Hat.Fly(velocity, spin / 2, HatPause);
        game.Score(hit: this);
        Run(ComeBack());
    }

    private IEnumerator ComeBack()
    {
        yield return Wait.Seconds(playerRespawnDelay);
        if (game.gameWon && game.GetPoints(Side) < game.GetPoints(Side.Other)) yield break;
        Look.Transform.LocalPosition = Vector3.Zero;
        Body.PutBack();
        Hat.PutBack();
        TarselTween.Scala(Look, 1, AppearingTime).SetFrom(0.5f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        isAlive = true;
        nextAllowedJumpTime = 0;
    }
}
