using Corvane.Lumira.Turret;

/// <summary>
/// Stops the barrel wherever it is, and lets go at the power that seems right for it. Every ball shows how wrong that was,
/// so the next one comes nearer.
/// </summary>
[Plays("25_TURRET")]
internal sealed class TurretPerson(Seat seat) : Person(seat)
{
    /// <summary>How wrong the first shot is, in shares of a judged speed's error.</summary>
    private const float FirstGuess = 1.6f;

    /// <summary>The share of an error that is left after one has seen it.</summary>
    private const float Unlearned = 0.5f;

    /// <summary>Seconds after which they see that it did not stop.</summary>
    private const float WaitForBarrel = 0.6f;

    private float? bias;

    public override bool CanAct =>
        base.CanAct && Me is { } me && !Turrets.IsDecided && (Turrets.isPaused || me.isAiming || !me.IsReloading);

    private static ControllerTurret Turrets => Game.Get<ControllerTurret>()!;

    private PlayerTurret? Me => Side == Side.Red ? Turrets.redTurret : Turrets.blueTurret;

    protected override void Choose()
    {
        if (Turrets.isPaused)
        {
            Tap(OwnHalf);
            return;
        }

        bias = bias * Unlearned ?? Random.Normal(FirstGuess * Skill.Misjudges);
        var guess = 1 + bias.Value + Random.Normal(Skill.Misjudges / 2);
        var start = Clock.RealNow;
        float? wanted = null;
        Hand.Hold(OwnHalf, () =>
        {
            if (!Me!.isAiming) return Clock.RealNow > start + WaitForBarrel;
            wanted ??= ChoosePower(guess);
            return Me.shootBar.Value >= wanted;
        });
    }

    /// <summary>What the bar shows when they let go.</summary>
    private float ChoosePower(float guess)
    {
        var data = Turrets.currentTurretData;
        var slip = Random.Normal(Skill.Timing) * data.gunPowerBarFillSpeed;
        return Math.Clamp(guess * FindForce(Me!) / data.maxGunPower + slip, 0.1f, 0.97f);
    }

    /// <summary>The force with which a ball would fly from the barrel, as it is, to the enemy.</summary>
    private static float FindForce(PlayerTurret turret)
    {
        const float step = 0.25f;
        var muzzle = turret.bulletShootPosition;
        var way = turret.enemy.Transform.Position2D - muzzle.Position2D;
        var speed = 10f;
        while (speed < 40 && !Reaches(speed)) speed += step;
        return speed / Clock.PhysicsStep;

        bool Reaches(float speed)
        {
            var velocity = muzzle.Up.ToVector2() * speed;
            var (fall, wind) = (-Physics2D.Gravity.Y, Physics2D.Gravity.X);
            var time = (velocity.Y + MathF.Sqrt(MathF.Max(0, velocity.Y * velocity.Y - 2 * fall * way.Y))) / fall;
            return MathF.Abs(velocity.X * time + wind * time * time / 2) >= MathF.Abs(way.X);
        }
    }
}
