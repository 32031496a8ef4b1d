namespace Corvane.Lumira.Fireworks;

/// <summary>The sky between two houses on a festival night.</summary>
internal static partial class FireworksTemplate
{
    private const string Folder = "fireworks";

    /// <summary>From the playfield's lower end to its upper one: the field lies on its side, so it is that wide.</summary>
    private const float Width = 12.8f;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 150;

    private const int Lives = 10;

    private const int LanternOrder = -15;
    private const int HouseOrder = -10;
    private const int RoofOrder = -6;
    private const int WheelOrder = -5;
    private const int RocketOrder = 0;
    private const int DragonOrder = 10;
    private const int EffectOrder = 30;

    private const float WheelDistance = 3.27f;
    private const float WheelHeight = -0.8f;

    private const float FuseVolume = 0.12f;

    /// <summary>Half of the sky in which rockets fly.</summary>
    private static readonly Vector2 Sky = new(7, 3.4f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "94_FIREWORKS",
        prefabName = "Fireworks",
        nome = new StringaTradotta("Fireworks"),
        descrizione = new StringaTradotta("Mind which roof you light up."),
        instructions = new StringaTradotta("Tap when your rocket points at the other house. Too early or late, and it hits your own. Whoever has no lit window left loses."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("Fireworks")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Of(Palette.Plum.Shade), Width);
        camera.Transform.Angle = -90;
        var night = new SceneObject("Night", root).WithPictures(PixelsPerUnit);
        night.AddFloor($"{Folder}/night");

        // As dark as the camera's background, into which they run on in a window that is upright.
        night.AddItem(0, -5.73f).AddPicture($"{Folder}/roofs", RoofOrder);
        AddLanterns(night);
        root.Add<ControllerFireworks>(game =>
        {
            game.intervalloDifficoltaEasy = new Vector2(0.71f, 0.83f);
            game.intervalloDifficoltaMedium = new Vector2(0.82f, 0.94f);
            game.intervalloDifficoltaHard = new Vector2(0.9f, 1);
            game.viteIniziali = Lives;
            game.velocitaCasualiGirandole = [500, 640, 800];
            game.Camera = camera;
            game.powerUp = AddPowerUp(night);
            game.girandolaRossa = AddPinwheel(night, game, Side.Red);
            game.girandolaBlu = AddPinwheel(night, game, Side.Blue);
        });
    }

    private static void AddLanterns(SceneObject night)
    {
        foreach (var (x, y) in new[] { (1.6f, 1.9f), (-2.2f, 2.6f), (2.5f, 0.8f), (-1.4f, -2.2f) })
        {
            var lantern = night.AddItem(x, y);
            lantern.AddPicture($"{Folder}/lantern-small", LanternOrder);
            lantern.Add<Pendolo>(sway => (sway.angolo, sway.velocita, sway.offsetAnimazione) = (6, 0.25f, MathF.Abs(x) / 4));
        }
    }

    private static FireworkPowerUp AddPowerUp(SceneObject night)
    {
        var item = night.AddItem(0, 0.6f);
        item.Active = false;
        item.AddPicture($"{Folder}/lantern", RocketOrder - 1);
        item.AddFace(new Vector2(0, 0.05f), size: 0.7f, order: RocketOrder);
        return item.Add<FireworkPowerUp>(lantern =>
        {
            lantern.Radius = 0.8f;
            lantern.suonoPreso = Things.Bell();
            lantern.suonoComparsa = Things.SmallBell();
        });
    }
}
