namespace Corvane.Lumira.Carrom;

/// <summary>How a puck slides.</summary>
public readonly record struct PuckPhysics
{
    public float Mass { get; init; }

    public float Friction { get; init; }

    public float Bounciness { get; init; }

    public float VelocityMaxValue { get; init; }

    /// <summary>Slower pucks count as standing still.</summary>
    public float VelocityStopThreshold { get; init; }

    /// <summary>After a hit by something slow.</summary>
    public float DragAfterLowVelocityImpact { get; init; }

    /// <summary>After a hit at full speed.</summary>
    public float DragAfterHighVelocityImpact { get; init; }

    /// <summary>At full speed.</summary>
    public float DragOnMovementStart { get; init; }

    /// <summary>Just before it stops.</summary>
    public float DragOnMovementComplete { get; init; }

    /// <summary>How the drag goes from the first to the last, by the share of the top speed that is lost.</summary>
    public Curve DragOnMovementCurve { get; init; }
}
