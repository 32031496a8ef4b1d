namespace Corvane.FerrowShared.Typing;

/// <summary>Builds keyboards as wide as the playfield.</summary>
public static class KeyboardLook
{
    private const float Gap = 8;
    private const float RowGap = 16;

    private static readonly Vector2 KeySize = new(62, 88);

    /// <summary>A keyboard whose middle lies that far from its parent's.</summary>
    public static Keyboard AddKeyboard(this SceneObject parent, float x, float y)
    {
        var (width, height) = (10 * (KeySize.X + Gap), 3 * (KeySize.Y + RowGap));
        var keyboard = parent.AddPart("Keyboard", x, y, width, height);
        foreach (var (i, count) in new[] { 10, 9, 8 }.Index())
        {
            var row = keyboard.AddPart("Row", 0, (1 - i) * (KeySize.Y + RowGap), width, KeySize.Y);
            row.Add<LayoutGroup>(layout =>
            {
                layout.Columns = count + 1;
                layout.Spacing = new Vector2(Gap);
                layout.FitsWidth = true;
            });
            for (var key = 0; key < count; key++) AddKey(row);
        }

        // The last one has no letter. It is to erase, and says so beside its caption.
        keyboard.GetAllInChildren<KeyBase>(includeInactive: true)[^1].Owner.AddLabel("←", 36, FontWeight.Bold);

        return keyboard.Add<Keyboard>();
    }

    private static void AddKey(SceneObject row)
    {
        var key = row.AddPart("Key", 0, 0, KeySize.X, KeySize.Y);
        key.AddPlate(Color.White, 18, Palette.Floors.Shell.Lip);
        key.AddLabel("", 36, FontWeight.Bold);
        key.Add<KeyBase>();
    }
}
