/// <summary>The house ad: a large tile of one of our games, which slowly breathes.</summary>
internal static class HouseAdTemplate
{
    private const int Games = 3;
    private const float Width = 660;
    private const float Height = 680;
    private const float BreathTime = 9;

    /// <summary>In a wide window.</summary>
    private const float ButtonsX = 410;

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var menu = canvas.AddScreen<MenuHouseAd>("House ad", Palette.Floors.Shell.Base);
        menus.menuHouseAd = menu;
        var screen = menu.Owner;
        screen.Add<Question>();
        screen.AddText(Texts.PlayedThisOne, 0, 430, new Vector2(660, 60), 50, FontWeight.Bold).WhenWide(ButtonsX, 130, new Vector2(680, 80), 58);

        menu.secondsTextWrapper = screen.AddPart("Countdown", 290, 562, 80, 80).AtEdgeWhenWide(1, ShellWidgets.CornerDistance);
        menu.secondsTextWrapper.AddPlate(Palette.Plum.Light, 40);
        menu.secondsText = menu.secondsTextWrapper.AddLabel("", 36, FontWeight.Bold);
        menu.secondsText.Color = Color.White;
        menu.closeButton = screen.AddIconButton("icon-close", 290, 562, menu.ClosePressed).Owner.AtEdgeWhenWide(1, ShellWidgets.CornerDistance);

        menu.promotions = [.. Catalogue.All.OrderBy(_ => Randomness.Value).Take(Games).Select(gioco => AddPromotion(menu, gioco))];
        menu.playButton = screen.AddPill(Texts.Play, 0, -410, new Vector2(480, 100), menu.GamePressed, main: true, picture: "icon-play").Owner.WhenWide(ButtonsX, -10);
        if (ServiceAddresses.Store.Length > 0) screen.AddPill(Texts.SeeIt, 0, -540, new Vector2(480, 100), menu.OpenStorePage).Owner.WhenWide(ButtonsX, -140);
    }

    private static MenuHouseAd.Promotion AddPromotion(MenuHouseAd menu, Gioco gioco)
    {
        var card = menu.Owner.AddPart(gioco.id, 0, 30, Width, Height).WhenWide(-390, 0);
        var floor = Palette.Floors.Of(gioco.coloreSfondoGioco);
        card.AddPlate(floor.Base, 52, floor.Lip, lipHeight: 12);
        card.Add<Bottone>(button => button.Clicked = menu.GamePressed);
        card.AddPart("Hill", 0, 75 - Height / 2, Width, 150).AddPicture(Sprite.Load("pictures/banner-hill"));
        var picture = card.AddPart("Picture", 0, 60, Width - 60, Height - 200);
        picture.AddPicture(gioco.immagineHeader);
        var name = gioco.nome.GetStringaTradotta();
        card.AddText(name, 0, 70 - Height / 2, new Vector2(Width - 60, 80), 58, FontWeight.Bold);

        var breathing = new AnimationClip("Breathing", BreathTime) { Loops = true }
            .Scale(picture.Transform, Curve.Smooth((0, 0.94f), (BreathTime / 2, 1.04f), (BreathTime, 0.94f)))
            .Angle(picture.Transform, Curve.Smooth((0, -2), (BreathTime / 2, 2), (BreathTime, -2)));
        var film = card.Add<ClipPlayer>(player => player.UsesRealTime = true);
        film.Add(breathing);
        return new MenuHouseAd.Promotion(gioco, new GiocoMoreGames(name, "", ServiceAddresses.Store, ""), card, film);
    }
}
