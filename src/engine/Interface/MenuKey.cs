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

    /// <summary>Up a long list, by as much as is seen of it.</summary>
    PageUp,

    /// <summary>Down a long list, by as much as is seen of it.</summary>
    PageDown,

    /// <summary>To the beginning of a long list.</summary>
    Home,

    /// <summary>To the end of a long list.</summary>
    End,

    /// <summary>Presses the element that has the focus.</summary>
    Confirm,
}
