namespace Engine;

/// <summary>What a side's owner plays with. At first it's the keys, so that their glove is there.</summary>
internal enum Means
{
    /// <summary>They hit a key since the mouse was last pressed or, in a game of turns, since their turn began.</summary>
    Keys,

    /// <summary>They hit one before that.</summary>
    EarlierKeys,

    /// <summary>They need no glove until they hit a key.</summary>
    Mouse,
}
