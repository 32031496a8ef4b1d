/// <summary>What the house ad can show.</summary>
/// <param name="Floor">Lies behind the picture.</param>
/// <param name="Address">Where it is to be had; empty for what is here already.</param>
public sealed record HousePromotion(string Title, Sprite Picture, Color Floor, string Address = "");
