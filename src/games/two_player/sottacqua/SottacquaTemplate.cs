namespace Corvane.Lumira.Sottacqua;

/// <summary>A canyon under the sea, which leads to the right and gets darker.</summary>
internal static partial class SottacquaTemplate
{
    public const int EffectOrder = 40;

    private const string Folder = "sottacqua";

    /// <summary>Width of the playfield, which lies on its side, in units of the world.</summary>
    private const float Width = 20;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 84;

    /// <summary>From the middle of the canyon to the rock.</summary>
    private const float HalfCanyon = 4.8f;

    private const float BlockLength = 1344 / PixelsPerUnit;

    /// <summary>From the middle of the view to its left edge, for fish and bubbles.</summary>
    private const float LeftEdge = -6.8f;

    private const int WaterOrder = -30;
    private const int FarReefOrder = -25;
    private const int CoralOrder = -15;
    private const int ReefOrder = -5;
    private const int BubbleOrder = 5;
    private const int PiranhaOrder = 10;
    private const int WhaleOrder = 12;
    private const int BreathOrder = 15;
    private const int FishOrder = 20;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "81_SOTTACQUA",
        prefabName = "Sottacqua",
        nome = new StringaTradotta("Deep Dive"),
        descrizione = new StringaTradotta("The whale isn’t hungry. It just yawns a lot."),
        instructions = new StringaTradotta("Swim through the gaps. Corals and piranhas cost a life each, and it gets faster. Whoever runs out of lives ends in the whale."),
        coloreSfondoGioco = Palette.Floors.Lagoon.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("Sottacqua")]
    private static void Build(SceneObject root)
    {
        root.WithPictures(PixelsPerUnit);
        var view = new SceneObject("View", root);
        var camera = new SceneObject("Lens", view).AddCamera(Palette.Floors.Lagoon, Width);
        camera.Background = Palette.Lagoon.Shade;
        camera.Transform.Angle = -90;
        root.Add<ControllerSottacqua>(game =>
        {
            // All push alike: the harder, the farther they shoot past their goal. What differs is how often they look.
            game.intervalloDifficoltaEasy = game.intervalloDifficoltaMedium = game.intervalloDifficoltaHard = new Vector2(0.5f);
            game.vitaMassima = 5;
            game.distanzaBlocchi = BlockLength;
            game.secondiPerDifficoltaMassima = 30;
            game.intervalloVelocitaCamera = new Vector2(3, 7);
            game.frequenzaControlloCPUEasy = 1.35f;
            game.frequenzaControlloCPUMedium = 0.54f;
            game.frequenzaControlloCPUHard = 0.42f;
            game.containerCamera = view.Transform;
            game.posizioneBordoSinistro = view.AddPoint(LeftEdge, 0);
            game.containerBlocchi = new SceneObject("Blocks", root);
            AddWater(view, game);
            game.pesceRosso = AddFish(root, game, Side.Red);
            game.pesceBlu = AddFish(root, game, Side.Blue);
            game.pesceRosso.Look.Figure.Eyes.Target = game.pesceBlu.Transform;
            game.pesceBlu.Look.Figure.Eyes.Target = game.pesceRosso.Transform;
            game.Whale = AddWhale(view, game);
            game.prefabBlocchiFacili = CreateBlocks(game, EasyWays, 2);
            game.prefabBlocchiMedi = CreateBlocks(game, MediumWays, 1.75f);
            game.prefabBlocchiDifficili = CreateBlocks(game, HardWays, 1.6f);
        });

        // The canyon begins far behind the view.
        for (var piece = -2; piece <= 0; piece++) AddReef(root.AddItem(piece * BlockLength, 0));
    }
}
