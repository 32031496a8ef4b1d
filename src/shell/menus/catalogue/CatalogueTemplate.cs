/// <summary>The catalogue: its top bar with the logo and the wins band, and the two lists of games.</summary>
internal static class CatalogueTemplate
{
    /// <summary>
    /// The list starts this far below the upper edge, and the scroll bar's length and place are
    /// worked out from it as well.
    /// </summary>
    private const float TopBarHeight = 146;
    private const float HeadingHeight = 60;

    /// <summary>
    /// Needs controller.controllerMenu to be there already, and creates controller.menu, under
    /// which MenusTemplate later hangs its screens.
    /// </summary>
    public static void Build(SceneObject root, Controller controller)
    {
        controller.menu = new SceneObject("Menu", root);
        var canvas = controller.menu.AddCanvas("Catalogue", CanvasOrder.Catalogue);
        controller.controllerMenu.canvasScrollView = canvas.Get<Canvas>()!;
        canvas.Get<Canvas>()!.FillsWindow = true;
        canvas.AddFloor(Palette.Floors.Shell.Base);
        var layout = canvas.Add<CatalogueLayout>();
        // BuildList sets layout.Content and the next line layout.TopBar. The layout uses both
        // without a check, so both must be set before it first arranges the window.
        BuildList(canvas, controller, layout);
        layout.TopBar = BuildTopBar(canvas, controller);
    }

    private static RectTransform BuildTopBar(SceneObject canvas, Controller controller)
    {
        var bar = canvas.AddPart("Top bar", 0, 0, 0, TopBarHeight);
        // Fixed to the middle of the upper edge, with the pivot on top. The bar is built without a
        // width; CatalogueLayout gives it that of the columns, and it then grows evenly to both
        // sides.
        bar.Rect().AnchorMin = new Vector2(0.5f, 1);
        bar.Rect().AnchorMax = new Vector2(0.5f, 1);
        bar.Rect().Pivot = new Vector2(0.5f, 1);
        var settings = bar.AddIconButton("icon-settings", 40, -5, () => controller.controllerMenu.ApriMenuOpzioni());
        // The instance is read when the button is pressed, not here, so the tournament may be
        // built after the catalogue.
        var tournament = bar.AddIconButton("icon-tournament", -40, -5, () => Tournament.instance.EnableStartScreen(true));
        // Each button is tied to one end of the bar, so the offsets 40 and -40 count from the ends
        // and the buttons move along when the number of columns changes.
        settings.Rect().AnchorMin = settings.Rect().AnchorMax = new Vector2(0, 0.5f);
        tournament.Rect().AnchorMin = tournament.Rect().AnchorMax = new Vector2(1, 0.5f);
        BuildLogo(bar);
        BuildWins(bar, controller);
        return bar.Rect();
    }

    private static void BuildLogo(SceneObject bar)
    {
        var logo = bar.AddPart("Logo", 196, -9, 196, 84);
        // Counted from the left end, the logo reaches from 98 to 294 and keeps clear of the
        // settings button's centre at 40.
        logo.Rect().AnchorMin = logo.Rect().AnchorMax = new Vector2(0, 0.5f);
        logo.AddPart("Heroes", -60, 0, 76, 76).AddPicture(Sprite.Load("pictures/logo"));
        var name = logo.AddText(Texts.Name, 42, 0, new Vector2(116, 80), 34, FontWeight.Bold);
        name.Alignment = TextAlignment.Left;
    }

    private static void BuildWins(SceneObject bar, Controller controller)
    {
        // Stands 105 to the right of the middle to leave room for the logo, and in the middle
        // itself when the window is wide.
        var wins = bar.AddPart("Wins", 105, -13, 200, 120).WhenWide(0, -13);
        // The chips are 92 wide and stand at -50 and 50, which leaves a gap of 8 between them.
        // Each call hands back three parts that go straight into the band, which shows the wins
        // with them.
        controller.fasciaPunteggi = wins.Add<FasciaPunteggi>(band =>
        {
            (band.immagineGiocatoreRosso, band.scrittaPuntiRosso, band.RedCrown) = AddChip(wins, "chip-red", -50, Palette.Red);
            (band.immagineGiocatoreBlu, band.scrittaPuntiBlu, band.BlueCrown) = AddChip(wins, "chip-blue", 50, Palette.Blue);
        });
    }

    private static (SceneObject Chip, Label Score, SceneObject Crown) AddChip(SceneObject wins, string picture, float x, ColorRamp colors)
    {
        var chip = wins.AddPart(picture, x, 0, 92, 118);
        chip.AddPicture(Sprite.Load($"pictures/{picture}"));
        var score = chip.AddPart("Score", 0, -16, 76, 56).AddLabel("0", 44, FontWeight.Bold);
        score.Color = Color.White;
        score.LipColor = colors.Lip;
        // A long score stays on one line and may shrink from 44 to 20.
        score.MinSize = 20;
        score.Wraps = false;
        // Its centre is 52 above that of the chip, whose upper edge is at 59, so the crown stands
        // out over the edge. It stays hidden until the band shows it.
        var crown = chip.AddPart("Crown", -2, 52, 44, 31);
        crown.Transform.LocalAngle = 8;
        crown.AddPicture(Sprite.Load("pictures/crown"));
        crown.Active = false;
        return (chip, score, crown);
    }

    /// <summary>
    /// Headings, games and footer stand in a column in the order in which they are added here, so
    /// moving a call moves the part on the screen.
    /// </summary>
    private static void BuildList(SceneObject canvas, Controller controller, CatalogueLayout layout)
    {
        var list = canvas.AddList(column => column.Spacing = new Vector2(0, CatalogueLayout.RowGap));
        list.Rect().Stretch(top: TopBarHeight);
        var scroll = list.Owner.Add<GamesListScroll>(scroll => scroll.scrollRect = list);
        var content = list.Content.Owner;

        var forTwo = AddHeading(content, Texts.ForTwo);
        controller.gameButtonsContainer = AddGames(content, [.. Catalogue.ForTwo]);
        var forOne = AddHeading(content, Texts.ForOne);
        scroll.topBarScrollTarget = forTwo.Rect();
        scroll.singlePlayerScrollTarget = forOne.Rect();
        // Without games for one person their heading is hidden, and the button that leads there is
        // not made. Their container is still built below, so the controller's reference is set in
        // either case.
        forOne.Active = Catalogue.ForOne.Any();
        // The container for one person is only assigned two lines further down. That works because
        // the lambda reads it from the controller at the press; passing the container itself here
        // would pass one that is not yet set.
        if (forOne.Active) AddWay(forTwo, Texts.ForOne, "icon-down", () => Lead(controller.singleGameButtonsContainer, scroll.ScrollToSinglePlayer));
        AddWay(forOne, Texts.Top, "icon-up", () => Lead(controller.gameButtonsContainer, scroll.ScrollToTop));
        controller.singleGameButtonsContainer = AddGames(content, [.. Catalogue.ForOne]);
        content.AddFooter(list, controller);
        list.AddEdge(Palette.Floors.Shell.Base, TopBarHeight);
        AddScrollBar(canvas, list);

        // The layout gives each direct child of this content the width of the columns, which is
        // why headings and grids are built with a width of 0.
        layout.Content = list.Content;
    }

    private static SceneObject AddHeading(SceneObject content, StringaTradotta text)
    {
        var heading = content.AddPart(text, 0, 0, 0, HeadingHeight);
        var title = heading.AddLabel(text, 36, FontWeight.Bold);
        title.Rect().Stretch(left: 8);
        title.Alignment = TextAlignment.Left;
        return heading;
    }

    /// <summary>A button at the right end of a heading that leads to another place of the list.</summary>
    private static void AddWay(SceneObject heading, StringaTradotta text, string picture, Action clicked)
    {
        const float Width = 180;
        // The anchor is the heading's right end and the centre lies half a width before it, at
        // -90, so the button ends flush with the heading.
        var way = heading.AddPill(text, -Width / 2, 4, new Vector2(Width, 52), clicked, picture: picture);
        way.Rect().AnchorMin = way.Rect().AnchorMax = new Vector2(1, 0.5f);
    }

    /// <summary>Keys go on from the first of those games, which comes into view with it; a finger only moves the list.</summary>
    private static void Lead(BottoneGiocoContainer games, Action scroll)
    {
        // A key choice exists only while keys are in use. FocusFirst needs at least one tile in
        // the container.
        if (UserInterface.ChosenByKeys is not null) games.FocusFirst();
        else scroll();
    }

    private static BottoneGiocoContainer AddGames(SceneObject content, IReadOnlyList<Gioco> games)
    {
        var grid = content.AddPart("Games", 0, 0, 0, 0);
        grid.Add<LayoutGroup>(group =>
        {
            // No fixed number: the width that CatalogueLayout sets decides how many tiles fit
            // beside each other.
            group.Columns = 0;
            group.Spacing = new Vector2(CatalogueLayout.ColumnGap, CatalogueLayout.RowGap);
        });
        foreach (var gioco in games) grid.AddGameTile(gioco);
        // Comes after the tiles on purpose. The container collects its children once, when it is
        // created, and numbers them in this order; tiles added later would be missing from
        // favourites, featured games and focus.
        return grid.Add<BottoneGiocoContainer>(container => container.games = games);
    }

    private static void AddScrollBar(SceneObject canvas, ScrollView list)
    {
        var bar = canvas.AddPart("Scroll bar", 0, 0, 0, 0).Add<ScrollBar>();
        bar.Rect().AnchorMin = Vector2.UnitX;
        bar.Rect().AnchorMax = Vector2.One;
        // Stretched along the right edge, but 146 + 24 shorter than the window. Together with the
        // shift by half the top bar, 73 downwards, this leaves 12 free below the top bar and 12 at
        // the lower end.
        bar.Rect().SizeDelta = new Vector2(8, -TopBarHeight - 24);
        bar.Rect().AnchoredPosition = new Vector2(-10, -TopBarHeight / 2);
        bar.View = list;
        // Hiding is left to the ScrollViewAutoHide below, which gets both the list and the bar.
        bar.HidesAtRest = false;
        bar.IsTouchTarget = false;
        bar.Color = Palette.Floors.Shell.Lip;
        list.Owner.Add<ScrollViewAutoHide>(hiding =>
        {
            hiding.scrollRect = list;
            hiding.scrollBar = bar;
        });
    }
}
