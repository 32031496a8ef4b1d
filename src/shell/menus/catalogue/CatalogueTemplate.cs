/// <summary>The catalogue: its top bar with the wins band, today's pick, and the two lists of games.</summary>
internal static class CatalogueTemplate
{
    private const float Width = 660;
    private const float TopBarHeight = 146;

    public static void Build(SceneObject root, Controller controller)
    {
        controller.menu = new SceneObject("Menu", root);
        var canvas = controller.menu.AddCanvas("Catalogue", CanvasOrder.Catalogue);
        controller.controllerMenu.canvasScrollView = canvas.Get<Canvas>()!;
        canvas.AddFloor(Palette.Floors.Shell.Base);
        BuildList(canvas, controller);
        BuildTopBar(canvas, controller);
    }

    private static void BuildTopBar(SceneObject canvas, Controller controller)
    {
        var bar = canvas.AddPart("Top bar", 0, 640 - TopBarHeight / 2, 720, TopBarHeight);
        bar.AddIconButton("icon-settings", -290, -5, () => controller.controllerMenu.ApriMenuOpzioni());
        bar.AddIconButton("icon-tournament", 290, -5, () => Tournament.instance.EnableStartScreen(true));

        var wins = bar.AddPart("Wins", 0, -13, 200, 120);
        controller.fasciaPunteggi = wins.Add<FasciaPunteggi>(band =>
        {
            (band.immagineGiocatoreRosso, band.scrittaPuntiRosso, band.coronaRosso) = AddChip(wins, "chip-red", -50, Palette.Red);
            (band.immagineGiocatoreBlu, band.scrittaPuntiBlu, band.coronaBlu) = AddChip(wins, "chip-blue", 50, Palette.Blue);
        });
    }

    private static (SceneObject Chip, Label Score, SceneObject Crown) AddChip(SceneObject wins, string picture, float x, ColorRamp colors)
    {
        var chip = wins.AddPart(picture, x, 0, 92, 118);
        chip.AddPicture(Sprite.Load($"pictures/{picture}"));
        var score = chip.AddPart("Score", 0, -16, 76, 56).AddLabel("0", 44, FontWeight.Bold);
        (score.Color, score.LipColor, score.MinSize, score.Wraps) = (Color.White, colors.Lip, 20, false);
        var crown = chip.AddPart("Crown", -2, 52, 44, 31);
        crown.Transform.LocalAngle = 8;
        crown.AddPicture(Sprite.Load("pictures/crown"));
        crown.Active = false;
        return (chip, score, crown);
    }

    private static void BuildList(SceneObject canvas, Controller controller)
    {
        var list = canvas.AddList(layout => (layout.Spacing, layout.Padding) = (new Vector2(0, 26), (30, 40, 30, 6)));
        list.Rect().Stretch(top: TopBarHeight);
        var scroll = list.Owner.Add<GamesListScroll>(scroll => scroll.scrollRect = list);
        var content = list.Content.Owner;

        var pick = content.AddPart("Today's pick", 0, 0, Width, 326);
        pick.AddTodaysPick();
        var forTwo = AddHeading(content, "For two");
        controller.gameButtonsContainer = AddGames(content, [.. Catalogue.ForTwo]);
        var forOne = AddHeading(content, "For one");
        (scroll.topBarScrollTarget, scroll.singlePlayerScrollTarget) = (pick.Rect(), forOne.Rect());
        forOne.Active = Catalogue.ForOne.Any();
        if (forOne.Active) AddWay(forTwo, "For one", "icon-down", 180, scroll.ScrollToSinglePlayer);
        AddWay(forOne, "Top", "icon-up", 134, scroll.ScrollToTop);
        controller.singleGameButtonsContainer = AddGames(content, [.. Catalogue.ForOne]);
        content.AddFooter(list, controller);
        AddScrollBar(canvas, list);
    }

    private static SceneObject AddHeading(SceneObject content, string text)
    {
        var heading = content.AddPart(text, 0, 0, Width, 60);
        heading.AddText(text, 0, 0, new Vector2(Width - 16, 60), 36, FontWeight.Bold).Alignment = TextAlignment.Left;
        return heading;
    }

    /// <summary>A button at the right end of a heading that leads to another place of the list.</summary>
    private static void AddWay(SceneObject heading, string text, string picture, float width, Action clicked) =>
        heading.AddPill(text, (Width - width) / 2, 4, new Vector2(width, 52), clicked, picture: picture);

    private static BottoneGiocoContainer AddGames(SceneObject content, IReadOnlyList<Gioco> games)
    {
        var grid = content.AddPart("Games", 0, 0, Width, 0);
        grid.Add<LayoutGroup>(group => (group.Columns, group.Spacing) = (3, new Vector2(18, 26)));
        foreach (var gioco in games) grid.AddGameTile(gioco);
        return grid.Add<BottoneGiocoContainer>(container => container.games = games);
    }

    private static void AddScrollBar(SceneObject canvas, ScrollView list)
    {
        var bar = canvas.AddPart("Scroll bar", 350, -TopBarHeight / 2, 8, 1280 - TopBarHeight - 24).Add<ScrollBar>();
        (bar.View, bar.HidesAtRest, bar.IsTouchTarget, bar.Color) = (list, false, false, Palette.Floors.Shell.Lip);
        list.Owner.Add<ScrollViewAutoHide>(hiding => (hiding.scrollRect, hiding.scrollBar) = (list, bar));
    }
}
