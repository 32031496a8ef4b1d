namespace Corvane.FerrowShared.Cards;

public enum LayoutKind
{
    /// <summary>All in one place.</summary>
    Stack = 0,

    /// <summary>A row around the middle.</summary>
    Horizontal = 1,

    /// <summary>A hand of cards: those that may be played get more room.</summary>
    HorizontalInteractive = 2,

    /// <summary>A stack of which the last three can be told apart.</summary>
    DiscardStack = 3,

    /// <summary>One place after another, round and round.</summary>
    StaggerStack = 4,

    /// <summary>A column of solitaire: hidden cards lie close, open ones can be read.</summary>
    TableauColumn = 5,
}
