/// <summary>Builds the catalogue's pictures of games.</summary>
internal static class GameTile
{
    public const float Width = 208;
    public const float Height = 240;

    private static readonly AudioClip Chosen = Signals.Page();

    /// <summary>A tile that opens the game.</summary>
    public static void AddGameTile(this SceneObject grid, Gioco gioco)
    {
        var tile = grid.AddPart(gioco.id, 0, 0, Width, Height);
        var floor = Palette.Floors.Of(gioco.coloreSfondoGioco);
        tile.AddPlate(floor.Base, 44, floor.Lip);
        tile.AddPart("Hill", 0, -74, 208, 92).AddPicture(Sprite.Load("pictures/tile-hill"));
        tile.AddPart("Picture", 0, 26, 200, 172).AddPicture(gioco.immagineHeader).ComesLater = true;
        var name = tile.AddText(gioco.nome.GetStringaTradotta(), 0, -88, new Vector2(184, 52), 24, FontWeight.Bold);
        name.MinSize = 15;

        var game = tile.Add<BottoneGioco>(game =>
        {
            game.gioco = gioco;
            game.buttonSFX = Chosen;
        });
        game.favoriteBadge = AddBadge(tile, "badge-favourite", 74, 90, 42);
        game.newBadge = AddFlag(tile, Texts.BadgeNew, Palette.Grape);
        game.featuredBadge = AddFlag(tile, Texts.BadgeTop, Palette.Tangerine);
        if (gioco.isPremium)
        {
            game.premiumBadge = AddBadge(tile, "badge-premium", -78, 90, 42);
            game.premiumBadge.Active = true;
        }

        tile.Add<KeptPicture>();
        var events = tile.Add<Bottone>(button => button.IsMain = true).callback;
        events.onPress.AddRuntimeListener(game.OnButtonPress);
        events.onRelease.AddRuntimeListener(game.OnButtonRelease);
        events.onTap.AddRuntimeListener(game.OnButtonClicked);
    }

    private static SceneObject AddFlag(SceneObject tile, StringaTradotta text, ColorRamp colors)
    {
        var flag = tile.AddPart(text, -76, 106, 80, 40);
        flag.AddPlate(colors.Base, 14, colors.Lip, lipHeight: 5);
        var label = flag.AddLabel(text, 22, FontWeight.Bold);
        label.Rect().Stretch(left: 8, right: 8);
        label.Color = Color.White;
        flag.Transform.LocalAngle = 8;
        flag.Active = false;
        return flag;
    }

    private static SceneObject AddBadge(SceneObject tile, string picture, float x, float y, float size)
    {
        var badge = tile.AddPart(picture, x, y, size, size);
        badge.AddPicture(Sprite.Load($"pictures/{picture}"));
        badge.Active = false;
        return badge;
    }
}
