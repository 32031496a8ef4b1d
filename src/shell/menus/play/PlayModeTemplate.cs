/// <summary>The play-mode menus: one for games for two people, one for those for one.</summary>
internal static class PlayModeTemplate
{
    private const float HelpWidth = 250;

    /// <summary>What a star takes from the corner.</summary>
    private const float StarRoom = 112;

    /// <summary>
    /// The size of a mode pill; its width also sets the width of the column that holds them.
    /// </summary>
    private static readonly Vector2 ModeSize = new(560, 100);

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        // The callback runs inside AddScreen once the column exists. It keeps the owner of each
        // pill on the screen; the pills are given at 0, 0 because the column's LayoutGroup places
        // them.
        menus.menuGiocoSelezionato = AddScreen(canvas, "Play modes for two", menus, hasStar: true, (screen, modes) =>
        {
            screen.playVsHumanButton = modes.AddPill(Texts.TwoPlayers, 0, 0, ModeSize, screen.PremiPulsanteVSHuman, picture: "mode-friend").Owner;
            screen.playVsBotButton = modes.AddPill(Texts.Computer, 0, 0, ModeSize, screen.PremiPulsanteVSCPU, picture: "mode-computer").Owner;
            screen.playSoloModeButton = modes.AddPill(Texts.Solo, 0, 0, ModeSize, screen.PremiPulsanteSoloMode, picture: "mode-solo").Owner;
            screen.playOnlineButton = modes.AddPill(Texts.AroundTheWorld, 0, 0, ModeSize, screen.PremiPulsanteVSOnline, picture: "icon-online").Owner;
        });
        // This screen has the same class but one pill, which starts the game against the computer.
        // Its four mode button properties and favoriteStar are not set here, so shared code must
        // allow for that.
        menus.menuGiocoSingle = AddScreen(canvas, "Play modes for one", menus, hasStar: false, (screen, modes) =>
            modes.AddPill(Texts.Play, 0, 0, ModeSize, screen.PremiPulsanteVSCPU, main: true, picture: "icon-play"));
    }

    private static MenuGiocoSelezionato AddScreen(
        SceneObject canvas, string name, ControllerMenu menus, bool hasStar, Action<MenuGiocoSelezionato, SceneObject> addModes)
    {
        var menu = canvas.AddScreen<MenuGiocoSelezionato>(name, Palette.Floors.Shell.Base);
        var screen = menu.Owner;
        menu.tipoMenu = TipoMenu.GiocoSelezionato;
        menu.AddWayBack();
        // Distance from the right margin at 330 to the middle of the help pill. With a star it is
        // 112 + 125 = 237, so the pill's middle is at 93 and its right edge at 218, clear of the
        // star; without one it is 125, and the right edge meets 330.
        var beside = (hasStar ? StarRoom : 0) + HelpWidth / 2;
        var help = screen.AddPill(Texts.HowToPlay, 330 - beside, 564, new Vector2(HelpWidth, 68), menus.OpenMenuTutorialVideo, picture: "icon-help");
        menu.pulsanteTutorial = help.Owner.AtEdgeWhenWide(1, 38 + beside);
        if (hasStar) menu.favoriteStar = AddStar(menu);

        // The film leaves about 15 units of card around it. In a wide window it moves up by 90
        // instead, and the free strip below it takes the rule text, which belongs to the screen
        // and must be moved along with the card by hand.
        var card = screen.AddPart("Card", 0, 290, 660, 444).WhenWide(-328, -20, new Vector2(824, 740));
        menu.immagineMaschera = card.AddPlate(Color.White, 52, Color.White, lipHeight: 10);
        menu.immagineBanner = card.AddPart("Game", 0, 0, 630, 420).WhenWide(0, 90, new Vector2(788, 525)).AddFilm(38);
        menu.Rule = screen.AddText("", 0, -140, new Vector2(620, 96), 25).WhenWide(-328, -290, new Vector2(740, 150), 31);
        (menu.levelNumber, menu.levelNumberText) = card.AddLevel(-220, 170);
        menu.levelNumber.WhenWide(-290, 330);

        menu.scrittaTitolo = screen.AddText("", 0, 22, new Vector2(660, 70), 54, FontWeight.Bold).WhenWide(410, 280, new Vector2(600, 110), 84);
        menu.scrittaDescrizione = screen.AddText("", 0, -50, new Vector2(620, 74), 27).WhenWide(410, 190, new Vector2(560, 80), 27);

        // The height is 0 as the pills bring their own; addModes must come after the LayoutGroup's
        // parent is made, since it fills that part.
        var modes = screen.AddPart("Modes", 0, -398, ModeSize.X, 0).WhenWide(410, -165);
        modes.Add<LayoutGroup>(group => group.Spacing = new Vector2(0, 24));
        addModes(menu, modes);
        return menu;
    }

    private static SceneObject AddStar(MenuGiocoSelezionato menu)
    {
        var button = menu.Owner.AddIconButton("star-empty", 290, 562, menu.PressFavoriteButton).Owner.AtEdgeWhenWide(1, ShellWidgets.CornerDistance);
        // The full star lies on the button's empty one. It is this picture that is returned, not
        // the button, so hiding it uncovers the empty star and leaves the button in place.
        var star = button.AddPart("Star", 0, 0, 60, 60);
        star.AddPicture(Sprite.Load("pictures/star"));
        return star;
    }
}
