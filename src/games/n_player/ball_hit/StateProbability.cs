namespace Corvane.NPlayers.BallHit;

/// <param name="probabilityRange">The upper end of its band between 0 and 1.</param>
public readonly record struct StateProbability(StateName state, float probabilityRange);
