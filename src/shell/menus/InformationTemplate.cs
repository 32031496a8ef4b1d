/// <summary>The screens that stand beside the games: country, suggestion, update; and the managers behind them.</summary>
internal static class InformationTemplate
{
    private const float RowWidth = 640;

    public static void Build(SceneObject root, Controller controller)
    {
        root.Add<OpzioniManager>();
        root.Add<CountriesManager>();
        var canvas = root.AddCanvas("Information", CanvasOrder.Menus);
        controller.controllerMenu.menuCountrySelection = AddMenuCountrySelection(canvas);
        controller.controllerMenu.menuSuggerimenti = AddMenuSuggestion(canvas);
        controller.controllerMenu.menuUpdateRequired = AddMenuUpdateRequired(canvas);
    }

    private static MenuCountrySelection AddMenuCountrySelection(SceneObject canvas)
    {
        var menu = canvas.AddScreen<MenuCountrySelection>("Country", Palette.Floors.Shell.Base);
        menu.AddTitleBar("You play for…");
        var area = menu.Owner.AddPart("Countries", 0, -60, Screen.Width, 1160);
        menu.countryList = area.AddList(layout => (layout.Spacing, layout.Padding) = (new Vector2(0, 18), (40, 40, 40, 10)));
        menu.countryOptionPrefab = new Template("CountryOption", BuildCountryOption);
        return menu;
    }

    private static void BuildCountryOption(SceneObject row)
    {
        row.Rect().SizeDelta = new Vector2(RowWidth, 88);
        row.AddPlate(Color.White, 32, Palette.Floors.Shell.Lip);
        var flag = row.AddPart("Flag", -255, 0, 90, 60).Add<Image>(image => image.IsTouchTarget = false);
        var name = row.AddText("", 30, 0, new Vector2(440, 60), 30);
        name.Alignment = TextAlignment.Left;
        var tick = row.AddPart("Tick", 275, 0, 48, 48);
        tick.AddPicture(Sprite.Load("pictures/star"));
        var button = row.Add<Bottone>();
        row.Add<CountryOptionUI>(option =>
            (option.button, option.countryFlag, option.countryName, option.tick) = (button, flag, name, tick));
    }

    private static MenuSuggestion AddMenuSuggestion(SceneObject canvas)
    {
        var menu = canvas.AddScreen<MenuSuggestion>("Suggestion", Palette.Floors.Shell.Base);
        menu.AddTitleBar("What is missing?");
        var paper = menu.Owner.AddPart("Text", 0, 220, 640, 420);
        paper.AddPlate(Color.White, 40, Palette.Floors.Shell.Lip);
        menu.inputField = paper.Add<InputField>(field => field.Placeholder = "A game, a rule, a hat for Box…");
        menu.inputField.Changed += _ => menu.ValidaInputField();
        menu.bottoneInvia = menu.Owner.AddPill("Send", 0, -80, new Vector2(420, 100), menu.Invia, main: true);
        menu.bottoneInvia.Owner.Add<CanvasGroup>();
        menu.ringraziamento = AddThanks(canvas);
        return menu;
    }

    private static SceneObject AddThanks(SceneObject canvas)
    {
        var thanks = canvas.AddHidden("Thanks");
        thanks.AddShade();
        var panel = thanks.AddPanel(new Vector2(560, 520)).Owner;
        panel.AddPart("Heroes", 0, 110, 372, 200).AddPicture(Sprite.Load("pictures/heroes"));
        panel.AddText("Thank you! Your idea has arrived.", 0, -50, new Vector2(460, 90), 34);
        panel.AddPill("You’re welcome", 0, -170, new Vector2(360, 100), () => thanks.Scompari(), main: true);
        return thanks;
    }

    private static MenuUpdateRequired AddMenuUpdateRequired(SceneObject canvas)
    {
        var screen = canvas.AddHidden("Update");
        screen.AddFloor(Palette.Floors.Shell.Base).AddSides();
        screen.AddPart("Heroes", 0, 250, 480, 270).AddPicture(Sprite.Load("pictures/heroes"));
        screen.AddText("Time to update", 0, 20, new Vector2(660, 90), 58, FontWeight.Bold);
        screen.AddText("This version of Wide Awake has retired. The new one knows more games.", 0, -80, new Vector2(560, 100), 30);
        var menu = screen.Add<MenuUpdateRequired>();
        if (ServiceAddresses.Store.Length > 0) screen.AddPill("Get it", 0, -240, new Vector2(420, 100), menu.StorePressed, main: true);
        return menu;
    }
}
