namespace Corvane.Lumira.Carrom;

/// <summary>A puck on a bar, by places along it: between the last two no striker fits.</summary>
public readonly record struct InvalidPlacement(
    float puckCenterPosition, float puckLeftPosition, float puckRightPosition, float strikerLeftPosition, float strikerRightPosition);
