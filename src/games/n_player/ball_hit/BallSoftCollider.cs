using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BallHit;

/// <summary>
/// Around the ball, for whoever plays against the easy computer: each of their hits sends it towards the other goal, and
/// from the side back to the middle of the pool.
/// </summary>
public sealed class BallSoftCollider : Component
{
    public BeachBallHandler beachBall { get; set; } = null!;

    public float shootForce { get; set; } = 10;

    protected override void OnFirstFrame()
    {
        var game = beachBall.game;
        Owner.Active = Side.Blue.IsComputer && game.difficultySetting == Difficulty.Easy;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<BulletSettings>() is not { bulletColor: not Player.BLUE } bullet) return;
        beachBall.Touch(bullet.bulletColor);
        beachBall.beachBallRigidbody.AddForce(shootForce * new Vector2(-bullet.Transform.Up.X, 0.5f), ForceKind.Impulse);
        bullet.Burst(bullet.Transform.Position2D);
    }
}
