namespace Corvane.NPlayers.PingPong;

/// <summary>What a bat gives the ball: a stroke is as fast and as cutting as the bat moves, and goes where it does.</summary>
/// <param name="spin">Curves the ball's way, to the right when positive.</param>
/// <param name="direzione">Where across the table it goes, from -1 to 1.</param>
/// <param name="potenza">Speed towards the rival, from -0.5 for a bat that gives way to 1.</param>
public readonly record struct Colpo(float spin, float direzione, float potenza);
