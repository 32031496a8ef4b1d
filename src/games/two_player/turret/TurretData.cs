namespace Corvane.Lumira.Turret;

/// <summary>How turrets and shots behave at a difficulty.</summary>
public sealed record TurretData
{
    /// <summary>Seconds after a shot before the turret can aim again.</summary>
    public float reloadDuration { get; init; }

    /// <summary>Share of the whole bar that is filled in a second.</summary>
    public float gunPowerBarFillSpeed { get; init; }

    /// <summary>Swings of the barrel a second.</summary>
    public float speed { get; init; }

    /// <summary>Degrees that the barrel swings to each side.</summary>
    public float towerMovementRange { get; init; }

    /// <summary>Force of a shot with a full bar, which lasts one physics step.</summary>
    public float maxGunPower { get; init; }

    public float explosionSize { get; init; }

    public float bigBulletsExplosionSize { get; init; }

    /// <summary>How often a bouncy bullet bounces before it bursts.</summary>
    public int bounceTimes { get; init; }

    /// <summary>Seconds that the computer waits after each of its shots.</summary>
    public Vector2 delayBetweenShotsBot { get; init; }

    /// <summary>Shape of the barrel's swing.</summary>
    public Curve animationCurve { get; init; } = new();
}
