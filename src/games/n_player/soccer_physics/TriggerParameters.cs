namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>A circle beside a figure, which turns with it.</summary>
public readonly record struct TriggerParameters(float triggerRadius, Vector2 radiusCenterOffset);
