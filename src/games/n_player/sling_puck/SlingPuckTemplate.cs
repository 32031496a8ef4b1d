using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>A bedroom at night: a bed at each end, and a folding screen with a gap across the middle.</summary>
internal static partial class SlingPuckTemplate
{
    private const string Folder = "sling_puck";
    private const string ClockLayer = "Clocks";
    private const string GapLayer = "Gap";
    private const string BeadLayer = "Beads";
    private const string LimitLayer = "Limits";

    /// <summary>The keys' glove does not run after faster clocks.</summary>
    private const float Catchable = 2;

    private const int ClocksPerSide = 6;

    private const int ThingsOrder = -14;
    private const int BandOrder = 4;
    private const int ClockOrder = 10;
    private const int HintOrder = 15;
    private const int WallOrder = 20;
    private const int SignOrder = 30;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "48_SLINGPUCK",
        prefabName = "SlingPuck",
        nome = new StringaTradotta("Let Me Sleep"),
        descrizione = new StringaTradotta("Sling every alarm clock to the other side, and sleep."),
        instructions = new StringaTradotta("Pull a clock back into your band and let go. Get them all through the gap to win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("SlingPuck")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night);
        camera.LiesDown = true;
        root.AddFloor($"{Folder}/floor");
        new SceneObject("Things", root).AddPicture($"{Folder}/things", ThingsOrder);
        SeparateLayers();
        root.Add<SlingPuckController>(game =>
        {
            game.scoreToWin = 2 * ClocksPerSide;

            // Whoever is behind gets an easier rival: the tables of the computer say how much.
            game.difficultyInvervalEasy = game.difficultyInvervalMedium = game.difficultyInvervalHard = new Vector2(0, 1);
            game.elasticPullRange = new Vector2(0, Room.LongestPull);
            game.elasticForceRange = new Vector2(2.5f, 12);
            game.victorySFX = Voices.Snore(Head.Big);
            game.barrier = AddWalls(root);
            game.redSling = AddSling(root, Player.RED);
            game.blueSling = AddSling(root, Player.BLUE);
            game.redArenaLimits = AddLimits(root, -1);
            game.blueArenaLimits = AddLimits(root, 1);
            game.RedSleeper = AddBed(root, Player.RED);
            game.BlueSleeper = AddBed(root, Player.BLUE);
            game.redVictoryParticle = AddVictory(root, -1);
            game.blueVictoryParticle = AddVictory(root, 1);
            for (var i = 0; i < ClocksPerSide; i++)
            {
                // In two rows.
                var place = new Vector2(0.62f * (i - (ClocksPerSide - 1) / 2f), i % 2 == 0 ? 2.1f : 1.3f);
                var tone = 0.8f + 0.15f * (i % 4);
                AddClock(root, game.barrier, Player.BLUE, place, tone);
                AddClock(root, game.barrier, Player.RED, -place, tone);
            }

            game.gameCPU = AddComputer(root);
            game.gameInput = root.Add<SlingPuckInput>(input =>
            {
                input.gameCamera = camera;
                input.layerMask = Layers.Mask(ClockLayer);
            });
            AddKeys(root, game, game.redSling);
            AddKeys(root, game, game.blueSling);
        });
    }

    /// <summary>Beads meet only clocks, and what marks the limits meets nothing.</summary>
    private static void SeparateLayers()
    {
        foreach (var other in new[] { Layers.Default, Layers.Get(BeadLayer), Layers.Get(GapLayer), Layers.Get(LimitLayer) })
        {
            Physics2D.IgnoreLayers(Layers.Get(BeadLayer), other);
        }

        Physics2D.IgnoreLayers(Layers.Get(LimitLayer), Layers.Get(ClockLayer));
    }

    private static SlingPuckBot AddComputer(SceneObject root) => root.Add<SlingPuckBot>(computer =>
    {
        computer.moveToSlingDurationRange3 = new()
        {
            [Difficulty.Easy] = new Vector3(1),
            [Difficulty.Medium] = new Vector3(0.61f, 0.58f, 0.55f),
            [Difficulty.Hard] = new Vector3(0.63f, 0.56f, 0.515f),
            [Difficulty.ExtraHard] = new Vector3(0.6f, 0.54f, 0.5f),
        };
        computer.nextShotDelayRange3 = new()
        {
            [Difficulty.Easy] = new Vector3(0.95f),
            [Difficulty.Medium] = new Vector3(0.57f, 0.54f, 0.5f),
            [Difficulty.Hard] = new Vector3(0.63f, 0.53f, 0.45f),
            [Difficulty.ExtraHard] = new Vector3(0.58f, 0.49f, 0.43f),
        };
        computer.targetSpreadMultiplierRange3 = new()
        {
            [Difficulty.Easy] = new Vector3(0.5f),
            [Difficulty.Medium] = new Vector3(0.42f, 0.32f, 0.26f),
            [Difficulty.Hard] = new Vector3(0.34f, 0.26f, 0.22f),
            [Difficulty.ExtraHard] = new Vector3(0.3f, 0.24f, 0.2f),
        };
        computer.startPlayingDelay = new()
        {
            [Difficulty.Easy] = 1.5f,
            [Difficulty.Medium] = 1,
            [Difficulty.Hard] = 0.6f,
            [Difficulty.ExtraHard] = 0.5f,
        };
        computer.minPieceSpeedToSelect = new()
        {
            [Difficulty.Easy] = 0.2f,
            [Difficulty.Medium] = 0.3f,
            [Difficulty.Hard] = 0.6f,
            [Difficulty.ExtraHard] = 1,
        };
        computer.slingThrowPositionY = Room.HalfLength - Room.ClockRadius;
        computer.minPieceSpeedToMoveOut = 0.5f;
        computer.movePieceOutSpeed = new Vector2(2.5f, 0.8f);
    });

    private static void AddKeys(SceneObject root, SlingPuckController game, SlingPuckElastic sling) => root.Add<SlingKeys>(keys =>
    {
        var player = sling.Player;
        var forward = player.Side.Forward;
        var hint = AddHint(sling);
        keys.Side = player.Side;
        keys.Target = sling.Owner;
        keys.IsExplained = () => hint.Owner.Exists() && hint.IsSeen;
        keys.Choices = () => game.gamePieces.Where(piece => piece.currentBoardSide == player && piece.PieceSpeed < Catchable).Select(piece => piece.Owner);
        keys.Back = Screen.Height / 2 - forward * (Room.HalfLength - Room.ClockRadius) * root.PixelsPerUnit();
    });
}
