/// <summary>The settings, and what stands behind their version line.</summary>
internal static class SettingsTemplate
{
    private const float Width = 660;
    private const float TopOfSliders = 477;
    /// <summary>
    /// Follows from the sliders: three rows of 154 and two gaps of 24 make 510, so they end at 477
    /// - 510 = -33, and one more gap leads to -57. Another slider or a new row height moves this,
    /// too.
    /// </summary>
    private const float TopOfSwitches = -57;

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var menu = canvas.AddScreen<MenuOpzioni>("Settings", Palette.Floors.Lilac.Base);
        menus.menuOpzioni = menu;
        menu.tipoMenu = TipoMenu.Opzioni;
        menu.AddTitleBar(Texts.Settings);
        var sliders = AddRows(menu.Owner, TopOfSliders, side: 1);
        (menu.sliderVolume, menu.volumeText) = AddSlider(sliders, Texts.Volume, 0, menu.SetVolume);
        (menu.sliderRisoluzione, menu.resolutionText) = AddSlider(sliders, Texts.Sharpness, 0.5f, menu.SetRenderScale);
        (menu.sliderFPSmassimi, menu.maxFpsText) = AddSlider(sliders, Texts.PicturesASecond, 30, menu.SetFps);

        var switches = AddRows(menu.Owner, TopOfSwitches, side: -1);
        // Full screen and country stay on the screen. The three rows after them are kept as
        // wrappers, because MenuOpzioni shows or hides them each time it is entered.
        AddSwitch<FullScreenSwitch>(switches, Texts.FullScreen, (button, toggle) => button.toggle = toggle);
        AddCountry(switches, menus);
        menu.hapticWrapper = AddSwitch<HapticToggleButton>(switches, Texts.Vibration, (button, toggle) => button.toggle = toggle);
        menu.targetedAdsWrapper = AddSwitch<TargetedAdsButton>(switches, Texts.AdsThatKnowMe, (button, toggle) => button.toggle = toggle);
        menu.umpButtonWrapper = switches.AddPill(Texts.Privacy, 0, 0, new Vector2(Width, 100), menu.ChangePrivacyOptions).Owner;

        // The two fixed rows end at -57 - 232 = -289 and the picture begins at -425 + 131 = -294,
        // so it takes the place of the optional rows. MenuOpzioni shows it when all three of those
        // are hidden.
        menu.heroes = menu.Owner.AddPart("Heroes", 0, -425, 480, 262).WhenWide(-360, -70);
        menu.heroes.AddPicture(Sprite.Load("pictures/heroes"));
        var version = menu.Owner.AddPart("Version", 0, -580, Width, 60);
        menu.versionAndUserIdText = version.AddLabel("", 20);
        menu.versionAndUserIdText.Color = Palette.Plum.Base;
        // The line looks like plain text, but takes presses: a hidden button on the same part
        // passes them to VersionPressed, which opens the popup with the last ads after enough
        // clicks.
        menu.versionAndUserIdText.IsTouchTarget = true;
        version.Add<Button>(button => (button.Clicked, button.IsHidden) = (menu.VersionPressed, true));
        menus.menuLastShownAds = AddLastShownAds(canvas);
    }

    /// <summary>
    /// One group stands above the other or, in a wide window, on its side of it: the sliders at the right, as they keep the keys
    /// that lead aside.
    /// </summary>
    private static SceneObject AddRows(SceneObject screen, float top, int side)
    {
        var rows = screen.AddPart("Rows", 0, top, Width, 0).WhenWide(360 * side, 330);
        // With the pivot at the top edge, the given height is where the first row begins, and the
        // group grows downwards however many rows are shown.
        rows.Rect().Pivot = new Vector2(0.5f, 1);
        rows.Add<LayoutGroup>(group => group.Spacing = new Vector2(0, 24));
        return rows;
    }

    /// <summary>
    /// Returns the slider with its value label, which stays empty until MenuOpzioni fills it. The
    /// maximum is not set here; for the frame rate, MenuOpzioni sets it from the screen.
    /// </summary>
    private static (Slider Slider, Label Value) AddSlider(SceneObject rows, string name, float min, Action<float> changed)
    {
        var row = AddRow(rows, name, 154, textAt: 34);
        var value = row.AddText("", 240, 34, new Vector2(120, 50), 28, FontWeight.Bold);
        value.Alignment = TextAlignment.Right;
        var slider = row.AddPart("Slider", 0, -30, Width - 56, 70).Add<Slider>();
        // The minimum is set before the handler is attached, so that building the row cannot
        // change or apply an option.
        slider.Min = min;
        slider.Changed += changed;
        // The sound depends on how far along its range the slider was let go, from 0 to 1: in a
        // range from 0.5 to 1, a value of 0.75 gives 0.5.
        slider.Released += () => ((AudioClip)Signals.Slider((slider.Value - slider.Min) / (slider.Max - slider.Min))).Play();
        return (slider, value);
    }

    /// <summary>
    /// The toggle is made first and handed over by bind, as the component T needs it. The returned
    /// row lets the caller hide the whole switch.
    /// </summary>
    private static SceneObject AddSwitch<T>(SceneObject rows, string name, Action<T, Toggle> bind) where T : Component, new()
    {
        var row = AddRow(rows, name, 104, textAt: 0);
        var toggle = row.Add<Toggle>();
        row.AddPart("Switch", 248, 0, 110, 80).Add<SwitchLook>();
        // The toggle is bound inside Add's callback because the switch components use it as early
        // as OnCreated.
        row.Add<T>(button => bind(button, toggle));
        return row;
    }

    private static void AddCountry(SceneObject rows, ControllerMenu menus)
    {
        var row = AddRow(rows, Texts.Country, 104, textAt: 0);
        // The whole row is the button, not just the flag.
        row.Add<Bottone>(button => button.Clicked = menus.ApriMenuCountrySelection);
        var name = row.AddText("", 40, 0, new Vector2(320, 50), 28);
        name.Alignment = TextAlignment.Right;
        var flag = row.AddPart("Flag", 256, 0, 84, 56).AddPicture();
        row.Add<PlayerCountryFlag>(shown =>
        {
            shown.playerFlag = flag;
            shown.countryName = name;
        });
    }

    private static SceneObject AddRow(SceneObject rows, string name, float height, float textAt)
    {
        var row = rows.AddPart(name, 0, 0, Width, height);
        row.AddPlate(Palette.Shell.Base, 40, Palette.Floors.Lilac.Lip);
        // The text begins at -65 - 235 = -300, which is 30 inside the row's edge at -330; the
        // slider's value ends at 240 + 60 = 300, as far from the other edge.
        row.AddText(name, -65, textAt, new Vector2(470, 50), 28, FontWeight.Bold).Alignment = TextAlignment.Left;
        return row;
    }

    private static MenuLastShownAds AddLastShownAds(SceneObject canvas)
    {
        var menu = canvas.AddPopup<MenuLastShownAds>("Last ads", new Vector2(640, 900), out var panel);
        menu.text = panel.AddText("", 0, 60, new Vector2(580, 700), 24);
        panel.AddPill(Texts.Ok, 0, -370, new Vector2(300, 100), menu.OkPressed, main: true);
        return menu;
    }
}
