/*
 * Enters the game in the catalogue and builds its scene. Build creates the board, marks, benches,
 * crown, button and sounds and hands them to a ControllerChess2, which runs the match from there.
 * Once the pool of pieces is ready it calls GeneratePieces, which takes them out and sets them on
 * their squares. Taps reach the controller through OnTap, and the hop keys ask it for its Choices.
 */
namespace Corvane.Lumira.Chess2;

internal static class Chess2Template
{
    private static readonly Vector2 BoardCentre = new(ControllerChess2.Size / 2f);

    private static readonly StringaTradotta Continue = new("Continue");

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "32_CHESS2",
        prefabName = "Chess2",
        nome = new StringaTradotta("Chess"),
        descrizione = new StringaTradotta("The royal game, at a very formal ball."),
        instructions = new StringaTradotta("Tap a piece that is awake, then a square that lights up. Leave the other king no way out. Whoever cannot move loses."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
        excludeFromTournament = true,
    };

    [Template("Chess2")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, height: 16);
        camera.Transform.Position2D = BoardCentre;
        camera.Needs(new Rect(-0.5f, -1.4f, 9, 10.7f));
        root.AddFloor("chess2/floor").Transform.Position2D = BoardCentre;
        // Properties such as poolPieces and Crown start as null!, so one left out here shows only
        // as a null reference when it is first used.
        var game = root.Add<ControllerChess2>(chess =>
        {
            // The strength picks a rank among the moves: already the third best one often loses a piece.
            chess.difficultyInvervalEasy = new Vector2(0.88f, 0.94f);
            chess.difficultyInvervalMedium = new Vector2(0.94f, 0.98f);
            chess.difficultyInvervalHard = new Vector2(0.98f, 1);
            root.AddSquareBoard("chess2/board", chess.OnTap);
            chess.MoveMarks = root.AddMoveMarks();
            chess.poolValidMoves = root.AddSquareMarks();
            chess.poolInvalidMoves = root.AddSquareMarks("chess2/danger", tag: "");
            chess.avvertimentoScacco = root.AddCheckAlarm(Tremolo());
            chess.spritePezzi = new(side => LoadPieces(root, side.Name));
            chess.Benches = new(AddBench(root, 8.6f), AddBench(root, -1.2f));
            chess.poolPieces = new SceneObject("Pieces", root).Add<PoolSystem>(pool =>
            {
                pool.template = new Template("Piece", BuildPiece);
                // Two sides of 16 make 32. A promotion changes the pawn's own type and picture, so
                // it takes no further piece from the pool.
                pool.numeroOggetti = 4 * ControllerChess2.Size;
                pool.onReady += chess.GeneratePieces;
            });
            chess.Crown = new SceneObject("Crown", root) { Active = false };
            chess.Crown.AddPicture("chess2/crown", order: 60);
            chess.gameOverPopup = AddContinueButton(root, chess);
            chess.suonoSelezionato = Things.Clack().Pitched(1.2f).And(Voices.Hup(Head.Small), volume: 0.5f);
            chess.suonoMangiato = Things.WhackNow();
            chess.suonoPromosso = Signals.ChimeUp();
            chess.suonoMosso = [Things.Knock().And(Things.ThudNow())];
        });

        // Passed as a function, because the choices change with each selection and turn and a list
        // taken now would go stale.
        root.AddHopKeys(() => game.Choices);
    }

    /// <summary>
    /// The order matters: Chess2Piece uses the numeric value of TipoPezzo as the index, so the
    /// names must follow that enum, and LoseCrown takes the last picture, so "bare" must stay at
    /// the end.
    /// </summary>
    private static Sprite[] LoadPieces(SceneObject root, string color) =>
        [.. new[] { "pawn", "rook", "knight", "bishop", "queen", "king", "bare" }.Select(piece => root.LoadPicture($"chess2/{piece}-{color}"))];

    private static void BuildPiece(SceneObject piece) =>
        piece.Add<Chess2Piece>(p => p.Figure = piece.AddFigure("chess2/pawn-red", order: 20, face: Vector2.Zero, faceSize: 0.5f));

    /// <summary>Adds a bench for those whom the other side has taken.</summary>
    /// <returns>The first seat.</returns>
    private static Vector2 AddBench(SceneObject root, float height)
    {
        root.AddItem(BoardCentre.X, height).AddPicture("chess2/bench", order: 1);
        return new Vector2(0.3f, height + 0.3f);
    }

    /// <summary>Strings that tremble with the king.</summary>
    private static Recipe Tremolo()
    {
        return Stroke("D4").With(Stroke("A4")).InRoom(0.3f).Looped(0.4f);

        static Recipe Stroke(string note) =>
            Recipe.Run(0.11f, [.. Enumerable.Range(0, 22).Select(stroke => Instruments.Strings(Notes.Frequency(note), 0.12f).Varied((uint)stroke))]);
    }

    private static SceneObject AddContinueButton(SceneObject root, ControllerChess2 chess)
    {
        var button = root.AddItem(7.35f, -0.85f).AddInterface("Game over", order: 130)
            .AddButton<Bottone>(Continue, new Vector2(172, 68), chess.GameOverHomePressed, main: true).Owner;
        button.Add<Transizione>();
        // Hidden until LookAtBoard shows it after the match. That coroutine then waits for
        // GameOverHomePressed to switch it off again.
        button.Active = false;
        return button;
    }
}
