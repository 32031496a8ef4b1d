/// <summary>What stands under the games: the coming game, jokes, and ways to tell us and others something.</summary>
internal static class CatalogueFooter
{
    private const float Width = 660;

    private static readonly AudioClip Snore = Voices.Snore(Head.Big);

    /// <summary>
    /// Must not be empty, because the first joke is the label's text from the start.
    /// </summary>
    private static readonly StringaTradotta[] Jokes =
    [
        new("That was all. Dot and Box need a nap."),
        new("Psst. They are still asleep."),
        new("The loser makes the tea."),
        new("Scrolling is a sport, too."),
        new("Best of three? Best of a hundred."),
    ];

    /// <summary>
    /// The content is a column, so the order of these calls is the order on the screen. Parts whose
    /// address is empty are not built at all and leave no gap.
    /// </summary>
    public static void AddFooter(this SceneObject content, ScrollView list, Controller controller)
    {
        if (ServiceAddresses.Downloads.Length > 0) AddComingGame(content, list);
        if (ServiceAddresses.OtherGames.Length > 0) content.AddPill(Texts.MoreGames, 0, 0, new Vector2(Width, 76), controller.MostraMoreGames);
        var footer = content.AddPart("Footer", 0, 0, Width, 300);
        AddJokes(footer, list);
        footer.AddPart("Dot", -78, 34, 150, 150).AddPicture(Sprite.Load("pictures/hero-dot-asleep"));
        footer.AddPart("Box", 78, 34, 150, 150).AddPicture(Sprite.Load("pictures/hero-box-asleep"));
        // Lies over both sleepers as one button: they reach from -153 to 153, and this from -160
        // to 160. The colourless plate gives the button its surface without hiding them.
        var nap = footer.AddPart("Nap", 0, 28, 320, 132);
        nap.AddPlate(Color.Clear, 60);
        nap.Add<Button>(button => button.Clicked = controller.controllerMenu.PulsanteVelmoraTiRingrazia);
        controller.controllerMenu.suonoAbbaio = Snore;
        AddButtons(footer, controller.controllerMenu);
    }

    private static void AddJokes(SceneObject footer, ScrollView list)
    {
        var text = footer.AddText(Jokes[0], 0, 128, new Vector2(Width, 40), 26);
        // The two marks hang on the list's own object and not on its content, so they stay in
        // place while the footer scrolls past them.
        var window = list.Owner;
        text.Owner.Add<ScrittaScherzosa>(joke =>
        {
            joke.scrittaTraduzione = text;
            joke.stringhe = Jokes;
            joke.posizioneCambio = window.AddPart("Joke changes", 0, -700, 0, 0).Transform;
            joke.posizioneRitorno = window.AddPart("Joke returns", 0, -560, 0, 0).Transform;
        });
    }

    private static void AddButtons(SceneObject footer, ControllerMenu menus)
    {
        // Starts without a width, which the group then fits to its buttons. Three of them fill the
        // footer exactly: 3 × 208 + 2 × 18 = 660. With the country button alone the row is 208
        // wide and stays centred.
        var row = footer.AddPart("Buttons", 0, -100, 0, 68);
        row.Add<LayoutGroup>(group =>
        {
            group.Columns = 3;
            group.Spacing = new Vector2(18);
            group.FitsWidth = true;
        });
        row.AddPill(Texts.Country, 0, 0, new Vector2(208, 68), menus.ApriMenuCountrySelection);
        if (ServiceAddresses.Letters.Length > 0) row.AddPill(Texts.Ideas, 0, 0, new Vector2(208, 68), menus.ApriMenuSuggerimenti);
        // Add runs here while the row is built, not at the click, so the Sharing component exists
        // only when there is a home address.
        if (ServiceAddresses.Home.Length > 0) row.AddPill(Texts.Share, 0, 0, new Vector2(208, 68), row.Add<Sharing>().Share);
    }

    private static void AddComingGame(SceneObject content, ScrollView list)
    {
        var card = content.AddPart("Coming game", 0, 0, Width, 190);
        card.AddPlate(Palette.Shell.Base, 44, Palette.Floors.Shell.Lip);
        card.AddText(Texts.Hatching, 0, 52, new Vector2(600, 50), 36, FontWeight.Bold);
        var bar = card.AddPart("Downloads", 0, -30, 600, 90);
        // Aligned right, this label ends at -90 + 85 = -5, and the needed number starts at 90 - 85
        // = 5. The two thus read as one figure around the middle, however long each is.
        var current = bar.AddText("", -90, 24, new Vector2(170, 36), 24, FontWeight.Bold);
        current.Alignment = TextAlignment.Right;
        // N0 parts the digits as the current culture does, for example “/2,000,000”.
        var needed = bar.AddText($"/{2_000_000:N0}", 90, 24, new Vector2(170, 36), 24);
        needed.Alignment = TextAlignment.Left;
        // Only shows the progress; it cannot be dragged.
        var slider = bar.AddPart("Bar", 0, -20, 560, 40).Add<Slider>(slider => slider.Interactable = false);
        card.Add<NewGameComing>(coming =>
        {
            coming.blocco_barraDownload = bar;
            coming.sliderBarraDownload = slider;
            coming.scrittaDownloadAttuali = current;
            coming.scrittaDownloadNecessari = needed;
            // Stands in the same place as the downloads bar, so the two would overlap if both were
            // active.
            coming.blocco_gameInDevelopment = card.AddText(Texts.WorkingOnIt, 0, -30, new Vector2(600, 50), 28).Owner;
            // Hangs on the list's window, not on the card, so it does not move when the card is
            // scrolled.
            coming.limiteCoordinataSotto = list.Owner.AddPart("Lower limit", 0, -700, 0, 0).Transform;
            coming.scriptScaricaValore = card.Add<ScaricaValoreInternet>(value => value.address = ServiceAddresses.DownloadsNeeded);
        });
    }
}
