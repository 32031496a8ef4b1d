namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>The sports that are played in the gym.</summary>
public enum SoccerPhysicsMode
{
    BASKET = 0,
    FOOTBALL = 1,
    SOCCER = 2,
    VOLLEY = 3,
    SQUARE = 4,
}
