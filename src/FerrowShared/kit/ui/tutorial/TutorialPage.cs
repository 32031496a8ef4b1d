namespace Corvane.FerrowShared;

/// <summary>One page of a tutorial: how the game looks, what to do, and with which keys.</summary>
/// <param name="picture">The game in play.</param>
/// <param name="text">One or two sentences.</param>
/// <param name="red">What red's hand does.</param>
/// <param name="blue">Without keys in a game for one.</param>
public sealed record TutorialPage(Sprite picture, string text, HandLesson red, HandLesson blue)
{
    /// <summary>Behind the picture.</summary>
    public Color background { get; init; } = Palette.Floors.Butter.Base;
}
