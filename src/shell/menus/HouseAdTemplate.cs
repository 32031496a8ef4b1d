/// <summary>The house ad: a picture of one of our games in play, which slowly passes by.</summary>
internal static class HouseAdTemplate
{
    private const int Games = 3;
    private const float Width = 600;
    private const float Height = 760;
    private const float PassingTime = 9;

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var menu = canvas.AddScreen<MenuHouseAd>("House ad", Palette.Floors.Night.Base);
        menus.menuHouseAd = menu;
        var screen = menu.Owner;
        var heading = screen.AddText("Played this one yet?", 0, 470, new Vector2(660, 60), 44, FontWeight.Bold);
        heading.Color = Color.White;

        menu.secondsTextWrapper = screen.AddPart("Countdown", 290, 562, 80, 80);
        menu.secondsTextWrapper.AddPlate(Palette.Plum.Light, 40);
        menu.secondsText = menu.secondsTextWrapper.AddLabel("", 36, FontWeight.Bold);
        menu.secondsText.Color = Color.White;
        menu.closeButton = screen.AddIconButton("icon-close", 290, 562, menu.ClosePressed).Owner;

        menu.promotions = [.. Catalogue.All.OrderBy(_ => Randomness.Value).Take(Games).Select(gioco => AddPromotion(screen, gioco))];
        if (ServiceAddresses.Store.Length > 0) screen.AddPill("See it", 0, -556, new Vector2(480, 100), menu.OpenStorePage, main: true);
    }

    private static MenuHouseAd.Promotion AddPromotion(SceneObject screen, Gioco gioco)
    {
        var card = screen.AddPart(gioco.id, 0, 0, Width, Height);
        var floor = Palette.Floors.Of(gioco.coloreSfondoGioco);
        card.AddPlate(floor.Base, 52, floor.Lip, lipHeight: 12);
        var picture = card.AddPart("Game", 0, 40, Width - 60, Height - 160);
        picture.AddPicture(gioco.immagineInGioco);
        var name = gioco.nome.GetStringaTradotta()!;
        card.AddText(name, 0, 70 - Height / 2, new Vector2(Width - 60, 80), 50, FontWeight.Bold);

        var passing = new AnimationClip("Passing", PassingTime) { Loops = true }
            .Scale(picture.Transform, Curve.Smooth((0, 0.94f), (PassingTime / 2, 1.04f), (PassingTime, 0.94f)))
            .Angle(picture.Transform, Curve.Smooth((0, -2), (PassingTime / 2, 2), (PassingTime, -2)));
        var film = card.Add<ClipPlayer>(player => player.UsesRealTime = true);
        film.Add(passing);
        return new MenuHouseAd.Promotion(new GiocoMoreGames(name, "", ServiceAddresses.Store, "") { thumbnail = gioco.immagineInGioco }, card, film);
    }
}
