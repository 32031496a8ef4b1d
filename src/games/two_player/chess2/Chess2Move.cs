namespace Corvane.Lumira.Chess2;

/// <summary>Where a piece could go.</summary>
/// <param name="isValid">The own king is not attacked then.</param>
public readonly record struct Chess2Move(Chess2Square square, bool isValid);
