namespace Corvane.NPlayers.Wrestle;

/// <summary>Marks what a head may touch.</summary>
public sealed class WrestleIgnoreHeadHit : Component;
