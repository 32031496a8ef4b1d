namespace Engine;

/// <summary>What a side's owner plays with, as far as it shows: nobody sees in whose hand the mouse is.</summary>
internal enum Means
{
    /// <summary>They hit a key since the mouse was last pressed or, in a game of turns, since their turn began.</summary>
    Keys,

    /// <summary>They hit one before that, or have not played yet.</summary>
    EarlierKeys,

    /// <summary>In their turn, only the mouse was pressed so far. It may have been the other one, who waits.</summary>
    MouseSoFar,

    /// <summary>They need no glove until they hit a key.</summary>
    Mouse,
}
