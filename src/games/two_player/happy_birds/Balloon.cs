namespace Corvane.Lumira.HappyBirds;

/// <summary>Carries somebody upwards, and lags behind when they fly along.</summary>
public sealed class Balloon : Component
{
    private const float StringLength = 0.62f;

    /// <summary>Degrees for each unit a second.</summary>
    private const float Lag = 20;

    private const float Quickness = 7;

    private float lean;

    public Body2D holder { get; set; } = null!;

    public LineRenderer cord { get; set; } = null!;

    protected override void OnLateFrame()
    {
        var speed = holder.Simulated ? holder.Velocity.X : 0;
        lean = float.Lerp(lean, Lag * speed, 1 - MathF.Exp(-Quickness * Clock.Delta));
        var place = holder.Transform.Position;
        Transform.Position = place + new Vector3(Rotations.Direction(90 + lean) * StringLength, 0);
        Transform.Angle = lean;
        cord.SetPoints(place, Transform.Position);
    }
}
