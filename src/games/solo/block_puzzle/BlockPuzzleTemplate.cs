namespace Corvane.Lumira.BlockPuzzle;

internal static class BlockPuzzleTemplate
{
    /// <summary>The pictures' own pixels a unit: the camera's ten units are the playfield's 1280 pixels.</summary>
    public const float PixelsPerUnit = 128;

    /// <summary>Blocks are drawn larger than they appear: they are as wide as their object is scaled.</summary>
    private const float PixelsPerBlock = 80;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "62_BLOCKPUZZLE",
        prefabName = "BlockPuzzle",
        nome = new StringaTradotta("Block Puzzle"),
        descrizione = new StringaTradotta("Everything fits. Until it doesn’t."),
        instructions = new StringaTradotta("Drag the pieces onto the board: a full row, column or box bursts. It is over when no piece fits any more."),
        difficultyNote = new StringaTradotta("Easy refills the tray at once. Hard adds stones."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
        isSingle = true,
    };

    [Template("BlockPuzzle")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint);
        root.AddFloor("block_puzzle/floor");
        var game = root.Add<BlockPuzzleController>(game =>
        {
            game.myCamera = camera;
            BuildBoard(root, game);
            BuildTray(root, game);
            game.delayBeforeAnimation = 0.16f;
            game.delayBetweenPops = 0.045f;
            game.solveParticle = new SceneObject("Splinters", root).Add<Particles>(ConfigureSplinters);
            game.pickPieceSound = Elements.Drop();
            game.dropPieceSound = Things.Knock();
            game.returnPieceSound = Elements.Swish();
            game.popSound = Elements.Cork();
            BlockPuzzleInterface.Build(root, game);
        });
        root.Add<PointerKeys>(hand =>
        {
            hand.ShownWay = Vector2.UnitY;
            hand.Side = Side.Red;
            hand.Target = game.anchors[1].Owner;
        });
    }

    private static void BuildBoard(SceneObject root, BlockPuzzleController game)
    {
        var board = new SceneObject("Board", root);
        board.Transform.Position = new Vector3(0, 110 / PixelsPerUnit, 0);
        game.gridParent = board.Transform;
        game.maxScale = 0.53f;
        game.margin = 36 / PixelsPerUnit;
        game.gridDistance = 6 / PixelsPerUnit;
        game.color1 = Palette.Floors.Shell.Base;
        game.color2 = Color.Hex("#E9DAF7");
        game.grids = BlockPuzzleData.Grids;
        game.tile = new Template("Slot", BuildSlot);

        var frame = new SceneObject("Frame", root);
        frame.AddPicture("block_puzzle/frame", order: 0);
        game.frame = frame.Transform;
        game.frameOpening = 648 / PixelsPerUnit;
        game.frameBottom = new SceneObject("Lower edge", frame).Transform;
        game.frameBottom.LocalPosition = new Vector3(0, -354 / PixelsPerUnit, 0);
    }

    private static void BuildSlot(SceneObject item) => item.Add<Slot>(slot =>
    {
        slot.spriteRenderer = AddBlock(item, "cell", order: 1);
        slot.block = AddBlock(new SceneObject("Block", item), "block", order: 2);
        slot.highlightColor = Color.Hex("#B49BFB");
        slot.occupiedPicture = Block("block");
        slot.scoreHighlightPicture = Block("block-full");
        slot.blockedPicture = Block("stone");
        slot.blockedScaleMultiplier = 0.94f;
    });

    private static void BuildTray(SceneObject root, BlockPuzzleController game)
    {
        game.anchors = [.. Enumerable.Range(0, 3).Select(_ => root.AddPoint(0, 0))];
        game.tray = game.anchors[1].Owner.AddPicture("block_puzzle/tray", order: -10);
        game.pieces = BlockPuzzleData.Pieces;
        game.difficulty = new Vector2(0.1f, 0.78f);
        game.piecePrefab = new Template("Piece", BuildPiece);
        game.spawnDuration = 0.3f;
    }

    private static void BuildPiece(SceneObject item) => item.Add<Piece>(piece =>
    {
        piece.sorting = item.Add<SortingGroup>(group => group.SortingOrder = 20);
        piece.touchRadius = 110 / PixelsPerUnit;
        piece.touchOffset = 0.55f;
        piece.scaleReduction = 0.83f;
        piece.increaseDuration = 0.12f;
        piece.tilePrefab = new Template("Tile", BuildTile);
        piece.eyes = item.AddFace(size: 0.76f, order: 4);
    });

    private static void BuildTile(SceneObject item) => item.Add<PieceTile>(tile =>
    {
        tile.spriteRenderer = AddBlock(item, "block", order: 1);
        tile.originalPicture = Block("block");
        tile.highlightPicture = Block("block-full");
        tile.unavailablePicture = Block("block-dim");
        tile.shadow = AddBlock(new SceneObject("Shadow", item), "cell", order: 0);
        tile.offsetSmall = new Vector2(0.06f, -0.14f);
        tile.colorSmall = Palette.Ink.WithAlpha(0.22f);
        tile.offsetBig = new Vector2(0.12f, -0.3f);
        tile.colorBig = Palette.Ink.WithAlpha(0.18f);
    });

    private static void ConfigureSplinters(Particles splinters)
    {
        splinters.PlaysOnEnable = false;
        splinters.Rate = 0;
        splinters.Burst = 4;
        splinters.SortingOrder = 15;
        splinters.Shape = ParticleShape.RoundedSquare;
        splinters.Colors = [Palette.Sun.Light, Palette.Sun.Base, Palette.Sun.Glint, Palette.Tangerine.Light];
        splinters.Size = (0.08f, 0.2f);
        splinters.Lifetime = (0.4f, 0.7f);
        splinters.Speed = (1.5f, 4.5f);
        splinters.Drag = 3;
        splinters.Spin = (90, 360);
        splinters.Gravity = new Vector2(0, -8);
    }

    private static Sprite Block(string name) => Sprite.Load($"block_puzzle/{name}", PixelsPerBlock);

    private static SpriteRenderer AddBlock(SceneObject item, string name, int order) => item.AddSprite(Block(name), order);
}
