/// <summary>The screens that stand beside the games: country, suggestion, update; and the managers behind them.</summary>
internal static class InformationTemplate
{
    private const float RowWidth = 640;
    private const float Gap = 18;

    /// <summary>
    /// Builds only the country and update screens. The suggestion screen isn't made here:
    /// ControllerMenu calls AddMenuSuggestion when it is first asked for.
    /// </summary>
    public static void Build(SceneObject root, Controller controller)
    {
        // The managers come before the screens, since MenuCountrySelection reads
        // CountriesManager.instance without a check as soon as it is enabled.
        root.Add<OpzioniManager>();
        root.Add<CountriesManager>();
        var canvas = root.AddCanvas("Information", CanvasOrder.Menus);
        controller.controllerMenu.menuCountrySelection = AddMenuCountrySelection(canvas);
        controller.controllerMenu.menuUpdateRequired = AddMenuUpdateRequired(canvas);
    }

    private static MenuCountrySelection AddMenuCountrySelection(SceneObject canvas)
    {
        var menu = canvas.AddScreen<MenuCountrySelection>("Country", Palette.Floors.Shell.Base);
        menu.AddTitleBar(Texts.YouPlayFor);
        // A wide window gives the area one more row width and one more gap, 658 together, which is
        // just what the second column below needs.
        var area = menu.Owner.AddPart("Countries", 0, -74, Screen.Width, 1132).WhenWide(0, -74, new Vector2(Screen.Width + RowWidth + Gap, 1132));
        menu.countryList = area.AddList(layout =>
        {
            layout.Spacing = new Vector2(Gap);
            layout.Padding = (40, 40, 40, 10);
            layout.Owner.LayOutMenu(isWide => layout.Columns = isWide ? 2 : 1);
        });
        menu.countryList.AddEdge(Palette.Floors.Shell.Base);
        // MenuCountrySelection makes one copy for each country and expects a CountryOptionUI on
        // it, so BuildCountryOption must go on adding one.
        menu.countryOptionPrefab = new Template("CountryOption", BuildCountryOption);
        return menu;
    }

    /// <summary>
    /// Builds an empty row; the country comes later, through CountryOptionUI.Configure. Counted
    /// from the row's middle, the flag takes -300 to -210, the name -190 to 250 and the tick 251 to
    /// 299, so a wider name would run into one of its neighbours.
    /// </summary>
    private static void BuildCountryOption(SceneObject row)
    {
        row.Rect().SizeDelta = new Vector2(RowWidth, 88);
        row.AddPlate(Color.White, 32, Palette.Floors.Shell.Lip);
        // The flag takes no touches, so that a press on it is left to the row's button.
        var flag = row.AddPart("Flag", -255, 0, 90, 60).Add<Image>(image => image.IsTouchTarget = false);
        var name = row.AddText("", 30, 0, new Vector2(440, 60), 30);
        name.Alignment = TextAlignment.Left;
        var tick = row.AddPart("Tick", 275, 0, 48, 48);
        tick.AddPicture(Sprite.Load("pictures/star"));
        var button = row.Add<Bottone>();
        row.Add<CountryOptionUI>(option =>
        {
            option.button = button;
            option.countryFlag = flag;
            option.countryName = name;
            option.tick = tick;
        });
    }

    public static MenuSuggestion AddMenuSuggestion(SceneObject canvas)
    {
        var menu = canvas.AddScreen<MenuSuggestion>("Suggestion", Palette.Floors.Shell.Base);
        menu.AddTitleBar(Texts.WhatIsMissing);
        var paper = menu.Owner.AddPart("Text", 0, 220, 640, 420);
        paper.AddPlate(Color.White, 40, Palette.Floors.Shell.Lip);
        menu.inputField = paper.Add<InputField>(field => field.Placeholder = Texts.IdeaHint);
        // Joined before the button and the thanks are assigned. Nothing below changes the text, so
        // the check first runs when the menu has all its parts.
        menu.inputField.Changed += _ => menu.ValidaInputField();
        menu.bottoneInvia = menu.Owner.AddPill(Texts.Send, 0, -80, new Vector2(420, 100), menu.Invia, main: true);
        menu.bottoneInvia.Owner.Add<CanvasGroup>();
        menu.ringraziamento = AddThanks(canvas);
        return menu;
    }

    /// <summary>
    /// The thanks hang on the canvas and not on the suggestion screen, so hiding that screen
    /// doesn't hide them. They begin hidden and go away by their own button.
    /// </summary>
    private static SceneObject AddThanks(SceneObject canvas)
    {
        var thanks = canvas.AddHidden("Thanks");
        thanks.AddShade();
        var panel = thanks.AddPanel(new Vector2(560, 520)).Owner;
        panel.AddPart("Heroes", 0, 110, 372, 200).AddPicture(Sprite.Load("pictures/heroes"));
        panel.AddText(Texts.IdeaArrived, 0, -50, new Vector2(460, 90), 34);
        panel.AddPill(Texts.YoureWelcome, 0, -170, new Vector2(360, 100), () => thanks.Scompari(), main: true);
        return thanks;
    }

    private static MenuUpdateRequired AddMenuUpdateRequired(SceneObject canvas)
    {
        var screen = canvas.AddHidden("Update");
        screen.AddFloor(Palette.Floors.Shell.Base).AddSides();
        screen.AddPart("Heroes", 0, 250, 480, 270).AddPicture(Sprite.Load("pictures/heroes"));
        screen.AddText(Texts.TimeToUpdate, 0, 20, new Vector2(660, 90), 58, FontWeight.Bold);
        screen.AddText(Texts.Retired, 0, -80, new Vector2(560, 100), 30);
        var menu = screen.Add<MenuUpdateRequired>();
        // Without a store address there is nowhere to send people, so the screen then has only its
        // picture and texts.
        if (ServiceAddresses.Store.Length > 0) screen.AddPill(Texts.GetIt, 0, -240, new Vector2(420, 100), menu.StorePressed, main: true);
        return menu;
    }
}
