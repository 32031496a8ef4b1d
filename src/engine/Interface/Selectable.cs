namespace Engine;

/// <summary>An element that answers to fingers and, in menus, to keys.</summary>
public abstract class Selectable : Component, IPointerHandler
{
    public bool Interactable { get; set; } = true;

    /// <summary>
    /// What its screen is there for. While nothing has the focus, the confirming key presses it, and the others lead on from it.
    /// Of several, the first one in view is pressed, and reached first.
    /// </summary>
    public bool IsMain { get; set; }

    /// <summary>It leaves the screen, where keys come for something else.</summary>
    public bool LeadsBack { get; set; }

    /// <summary>Only fingers find it, as it isn't meant for players.</summary>
    public bool IsHidden { get; set; }

    /// <summary>What the sign of the focus surrounds, in this object's own units.</summary>
    protected internal virtual Rect FocusedArea => this.Rect().Rect;

    /// <summary>Interactable itself and by every <see cref="CanvasGroup"/> above it.</summary>
    public bool IsInteractable
    {
        get
        {
            if (!Running || !Interactable) return false;
            for (var at = Transform; at is not null; at = at.Parent)
            {
                if (at.Owner.Get<CanvasGroup>() is { Running: true, Interactable: false }) return false;
            }

            return true;
        }
    }

    public virtual void OnPointerDown(PointerEvent pointer) { }

    public virtual void OnPointerMoved(PointerEvent pointer) { }

    public virtual void OnPointerUp(PointerEvent pointer, bool cancelled) { }

    public virtual void OnClicked(PointerEvent pointer) { }

    /// <summary>What the confirming key does.</summary>
    protected internal virtual void Confirm() { }

    /// <summary>Uses an arrow key itself, so that the focus stays.</summary>
    protected internal virtual bool TakeArrow(MenuKey key) => false;
}
