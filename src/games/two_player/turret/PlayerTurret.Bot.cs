namespace Corvane.Lumira.Turret;

/// <summary>
/// The computer player. It decides once a shot whether that should hit. Then it foresees the flight of a shot of a fixed
/// strength along the swinging barrel, stops the barrel when that meets its target, and lets go when the power is right:
/// or any other power, when it should miss.
/// </summary>
public sealed partial class PlayerTurret
{
    /// <summary>Speeds a ball up as the simulated shot is.</summary>
    private const float HitForce = 990;

    private const int LeastMissForce = 400;
    private const int MostMissForce = 1400;
    private const int Resolution = 15;

    /// <summary>Seconds of flight that are foreseen.</summary>
    private const float PredictedTime = 5;

    private float nextShootTimeBot;
    private bool? shouldHit;

    /// <summary>The force at which it fires; below 0 until it is chosen.</summary>
    private float force = -1;

    /// <summary>The layer of what it aims at to hit.</summary>
    public ulong turretLayer { get; set; }

    /// <summary>The layer of what it aims at to miss.</summary>
    public ulong hollowLayer { get; set; }

    /// <summary>Stands beside the turret, for those who should miss it.</summary>
    public SceneObject hollowObject { get; set; } = null!;

    /// <summary>Speed of a simulated shot, both sideways and upwards.</summary>
    public float simulatingShootingPower { get; set; } = 14;

    public bool ShouldHit()
    {
        var interval = game.GetDifficultyInterval();
        var strength = Math.Clamp(game.difficultyCalculated, 0, 1);
        return Randomness.Value <= float.Lerp(interval.X, interval.Y, strength);
    }

    /// <summary>One step of aiming and firing.</summary>
    public void PlayBot(bool hit)
    {
        if (hit) force = HitForce;
        else if (force < 0) force = Randomness.Range(LeastMissForce, MostMissForce);

        var start = new Vector2(simulatingShootingPower);
        var direction = bulletShootPosition.Angle + 90;
        var target = GetTargetHit(start, direction, Resolution, PredictedTime, hit ? turretLayer : hollowLayer);
        if (target == (hit ? enemy.Owner : enemy.hollowObject) && !isAiming)
        {
            StartShooting();
            return;
        }

        if (!isAiming || turretData.maxGunPower * shootBar.Value < force) return;
        Shoot();
        force = -1;
        shouldHit = null;
    }

    /// <summary>Points of the way that a shot would take in free air, from the muzzle.</summary>
    /// <param name="direction">In degrees.</param>
    public Vector2[] PlotTrajectory(Vector2 force, float direction, int res, float predTime)
    {
        var points = new Vector2[Math.Max(res, 0)];
        var velocity = Rotations.Direction(direction) * force.Length();
        for (var i = 0; i < res; i++)
        {
            var time = predTime / res * i;
            points[i] = bulletShootPosition.Position2D + velocity * time + Physics2D.Gravity * (time * time / 2);
        }

        return points;
    }

    /// <summary>The first thing on a layer that the foreseen way crosses, or none.</summary>
    public SceneObject? GetTargetHit(Vector2 force, float direction, int res, float predTime, ulong layer) =>
        Follow(PlotTrajectory(force, direction, res, predTime), layer)?.Collider.Owner;

    private static Hit2D? Follow(Vector2[] way, ulong layer)
    {
        for (var i = 0; i + 1 < way.Length; i++)
        {
            var step = way[i + 1] - way[i];
            if (Physics2D.Raycast(way[i], step, step.Length(), layer) is { } hit) return hit;
        }

        return null;
    }

    private void PlayBot()
    {
        if (shouldHit is { } hit) PlayBot(hit);
        else shouldHit = ShouldHit();
    }
}
