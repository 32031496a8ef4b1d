namespace Engine;

/// <summary>Where the window has room for a match's interface, so that it never lies on the game.</summary>
public enum InterfacePlace
{
    /// <summary>There is none: a menu has the whole window.</summary>
    None,

    /// <summary>Along the upper edge.</summary>
    Row,

    /// <summary>At the left and at the right.</summary>
    Columns,
}
