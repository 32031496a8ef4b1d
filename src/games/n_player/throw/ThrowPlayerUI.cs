namespace Corvane.NPlayers.Throw;

/// <summary>Tells a thrower what to remember: how hard and how high.</summary>
public sealed class ThrowPlayerUI : Component
{
    public Label throwForce { get; set; } = null!;

    public Label throwAngle { get; set; } = null!;

    public Transform Head { get; set; } = null!;

    /// <summary>From the head, where the ball does not fly.</summary>
    public Vector3 Place { get; set; }

    public void UpdateThrowInfo(float forcePercentage, float angle)
    {
        throwForce.Text = $"{(int)(forcePercentage * 100)}%";
        throwAngle.Text = $"{MathF.CopySign(MathF.Ceiling(MathF.Abs(angle)), angle):0}°";
    }

    protected override void OnLateFrame() => Transform.Position = Head.Position + Place;
}
