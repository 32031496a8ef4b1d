namespace Corvane.Lumira.Pittura;

/// <summary>A bare hall whose painter still thinks about a colour.</summary>
internal static partial class PitturaTemplate
{
    private const string Folder = "pittura";

    /// <summary>What is there belongs to the floor: only the camera that paints it sees it.</summary>
    private const string PaintLayer = "Paint";

    private const float PixelsPerUnit = 100;

    private const int WallOrder = -16;
    private const int PaintOrder = -15;
    private const int TapeOrder = -14;
    private const int LadderOrder = -10;
    private const int TinOrder = 5;
    private const int RollerOrder = 10;
    private const int DropOrder = 20;

    /// <summary>From the middle of the floor to the tape around it.</summary>
    private static readonly Vector2 Half = new(3, 6.2f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "90_PITTURA",
        prefabName = "Pittura",
        nome = new StringaTradotta("Paint Party"),
        descrizione = new StringaTradotta("The painter is still choosing a colour. His rollers couldn’t wait."),
        instructions = new StringaTradotta("Hold the way your roller should go. Paint over everything, your rival’s colour first, and fetch the tins. The larger colour wins."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("Pittura")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, Screen.Height / PixelsPerUnit);
        camera.LiesDown = true;
        camera.LayerMask = ~Layers.Mask(PaintLayer);
        root.Add<ControllerPittura>(game =>
        {
            game.intervalloDifficoltaEasy = new Vector2(0.5f);
            game.intervalloDifficoltaMedium = new Vector2(0.85f);
            game.intervalloDifficoltaHard = new Vector2(1);
            game.durataPartita = 40;
            game.limitiSogliaTempoPowerUp = new Vector2(1, 2);
            (game.coloreRosso, game.coloreBlu) = (Side.Red.Colors.Light, Side.Blue.Colors.Light);
            game.scriptCheDisegna = AddHall(root, camera);
            AddClock(root, game);
            game.Sloth = AddSloth(root);
            game.boxPowerUp = new Box(-TinArea.X, TinArea.X, -TinArea.Y, TinArea.Y);
            game.powerUp = AddTin(root, game);
            game.rulloRosso = AddRoller(root, game, Side.Red);
            game.rulloBlu = AddRoller(root, game, Side.Blue);
            game.rulloRosso.Figure.Eyes.Target = game.rulloBlu.Transform;
            game.rulloBlu.Figure.Eyes.Target = game.rulloRosso.Transform;
        });
    }
}
