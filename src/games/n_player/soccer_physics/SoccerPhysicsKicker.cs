namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>A figure whose button a person holds: a press makes it leap, and its leg goes up until the button is let go.</summary>
public sealed class SoccerPhysicsKicker : SoccerPhysicsEntity
{
    private bool isPressingButton;

    /// <summary>Degrees a second by which the leg rises. It falls twice as fast.</summary>
    public float kickVelocity { get; set; }

    public void PressButton()
    {
        if (CanLeap) isJumping = true;
        isPressingButton = true;
    }

    public void ReleaseButton() => isPressingButton = false;

    protected override void Play() =>
        legAngle = Math.Clamp(legAngle + (isPressingButton ? -kickVelocity : 2 * kickVelocity) * Clock.Delta, -90, 0);
}
