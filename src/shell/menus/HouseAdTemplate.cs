/// <summary>The house ad: a large tile of one of our games, which slowly breathes.</summary>
internal static class HouseAdTemplate
{
    private const float Width = 660;
    private const float Height = 680;
    private const float BreathTime = 9;

    /// <summary>In a wide window.</summary>
    private const float ButtonsX = 410;

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var menu = canvas.AddScreen<MenuHouseAd>("House ad", Palette.Floors.Shell.Base);
        menus.menuHouseAd = menu;
        var screen = menu.Owner;
        screen.Add<Question>();
        menu.title = screen.AddText("", 0, 460, new Vector2(660, 130), 50, FontWeight.Bold).WhenWide(ButtonsX, 160, new Vector2(680, 160), 58);
        AddCard(menu);
        menu.closeButton = screen.AddPill(Texts.Back, 0, -410, new Vector2(480, 100), menu.ClosePressed, main: true);
        menu.closeButton.Owner.WhenWide(ButtonsX, -10);
        menu.closeText = menu.closeButton.GetInChildren<Label>(includeInactive: true)!;
        menu.playButton = screen.AddPill(Texts.Play, 0, -540, new Vector2(480, 100), menu.GamePressed, picture: "icon-play").Owner.WhenWide(ButtonsX, -140);
    }

    private static void AddCard(MenuHouseAd menu)
    {
        var card = menu.Owner.AddPart("Game", 0, 30, Width, Height).WhenWide(-390, 0);
        menu.card = card.AddPlate(Color.White, 52, Color.White, lipHeight: 12);
        card.Add<Bottone>(button => button.Clicked = menu.GamePressed);
        card.AddPart("Hill", 0, 75 - Height / 2, Width, 150).AddPicture(Sprite.Load("pictures/banner-hill"));
        menu.picture = card.AddPart("Picture", 0, 60, Width - 60, Height - 200).AddPicture();
        menu.gameName = card.AddText("", 0, 70 - Height / 2, new Vector2(Width - 60, 80), 58, FontWeight.Bold);

        var look = menu.picture.Transform;
        card.Add<ClipPlayer>(player =>
        {
            player.UsesRealTime = true;
            player.PlaysOnEnable = true;
        }).Add(new AnimationClip("Breathing", BreathTime) { Loops = true }
            .Scale(look, Curve.Smooth((0, 0.94f), (BreathTime / 2, 1.04f), (BreathTime, 0.94f)))
            .Angle(look, Curve.Smooth((0, -2), (BreathTime / 2, 2), (BreathTime, -2))));
    }
}
