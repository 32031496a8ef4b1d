namespace Corvane.NPlayers.BadBison;

/// <summary>The computer's gopher: it jumps as soon as a hazard is that near.</summary>
public sealed class BotBadBison : Component
{
    /// <summary>Seconds from its jump until the hazard is right below it, and the same when it is to be hit: it jumps too late, or into the bird.</summary>
    private const float InTime = 0.33f;
    private const float TooLate = 0.1f;
    private const float IntoBird = 0.3f;

    private bool succeeds = true;
    private bool isNear;
    private float lastX;

    public PlayerBadBison player { get; set; } = null!;

    public ControllerBadBison game { get; set; } = null!;

    /// <summary>What comes higher above the ground is not to be jumped over.</summary>
    public float Height { get; set; }

    public void SetDodge(bool value) => succeeds = value;

    protected override void OnFrame()
    {
        if (!Side.Blue.IsComputer || game.currentEnemy is not { } enemy) return;
        var x = enemy.Transform.Position.X;
        var wasNear = isNear;
        isNear = enemy.isAttacking && Notices(enemy.HitBox, velocity: (x - lastX) / Clock.Delta);
        lastX = x;
        if (isNear && !wasNear) player.Jump();
    }

    private bool Notices(Rect enemy, float velocity)
    {
        var isAbove = enemy.Y > Transform.Position.Y + Height;
        if (succeeds && isAbove) return false;
        var untilArrival = (Transform.Position.X - enemy.Center.X) / velocity;
        return untilArrival > 0 && untilArrival < (succeeds ? InTime : isAbove ? IntoBird : TooLate);
    }
}
