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
        var sign = screen.AddPart("Evening", 0, -64, 0, 0).WhenWide(410, 165);
        sign.Active = false;
        return sign.Add<EveningSign>(evening =>
        {
            evening.Winner = sign.AddText("", 0, 28, new Vector2(660, 60), 44, FontWeight.Bold);
            evening.Winner.Wraps = false;

            // Small, and far from the winner, or they look like the match's score.
            var tally = sign.AddPart("Tally", 0, -30, 0, 0);
            tally.Transform.LocalScale = new Vector3(0.56f);
            tally.AddText(Texts.WinsSoFar, 0, 0, new Vector2(420, 80), 52).Wraps = false;
            evening.Wins = [tally.AddScore(Giocatore.ROSSO, -270, 0), tally.AddScore(Giocatore.BLU, 270, 0)];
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

        var card = screen.AddPart("Card", 0, 290, 660, 444).WhenWide(-328, -20, new Vector2(824, 740));
        menu.immagineMaschera = card.AddPlate(Color.White, 52, Color.White, lipHeight: 10);
        menu.immagineBanner = card.AddPart("Game", 0, 0, 630, 420).WhenWide(0, 90, new Vector2(788, 525)).AddFilm(38);
        menu.Rule = screen.AddText("", 0, -62, new Vector2(620, 96), 25).WhenWide(-328, -290, new Vector2(740, 150), 31);
        (menu.levelNumber, menu.levelNumberText) = card.AddLevel(-220, 170);
        menu.levelNumber.WhenWide(-290, 330);

        menu.scrittaTitolo = screen.AddText("", 0, 22, new Vector2(660, 70), 54, FontWeight.Bold).WhenWide(410, 280, new Vector2(600, 110), 84);
        menu.scrittaDescrizione = screen.AddText("", 410, 190, new Vector2(560, 80), 27);
        screen.LayOut(_ => menu.ChooseWords());

        var modes = screen.AddPart("Modes", 0, -366, ModeSize.X, 0).WhenWide(410, -165);
        modes.Add<LayoutGroup>(group => group.Spacing = new Vector2(0, 24));
        menu.playAgainButton = modes.AddPill(Texts.PlayAgain, 0, 0, ModeSize, menu.PlayAgainPressed, main: true, picture: "icon-play");
        addModes(menu, modes);
        return menu;
    }
}
