namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>Marks what figures jump from.</summary>
public sealed class SoccerPhysicsFloor : Component;
