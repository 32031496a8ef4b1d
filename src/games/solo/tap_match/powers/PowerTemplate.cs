namespace Corvane.Lumira.TapMatch;

/// <summary>Builds the buttons of the powers.</summary>
internal static class PowerTemplate
{
    private const float Size = 116;
    private const float Distance = 144;
    private const float Height = -536;

    /// <summary>From one to the next below it, in units of the world.</summary>
    private const float DistanceWhenWide = 1.1f;

    public static void Build(SceneObject table)
    {
        Add<BackPowerView>(table, "back", -Distance, TutorialLevel.BackPower);
        Add<CompletePowerView>(table, "complete", 0, TutorialLevel.CompletePower);
        Add<ReshufflePowerView>(table, "reshuffle", Distance, TutorialLevel.ReshufflePower);
    }

    private static void Add<T>(SceneObject table, string name, float x, TutorialLevel unlockedBy) where T : PowerView, new()
    {
        var power = table.AddPart($"{name}Power", x, Height, Size, Size)
            .OnWideWall(-0.75f, -1.4f - x / Distance * DistanceWhenWide, 0.62f, edge: 1);
        var plate = power.AddPart("PowerButton", 0, 0, Size, Size);
        plate.AddPlate(Color.White, 38, Palette.Floors.Shell.Lip);
        plate.Add<Bottone>(button => (button.pressSound, button.IgnoresSecondClick) = (Signals.Button(), true));
        plate.Add<ButtonExtension>();

        var available = plate.AddPart("Available", 0, 0, Size, Size);
        available.AddPart("Icon", 0, 0, 74, 74).AddPicture(Sprite.Load($"tap_match/icon-{name}"));
        AddBadge(available, "Value", 44, "", Palette.Grape);
        AddBadge(available, "Add", 44, "+", Palette.Leaf);
        AddBadge(available, "Free", 84, new StringaTradotta("Free"), Palette.Leaf);

        var locked = plate.AddPart("Locked", 0, 0, Size, Size);
        locked.AddPart("Lock", 0, 0, 60, 65).AddPicture(Sprite.Load("tap_match/lock"));
        AddTooltip(plate, locked, new StringaTradotta("From level {0}").Fill((int)unlockedBy));

        power.Add<T>();
    }

    private static void AddBadge(SceneObject button, string name, float width, string text, ColorRamp colors)
    {
        var badge = button.AddPart(name, 42, 46, width, 44);
        badge.AddPlate(colors.Base, 22, colors.Lip, 5).IsTouchTarget = false;
        var label = badge.AddLabel(text, 26, FontWeight.Bold);
        label.MinSize = 14;
        label.Color = Color.White;
    }

    /// <summary>Says for a moment when the button will work.</summary>
    private static void AddTooltip(SceneObject plate, SceneObject locked, string text)
    {
        var tooltip = locked.AddPart("Tooltip", 0, 92, 200, 52);
        tooltip.AddPlate(Palette.Ink, 26).IsTouchTarget = false;
        var label = tooltip.AddLabel(text, 24);
        label.MinSize = 14;
        label.Color = Color.White;
        var group = tooltip.Add<CanvasGroup>(group => group.Alpha = 0);
        plate.Add<Animator>(animator =>
        {
            animator.Enabled = false;
            animator.Add(new AnimationClip("PowerButton_Tooltip", 1.6f).Alpha(group, Curve.Smooth((0, 0), (0.12f, 1), (1.4f, 1), (1.6f, 0))));
        });
    }
}
