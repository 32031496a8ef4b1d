namespace Engine;

/// <summary>An element that answers to fingers.</summary>
public abstract class Selectable : Component
{
    public bool Interactable { get; set; } = true;

    /// <summary>Interactable itself and by every <see cref="CanvasGroup"/> above it.</summary>
    public bool IsInteractable => throw new NotImplementedException();
}
