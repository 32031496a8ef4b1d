namespace Corvane.NPlayers.Wheelie;

/// <summary>
/// Ridden by the computer, which presses what a person could press, a few times a second. It aims at an angle in the band that
/// counts most; the stronger it is, the higher that lies and the more often it corrects itself.
/// </summary>
public sealed class WheelieBot : WheelieEntity
{
    private float decisionTimer;

    /// <summary>Recomputed for every decision: it rides better when it is behind.</summary>
    private float Strength
    {
        get
        {
            game.CalculateDifficulty();
            return game.difficultyCalculated;
        }
    }

    protected override void HandlePlayerInput(float deltaTime)
    {
        if (isGameFinished) return;
        if (state == State.Preparing)
        {
            ResetInputs();
            return;
        }

        decisionTimer -= deltaTime;
        if (decisionTimer > 0) return;
        var strength = Strength;
        decisionTimer = Pick(settings.botDecisionInterval) / strength;
        switch (state)
        {
            case State.Grounded:
                Press(gas: true, brake: false);
                break;
            case State.Flying:
                Press(gas: speed < settings.minimumSpeedToWheelie || rotationAngle < settings.angleIntervalToWheelie.Low, brake: false);
                break;
            case State.Wheeling:
                HandleWheelieMaintain(strength);
                break;
        }
    }

    private void HandleWheelieMaintain(float strength)
    {
        var (low, high) = settings.angleIntervalToWheelie;
        var width = high - low;
        var widest = MathF.Max(settings.botMinAngleIntervalClamp, width) * settings.botEdgeGuardFractionOfInterval;
        var guard = MathF.Max(MathF.Min(Pick(settings.botEdgeGuardSize) * strength, widest), settings.botEdgeGuardMin);
        var target = low + width * Math.Clamp(Pick(settings.botTargetAngleBias) * strength, 0, 1);
        var deadZone = Pick(settings.botComfortAngleDeadZone) / strength;
        var fast = Pick(settings.botAngularVelocityThreshold) / strength;
        var predicted = rotationAngle + rotationVelocity * Pick(settings.botAnglePredictionTime) * strength;

        var isLow = rotationAngle <= low + guard;
        var isInDanger = rotationAngle >= high - guard || predicted >= high;
        var wantsGas = isLow
            || MathF.Min(rotationAngle, predicted) <= target - deadZone
            || speed < Pick(settings.botTargetSpeed) / strength
            || rotationVelocity < -fast;
        var brake = isInDanger || MathF.Max(rotationAngle, predicted) >= target + deadZone || rotationVelocity > fast;
        Press(gas: wantsGas && (isLow || !brake), brake);
    }

    private void Press(bool gas, bool brake)
    {
        SetBrakeInput(brake);
        SetAccelerationInput(gas);
    }

    private float Pick(Vector3 values) => game.difficultySetting.Pick(values);
}
