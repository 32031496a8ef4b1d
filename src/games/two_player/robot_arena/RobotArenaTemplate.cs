namespace Corvane.Lumira.Robot;

/// <summary>A repair shop's bench with a mat on it, and appliances that want to be left alone.</summary>
internal static partial class RobotArenaTemplate
{
    private const string Folder = "robot_arena";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 22;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 87.3f;

    private const int MatOrder = -10;
    private const int BlenderOrder = -5;
    private const int RadioOrder = 5;
    private const int BeamOrder = 7;
    private const int RobotOrder = 10;
    private const int ToasterOrder = 25;
    private const int ToastOrder = 28;
    private const int EffectOrder = 30;

    /// <summary>Half of the mat on which robots drive.</summary>
    private static readonly Vector2 Half = new(4.9f, 9.65f);

    /// <summary>
    /// The blenders: upper left, upper right, lower right, lower left and in the middle. They cover what beams and toast leave free,
    /// or whoever stays there would never be hurt.
    /// </summary>
    private static readonly (float X, float Y, float Size)[] Blenders =
        [(-3.3f, 4.35f, 0.85f), (2, 4.7f, 1.1f), (2, -4.7f, 1.1f), (-3.3f, -4.35f, 0.85f), (-2, 0, 1.45f)];

    /// <summary>Places of the upper torch and toaster.</summary>
    private static readonly Vector2 Torch = new(-3.9f, 8.45f);
    private static readonly Vector2 Toaster = new(4.1f, 7.55f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "79_ROBOTARENA",
        prefabName = "RobotArena",
        nome = new StringaTradotta("Robot Arena"),
        descrizione = new StringaTradotta("The toasters have had enough. So have the blenders."),
        instructions = new StringaTradotta("Drive away from blades, beams and flying toast. Ram your rival to shove it into them. Whoever has no life left loses."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("RobotArena")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Peach, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(10.8f, 20.4f)));
        var bench = new SceneObject("Bench", root).WithPictures(PixelsPerUnit);
        AddBench(bench);
        root.Add<ControllerRobotArena>(game =>
        {
            // On Easy it looks for no safe place: the faster it is, the more it runs into.
            game.intervalloDifficoltaEasy = new Vector2(0.78f, 0.86f);
            game.intervalloDifficoltaMedium = new Vector2(0.45f, 0.6f);
            game.intervalloDifficoltaHard = new Vector2(0.75f, 0.9f);
            game.lame = Array.ConvertAll(Blenders, blender => AddBlender(bench, blender.X, blender.Y, blender.Size));
            game.listaSafeZone = Array.ConvertAll(game.lame, lama => new SafeZone(lama.Transform));
            game.laser = [AddTorch(bench, 1), AddTorch(bench, -1)];
            game.cannoni = [AddToaster(bench, 1), AddToaster(bench, -1)];
            game.Radio = AddRadio(bench);
            game.Camera = camera;
            game.robotRosso = AddRobot(bench, game, Side.Red);
            game.robotBlu = AddRobot(bench, game, Side.Blue);
            game.robotRosso.Eyes.Target = game.robotRosso.Counter.Rival = game.robotBlu.Transform;
            game.robotBlu.Eyes.Target = game.robotBlu.Counter.Rival = game.Radio.Target = game.robotRosso.Transform;
            foreach (var cannon in game.cannoni) cannon.Look.Eyes.Target = game.robotRosso.Transform;
        });
    }

    private static void AddBench(SceneObject bench)
    {
        bench.AddFloor($"{Folder}/floor").Owner.Add<StaysUpright>();
        new SceneObject("Mat", bench).AddThickPicture($"{Folder}/mat", MatOrder, thickness: 0.18f);
        AddTool("spanner", -10.4f, 3);
        AddTool("screwdriver", 10.4f, -3);
        foreach (var side in new[] { -1, 1 })
        {
            AddWall(new Vector2(side * (Half.X + 1), 0), new Vector2(2, 2 * Half.Y + 4));
            AddWall(new Vector2(0, side * (Half.Y + 1)), new Vector2(2 * Half.X + 4, 2));
        }

        // There is room beside the mat in a wide window only.
        void AddTool(string picture, float y, float angle)
        {
            var place = bench.AddItem(0, y);
            var tool = new SceneObject(picture, place);
            place.LayOut(isWide => tool.Active = isWide);
            tool.Add<StaysUpright>();
            tool.Transform.LocalAngle = angle;
            tool.AddPicture($"{Folder}/{picture}", MatOrder);
        }

        void AddWall(Vector2 place, Vector2 size) => bench.AddItem(place.X, place.Y).Add<BoxCollider2D>(box => box.Size = size);
    }
}
