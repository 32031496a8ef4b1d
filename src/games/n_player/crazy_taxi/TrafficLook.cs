namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>What a kind of car looks like from behind.</summary>
/// <param name="Face">The middle between its eyes, above the ground.</param>
public sealed record TrafficLook(Sprite Body, Vector2 Face);
