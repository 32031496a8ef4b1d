/// <summary>The popups about one game: its next level, and an ad for a premium one.</summary>
internal static class GamePopupsTemplate
{
    private static readonly Vector2 PanelSize = new(600, 780);

    /// <summary>
    /// Builds both popups on the canvas and hands them to the menus, which is how other code
    /// reaches them. Pictures and titles are still empty here; each popup fills them when it is
    /// given a game.
    /// </summary>
    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var next = canvas.AddPopup<MenuSingleGameNextLevel>("Next level", PanelSize, out var panel);
        menus.menuSingleGameNextLevel = next;
        panel.AddClose(PanelSize, next.ClosePressed);
        (next.immagineBanner, next.scrittaTitolo) = AddGame(panel);
        (next.levelNumber, next.levelNumberText) = panel.AddLevel(0, -146);
        panel.AddPill(Texts.NextLevel, 0, -286, new Vector2(480, 100), next.PlayPressed, main: true, picture: "icon-play");

        // The same variable now holds the second popup's panel, so whatever is added below this
        // line lands in the premium popup.
        var premium = canvas.AddPopup<MenuPremiumGame>("Premium game", PanelSize, out panel);
        menus.menuPremiumGame = premium;
        panel.AddClose(PanelSize, premium.ClosePressed);
        (premium.gameImage, premium.gameTitle) = AddGame(panel);
        panel.AddText(Texts.WatchForGame, 0, -152, new Vector2(480, 80), 28);
        // The owner is kept instead of the label because the popup only switches this heading on
        // or off.
        premium.playAgainTitle = panel.AddText(Texts.OnceMore, 0, 338, new Vector2(400, 50), 36, FontWeight.Bold).Owner;
        panel.AddPill(Texts.WatchAndPlay, 0, -286, new Vector2(480, 100), premium.WatchPressed, main: true, picture: "icon-play");
    }

    private static (Image Picture, Label Title) AddGame(SceneObject panel)
    {
        var picture = panel.AddPart("Picture", 0, 140, 440, 330).AddPicture();
        return (picture, panel.AddText("", 0, -72, new Vector2(520, 70), 50, FontWeight.Bold));
    }
}
