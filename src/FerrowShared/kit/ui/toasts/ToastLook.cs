namespace Corvane.FerrowShared;

/// <summary>Builds the toast's bubble.</summary>
public static class ToastLook
{
    private const float Width = 600;
    private const float Height = 130;

    /// <summary>Adds a bubble, hidden until a toast comes, to the upper part of a screen.</summary>
    public static ToastHint AddToastHint(this SceneObject screen)
    {
        var bubble = screen.AddPart("Toast", 0, 0, Width, Height);
        bubble.Rect().AnchorMin = bubble.Rect().AnchorMax = new Vector2(0.5f, 0.84f);
        bubble.Active = false;
        var background = bubble.AddPart("Background", 0, 0, Width, Height);
        background.AddPlate(Color.White, 44, Palette.Floors.Shell.Lip);
        var icon = bubble.AddPart("Icon", -240, 0, 76, 76);
        icon.AddPlate(Palette.Sun.Base, 38);
        icon.AddLabel("!", 48, FontWeight.Bold);
        var label = bubble.AddPart("Text", 40, 0, Width - 150, Height - 20).AddLabel("", 26);
        label.MinSize = 20;

        var pointer = bubble.AddPart("Pointer", 0, 0, 100, 100);
        var finger = pointer.AddPart("Finger", -28, 28, 96, 152);
        finger.AddPicture(Sprite.Load("toasts/finger"));
        finger.Transform.LocalAngle = -135;
        return bubble.Add<ToastHint>(toast =>
        {
            toast.background = background.Rect();
            toast.icon = icon.Rect();
            toast.pointerHolderRect = pointer.Rect();
            toast.text = label.Owner.Add<LocalizedTextMeshProUGUI>();
            toast.transition = bubble.Add<Transizione>(transition => transition.timeIndipendent = true);
        });
    }
}
