using Corvane.Shared.NPlayers;

/// <summary>The simulated online mode: the search for a rival, and what is said when the connection is gone.</summary>
internal static class OnlineTemplate
{
    public static void Build(SceneObject root, Controller controller)
    {
        controller.controllerMenu.menuGiocoSelezionato.menuMatchmaking =
            BuildMatchmaking(controller.menu.AddCanvas("Online", CanvasOrder.Menus));
        controller.menuOffline = BuildOffline(root.AddCanvas("Offline", CanvasOrder.Popups), controller.controllerMenu);
        root.Add<OnlineManager>(manager =>
        {
            manager.OnConnectionStatusBeforeGame += controller.menuOffline.ConnectionStatusBeforeGame;
            manager.OnConnectionStatusDuringGame += controller.menuOffline.ConnectionStatusDuringGame;
        });
    }

    private static MenuMatchmaking BuildMatchmaking(SceneObject canvas)
    {
        var menu = canvas.AddScreen<MenuMatchmaking>("Matchmaking", Palette.Floors.Sky.Base, isPlain: true);
        var screen = menu.Owner;
        screen.AddPart("Hill", 0, -170, 0, 0).Add<Hill>(hill =>
        {
            hill.Color = Color.White.WithAlpha(0.34f);
            hill.IsTouchTarget = false;
        });
        menu.AddWayBack();

        menu._playerSearchAnimation = screen.AddPart("Searching", 0, 0, Screen.Width, Screen.Height);
        AddSearch(menu._playerSearchAnimation);
        AddPlayer(screen, Player.RED, -170, new Vector2(0.9f, 0.4f));

        menu._player2Flag = screen.AddHidden("Rival");
        menu._player2Flag.AddText(Texts.RivalFound, 0, 430, new Vector2(660, 90), 58, FontWeight.Bold);
        menu._player2Flag.AddPart("Burst", 0, 170, 300, 300).AddPicture(Sprite.Load("pictures/burst"));
        menu._player2Flag.AddText(Texts.Versus, 0, 172, new Vector2(200, 120), 84, FontWeight.Bold);
        AddPlayer(menu._player2Flag, Player.BLUE, 170, new Vector2(-0.9f, 0.4f));

        screen.AddText(Texts.RivalsAre, 0, -540, new Vector2(560, 90), 26);
        menu._searchingAudio = screen.Add<AudioSource>(source =>
        {
            source.Clip = SearchSound();
            source.Loop = true;
            source.Volume = 0.5f;
        });
        menu._matchFoundAudio = screen.Add<AudioSource>(source => source.Clip = Signals.YourTurn());
        return menu;
    }

    private static void AddSearch(SceneObject search)
    {
        search.AddText(Texts.LookingForRival, 0, 430, new Vector2(660, 90), 58, FontWeight.Bold);
        var globe = search.AddPart("Globe", 0, 170, 340, 345);
        globe.AddPicture(Sprite.Load("pictures/globe"));
        var clip = new AnimationClip("Look around", 2.4f) { Loops = true };
        foreach (var x in new[] { -36, 36 })
        {
            var eye = globe.AddPart("Eye", x, 14, 76, 83);
            eye.AddPicture(Sprite.Load("pictures/eye"));
            var pupil = eye.AddPart("Pupil", 0, 0, 48, 52);
            pupil.AddPicture(Sprite.Load("pictures/pupil"));
            clip.Position(
                pupil.Transform,
                (0, new Vector2(-11, 0)), (0.5f, new Vector2(-11, 0)), (0.7f, new Vector2(10, 6)), (1.2f, new Vector2(10, 6)),
                (1.4f, new Vector2(4, -12)), (2.1f, new Vector2(4, -12)), (2.4f, new Vector2(-11, 0)));
        }

        clip.Angle(globe.Transform, Curve.Smooth((0, 5), (0.6f, 5), (0.8f, -5), (1.9f, -5), (2.4f, 5)));
        globe.Add<ClipPlayer>(player => player.PlaysOnEnable = true).Add(clip);
        search.AddText("?", 170, -150, new Vector2(200, 240), 190, FontWeight.Bold).Color = Palette.Floors.Sky.Lip;
    }

    private static void AddPlayer(SceneObject parent, Player player, float x, Vector2 look)
    {
        parent.AddHero(player == Player.RED ? Giocatore.ROSSO : Giocatore.BLU, x, -240, look).Transform.LocalScale = new Vector3(1.3f);
        var flag = parent.AddPart("Flag", x, -336, 168, 112).AddPicture(Sprite.Load("flags/world"));
        flag.Owner.Add<PlayerCountryFlag>(shown =>
        {
            shown.player = player;
            shown.playerFlag = flag;
            shown.countryName = parent.AddText("", x, -436, new Vector2(300, 68), 28, FontWeight.Bold);
        });
    }

    private static Recipe SearchSound() => Recipe.Run(0.5f, [.. new[] { 0.8f, 1, 0.9f, 1.15f }.Select(Elements.Drop().Pitched)]).Lasting(2);

    private static MenuOffline BuildOffline(SceneObject canvas, ControllerMenu menus)
    {
        var popup = canvas.AddPopup<MenuOffline>("Offline", new Vector2(620, 660), out var panel);
        var globe = panel.AddPart("Globe", 0, 172, 200, 203);
        globe.AddPicture(Sprite.Load("pictures/globe"));
        globe.AddPart("Eyes", -3, 6, 100, 34).AddPicture(Sprite.Load("pictures/eyes-asleep"));
        popup._cannotConnectText = AddMessage(Texts.NoConnection, Texts.OutOfReach);
        popup._lostConnectionText = AddMessage(Texts.ConnectionLost, Texts.CannotGoOn);
        popup._connectButton = AddButton(Texts.TryAgain, -130, main: true, () =>
        {
            popup.CloseMenuBeforeGame();
            menus.ConnectAndPlayOnline();
        });
        popup._backButton = AddButton(Texts.Back, -252, main: false, popup.CloseMenuBeforeGame);
        popup._closeGameButton = AddButton(Texts.CloseGame, -190, main: true, popup.CloseMenuDuringGame);
        popup._lostConnectionText.Active = popup._closeGameButton.Active = false;
        return popup;

        SceneObject AddMessage(string title, string text)
        {
            var message = panel.AddPart(title, 0, -4, 540, 140);
            message.AddText(title, 0, 30, new Vector2(540, 60), 44, FontWeight.Bold);
            message.AddText(text, 0, -30, new Vector2(520, 70), 26);
            return message;
        }

        SceneObject AddButton(StringaTradotta text, float y, bool main, Action clicked) =>
            panel.AddPill(text, 0, y, new Vector2(540, 100), clicked, main).Owner;
    }
}
