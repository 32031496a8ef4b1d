/// <summary>The house ad: the film of one of our games, as large as the window allows.</summary>
internal static class HouseAdTemplate
{
    /// <summary>One of them waits, in case that another is being played.</summary>
    private const int Promotions = 4;

    public static void Build(SceneObject canvas, ControllerMenu menus)
    {
        var menu = canvas.AddScreen<MenuHouseAd>("House ad", Palette.Floors.Shell.Base);
        menus.menuHouseAd = menu;
        // The list is filled here and now, so a random choice from the catalogue is drawn once and
        // stays the same for this menu. Fewer than four promotions are taken as they are.
        menu.promotions = [.. FindPromotions().Take(Promotions)];
        var screen = menu.Owner;
        screen.Add<Question>();
        screen.AddText(Texts.PlayedThisOne, 0, 370, new Vector2(660, 60), 44).WhenWide(0, 480, new Vector2(900, 60), 44);
        menu.gameName = screen.AddText("", 0, 280, new Vector2(660, 110), 84, FontWeight.Bold).WhenWide(0, 400, new Vector2(900, 100), 84);
        // The card is 30 wider than the video in both layouts, which leaves a butter-coloured edge
        // of 15 at the left and right. Change the sizes of the two together, or the edge becomes
        // uneven.
        var card = screen.AddPart("Card", 0, -30, 690, 470).WhenWide(0, -50, new Vector2(1056, 716));
        card.AddPlate(Palette.Floors.Butter.Base, 52, Palette.Floors.Butter.Lip, lipHeight: 10);
        menu.video = card.AddPart("Video", 0, 0, 660, 440).WhenWide(0, 0, new Vector2(1026, 684)).AddVideo();
        menu.storeButton = screen.AddPill(Texts.SeeIt, 0, -380, new Vector2(480, 100), menu.OpenStorePage).Owner.WhenWide(0, -510);

        // The countdown has the same place as the close button below, in the narrow and in the
        // wide layout. The menu gets hold of both, as they can't be seen side by side; the button
        // is added later.
        menu.secondsTextWrapper = screen.AddPart("Countdown", 290, 562, 80, 80).AtEdgeWhenWide(1, ShellWidgets.CornerDistance);
        menu.secondsTextWrapper.AddPlate(Palette.Plum.Light, 40);
        menu.secondsText = menu.secondsTextWrapper.AddLabel("", 36, FontWeight.Bold);
        menu.secondsText.Color = Color.White;
        var close = screen.AddIconButton("icon-close", 290, 562, menu.ClosePressed);
        close.IsMain = true;
        menu.closeButton = close.Owner.AtEdgeWhenWide(1, ShellWidgets.CornerDistance);
    }

    /// <summary>Our games elsewhere, if there are any, or else some of these.</summary>
    private static IEnumerable<GiocoMoreGames> FindPromotions() => MoreGames.games.Count > 0
        ? MoreGames.games
        : Catalogue.All.OrderBy(_ => Randomness.Value).Select(gioco => new GiocoMoreGames(gioco.nome.GetStringaTradotta(), gioco.id, "", "")
        {
            video = gioco.tutorialVideoUrl,
            thumbnail = gioco.tutorialVideoPreview,
        });
}
