namespace Corvane.Lumira.Snake;

/// <summary>A blanket on an armchair, on which two scarves knit themselves.</summary>
internal static partial class SnakeTemplate
{
    private const int GroundOrder = -10;
    private const int ScarfOrder = 0;
    private const int HeadOrder = 10;
    private const int HemOrder = 0;
    private const int WoolOrder = 5;
    private const int WoundOrder = 20;

    /// <summary>What lies below the snakes.</summary>
    private const string GroundLayer = "Ground";

    /// <summary>The scarves' lips and shadows, and the snakes themselves. They are also seen at the other edge while they leave the field.</summary>
    private const string LipLayer = "Lips";
    private const string SnakeLayer = "Snakes";

    private static readonly Field Field = new(new Vector2(4.2f, 7.6f));

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "82_SNAKE",
        prefabName = "Snake",
        nome = new StringaTradotta("Two Snakes"),
        descrizione = new StringaTradotta("Grandma’s scarves have knitted themselves faces. Now they want to be longer."),
        instructions = new StringaTradotta("Hold the way your scarf should turn. It grows and never stops. Whoever bumps into a scarf unravels. Four rounds win."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("Snake")]
    private static void Build(SceneObject root)
    {
        AddCameras(root);
        AddChair(new SceneObject("Chair", root) { Layer = Layers.Get(GroundLayer) });
        new SceneObject("Hem", root).AddThickPicture("snake/hem", HemOrder, thickness: 0.04f);
        root.Add<ControllerSnake>(game =>
        {
            game.punteggioPerVincere = 4;
            game.Field = Field;
            game.suonoTempo = Things.Clack();
            game.suonoHiss = Things.Zipper().With(Things.Zipper().Pitched(1.1f), after: 0.27f);
            game.suonoHissLow = Things.Zipper().With(Things.Zipper().Pitched(0.9f), after: 0.27f).Pitched(0.8f);
            game.Wool = AddWool(root);
            game.serpenteRosso = AddSnake(root, game, Giocatore.ROSSO);
            game.serpenteBlu = AddSnake(root, game, Giocatore.BLU);
            root.Add<Driver>(driver =>
            {
                (driver.Snake, driver.Rival) = (game.serpenteBlu, game.serpenteRosso);
                driver.sogliaAzioneEasy = new Vector2(0.3f, 0.6f);
                driver.sogliaAzioneMedium = Vector2.Zero;
                driver.sogliaAzioneHard = new Vector2(0.1f, 0.2f);
            });
        });
    }

    /// <summary>Lips and shadows lie below all snakes, also where a scarf crosses an edge.</summary>
    private static void AddCameras(SceneObject root)
    {
        var main = root.AddCamera(Palette.Floors.Peach);
        main.LiesDown = true;
        main.LayerMask = Layers.Mask(GroundLayer);
        main.Needs(Rect.Around(Vector2.Zero, Field.Size + new Vector2(0.7f, 2)));
        foreach (var (order, layer) in new[] { (1, LipLayer), (2, SnakeLayer) })
        {
            root.AddFieldCamera(Field.Size, order, Layers.Mask(layer));
            root.AddEdgeCameras(Field.Size, order, Layers.Mask(layer));
        }

        root.AddFieldCamera(Screen.Size / root.PixelsPerUnit(), 3, ~Layers.Mask(GroundLayer, LipLayer, SnakeLayer));
    }
}
