namespace Corvane.Lumira.KnifeHit;

/// <summary>A step of a <see cref="Rotator"/>: a speed in degrees a second, anticlockwise, and the seconds for which it is held.</summary>
public sealed record RotatorInfo(float speed, float duration);
