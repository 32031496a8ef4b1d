namespace Corvane.Lumira.TapMatch;

/// <summary>Puts the tile back that came into the tray last.</summary>
public sealed class BackPower() : Power("back");
