namespace Corvane.NPlayers.Arkanoid;

/// <summary>Something that a broken block has dropped. It belongs to whichever paddle touches it first.</summary>
public sealed class PowerUpsArkanoid : Component
{
    private bool used;

    public enum powerUpType
    {
        /// <summary>The catcher's paddle grows.</summary>
        BigPanel = 0,

        /// <summary>The opponent's paddle shrinks.</summary>
        EnemySmall = 1,

        /// <summary>The catcher's fallen life blocks come back.</summary>
        ResetHpBlock = 2,

        /// <summary>One of the opponent's life blocks is struck.</summary>
        AttackEnemyHpBlock = 3,
    }

    public powerUpType power { get; set; }

    /// <summary>Paddle hits for which the effect lasts.</summary>
    public float duration { get; set; }

    /// <summary>What a paddle's length is multiplied by.</summary>
    public float strength { get; set; }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (used || other.Owner.Tag != "Player") return;
        used = true;
        other.Owner.GetInParents<PlayerArkanoid>()!.PowerUp(power, duration, strength, playSound: true);
        Effects.Sparkles(Transform.Position, Palette.Sun.Light);
        Owner.Destroy();
    }
}
