/// <summary>What is said of our games outside this collection, if there are any: a list, and a popup for each that some starts bring.</summary>
internal static class OtherGamesTemplate
{
    private static readonly Vector2 PanelSize = new(600, 700);

    public static void Build(SceneObject canvas, Controller controller)
    {
        // The list is static and outlives a scene, so a second build would otherwise add the same
        // games again.
        MoreGames.games.Clear();
        MoreGames.games.AddRange(ReadGames(ServiceAddresses.OtherGames));
        // AddRange runs through the query at once, so all popups are built here, in the order of
        // the games. Only their Open methods are kept.
        controller.crossPromotion = canvas.Add<CrossPromotion>(promotion =>
            promotion.promotions.AddRange(MoreGames.games.Select<GiocoMoreGames, Action>(gioco => AddPopup(canvas, gioco).Open)));
    }

    /// <summary>
    /// Entries are parted by semicolons, title and address by the first equals sign. “A=x; B;
    /// C=y=z” gives A with x and C with y=z; B is dropped because it has no address. An empty text
    /// gives no games.
    /// </summary>
    private static IEnumerable<GiocoMoreGames> ReadGames(string text) =>
        from entry in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        let parts = entry.Split('=', 2, StringSplitOptions.TrimEntries)
        where parts.Length == 2
        select new GiocoMoreGames(parts[0], bundleId: "", linkAndroid: parts[1], linkIOS: "") { thumbnail = Sprite.Load("pictures/heroes") };

    private static MenuOtherGame AddPopup(SceneObject canvas, GiocoMoreGames gioco)
    {
        var menu = canvas.AddPopup<MenuOtherGame>("Other game", PanelSize, out var panel);
        panel.AddClose(PanelSize, menu.Chiudi);
        panel.AddPart("Heroes", 0, 150, 400, 250).AddPicture(gioco.thumbnail);
        panel.AddText(Texts.MoreOfUs, 0, -30, new Vector2(500, 50), 30);
        panel.AddText(gioco.title, 0, -100, new Vector2(520, 80), 50, FontWeight.Bold);
        // The address from the setting always lies in linkAndroid, whatever the platform, so that
        // is the one to open.
        panel.AddPill(Texts.SeeIt, 0, -240, new Vector2(480, 100), () => ApplicationUtil.OpenURL(gioco.linkAndroid), main: true);
        return menu;
    }
}
