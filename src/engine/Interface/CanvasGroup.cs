namespace Engine;

/// <summary>Governs everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    /// <summary>Opacity of all of it as one picture.</summary>
    public float Alpha
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Display.Invalidate();
        }
    } = 1;

    public bool Interactable { get; set; } = true;

    /// <summary>Off: fingers meet what lies behind.</summary>
    public bool BlocksTouches { get; set; } = true;
}
