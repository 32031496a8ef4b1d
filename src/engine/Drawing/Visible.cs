namespace Engine;

/// <summary>A component with a picture of its own, in the world or on a user interface.</summary>
public abstract class Visible : Component
{
    /// <summary>
    /// It looks the same until a property is <see cref="Set"/> or it is moved, so that its picture can be kept. What
    /// depends on anything else is drawn each time.
    /// </summary>
    internal virtual bool IsStill => false;

    /// <summary>Grows with every change but those of the pose.</summary>
    internal int Changes { get; private set; }

    /// <summary>Sets the field behind a visible property; true when that changed it.</summary>
    protected bool Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        field = value;
        Redraw();
        return true;
    }

    /// <summary>Says that it looks different now.</summary>
    protected void Redraw()
    {
        Changes++;
        Display.Refresh();
    }
}
