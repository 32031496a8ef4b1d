using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BadBison;

/// <summary>The computer's gopher: it jumps as soon as a hazard comes into the zone around it.</summary>
public sealed class BotBadBison : Component
{
    /// <summary>What is left of the zone's width when it is to be hit: too little for what runs, enough to meet what flies above it.</summary>
    private const float TooNarrow = 0.3f;
    private const float TooHigh = 0.6f;

    private bool succeeds = true;
    private bool isNear;

    public PlayerBadBison player { get; set; } = null!;

    public ControllerBadBison game { get; set; } = null!;

    /// <summary>Of the zone, from the ground up.</summary>
    public Vector2 Size { get; set; }

    public void SetDodge(bool value) => succeeds = value;

    protected override void OnFrame()
    {
        if (!Side.Blue.IsComputer) return;
        var wasNear = isNear;
        isNear = game.currentEnemy is { isAttacking: true } enemy && Notices(enemy.HitBox);
        if (isNear && !wasNear) player.Jump();
    }

    private bool Notices(Rect enemy)
    {
        var isAbove = enemy.Y > Transform.Position.Y + Size.Y;
        if (succeeds && isAbove) return false;
        var width = Size.X * (succeeds ? 1 : isAbove ? TooHigh : TooNarrow);
        return MathF.Abs(enemy.Center.X - Transform.Position.X) < (width + enemy.Width) / 2;
    }
}
