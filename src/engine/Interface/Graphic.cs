namespace Engine;

/// <summary>A visible part of a user interface.</summary>
public abstract class Graphic : Component
{
    private Color color = Color.White;

    public Color Color
    {
        get => color;
        set
        {
            if (color == value) return;
            color = value;
            Display.Invalidate();
        }
    }

    /// <summary>Fingers meet it.</summary>
    public bool IsTouchTarget { get; set; } = true;
}
