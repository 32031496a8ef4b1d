namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>How a strength of the computer plays.</summary>
/// <param name="parameters">Where a ball makes it jump.</param>
/// <param name="jumpCooldown">Seconds from one jump to the next.</param>
public sealed record BotSetting(Difficulty difficulty, TriggerParameters[] parameters, float jumpCooldown);
