namespace Corvane.FerrowShared;

/// <summary>Stretches its element, below a canvas, over the part of the screen that nothing covers.</summary>
public sealed class KeepInSafeAreaTight : Component
{
    private Rect? lastSafeArea;

    protected override void OnFrame()
    {
        var safeArea = ScreenUtil.safeArea;
        if (safeArea == lastSafeArea) return;
        lastSafeArea = safeArea;
        var element = Owner.Rect();
        element.AnchorMin = safeArea.Min / Screen.Size;
        element.AnchorMax = safeArea.Max / Screen.Size;
    }
}
