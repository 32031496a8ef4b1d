namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Something painted on the road.</summary>
/// <param name="Position">Where it begins.</param>
/// <param name="Outlines">How far right of the road's middle at the near edge, and how far along the road.</param>
public sealed record RoadMark(float Position, Color Color, params Vector2[][] Outlines);
