/// <summary>The play-mode menus: one for games for two people, one for those for one.</summary>
internal static class PlayModeTemplate
{
    private static readonly Vector2 ModeSize = new(560, 100);

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        menus.menuGiocoSelezionato = AddScreen(canvas, "Play modes for two", menus, (screen, modes) =>
        {
            screen.Evening = AddEvening(screen.Owner);
            screen.firstModeTexts = (Texts.TwoPlayers, Texts.TwoPlayers);
            screen.firstModeButton = modes.AddPill(Texts.TwoPlayers, 0, 0, ModeSize, screen.PremiPulsanteVSHuman, main: true, picture: "mode-friend");
            screen.playVsBotButton = modes.AddPill(Texts.Computer, 0, 0, ModeSize, screen.PremiPulsanteVSCPU, picture: "mode-computer").Owner;
            screen.playSoloModeButton = modes.AddPill(Texts.Solo, 0, 0, ModeSize, screen.PremiPulsanteSoloMode, picture: "mode-solo").Owner;
            screen.playOnlineButton = modes.AddPill(Texts.AroundTheWorld, 0, 0, ModeSize, screen.PremiPulsanteVSOnline, picture: "icon-online").Owner;
        });
        menus.menuGiocoSingle = AddScreen(canvas, "Play modes for one", menus, (screen, modes) =>
        {
            screen.firstModeTexts = (Texts.Play, Texts.ChooseDifficulty);
            screen.firstModeButton = modes.AddPill(Texts.Play, 0, 0, ModeSize, screen.PremiPulsanteVSCPU, main: true, picture: "icon-play");
        });
    }

    private static EveningSign AddEvening(SceneObject screen)
    {
        var sign = screen.AddPart("Evening", 0, -72, 0, 0).WhenWide(410, 165);
        sign.Active = false;
        return sign.Add<EveningSign>(evening =>
        {
            evening.Winner = sign.AddText("", 0, 18, new Vector2(380, 60), 42, FontWeight.Bold);
            evening.Winner.Wraps = false;
            sign.AddText(Texts.WinsSoFar, 0, -26, new Vector2(380, 40), 26);
            evening.Wins = [sign.AddScore(Giocatore.ROSSO, -250, 0), sign.AddScore(Giocatore.BLU, 250, 0)];
        });
    }

    private static MenuGiocoSelezionato AddScreen(
        SceneObject canvas, string name, ControllerMenu menus, Action<MenuGiocoSelezionato, SceneObject> addModes)
    {
        var menu = canvas.AddScreen<MenuGiocoSelezionato>(name, Palette.Floors.Shell.Base);
        var screen = menu.Owner;
        menu.tipoMenu = TipoMenu.GiocoSelezionato;
        menu.AddWayBack();
        var help = screen.AddPill(Texts.HowToPlay, 92, 564, new Vector2(250, 68), menus.OpenMenuTutorialVideo, picture: "icon-help").Owner;
        menu.pulsanteTutorial = help.AtEdgeWhenWide(1, ShellWidgets.CornerDistance + 190);
        var star = screen.AddIconButton("star-empty", 290, 562, menu.PressFavoriteButton).Owner.AtEdgeWhenWide(1, ShellWidgets.CornerDistance);
        menu.favoriteStar = star.AddPart("Star", 0, 0, 60, 60);
        menu.favoriteStar.AddPicture(Sprite.Load("pictures/star"));

        var card = screen.AddPart("Card", 0, 279, 660, 424).WhenWide(-390, -20, new Vector2(700, 860));
        menu.immagineMaschera = card.AddPlate(Color.White, 52, Color.White, lipHeight: 10);
        var hill = card.AddPart("Hill", 0, -137, 660, 150).WhenWide(0, -265, new Vector2(700, 330));
        var hillPicture = hill.AddPicture();
        hill.LayOut(isWide => hillPicture.Sprite = Sprite.Load(isWide ? "pictures/card-hill" : "pictures/banner-hill"));
        menu.immagineBanner = card.AddPart("Picture", 0, 6, 560, 370).WhenWide(0, 10, new Vector2(620, 620)).AddPicture();
        (menu.levelNumber, menu.levelNumberText) = card.AddLevel(-220, 170);
        menu.levelNumber.WhenWide(-230, 370);

        menu.scrittaTitolo = screen.AddText("", 0, 16, new Vector2(660, 70), 58, FontWeight.Bold).WhenWide(410, 280, new Vector2(680, 110), 84);
        menu.scrittaDescrizione = screen.AddText("", 0, -62, new Vector2(620, 76), 26).WhenWide(410, 180, new Vector2(640, 90), 30);

        var modes = screen.AddPart("Modes", 0, -366, ModeSize.X, 0).WhenWide(410, -165);
        modes.Add<LayoutGroup>(group => group.Spacing = new Vector2(0, 24));
        menu.playAgainButton = modes.AddPill(Texts.PlayAgain, 0, 0, ModeSize, menu.PlayAgainPressed, main: true, picture: "icon-play");
        addModes(menu, modes);
        return menu;
    }
}
