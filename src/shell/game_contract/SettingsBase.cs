namespace Corvane.Shared.NPlayers;

/// <summary>Base of the values that a game's designers set.</summary>
public abstract class SettingsBase;
