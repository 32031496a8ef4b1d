namespace Engine;

/// <summary>Keys that govern menus.</summary>
public enum MenuKey
{
    Left,
    Right,
    Up,
    Down,

    /// <summary>To the next element, as Tab does.</summary>
    Next,
    Previous,

    /// <summary>Presses the element that has the focus.</summary>
    Confirm,
}
