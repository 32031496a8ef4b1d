using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Chess2;

/// <summary>
/// Chess. Whoever cannot move has lost; two bare kings, or fifty quiet moves of each side, are a tie. Against the computer,
/// which plays blue, a person begins.
/// </summary>
public sealed partial class ControllerChess2 : LevelController
{
    public const int Size = 8;

    private const int MostQuietMoves = 100;
    private const float CPUDelay = 1;
    private const float ColorTime = 0.2f;

    private static readonly TipoPezzo[] FirstRank =
    [
        TipoPezzo.Torre, TipoPezzo.Cavallo, TipoPezzo.Alfiere, TipoPezzo.Regina, TipoPezzo.Re, TipoPezzo.Alfiere, TipoPezzo.Cavallo, TipoPezzo.Torre,
    ];

    private List<Chess2Piece> movablePieces = [];
    private int numeroPezziRossi = 2 * Size;
    private int numeroPezziBlu = 2 * Size;

    /// <summary>By column, then by row.</summary>
    public Chess2Square[,] board { get; } = CreateBoard();

    public ChessEngine chessEngine { get; private set; } = null!;

    /// <summary>The side to move.</summary>
    public Player player => Turn.Player;

    public bool isInCheck { get; private set; }

    /// <summary>Where the selected piece can go, which comes first for keys that might mean either, and what can be taken up.</summary>
    public IEnumerable<SceneObject> Choices =>
        gameOverPopup.Active ? [gameOverPopup]
        : canTap ? poolValidMoves.oggettiPool.Where(mark => mark.Active).Concat(movablePieces.Select(piece => piece.Owner))
        : [];

    /// <summary>All that are on the board.</summary>
    private IEnumerable<Chess2Piece> Pieces => board.Cast<Chess2Square>().Select(square => square.piece).OfType<Chess2Piece>();

    public PoolSystem poolPieces { get; set; } = null!;

    /// <summary>By type; the last one is a king without his crown.</summary>
    public PerSide<Sprite[]> spritePezzi { get; set; } = null!;

    public CheckAlarm avvertimentoScacco { get; set; } = null!;

    /// <summary>Sets up all pieces and begins the first turn.</summary>
    public void GeneratePieces()
    {
        for (var x = 0; x < Size; x++)
        {
            AddPiece(FirstRank[x], Player.RED, board[x, 0]);
            AddPiece(TipoPezzo.Pedone, Player.RED, board[x, 1]);
            AddPiece(TipoPezzo.Pedone, Player.BLUE, board[x, 6]);
            AddPiece(FirstRank[x], Player.BLUE, board[x, 7]);
        }
    }

    protected override Goal goal => new(GoalKind.Keep);

    protected override void OnCreated() => chessEngine = new ChessEngine(this);

    protected override void Initialize()
    {
        base.Initialize();
        canTap = false;
        gameView.UpdateScore(Player.RED, numeroPezziRossi);
        gameView.UpdateScore(Player.BLUE, numeroPezziBlu);
        StartTurn(ChooseWhoBegins());
        StepOut();
    }

    protected override void OnDestroyed()
    {
        chessEngine.TrackBotStats();
        chessEngine.Dispose();
    }

    private static Chess2Square[,] CreateBoard()
    {
        var board = new Chess2Square[Size, Size];
        for (var x = 0; x < Size; x++)
        {
            for (var y = 0; y < Size; y++) board[x, y] = new Chess2Square(x, y);
        }

        return board;
    }

    private void AddPiece(TipoPezzo type, Player player, Chess2Square square) =>
        poolPieces.Istanzia(square.piecePosition)!.Get<Chess2Piece>()!.Initialize(type, player, square, this);

    private IEnumerable<Chess2Piece> GetPiecesOfPlayer(Player player) => Pieces.Where(piece => piece.player == player);

    private Chess2Piece GetKing(Player player) => GetPiecesOfPlayer(player).First(piece => piece.tipoPezzo == TipoPezzo.Re);

    /// <summary>Shows how to begin: a pawn of the side in turn steps out and back.</summary>
    private void StepOut()
    {
        var pawn = board[Size / 2, player == Player.RED ? 1 : Size - 2].piece!;
        TarselTween.Salta(pawn.Figure.Owner, new Vector3(0, player == Player.RED ? 0.6f : -0.6f, 0), 0.8f).SetLocalCoordinate().SetDelay(0.6f);
    }

    private void StartTurn(Side side)
    {
        BeginTurn(side, ColorTime);
        chessEngine.SetSideToMove(player);
        isInCheck = chessEngine.IsInCheck;
        SetMovablePieces([.. GetPiecesOfPlayer(player).Where(piece => chessEngine.GetPossibleMoves(piece.square!).Exists(move => move.isValid))]);
        if (isInCheck) WarnKing();
        if (movablePieces.Count == 0)
        {
            End(Turn.Other.Player);
            return;
        }

        if (chessEngine.QuietMoves >= MostQuietMoves || numeroPezziRossi + numeroPezziBlu == 2)
        {
            End(winner: null);
            return;
        }

        if (Turn.IsComputer) Run(MakeCPUMove());
        else canTap = true;
    }

    private void SetMovablePieces(List<Chess2Piece> pieces)
    {
        foreach (var piece in movablePieces) piece.CanMove = false;
        foreach (var piece in pieces) piece.CanMove = true;
        movablePieces = pieces;
    }

    private IEnumerator MakeCPUMove()
    {
        yield return Wait.Seconds(CPUDelay);
        CalculateDifficulty(DifficultyCalculationType.Random);
        var handicap = difficultyCalculatedInverse;
        var thought = new Thought<ushort>(cancellation => chessEngine.FindCPUMove(handicap, cancellation));
        yield return thought;
        chessEngine.MakeCPUMove(thought.Result);
        suonoSelezionato.Play();
    }
}
