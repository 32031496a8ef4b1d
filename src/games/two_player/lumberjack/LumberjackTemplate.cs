namespace Corvane.Lumira.LumberjackChop;

/// <summary>A forest with a tree and a beaver for each side.</summary>
internal static class LumberjackTemplate
{
    internal const string Folder = "lumberjack";

    /// <summary>Below the ground's surface.</summary>
    internal const float PawDepth = 0.45f;

    internal const int PawOrder = 11;

    private const int TreeOrder = -10;
    private const int GroundOrder = 10;
    private const int CanopyOrder = 12;

    /// <summary>From the upper edge of a view to the lower one.</summary>
    private const float Height = 5;

    private const float Ground = -1.55f;

    /// <summary>Height of the leaves that hide the top of the trees.</summary>
    private const float CanopyHeight = 2.4f;

    private const float StumpHeight = 0.25f;
    private const float PieceHeight = 0.9375f;

    /// <summary>From the middle of a tree to the beaver beside it.</summary>
    private const float BeaverPlace = 1.3f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "15_LUMBERJACK",
        prefabName = "Lumberjack",
        nome = new StringaTradotta("Beaver Chop"),
        descrizione = new StringaTradotta("Two beavers, two trees, and a branch with your name on it."),
        instructions = new StringaTradotta("Tap left or right of the trunk to bite there, never under a falling branch. 150 bites win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Lumberjack")]
    private static void Build(SceneObject root)
    {
        var places = root.AddTwoPlaces(Palette.Floors.Mint, Palette.Leaf.Lip, Height);
        places.Scenery.AddFloor($"{Folder}/floor");
        places.Scenery.AddItem(0, CanopyHeight).AddPicture($"{Folder}/canopy", CanopyOrder, new Vector2(0.5f, 0));

        // The picture begins six pixels above the ground's height.
        places.Scenery.AddItem(0, Ground).AddPicture($"{Folder}/ground", GroundOrder, new Vector2(0.5f, 1 - 12 / 366f));

        var game = root.Add<LumberjackController>(game =>
        {
            game.punteggioPerVincere = 150;
            game.intervalloDifficoltaEasy = new Vector2(0, 0.5f);
            game.intervalloDifficoltaMedium = new Vector2(0.7f, 0.95f);
            game.intervalloDifficoltaHard = new Vector2(0.79f, 0.99f);
            game.differenzaDiPunteggioPerEstremiDifficolta = 12;
            game.stunDuration = 0.9f;
            game.minMaxDelay = new Vector2(0.1f, 0.7f);
            game.minMaxSuccessRate = new Vector2(0.83f, 0.99f);
            game.hitSound = Things.ThudNow().Pitched(1.3f).And(Things.Knock(), volume: 0.8f);
            game.failSound = Things.Pan().And(Things.Pan(), after: 0.28f).And(Things.Pan(), after: 0.53f);
            game.birdSound = Animals.Bird();

            game.places = places;
            game.redPlayerLeft = Beavers.Add(places.Red, Side.Red, -BeaverPlace, Ground);
            game.redPlayerRight = Beavers.Add(places.Red, Side.Red, BeaverPlace, Ground);
            game.bluePlayerLeft = Beavers.Add(places.Blue, Side.Blue, -BeaverPlace, Ground);
            game.bluePlayerRight = Beavers.Add(places.Blue, Side.Blue, BeaverPlace, Ground);
            game.redPlayerRight.Owner.Active = game.bluePlayerRight.Owner.Active = false;
            game.redTree = AddTree(places.Red, game.redPlayerLeft, game.redPlayerRight);
            game.blueTree = AddTree(places.Blue, game.bluePlayerLeft, game.bluePlayerRight);
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            var place = places[side];
            place.AddHalf(side).eventiTocco.onPress += touch => game.Press(side, left: touch.posizioneWorld.X < place.Transform.Position.X);
            var (left, right) = side == Side.Red ? (game.redPlayerLeft, game.redPlayerRight) : (game.bluePlayerLeft, game.bluePlayerRight);
            AddKey(root, side, HandKey.Left, left);
            AddKey(root, side, HandKey.Right, right);
        }
    }

    private static void AddKey(SceneObject root, Side side, HandKey key, Lumberjack beaver) => root.Add<TapKey>(hand =>
    {
        hand.Side = side;
        hand.Key = key;
        hand.Target = beaver.Owner;
    });

    private static Tree AddTree(SceneObject place, params Lumberjack[] beavers)
    {
        place.AddItem(0, Ground).AddPicture($"{Folder}/stump", TreeOrder, new Vector2(0.5f, 24 / 64f));
        var tree = place.AddItem(0, Ground + StumpHeight);
        tree.Add<SortingGroup>(group => group.SortingOrder = TreeOrder);
        return tree.Add<Tree>(column =>
        {
            column.parent = new SceneObject("Pieces", tree).Transform;
            column.trunkPiecePrefab = new Template("Piece", BuildPiece);
            column.trunkVerticalSize = PieceHeight;
            column.fallDuration = 0.1f;
            column.watchers = [.. beavers.Select(beaver => beaver.figure.Eyes)];
        });
    }

    private static void BuildPiece(SceneObject item) => item.Add<TrunkPiece>(piece =>
    {
        piece.middlePart = AddTrunk(item);
        piece.leftBranch = AddBranch(item, -1);
        piece.rightBranch = AddBranch(item, 1);
        piece.timeToFadeOut = 1;
        piece.gravity = 12;
        piece.force = new Vector2(9, 6);
        piece.rotation = new Vector2(200, 420);
    });

    private static SceneObject AddTrunk(SceneObject piece)
    {
        var trunk = piece.AddItem(0, PieceHeight / 2);
        trunk.AddPicture($"{Folder}/trunk", 1);
        trunk.Add<SpriteGroup>();
        return trunk;
    }

    private static SceneObject AddBranch(SceneObject piece, int way)
    {
        var trunk = AddTrunk(piece);
        var branch = trunk.AddItem(0.5f * way, 0.2f);
        branch.AddPicture($"{Folder}/branch", 2, new Vector2(14 / 182f, 66 / 136f)).FlipX = way < 0;
        branch.AddItem(0.7f * way, 0.5f).AddPicture($"{Folder}/sparrow", 3, new Vector2(0.5f, 12 / 64f));
        return trunk;
    }
}
