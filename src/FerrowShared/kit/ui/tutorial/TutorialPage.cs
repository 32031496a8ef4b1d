namespace Corvane.FerrowShared;

/// <summary>One page of a tutorial: how the game looks, what to do, and with which keys.</summary>
/// <param name="picture">The game in play.</param>
/// <param name="text">One or two sentences.</param>
/// <param name="redKeys">What red's hand on the keyboard uses. A finger can always do the same.</param>
/// <param name="blueKeys">Empty in a game for one.</param>
public sealed record TutorialPage(Sprite picture, string text, IReadOnlyList<HandKey> redKeys, IReadOnlyList<HandKey> blueKeys)
{
    /// <summary>What red's finger does.</summary>
    public HandGesture redGesture { get; init; }

    public HandGesture blueGesture { get; init; }

    /// <summary>Behind the picture.</summary>
    public Color background { get; init; } = Palette.Floors.Butter.Base;
}
