/// <summary>The short messages at the lower edge.</summary>
internal static class ToastTemplate
{
    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        // The exit toast stands apart from the queue of MenuToast, so it need not wait for other
        // messages.
        var (exit, _) = AddToast(canvas, "Exit toast");
        exit.Add<HidesLater>();
        menus.toastUscita = exit;

        canvas.Add<UnsavedWarning>();
        var (toast, text) = AddToast(canvas, "Toast");
        menus.menuToast = toast.Add<MenuToast>(menu =>
        {
            menu.toastText = text;
            // The queue sits on the canvas and not on the toast, because MenuToast switches its
            // own object off after each message while the next one may still be waiting.
            menu.coroutineQueueComponent = canvas.Add<CoroutineQueueComponent>();
        });
    }

    private static (SceneObject Toast, Label Text) AddToast(SceneObject canvas, string name)
    {
        var toast = canvas.AddHidden(name);
        // Anchored to the middle of the lower edge, so the heights 76 and 168 below are counted up
        // from there.
        toast.Rect().AnchorMin = toast.Rect().AnchorMax = new Vector2(0.5f, 0);
        toast.LayOutMenu(isWide => toast.Rect().AnchoredPosition = new Vector2(0, isWide ? 76 : 168));
        toast.Rect().SizeDelta = new Vector2(620, 88);
        // Touches go through the plate to what lies beneath, so a message blocks nothing.
        toast.AddPlate(Palette.Ink, 44, Palette.Plum.Lip).IsTouchTarget = false;
        var text = toast.AddLabel("", 28);
        text.Rect().Stretch(left: 30, right: 30);
        text.Color = Color.White;
        text.MinSize = 20;
        return (toast, text);
    }
}
