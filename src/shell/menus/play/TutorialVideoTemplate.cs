/// <summary>The screen with a game's tutorial film, as large as the window allows.</summary>
internal static class TutorialVideoTemplate
{
    /// <summary>
    /// The menu is handed back without being entered in a ControllerMenu, so the caller has to keep
    /// it.
    /// </summary>
    public static MenuTutorialVideo Build(SceneObject canvas)
    {
        var menu = canvas.AddScreen<MenuTutorialVideo>("Tutorial film", Palette.Floors.Shell.Base);
        var screen = menu.Owner;
        menu.AddWayBack();
        menu.immagineBanner = screen.AddPart("Banner", 0, 420, 230, 230).WhenWide(-260, 450, new Vector2(130, 130)).AddPicture();
        menu.gameName = screen.AddText("", 0, 256, new Vector2(660, 80), 54, FontWeight.Bold).WhenWide(80, 450, new Vector2(520, 100), 60);

        // Card and film change size together: the border is 15 on each side, or 18 in a wide
        // window, and the film keeps the ratio 3:2 in both (660 by 440, 1260 by 840).
        var card = screen.AddPart("Card", 0, -40, 690, 470).WhenWide(0, -60, new Vector2(1296, 876));
        menu.immagineMaschera = card.AddPlate(Color.White, 52, Color.White, lipHeight: 10);
        menu.videoStreaming = card.AddPart("Film", 0, 0, 660, 440).WhenWide(0, 0, new Vector2(1260, 840)).AddVideo();
        return menu;
    }
}
