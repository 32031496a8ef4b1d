namespace Corvane.Lumira.Chess2.Engine;

/// <param name="Depth">How many moves it looked ahead.</param>
/// <param name="Score">What the move is worth to the side that makes it, in hundredths of a pawn.</param>
public readonly record struct SearchResult(ushort Move, int Depth, int Score);
