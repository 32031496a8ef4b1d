namespace Corvane.NPlayers.Backgammon;

/// <summary>A play of this turn, with all that it takes to undo it.</summary>
/// <param name="Victims">Whom it threw out, and where they lay.</param>
internal sealed record PlayMade(BackgammonPlayData Play, BackgammonPiece Piece, List<(BackgammonPiece Piece, Spot Spot)> Victims);
