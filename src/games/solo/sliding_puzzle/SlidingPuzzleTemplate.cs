/*
 * Lists the sliding puzzle in the catalogue and builds its scene: camera, frame, controller, final
 * image, easel and restorer. Build hands the controller three board templates, and the controller
 * later instantiates the one that fits the difficulty, at the final image's position. BoardOf then
 * lays out the pieces with the gap last, an order that the shuffle and the check for a whole board
 * rely on. Sizes given in pixels are divided by PixelsPerUnit wherever world units are needed.
 */
namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>A gallery wall with one enormous frame, and before it the restorer with a picture of how it was.</summary>
internal static class SlidingPuzzleTemplate
{
    private const string Folder = "sliding_puzzle";
    /// <summary>
    /// Layers from back to front. The final image also takes 11 for its mouth and 12 for its eyes,
    /// so it covers the pieces at 5 and stays behind the easel at 20.
    /// </summary>
    private const int FrameOrder = 0;
    private const int PieceOrder = 5;
    private const int FinalOrder = 10;
    private const int EaselOrder = 20;

    /// <summary>The pictures' own pixels a unit.</summary>
    private const float PixelsPerUnit = 128;

    private const float BoardPixels = 600;

    /// <summary>Width of the board, in units.</summary>
    private const float Width = BoardPixels / PixelsPerUnit;

    private const float SlideTime = 0.1f;

    /// <summary>Size of an eye of the family, as large as the portraits' faces are painted.</summary>
    private const float FaceSize = 2.5f;

    private static readonly Vector2 FramePlace = new(0, 1.02f);

    /// <summary>What a wide window shows: the frame, with easel and restorer beside it instead of below.</summary>
    private static readonly Rect WideView = new(-4.8f, -2.95f, 9.6f, 7.05f);

    /// <summary>
    /// prefabName here repeats the name in the Template attribute of Build; change both together.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "18_SLIDINGPUZZLE",
        prefabName = "SlidingPuzzle",
        nome = new StringaTradotta("Sliding Picture"),
        descrizione = new StringaTradotta("The sitter got hiccups, and went to pieces."),
        instructions = new StringaTradotta("Slide pieces into the gap until the portrait is whole again. Tap the far end to move a whole row."),
        difficultyNote = new StringaTradotta("Easy mixes slowly. Hard has sixteen squares."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
        isSingle = true,
        tutorialIsPaged = false,
    };

    [Template("SlidingPuzzle")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lilac);
        root.AddFloor($"{Folder}/floor").Owner.InWideWindow(0, 1.33f);
        root.LayOut(isWide => camera.Needs(isWide ? WideView : null));
        var frame = root.AddItem(FramePlace.X, FramePlace.Y);
        frame.AddPicture($"{Folder}/frame", FrameOrder);
        root.Add<SlidingPuzzleGameController>(game =>
        {
            // Mixing lasts 2 seconds by default, so a delay of 0.15 gives about 13 steps, where
            // the usual 0.01 allows up to about 200.
            game.EasyGame = BoardOf(3, shuffleDelay: 0.15f);
            game.MediumGame = BoardOf(3);
            game.HardGame = BoardOf(4);
            game.EasyGameImages = game.MediumGameImages = game.HardGameImages =
            [
                PaintedBy(root, "frog", new("Frog with a Pearl")),
                PaintedBy(root, "penguin", new("Penguin, Almost Smiling")),
                PaintedBy(root, "seal", new("The Yawn")),
                PaintedBy(root, "cat", new("Cat with One Good Ear")),
            ];
            // Crossing one cell of a board of three takes SlideTime: 4.6875 / 3 / 0.1 is 15.625
            // units a second. The smaller cells of a board of four take 0.075 seconds at the same
            // speed.
            game.moveSpeed = Width / 3 / SlideTime;
            game.Slide = Things.Clack();
            game.InvalidMove = Signals.Error();
            game.winSFX = Voices.Sigh(Head.Big);

            // The interface is measured in pixels, so the frame's height of 1.02 units becomes
            // 130.56, and the barrier covers just the square of the board.
            game.InvisibleBarrier = root.AddInterface("Barrier", FinalOrder).AddPart("Barrier", 0, FramePlace.Y * PixelsPerUnit, BoardPixels, BoardPixels);
            game.InvisibleBarrier.AddPlate(Color.White.WithAlpha(0), 0);
            AddFinalImage(frame, game);
            AddRestorer(root, game);
        });
        root.Add<SlideKeys>(hand => hand.Side = Side.Red);
    }

    /// <summary>
    /// Each portrait needs two pictures, the second named like the first with "-mouth" added.
    /// </summary>
    private static Portrait PaintedBy(SceneObject root, string name, StringaTradotta title) => new(
        root.LoadPicture($"{Folder}/{name}"),
        root.LoadPicture($"{Folder}/{name}-mouth"),
        title);

    private static Template BoardOf(int side, float shuffleDelay = 0.01f) => new($"Board {side}", item =>
    {
        var corner = new SceneObject("Pieces", item);
        // Moves the first piece's centre to the upper left, so that the board is centred on its
        // parent. With three a side, a cell is 1.5625 units wide and the corner lies at (-1.5625,
        // 1.5625).
        corner.Transform.LocalPosition = new Vector3(1 - side, side - 1, 0) * Width / side / 2;
        corner.Add<SlidingPuzzleLayoutOrganizer>(board =>
        {
            board.gameField = new Vector2Int(side, side);
            board.spacing = new Vector2(Width / side);
            board.ShuffleDelay = shuffleDelay;
            // The board's fields above must be set first: AddPiece reads spacing for the collider,
            // and Organize reads gameField and spacing as well as the finished pieces.
            board.pieces = [.. Enumerable.Range(1, side * side).Select(number => AddPiece(corner, board, isGap: number == side * side))];
            board.Organize();
        });
    });

    private static SlidingPuzzleButton AddPiece(SceneObject corner, SlidingPuzzleLayoutOrganizer board, bool isGap)
    {
        var item = new SceneObject(isGap ? "Gap" : "Piece", corner);
        // The gap has neither collider nor picture. Rays cast from it or towards it hit only
        // pieces, and the board skips it when it hands out slices.
        if (isGap)
        {
            item.Add<SlidingPuzzleShuffle>(shuffle => shuffle.layoutOrganizer = board);
            return item.Add<SlidingPuzzleButton>();
        }

        item.Add<BoxCollider2D>(box => box.Size = board.spacing);
        // The picture is an object of its own below the piece, so it can shake while the piece and
        // its collider keep their place.
        return item.Add<SlidingPuzzleButton>(piece => piece.spriteRender = AddCanvas(new SceneObject("Picture", item), PieceOrder));
    }

    /// <summary>What is painted on it depends on the portrait.</summary>
    private static SpriteRenderer AddCanvas(SceneObject item, int order) => item.Add<SpriteRenderer>(picture => picture.SortingOrder = order);

    private static void AddFinalImage(SceneObject frame, SlidingPuzzleGameController game)
    {
        game.finalImage = new SceneObject("Final image", frame);
        game.winImage = AddCanvas(game.finalImage, FinalOrder);
        // Sits on the frame because the controller starts the hiccups at the beginning, when the
        // final image is still inactive.
        game.Sitter = frame.Add<Sitter>(sitter =>
        {
            sitter.Eyes = [AddEye(game.finalImage, -1), AddEye(game.finalImage, 1)];
            var mouth = game.finalImage.AddPoint(0, -70 / PixelsPerUnit);
            // No size at first: the mouth stays unseen, even once the final image is active, until
            // it is scaled up.
            mouth.LocalScale = Vector3.Zero;
            sitter.Mouth = AddCanvas(mouth.Owner, FinalOrder + 1);
        });
        game.finalImage.Active = false;
    }

    private static Transform AddEye(SceneObject face, int side)
    {
        var eye = face.AddPoint(side * 21 * FaceSize / PixelsPerUnit, 50 / PixelsPerUnit);
        eye.Owner.AddPicture($"{Folder}/eye", FinalOrder + 2);
        // Full width but no height, so the eye begins shut.
        eye.LocalScale = Vector3.UnitX;
        return eye;
    }

    private static void AddRestorer(SceneObject root, SlidingPuzzleGameController game)
    {
        var easel = root.AddItem(1.15f, -3.58f).InWideWindow(3.7f, -1.62f);
        easel.AddPicture($"{Folder}/easel", EaselOrder);
        game.ImageReference = AddCanvas(easel.AddItem(0, 0.2f), EaselOrder + 1);
        game.ImageReference.Size = new Vector2(204 / PixelsPerUnit);

        var plate = root.AddInterface("Plaque", FrameOrder).AddPart("Plaque", 0, -272, 400, 52);
        plate.AddPlate(Palette.Floors.Shell.Base, 20, Palette.Floors.Lilac.Lip);
        game.Title = plate.AddLabel("", 26, FontWeight.Bold);
        game.Plaque = plate;
        // Hidden until the controller lets it appear at the start.
        plate.Active = false;

        var place = root.AddItem(-1.15f, -4.6f).InWideWindow(-3.7f, -2.65f).Transform;
        place.LocalScale = new Vector3(1.5f);
        game.Restorer = place.Owner.AddLeader(Side.Red, EaselOrder);
        // Reads the final image, so AddFinalImage must run before this method. Later, each
        // arriving piece becomes the target instead.
        game.Restorer.Eyes.Target = game.finalImage.Transform;
        game.Restorer.Owner.AddItem(0.04f, 0.98f).AddPicture($"{Folder}/beret", 5);
    }
}
