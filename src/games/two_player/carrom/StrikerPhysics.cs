namespace Corvane.Lumira.Carrom;

/// <summary>How a striker slides.</summary>
public readonly record struct StrikerPhysics
{
    public float Mass { get; init; }

    public float Friction { get; init; }

    public float Bounciness { get; init; }

    /// <summary>Speed of the weakest shot.</summary>
    public float VelocityMinValue { get; init; }

    public float VelocityMaxValue { get; init; }

    /// <summary>At this speed it counts as standing still.</summary>
    public float VelocityStopThreshold { get; init; }

    /// <summary>At full speed.</summary>
    public float DragOnMovementStart { get; init; }

    /// <summary>Just before it stops.</summary>
    public float DragOnMovementComplete { get; init; }

    /// <summary>How the drag goes from the first to the last, by the share of the top speed that is lost.</summary>
    public Curve DragCurveOnMinInputPower { get; init; }

    public Curve DragCurveOnMaxInputPower { get; init; }
}
