namespace Corvane.Lumira.RockPaperScissors;

/// <summary>Turns its object for as long as it is shown.</summary>
public sealed class ActiveRotation : Component
{
    private const float Speed = 180;

    protected override void OnFrame() => Transform.LocalAngle += Speed * Clock.Delta;
}
