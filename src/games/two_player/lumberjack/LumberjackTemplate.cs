namespace Corvane.Lumira.LumberjackChop;

/// <summary>Two clearings, one above the other, each with a tree and a beaver.</summary>
internal static class LumberjackTemplate
{
    internal const string Folder = "lumberjack";

    /// <summary>Below the ground's surface.</summary>
    internal const float PawDepth = 0.45f;

    internal const int PawOrder = 11;

    // Blue's clearing hides the top of red's tree.
    private const int RedTreeOrder = -16;
    private const int ClearingOrder = -12;
    private const int BlueTreeOrder = -8;
    private const int GroundOrder = 10;

    private const float RedGround = -3.7f;
    private const float BlueGround = 0.95f;
    private const float StumpHeight = 0.25f;
    private const float PieceHeight = 0.9375f;

    /// <summary>From the middle of a tree to the beaver beside it.</summary>
    private const float BeaverPlace = 1.3f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "8_LUMBERJACK",
        prefabName = "Lumberjack",
        nome = new StringaTradotta("Lumberjack_Nome", ("en", "Beaver Chop")),
        descrizione = new StringaTradotta("Lumberjack_Descrizione", ("en", "Two beavers, two trees, and a branch with your name on it.")),
        instructions = new StringaTradotta("Lumberjack_Istruzioni", ("en", "Bite from the left or from the right, as fast as you can. Never stand where a branch comes down. The first to take 150 bites wins.")),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        instructionPicture = Sprite.Load($"{Folder}/play"),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Lumberjack")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Mint);
        root.AddFloor($"{Folder}/floor");
        root.AddPicture($"{Folder}/clearing", ClearingOrder, new Vector2(0.5f, -30 / 800f));
        AddGround(root, "ground", RedGround);
        AddGround(root, "ledge", BlueGround);

        var game = root.Add<LumberjackController>(game =>
        {
            game.punteggioPerVincere = 150;
            game.intervalloDifficoltaEasy = new Vector2(0.05f, 0.3f);
            game.intervalloDifficoltaMedium = new Vector2(0.56f, 0.92f);
            game.intervalloDifficoltaHard = new Vector2(0.68f, 0.985f);
            game.differenzaDiPunteggioPerEstremiDifficolta = 12;
            game.stunDuration = 0.9f;
            game.minMaxDelay = new Vector2(0.1f, 0.5f);
            game.minMaxSuccessRate = new Vector2(0.88f, 0.99f);
            game.hitSound = Things.ThudNow().Pitched(1.3f).And(Things.Knock(), volume: 0.8f);
            game.failSound = Things.Pan().And(Things.Pan(), after: 0.28f).And(Things.Pan(), after: 0.53f);
            game.birdSound = Animals.Bird();

            game.redPlayerLeft = Beavers.Add(root, Side.Red, -BeaverPlace, RedGround);
            game.redPlayerRight = Beavers.Add(root, Side.Red, BeaverPlace, RedGround);
            game.bluePlayerLeft = Beavers.Add(root, Side.Blue, -BeaverPlace, BlueGround);
            game.bluePlayerRight = Beavers.Add(root, Side.Blue, BeaverPlace, BlueGround);
            game.redPlayerRight.Owner.Active = game.bluePlayerRight.Owner.Active = false;
            game.redTree = AddTree(root, RedGround, RedTreeOrder, game.redPlayerLeft, game.redPlayerRight);
            game.blueTree = AddTree(root, BlueGround, BlueTreeOrder, game.bluePlayerLeft, game.bluePlayerRight);
            game.redProgress = AddProgress(root, RedGround, Palette.Red);
            game.blueProgress = AddProgress(root, BlueGround, Palette.Blue);
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            root.AddHalf(side).eventiTocco.onPress += touch => game.Press(side, touch.posizionePixel);
            var (left, right) = side == Side.Red ? (game.redPlayerLeft, game.redPlayerRight) : (game.bluePlayerLeft, game.bluePlayerRight);
            AddKey(root, side, HandKey.Left, left);
            AddKey(root, side, HandKey.Right, right);
        }
    }

    /// <summary>Between the paws: how far a side has come. The countdown shows the keys there.</summary>
    private static Gauge AddProgress(SceneObject root, float ground, ColorRamp colors)
    {
        var bar = root.AddItem(0, ground - PawDepth).AddBar(1.3f, colors, PawOrder);
        bar.Value = 0;
        bar.Owner.Active = false;
        return bar;
    }

    private static void AddKey(SceneObject root, Side side, HandKey key, Lumberjack beaver) => root.Add<TapKey>(hand =>
    {
        hand.Side = side;
        hand.Key = key;
        hand.Target = beaver.Owner;
    });

    /// <summary>Its pictures begin six pixels above the ground's height.</summary>
    private static void AddGround(SceneObject root, string picture, float y)
    {
        var ground = root.AddItem(0, y);
        var height = ground.LoadPicture($"{Folder}/{picture}").Size.Y * ground.PixelsPerUnit();
        ground.AddPicture($"{Folder}/{picture}", GroundOrder, new Vector2(0.5f, 1 - 12 / height));
    }

    private static Tree AddTree(SceneObject root, float ground, int order, params Lumberjack[] beavers)
    {
        root.AddItem(0, ground).AddPicture($"{Folder}/stump", order, new Vector2(0.5f, 24 / 64f));
        var tree = root.AddItem(0, ground + StumpHeight);
        return tree.Add<Tree>(column =>
        {
            column.parent = new SceneObject("Pieces", tree).Transform;
            column.trunkPiecePrefab = new Template("Piece", piece => BuildPiece(piece, order));
            column.trunkVerticalSize = PieceHeight;
            column.fallDuration = 0.1f;
            column.watchers = [.. beavers.Select(beaver => beaver.figure.Eyes)];
        });
    }

    private static void BuildPiece(SceneObject item, int order) => item.Add<TrunkPiece>(piece =>
    {
        piece.middlePart = AddTrunk(item, order);
        piece.leftBranch = AddBranch(item, order, -1);
        piece.rightBranch = AddBranch(item, order, 1);
        piece.timeToFadeOut = 1;
        piece.gravity = 12;
        piece.force = new Vector2(9, 6);
        piece.rotation = new Vector2(200, 420);
    });

    private static SceneObject AddTrunk(SceneObject piece, int order)
    {
        var trunk = piece.AddItem(0, PieceHeight / 2);
        trunk.AddPicture($"{Folder}/trunk", order + 1);
        trunk.Add<SpriteGroup>();
        return trunk;
    }

    private static SceneObject AddBranch(SceneObject piece, int order, int way)
    {
        var trunk = AddTrunk(piece, order);
        var branch = trunk.AddItem(0.5f * way, 0.2f);
        branch.AddPicture($"{Folder}/branch", order + 2, new Vector2(14 / 182f, 66 / 136f)).FlipX = way < 0;
        branch.AddItem(0.7f * way, 0.5f).AddPicture($"{Folder}/sparrow", order + 3, new Vector2(0.5f, 12 / 64f));
        return trunk;
    }
}
