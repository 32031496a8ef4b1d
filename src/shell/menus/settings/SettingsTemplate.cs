/// <summary>The settings, and what stands behind their version line.</summary>
internal static class SettingsTemplate
{
    private const float Width = 660;
    private const float TopRow = 477;

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var menu = canvas.AddScreen<MenuOpzioni>("Settings", Palette.Floors.Lilac.Base);
        menus.menuOpzioni = menu;
        menu.tipoMenu = TipoMenu.Opzioni;
        menu.AddTitleBar(Texts.Settings);
        var rows = menu.Owner.AddPart("Rows", 0, TopRow, Width, 0);
        rows.Rect().Pivot = new Vector2(0.5f, 1);
        rows.Add<LayoutGroup>(group => group.Spacing = new Vector2(0, 24));
        (menu.sliderVolume, menu.volumeText) = AddSlider(rows, Texts.Volume, 0, menu.SetVolume);
        (menu.sliderRisoluzione, menu.resolutionText) = AddSlider(rows, Texts.Sharpness, 0.5f, menu.SetRenderScale);
        (menu.sliderFPSmassimi, menu.maxFpsText) = AddSlider(rows, Texts.PicturesASecond, 30, menu.SetFps);
        menu.hapticWrapper = AddSwitch<HapticToggleButton>(rows, Texts.Vibration, (button, toggle) => button.toggle = toggle);
        menu.targetedAdsWrapper = AddSwitch<TargetedAdsButton>(rows, Texts.AdsThatKnowMe, (button, toggle) => button.toggle = toggle);
        menu.umpButtonWrapper = rows.AddPill(Texts.Privacy, 0, 0, new Vector2(Width, 100), menu.ChangePrivacyOptions).Owner;

        menu.heroes = menu.Owner.AddPart("Heroes", 0, -320, 480, 262);
        menu.heroes.AddPicture(Sprite.Load("pictures/heroes"));
        var version = menu.Owner.AddPart("Version", 0, -580, Width, 60);
        menu.versionAndUserIdText = version.AddLabel("", 20);
        menu.versionAndUserIdText.Color = Palette.Plum.Base;
        menu.versionAndUserIdText.IsTouchTarget = true;
        version.Add<Button>(button => button.Clicked = menu.VersionPressed);
        menus.menuLastShownAds = AddLastShownAds(canvas);
    }

    private static (Slider Slider, Label Value) AddSlider(SceneObject rows, string name, float min, Action<float> changed)
    {
        var row = AddRow(rows, name, 154, textAt: 34);
        var value = row.AddText("", 240, 34, new Vector2(120, 50), 28, FontWeight.Bold);
        value.Alignment = TextAlignment.Right;
        var slider = row.AddPart("Slider", 0, -30, Width - 56, 70).Add<Slider>();
        slider.Min = min;
        slider.Changed += changed;
        slider.Released += () => ((AudioClip)Signals.Slider((slider.Value - slider.Min) / (slider.Max - slider.Min))).Play();
        return (slider, value);
    }

    private static SceneObject AddSwitch<T>(SceneObject rows, string name, Action<T, Toggle> bind) where T : Component, new()
    {
        var row = AddRow(rows, name, 104, textAt: 0);
        var toggle = row.AddPart("Switch", 248, 0, 110, 80).Add<Toggle>();
        row.Add<T>(button => bind(button, toggle));
        return row;
    }

    private static SceneObject AddRow(SceneObject rows, string name, float height, float textAt)
    {
        var row = rows.AddPart(name, 0, 0, Width, height);
        row.AddPlate(Palette.Shell.Base, 40, Palette.Floors.Lilac.Lip);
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
