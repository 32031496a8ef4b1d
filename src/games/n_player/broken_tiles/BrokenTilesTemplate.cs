namespace Corvane.NPlayers.BrokenTiles;

/// <summary>A jug of lemonade with ice cubes, on a tray.</summary>
internal static partial class BrokenTilesTemplate
{
    private const string Folder = "broken_tiles";

    /// <summary>Units of the world from one end of the playfield to the other. A cube is one wide.</summary>
    private const float Height = 11;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 155;

    private const int JugOrder = -15;
    private const int LemonadeOrder = -14;
    private const int CubeOrder = -5;
    private const int CrumbOrder = 0;
    private const int FruitOrder = 10;
    private const int SplashOrder = 30;

    private static readonly Vector2Int Grid = new(5, 7);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "102_BROKENTILES",
        prefabName = "BrokenTiles",
        nome = new StringaTradotta("Thin Ice"),
        descrizione = new StringaTradotta("Whoever falls in may at least drink it."),
        instructions = new StringaTradotta("Ice cubes crack under your feet, so keep moving. Shove your rival in. Whoever falls into the lemonade loses the round. Four rounds win."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("BrokenTiles")]
    internal static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Peach, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(new Vector2(0.09f, 0.1f), new Vector2(6.9f, 11.8f)));
        var tray = new SceneObject("Tray", root).WithPictures(PixelsPerUnit);
        tray.AddFloor($"{Folder}/tray");
        tray.AddItem(0, 0).AddThickPicture($"{Folder}/jug", JugOrder, thickness: 0.1f);
        var lemonade = tray.AddItem(0, 0);
        lemonade.AddPicture($"{Folder}/lemonade", LemonadeOrder);
        tray.AddItem(0, 0).AddPicture($"{Folder}/lemon", LemonadeOrder + 1);
        root.Add<BrokenTilesController>(game =>
        {
            game.scoreToWin = 4;
            game.endGameDelay = 3;
            game.endRoundDelay = 1.8f;
            game.gridSize = Grid;
            game.gridParent = new SceneObject("Ice", tray);
            game.tilePrefab = new Template("Cube", AddCube);
            game.radiusGroundValue = 0.1f;
            game.redPlayer = AddFruit(tray, game, Side.Red, home: Vector2Int.One);
            game.bluePlayer = AddFruit(tray, game, Side.Blue, home: new Vector2Int(1, Grid.Y - 2));
            game.redPlayer.Look.Rival = game.bluePlayer.Transform;
            game.bluePlayer.Look.Rival = game.redPlayer.Transform;
            game.redPlayer.Look.Lemonade = game.bluePlayer.Look.Lemonade = lemonade;
        });
    }

    private static void AddCube(SceneObject cube)
    {
        var look = new SceneObject("Look", cube);
        look.Add<StaysUpright>();
        cube.Add<BrokenTilesTile>(tile =>
        {
            tile.tileStates = [AddState("cube-1"), AddState("cube-2"), AddState("cube-3"), look.AddItem(0, 0)];
            foreach (var state in tile.tileStates[1..]) state.Active = false;
            tile.tileStates[^1].AddPicture($"{Folder}/fizz", CubeOrder);

            // Two who only stand there don't fall in the same frame.
            tile.breakDuration = Randomness.Range(0.54f, 0.66f);
            tile.shaker = look.Add<Shaker>(shaker =>
            {
                shaker.Enabled = false;
                shaker.intensitaCostante = 0.05f;
            });
            tile.onStepParticle = AddCrumbs(cube);
            tile.onTileStepSound = [JugSounds.Tick(), JugSounds.Creak(), JugSounds.Groan()];
            tile.onTileBreakSound = JugSounds.Break();
        });

        SceneObject AddState(string picture)
        {
            var state = look.AddItem(0, 0);
            state.AddPicture($"{Folder}/{picture}", CubeOrder);
            state.AddPicture($"{Folder}/cube-lip", CubeOrder - 1);
            return state;
        }
    }

    private static Particles AddCrumbs(SceneObject cube)
    {
        var crumbs = cube.AddBurst(ParticleShape.Confetti, 5, CrumbOrder, Color.White, Palette.Floors.Ice.Pattern);
        crumbs.Size = (0.08f, 0.16f);
        crumbs.Speed = (1, 3);
        crumbs.Area = new Vector2(0.6f);
        return crumbs;
    }
}
