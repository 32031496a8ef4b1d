namespace Engine;

/// <summary>A component with a picture of its own, in the world or on a user interface.</summary>
public abstract class Visible : Component
{
    /// <summary>
    /// It looks the same until it says <see cref="Redraw"/> or is moved. Off for what depends on anything else, which has
    /// to be drawn for every picture.
    /// </summary>
    protected internal virtual bool IsStill => true;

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

    internal override void OnRunningChanged() => Redraw();
}
