namespace Engine;

/// <summary>Governs everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    private float alpha = 1;

    public float Alpha
    {
        get => alpha;
        set
        {
            if (alpha == value) return;
            alpha = value;
            Display.Invalidate();
        }
    }

    public bool Interactable { get; set; } = true;

    public bool BlocksTouches { get; set; } = true;
}
