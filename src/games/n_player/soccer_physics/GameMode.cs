namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>A sport: its ball and what that has to get into.</summary>
public sealed record GameMode(SoccerPhysicsMode mode, Template ball, SoccerPhysicsGoal leftGoal, SoccerPhysicsGoal rightGoal);
