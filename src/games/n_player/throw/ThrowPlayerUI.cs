namespace Corvane.NPlayers.Throw;

/// <summary>Tells a thrower what to remember: how hard and how high.</summary>
public sealed class ThrowPlayerUI : Component
{
    public Label throwForce { get; set; } = null!;

    public Label throwAngle { get; set; } = null!;

    public void UpdateThrowInfo(float forcePercentage, float angle)
    {
        throwForce.Text = $"{(int)(forcePercentage * 100)}%";
        throwAngle.Text = $"{MathF.CopySign(MathF.Ceiling(MathF.Abs(angle)), angle):0}°";
    }
}
