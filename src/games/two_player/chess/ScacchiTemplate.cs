/*
 * Registers the game in the catalogue and builds its scene. Build sets up the camera, the floor
 * and the controller, and hands the controller its sprites, sounds, marks and piece pool. Once
 * that pool is ready it calls GeneraPezzi, which places the pieces and starts play. Pieces are
 * built alike by BuildPiece and get their type and side later, in PezzoScacchi.Inizializza.
 */
namespace Corvane.Lumira.Scacchi;

internal static class ScacchiTemplate
{
    /// <summary>
    /// Squares are a unit wide from the origin, so with eight to a side the centre is (4, 4).
    /// </summary>
    private static readonly Vector2 BoardCentre = new(Board.Size / 2f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "5_SCACCHI",
        prefabName = "Scacchi",
        nome = new StringaTradotta("Take the King"),
        descrizione = new StringaTradotta("Chess without the fuss. Or the manners."),
        instructions = new StringaTradotta("Tap a piece, then a square that lights up. There is no checkmate: take the other king before somebody takes yours."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
        excludeFromTournament = true,
    };

    [Template("Scacchi")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Shell, height: 16);
        camera.Transform.Position2D = BoardCentre;
        // Reaches from -0.4 to 8.4 across and from -0.6 to 8.4 upwards, which leaves a margin
        // around the eight-unit board, a little wider below.
        camera.Needs(new Rect(-0.4f, -0.6f, 8.8f, 9));
        root.AddFloor("chess/floor").Transform.Position2D = BoardCentre;
        var game = root.Add<ControllerScacchi>(chess =>
        {
            // Even at its best the computer is beatable.
            chess.intervalloDifficoltaMedium = new Vector2(0.92f, 0.98f);
            chess.intervalloDifficoltaHard = Vector2.One;
            chess.spritePezzi = new(side => LoadPieces(side.Name));
            // PezzoScacchi.Become reads both this array and the sprites by (int)type, so the
            // entries must keep the order of the names in LoadPieces and of TipoPezzo.
            chess.FacePlaces = [new(0, 0.05f), new(0, -0.02f), new(-0.06f, 0.25f), new(0, -0.06f), new(0, -0.09f), new(0, -0.09f)];
            root.AddSquareBoard("chess/board", chess.OnTap);
            chess.MoveMarks = root.AddMoveMarks();
            chess.poolEvidenziatori = root.AddSquareMarks();
            chess.avvertimentoScacco = root.AddCheckAlarm(Things.Heart());
            AddPieces(root, chess);
            chess.suonoSelezionato = Things.Clack().Pitched(1.2f).And(Voices.Hup(Head.Small), volume: 0.5f);
            chess.suonoMangiato = Things.WhackNow().And(Voices.Wail(Head.Small), after: 0.05f, volume: 0.6f);
            chess.suonoPromosso = Signals.ChimeUp();
            chess.suonoMosso = [Things.Knock().And(Things.ThudNow())];
        });

        // A function rather than a list, because Choices changes with the turn and the selection.
        root.AddHopKeys(() => game.Choices);
    }

    /// <summary>A side's pieces, which are drawn twice as large as they appear.</summary>
    private static Sprite[] LoadPieces(string color) =>
        [.. new[] { "pawn", "rook", "knight", "bishop", "queen", "king" }.Select(piece => Sprite.Load($"chess/{piece}-{color}", pixelsPerUnit: 160))];

    private static void AddPieces(SceneObject root, ControllerScacchi chess)
    {
        chess.poolPezzi = new SceneObject("Pieces", root).Add<PoolSystem>(pool =>
        {
            pool.template = new Template("Piece", BuildPiece);
            // GeneraPezzi takes four pieces for each file, two a side, so this is the exact number
            // it needs: 32 on eight files.
            pool.numeroOggetti = 4 * Board.Size;
            // Setup waits for this event because it draws the pieces from the pool.
            pool.onReady += chess.GeneraPezzi;
        });
    }

    private static void BuildPiece(SceneObject piece)
    {
        var figure = piece.AddFigure("chess/pawn-red", order: 20, faceSize: 0.54f);
        piece.Add<PezzoScacchi>(p =>
        {
            p.Figure = figure;
            // The shadow starts with the same picture as the figure. Become replaces both with the
            // sprite for the piece's type and side, so they keep the same outline.
            p.spriteRendererOmbra = figure.Owner.AddItem(0.08f, -0.05f).AddPicture("chess/pawn-red", order: -1);
            p.spriteRendererOmbra.Color = Palette.Ink.WithAlpha(0.16f);
            p.Sweat = AddSweat(figure);
        });
        figure.Owner.Add<Transizione>();
    }

    private static Particles AddSweat(Figure figure)
    {
        var sweat = figure.Owner.AddItem(0, 0.25f).AddBurst(ParticleShape.Dot, 0, order: 5, Palette.Lagoon.Base, Palette.Lagoon.Light);
        // Keeps the sweat going from the moment PezzoScacchi.Frighten plays it until it stops it.
        sweat.Looping = true;
        sweat.Rate = 10;
        sweat.Size = (0.16f, 0.26f);
        sweat.Speed = (1.6f, 2.6f);
        sweat.Spread = 70;
        sweat.Gravity = new Vector2(0, -5);
        return sweat;
    }
}
