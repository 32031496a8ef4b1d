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

    /// <summary>Here and below: through a long list, by as much as is seen of it or to its end.</summary>
    PageUp,
    PageDown,
    Home,
    End,

    /// <summary>Presses the element that has the focus.</summary>
    Confirm,
}
