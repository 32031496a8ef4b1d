namespace Corvane.Lumira.Shuriken;

/// <summary>A raked garden between two pandas and their bamboo.</summary>
internal static partial class ShurikenTemplate
{
    private const string Folder = "shuriken";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 22;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 81;

    private const int BeamOrder = -15;
    private const int HillOrder = -11;
    private const int FenceOrder = -8;
    private const int BluePandaOrder = 0;
    private const int CaneOrder = 10;
    private const int RedPandaOrder = 20;
    private const int StarOrder = 40;
    private const int EffectOrder = 60;

    private const float StarRadius = 0.75f;
    private const float RowDistance = 6.8f;

    /// <summary>From the middle to the beams beside the sand.</summary>
    private const float BeamDistance = 5.6f;

    private const float HalfBeam = 0.26f;

    /// <summary>From the middle to the beam at the far end of an upright window.</summary>
    private const float FenceDistance = 11.2f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "101_SHURIKEN",
        prefabName = "Shuriken",
        nome = new StringaTradotta("Star Flick"),
        descrizione = new StringaTradotta("The bamboo you cut is the other panda’s supper."),
        instructions = new StringaTradotta("Flick the star at the other panda’s bamboo. Drag sideways to bend its flight, tap to catch it. Cut all their canes to win."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("Shuriken")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Between(new Vector2(-5.9f, -11.2f), new Vector2(5.75f, 11.2f)));
        var garden = new SceneObject("Garden", root).WithPictures(PixelsPerUnit);
        AddScenery(garden);
        root.Add<ControllerShuriken>(game =>
        {
            game.intervalloDifficoltaMedium = new Vector2(0.72f, 0.86f);
            game.intervalloDifficoltaHard = new Vector2(0.82f, 0.97f);
            game.telecamera = camera;
            game.Overview = 1.3f;
            game.shuriken = AddStar(garden, game);
            (game.cannaCentraleRossa, game.listaCanneRosse) = AddRow(garden, game, Side.Red);
            (game.cannaCentraleBlu, game.listaCanneBlu) = AddRow(garden, game, Side.Blue);
            var hand = AddHand(garden, game.shuriken, Side.Red);
            game.controlliGiocatoreCPU = AddHand(garden, game.shuriken, Side.Blue);
            game.shuriken.Keys = [hand.Get<BendKeys>()!, game.controlliGiocatoreCPU.Get<BendKeys>()!];
            game.scriptCPU = AddComputer(garden, game);
        });
    }

    /// <summary>Hills at the far side, which is the upper one in every window.</summary>
    private static void AddScenery(SceneObject garden)
    {
        garden.AddFloor($"{Folder}/garden").Transform.LocalAngle = 90;
        var hills = garden.AddItem(0, 0);
        hills.Add<StaysUpright>();
        hills.AddPicture($"{Folder}/hills", HillOrder, pivot: new Vector2(0.5f, 0.03f));
        foreach (var end in new[] { -1, 1 })
        {
            garden.AddItem(end * BeamDistance, 0).AddThickPicture($"{Folder}/beam", BeamOrder, thickness: 0.2f);
            garden.AddItem(end * (BeamDistance - HalfBeam + 3), 0).Add<BoxCollider2D>(box =>
            {
                box.Size = new Vector2(6, 60);
                box.Material = new Material2D(friction: 0, bounce: 0.9f);
            });
        }

        var fence = garden.AddItem(0, FenceDistance);
        fence.Transform.LocalAngle = 90;
        fence.AddThickPicture($"{Folder}/beam", FenceOrder, thickness: 0.2f);
        garden.LayOut(isWide =>
        {
            fence.Active = !isWide;
            hills.Transform.Position2D = isWide ? new Vector2(-BeamDistance - HalfBeam, 0) : new Vector2(0, FenceDistance + HalfBeam);
        });
    }
}
