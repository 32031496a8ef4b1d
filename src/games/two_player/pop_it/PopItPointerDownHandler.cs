namespace Corvane.Lumira.PopIt;

/// <summary>Takes the presses of the bubble that it belongs to.</summary>
public sealed class PopItPointerDownHandler : Component, IPointerHandler
{
    private PopItButton button = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (PopItGameController.Instance is { canStartPopping: true, IsComputerTurn: false }) button.Pop();
    }

    protected override void OnFirstFrame() => button = Owner.GetInParents<PopItButton>()!;
}
