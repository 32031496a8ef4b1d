namespace Corvane.FerrowShared;

/// <summary>Builds the buttons of powers.</summary>
public static class PowerLook
{
    private const float Size = 128;

    public static PowerButton AddPowerButton(this SceneObject parent, Sprite icon, string name, Action clicked)
    {
        var tile = parent.AddPart(name, 0, 0, Size, Size);
        tile.AddPlate(Color.White, 40, Palette.Floors.Shell.Lip);
        return tile.Add<PowerButton>(power =>
        {
            power.button = tile.Add<JButton>(button => button.Clicked = clicked);
            power.available = tile.AddPart("Available", 0, 0, Size, Size);
            power.available.AddPart("Icon", 0, 16, 66, 66).AddPicture(icon);
            power.label = power.available.AddPart("Name", 0, -40, Size - 16, 30).AddLabel(name, 22);
            power.label.MinSize = 14;
            power.inactive = AddCover("Inactive", "");
            power.locked = AddCover("Locked", new StringaTradotta("Locked"));
            power.processing = AddCover("Processing", "…").Add<JTransition>();

            (power.value, power.valueText) = AddBadge("Uses", 52, 52, 52, Palette.Tangerine);
            (power.valueToken, power.valueTokenText) = AddBadge("Tokens", 52, 52, 52, Palette.Sun);
            (power.valueTokenFree, power.valueTokenFreeText) = AddBadge("Free uses", -52, 52, 58, Palette.Tangerine);
            (power.add, var plus) = AddBadge("Add", 52, 52, 52, Palette.Leaf);
            (power.free, var free) = AddBadge("Free", 40, 52, 84, Palette.Leaf);
            plus.Text = "+";
            free.Text = new StringaTradotta("Free");
            (power.powerIncreaseAnimation, var more) = AddBadge("More", 0, 92, 96, Palette.Grape);
            more.Text = new StringaTradotta("More!");
            more.Color = Color.White;
            power.powerIncreaseAnimation.Add<Transizione>(transition => transition.appearsOnEnable = true);
        });

        SceneObject AddCover(string coverName, string text)
        {
            var cover = tile.AddPart(coverName, 0, 0, Size, Size);
            cover.Active = false;
            cover.AddPlate(Color.White.WithAlpha(0.7f), 40).IsTouchTarget = false;
            cover.AddLabel(text, 24, FontWeight.Bold);
            return cover;
        }

        (SceneObject Badge, Label Text) AddBadge(string badgeName, float x, float y, float width, ColorRamp colors)
        {
            var badge = tile.AddPart(badgeName, x, y, width, 44);
            badge.Active = false;
            badge.AddPlate(colors.Base, 22, colors.Lip, 5).IsTouchTarget = false;
            return (badge, badge.AddLabel("", 24, FontWeight.Bold));
        }
    }
}
