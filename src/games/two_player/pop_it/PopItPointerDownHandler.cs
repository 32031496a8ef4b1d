namespace Corvane.Lumira.PopIt;

/// <summary>Takes the presses of the bubble that it belongs to. A finger that slides on from there pops the row.</summary>
public sealed class PopItPointerDownHandler : Component, IPointerHandler
{
    private PopItButton button = null!;

    private static bool CanPress => PopItGameController.Instance is { canStartPopping: true, IsComputerTurn: false };

    public void OnPointerDown(PointerEvent pointer)
    {
        if (CanPress) button.Pop();
    }

    public void OnPointerMoved(PointerEvent pointer)
    {
        if (CanPress && !button.toggle.IsOn) button.parentLine.PopUpTo(pointer.Position);
    }

    protected override void OnFirstFrame() => button = Owner.GetInParents<PopItButton>()!;
}
