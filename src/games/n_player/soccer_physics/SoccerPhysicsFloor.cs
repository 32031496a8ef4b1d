namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>Marks what figures leap from.</summary>
public sealed class SoccerPhysicsFloor : Component
{
    public static bool IsIn(in Contact2D contact) => contact.Other.Owner.Get<SoccerPhysicsFloor>() is not null;
}
