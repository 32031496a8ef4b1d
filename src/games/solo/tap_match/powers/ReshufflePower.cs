namespace Corvane.Lumira.TapMatch;

/// <summary>Deals the board's pictures anew.</summary>
public sealed class ReshufflePower() : Power("reshuffle");
