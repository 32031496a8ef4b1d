namespace Engine;

/// <summary>Governs everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    /// <summary>Opacity of all of it as one picture.</summary>
    public float Alpha { get; set => Display.Set(ref field, value); } = 1;

    public bool Interactable { get; set; } = true;

    /// <summary>Off: fingers meet what lies behind.</summary>
    public bool BlocksTouches { get; set; } = true;
}
