/// <summary>The house ad: a large tile of one of our games, which slowly breathes.</summary>
internal static class HouseAdTemplate
{
    private const int Promotions = 3;
    private const float Width = 660;
    private const float Height = 680;
    private const float BreathTime = 9;

    /// <summary>In a wide window.</summary>
    private const float TextX = 410;

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var menu = canvas.AddScreen<MenuHouseAd>("House ad", Palette.Floors.Shell.Base);
        menus.menuHouseAd = menu;
        menu.promotions = [.. FindPromotions().Take(Promotions)];
        var screen = menu.Owner;
        screen.Add<Question>();
        screen.AddText(Texts.PlayedThisOne, 0, 430, new Vector2(660, 60), 50, FontWeight.Bold).WhenWide(TextX, 60, new Vector2(680, 80), 58);
        AddCard(menu);
        menu.storeButton = screen.AddPill(Texts.SeeIt, 0, -410, new Vector2(480, 100), menu.OpenStorePage).Owner.WhenWide(TextX, -80);

        menu.secondsTextWrapper = screen.AddPart("Countdown", 290, 562, 80, 80).AtEdgeWhenWide(1, ShellWidgets.CornerDistance);
        menu.secondsTextWrapper.AddPlate(Palette.Plum.Light, 40);
        menu.secondsText = menu.secondsTextWrapper.AddLabel("", 36, FontWeight.Bold);
        menu.secondsText.Color = Color.White;
        var close = screen.AddIconButton("icon-close", 290, 562, menu.ClosePressed);
        close.IsMain = true;
        menu.closeButton = close.Owner.AtEdgeWhenWide(1, ShellWidgets.CornerDistance);
    }

    /// <summary>Our games elsewhere, if there are any, or else some of these.</summary>
    private static IEnumerable<HousePromotion> FindPromotions() => MoreGames.games.Count > 0
        ? MoreGames.games.Select(gioco => new HousePromotion(gioco.title, Sprite.Load("pictures/heroes"), Palette.Floors.Butter.Base, gioco.linkAndroid))
        : Catalogue.All.OrderBy(_ => Randomness.Value)
            .Select(gioco => new HousePromotion(gioco.nome.GetStringaTradotta(), gioco.immagineHeader, gioco.coloreSfondoGioco));

    private static void AddCard(MenuHouseAd menu)
    {
        var card = menu.Owner.AddPart("Game", 0, 30, Width, Height).WhenWide(-390, 0);
        menu.card = card.AddPlate(Color.White, 52, Color.White, lipHeight: 12);
        card.AddPart("Hill", 0, 75 - Height / 2, Width, 150).AddPicture(Sprite.Load("pictures/banner-hill"));
        menu.picture = card.AddPart("Picture", 0, 60, Width - 60, Height - 200).AddPicture();
        menu.gameName = card.AddText("", 0, 70 - Height / 2, new Vector2(Width - 60, 80), 58, FontWeight.Bold);

        var look = menu.picture.Transform;
        menu.film = card.Add<ClipPlayer>(player => player.UsesRealTime = true);
        menu.film.Add(new AnimationClip("Breathing", BreathTime) { Loops = true }
            .Scale(look, Curve.Smooth((0, 0.94f), (BreathTime / 2, 1.04f), (BreathTime, 0.94f)))
            .Angle(look, Curve.Smooth((0, -2), (BreathTime / 2, 2), (BreathTime, -2))));
    }
}
