namespace Corvane.NPlayers.BadBison;

/// <summary>How hard the line is at one difficulty. Times are in seconds.</summary>
/// <param name="Bison">It takes that long from one end to the other; so does the bird.</param>
/// <param name="BoomerangIn">Until the boomerang turns round, and back again.</param>
/// <param name="Pause">Between two hazards at first, and at last.</param>
/// <param name="BotSuccess">How often the computer jumps in time, in percent, at its weakest and its strongest.</param>
public sealed record BadBisonTempo(
    float Bison, float Bird, float BoomerangIn, float BoomerangOut, Vector2 Pause, Vector2 ShortestPause, Vector2 BotSuccess);
