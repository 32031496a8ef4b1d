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
    private const float ArrowSize = 0.09f;

    private const int LogOrder = -5;
    private const float LipHeight = 0.125f;
    private const float MossDepth = 0.06f;
    private const float PitDepth = 0.03f;

    private const float SquirrelPlace = 4.35f;
    private const float FacePlace = 0.19f;
    private const float CheekDistance = 0.33f;

    private const int PitOrder = 0;
    private const int LabelOrder = 3;
    private const int AcornOrder = 10;
    private const int SquirrelOrder = 30;

    /// <summary>Less than is seen: in a heap they lie on each other.</summary>
    private const float AcornRadius = 0.08f;

    private static readonly Material2D Smooth = new(friction: 0);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "41_MANCALA",
        prefabName = "Mancala",
        nome = new StringaTradotta("Mancala"),
        descrizione = new StringaTradotta("Two forgetful squirrels bury acorns everywhere, even next door."),
        instructions = new StringaTradotta("Sow a pit’s acorns, one in each next hole. End in your store, and go again. End in your own empty pit, and rob the one across. Most acorns win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
        supportsOnlineMode = true,
    };

    [Template("Mancala")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint);
        camera.LiesDown = true;
        camera.Needs(new Rect(-2.4f, -5, 4.8f, 10));
        root.AddFloor($"{Folder}/floor");
        AddLog(root);
        foreach (var side in Enum.GetValues<Side>()) AddArrows(root, side);
        var game = root.Add<MancalaController>(game =>
        {
            game.scoreToWin = int.MaxValue;
            game.gameCamera = camera;
            game.delayBetweenBalls = 0.12f;
            game.moveToCenterDuration = 0.25f;
            game.maxDepth = 6;
            game.timeToPlay = 0.8f;
            game.easyCurve = Curve.Through((0, 0.05f), (0.6f, 0.75f), (1, 1));
            game.mediumCurve = Curve.Through((0, 0.2f), (0.4f, 0.9f), (1, 1));
            game.hardCurve = Curve.Through((0, 0.3f), (0.3f, 1), (1, 1));
            game.holes = [.. Enumerable.Range(0, Board.Holes).Select(index => AddHole(root, index))];
            game.AcornTemplate = new Template("Acorn", BuildAcorn);
            game.Squirrels = new(side => AddSquirrel(root, side));
            game.clickOnHoleSound = Elements.Rustle();
            game.lastBallDropOnMancalaSound = Signals.Combo();
            game.captureSound = Elements.Whoosh();
            game.BreathTime = 1.2f;
        });

        foreach (var hole in game.holes.Where(hole => !Board.IsStore(hole.index)))
        {
            hole.Owner.Add<BoxCollider2D>(box => (box.Size, box.IsTrigger) = (new Vector2(2 * ColumnX, PitDistance), true));
            hole.Owner.Add<Touchable>().eventiTocco.onPress += _ => game.SelectHole(hole);
        }

        foreach (var hand in root.AddHopKeys(() => game.Choices.Select(hole => hole.Owner))) hand.Line = Vector2.UnitY;
    }

    private static void AddLog(SceneObject root)
    {
        var log = root.AddItem(0, 0);
        log.AddPicture($"{Folder}/log-lip", LogOrder).Hang = LipHeight;
        log.AddPicture($"{Folder}/log", LogOrder + 1);
        log.AddPicture($"{Folder}/moss", LogOrder + 2).Hang = MossDepth;
    }

    /// <summary>From each count to the next one, and on to the store: the way of the acorns.</summary>
    private static void AddArrows(SceneObject root, Side side)
    {
        foreach (var pit in Board.Pits(side.Player))
        {
            var arrow = root.AddItem(side.Forward * LabelX, PlaceOf(pit).Y - side.Forward * 0.43f * PitDistance);
            arrow.Transform.LocalScale = new Vector3(side.Forward * ArrowSize);
            arrow.AddLine(0.5f, side.Colors.Base, LabelOrder, new Vector3(-1, 0.5f, 0), new Vector3(0, -0.5f, 0), new Vector3(1, 0.5f, 0));
        }
    }

    private static void BuildAcorn(SceneObject item)
    {
        item.AddDisc(AcornRadius, mass: 1, drag: 10, Smooth).Simulated = false;
        item.Add<StaysUpright>();
        item.Add<Hopper>(acorn => acorn.Look = item.AddItem(0, 0));
        item.Get<Hopper>()!.Look.AddPicture($"{Folder}/acorn", AcornOrder);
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
        var kind = isStore ? "store" : "pit";
        var side = index <= Board.RedStore ? Side.Red : Side.Blue;
        return item.Add<Hole>(hole =>
        {
            hole.index = index;
            hole.Size = isStore ? new Vector2(1.3f, 0.16f) : new Vector2(0.42f, 0.2f);
            hole.border = border.AddPicture($"{Folder}/{kind}-{side.Name}", PitOrder);
            border.AddPicture($"{Folder}/{kind}-floor", PitOrder + 1).Hang = PitDepth;
            hole.DropSound = isStore ? Things.Knock() : Things.Clack();
            if (!isStore) hole.countText = AddCount(item, MathF.Sign(place.X) * (LabelX - ColumnX), side.Colors);
        });
    }

    private static TextRenderer AddCount(SceneObject hole, float x, ColorRamp colors) => hole.AddItem(x, 0).Add<TextRenderer>(text =>
    {
        text.Size = 0.36f;
        text.Color = colors.Lip;
        text.SortingOrder = LabelOrder;
    });

    /// <summary>At its end of the log, looking at it.</summary>
    private static Squirrel AddSquirrel(SceneObject root, Side side)
    {
        var item = root.AddItem(0, -side.Forward * SquirrelPlace);
        var face = side.Forward * FacePlace;
        item.Add<StaysUpright>();
        item.Transform.LocalScale = new Vector3(0.78f);
        return item.Add<Squirrel>(squirrel =>
        {
            squirrel.Figure = item.AddItem(0, -0.4f).AddFigure($"{Folder}/squirrel", SquirrelOrder, side, face: new Vector2(face, 0.62f), faceSize: 0.72f, feet: 44 / 190f);
            squirrel.Figure.Eyes.Head = Head.Small;
            squirrel.LandingSound = Things.ThudNow().Pitched(1.4f);
            squirrel.Cheeks = [AddCheek(squirrel.Figure, face - CheekDistance), AddCheek(squirrel.Figure, face + CheekDistance)];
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
