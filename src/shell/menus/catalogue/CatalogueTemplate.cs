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

        content.AddPart("Today's pick", 0, 0, Width, 326).AddTodaysPick();
        scroll.topBarScrollTarget = AddHeading(content, "For two", Catalogue.ForOne.Any() ? ("For one", "icon-down", 180, scroll.ScrollToSinglePlayer) : null);
        controller.gameButtonsContainer = AddGames(content, [.. Catalogue.ForTwo]);
        scroll.singlePlayerScrollTarget = AddHeading(content, "For one", ("Top", "icon-up", 134, scroll.ScrollToTop));
        scroll.singlePlayerScrollTarget.Owner.Active = Catalogue.ForOne.Any();
        controller.singleGameButtonsContainer = AddGames(content, [.. Catalogue.ForOne]);
        content.AddFooter(list, controller);
        AddScrollBar(canvas, list);
    }

    private static RectTransform AddHeading(SceneObject content, string text, (string Text, string Picture, float Width, Action Clicked)? button)
    {
        var heading = content.AddPart(text, 0, 0, Width, 60);
        heading.AddText(text, 0, 0, new Vector2(Width - 16, 60), 36, FontWeight.Bold).Alignment = TextAlignment.Left;
        if (button is { } to) heading.AddPill(to.Text, (Width - to.Width) / 2, 4, new Vector2(to.Width, 52), to.Clicked, picture: to.Picture);
        return heading.Rect();
    }

    private static BottoneGiocoContainer AddGames(SceneObject content, IReadOnlyList<Gioco> games)
    {
        var grid = content.AddPart("Games", 0, 0, Width, 0);
        grid.Add<LayoutGroup>(group => (group.Columns, group.Spacing) = (3, new Vector2(18, 26)));
        foreach (var gioco in games) grid.AddGameTile(gioco);
        return grid.Add<BottoneGiocoContainer>(container => container.games = games);
    }

    private static void AddScrollBar(SceneObject canvas, ScrollView list)
    {
        var bar = canvas.AddPart("Scroll bar", 350, -TopBarHeight / 2, 8, 1280 - TopBarHeight - 24).Add<ScrollBar>(bar => (bar.View, bar.HidesAtRest, bar.IsTouchTarget, bar.Color) = (list, false, false, Palette.Floors.Shell.Lip));
        list.Owner.Add<ScrollViewAutoHide>(hiding => (hiding.scrollRect, hiding.scrollBar) = (list, bar));
    }
}
