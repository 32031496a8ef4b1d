namespace Engine;

/// <summary>What a side's owner plays with. At first it's the keys, so that their glove is there.</summary>
internal enum Means
{
    /// <summary>They hit a key since they last pressed the mouse. In a game of turns, they did so in this turn.</summary>
    Keys,

    /// <summary>In a game of turns, they hit one in their last turn.</summary>
    EarlierKeys,

    /// <summary>They need no glove until they hit a key.</summary>
    Mouse,
}
