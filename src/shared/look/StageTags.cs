/// <summary>
/// Tags that tell the stage's people, who know nothing of a game, what to touch. Without them they rarely hit what a game
/// waits for.
/// </summary>
public static class StageTags
{
    /// <summary>What can be tapped now, unless there is a <see cref="PlaceToGo"/>.</summary>
    public const string MovablePiece = "Movable piece";

    /// <summary>Where what was taken up can go.</summary>
    public const string PlaceToGo = "Place to go";

    /// <summary>What has to be dragged or pulled.</summary>
    public const string ThingToCarry = "Thing to carry";

    /// <summary>Where it belongs.</summary>
    public const string PlaceToDrop = "Place to drop";
}
