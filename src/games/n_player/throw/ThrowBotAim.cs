namespace Corvane.NPlayers.Throw;

/// <summary>How well the computer throws at a difficulty.</summary>
/// <param name="targetAreaVariance">Radius of the circle in which it aims, at its best, halfway, and at its worst.</param>
/// <param name="numberOfCalculations">So many steps of force lie between its weakest and its strongest throw.</param>
public sealed record ThrowBotAim(Vector3 targetAreaVariance, int numberOfCalculations);
