using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Mancala;

/// <summary>A mossy log with two columns of pits and a store at each end.</summary>
internal static class MancalaTemplate
{
    private const string Folder = "mancala";
    private const int PitsOfSide = 6;

    private const float ColumnX = 1.24f;
    private const float PitDistance = 0.88f;
    private const float StorePlace = 3.03f;
    private const float LabelX = 0.3f;

    private const int LogOrder = -5;
    private const int PitOrder = 0;
    private const int LabelOrder = 3;
    private const int AcornOrder = 10;
    private const int SquirrelOrder = 30;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "11_MANCALA",
        prefabName = "Mancala",
        nome = new StringaTradotta("Mancala_Nome", ("en", "Mancala")),
        descrizione = new StringaTradotta("Mancala_Descrizione", ("en", "Two forgetful squirrels bury acorns everywhere, even next door.")),
        instructions = new StringaTradotta("Mancala_Istruzioni", ("en", "Take the acorns of one of your pits; they fall one by one into the next holes. If the last one lands in your store, go on. If it lands in an empty pit of yours, you rob the pit across. More acorns win.")),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        instructionPicture = Sprite.Load($"{Folder}/play"),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
        supportsOnlineMode = true,
    };

    [Template("Mancala")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint);
        camera.LiesDown = true;
        root.AddFloor($"{Folder}/floor");
        root.AddItem(0, 0).AddPicture($"{Folder}/log", LogOrder);
        var game = root.Add<MancalaController>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.gameCamera = camera;
            game.delayBetweenBalls = 0.12f;
            game.maxDepth = 6;
            game.timeToPlay = 0.8f;
            game.easyCurve = Curve.Through((0, 0.05f), (0.6f, 0.75f), (1, 1));
            game.mediumCurve = Curve.Through((0, 0.2f), (0.4f, 0.9f), (1, 1));
            game.hardCurve = Curve.Through((0, 0.3f), (0.3f, 1), (1, 1));
            game.holes = [.. Enumerable.Range(0, Board.Holes).Select(index => AddHole(root, index))];
            game.Acorn = new Template("Acorn", acorn => acorn.AddPicture($"{Folder}/acorn", AcornOrder));
            game.Squirrels = [AddSquirrel(root, Side.Red, 1.7f, -4.68f), AddSquirrel(root, Side.Blue, -2.1f, 4.02f)];
            game.clickOnHoleSound = Elements.Rustle();
            game.lastBallDropOnMancalaSound = Signals.Combo();
            game.captureSound = Elements.Whoosh();
            game.BreathTime = 1.2f;
        });

        foreach (var hole in game.holes.Where(hole => !Board.IsStore(hole.index)))
        {
            hole.Owner.Add<BoxCollider2D>(box => box.Size = new Vector2(2 * ColumnX, PitDistance));
            hole.Owner.Add<Touchable>().eventiTocco.onRelease += touch =>
            {
                if (touch.isOnGameObject) game.SelectHole(hole);
            };
        }

        root.AddHopKeys(() => game.Choices.Select(hole => hole.Owner));
    }

    /// <summary>Red's pits go down on the right to red's store, blue's go up on the left.</summary>
    private static Vector2 PlaceOf(int index)
    {
        if (Board.IsStore(index)) return new Vector2(0, index == Board.RedStore ? -StorePlace : StorePlace);
        var isRed = index < Board.RedStore;
        var row = isRed ? index : index - Board.RedStore - 1;
        var y = ((PitsOfSide - 1) / 2f - row) * PitDistance;
        return isRed ? new Vector2(ColumnX, y) : new Vector2(-ColumnX, -y);
    }

    private static Hole AddHole(SceneObject root, int index)
    {
        var place = PlaceOf(index);
        var isStore = Board.IsStore(index);
        var item = root.AddItem(place.X, place.Y);
        var border = new SceneObject("Border", item);
        var color = index <= Board.RedStore ? "red" : "blue";
        return item.Add<Hole>(hole =>
        {
            hole.index = index;
            hole.Size = isStore ? new Vector2(1.3f, 0.16f) : new Vector2(0.42f, 0.2f);
            hole.border = border.AddPicture($"{Folder}/{(isStore ? "store" : "pit")}-{color}", PitOrder);
            hole.DropSound = isStore ? Things.Knock() : Things.Clack();
            if (!isStore) hole.countText = AddCount(item, MathF.Sign(place.X) * (LabelX - ColumnX), index < Board.RedStore ? Palette.Red : Palette.Blue);
        });
    }

    private static TextRenderer AddCount(SceneObject hole, float x, ColorRamp colors) => hole.AddItem(x, 0).Add<TextRenderer>(text =>
    {
        text.Size = 0.36f;
        text.Color = colors.Lip;
        text.SortingOrder = LabelOrder;
    });

    private static Squirrel AddSquirrel(SceneObject root, Side side, float x, float y)
    {
        var item = root.AddItem(x, y);
        item.Transform.LocalScale = new Vector3(0.78f);
        return item.Add<Squirrel>(squirrel =>
        {
            squirrel.Figure = item.AddFigure($"{Folder}/squirrel", SquirrelOrder, side, face: new Vector2(-0.19f, 0.62f), faceSize: 0.72f, feet: 44 / 190f);
            squirrel.Figure.Eyes.Head = Head.Small;
            squirrel.LandingSound = Things.ThudNow().Pitched(1.4f);
            squirrel.Cheeks = [AddCheek(squirrel.Figure, -0.52f), AddCheek(squirrel.Figure, 0.14f)];
        });
    }

    private static SceneObject AddCheek(Figure squirrel, float x)
    {
        var cheek = squirrel.Owner.AddItem(x, 0.28f);
        cheek.Transform.LocalScale = new Vector3(0.55f);
        cheek.AddPicture($"{Folder}/cheek", 3);
        return cheek;
    }
}
