using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.BlockPuzzle;

/// <summary>
/// Pieces from a tray fill a board of 9 × 9 cells; each column, row and box that is full is cleared. It is over when
/// none of the waiting pieces fits any more. This file holds the start and what designers set; the others tell of the
/// board, the tray, the clearing, the messages, the end and records of an older version.
/// </summary>
public sealed partial class BlockPuzzleController : LevelController
{
    public static BlockPuzzleController instance { get; private set; } = null!;

    /// <summary>The piece that a finger holds. There is one at a time.</summary>
    public Piece? carriedPiece { get; set; }

    public Camera myCamera { get; set; } = null!;

    // The board.
    public Template tile { get; set; } = null!;
    public Transform gridParent { get; set; } = null!;
    public Color color1 { get; set; }
    public Color color2 { get; set; }
    public float gridDistance { get; set; }
    public float margin { get; set; }
    public float maxScale { get; set; }
    public IReadOnlyList<Grid> grids { get; set; } = [];
    public Transform frame { get; set; } = null!;

    /// <summary>Width of the board that the frame's picture is made for.</summary>
    public float frameOpening { get; set; }

    /// <summary>Marks the frame's lower edge.</summary>
    public Transform frameBottom { get; set; } = null!;

    // The tray.
    public Template piecePrefab { get; set; } = null!;
    public IReadOnlyList<PieceInfo> pieces { get; set; } = [];
    public Vector2 difficulty { get; set; }

    /// <summary>The pieces' places, from the left or from above.</summary>
    public Transform[] anchors { get; set; } = [];
    public SpriteRenderer tray { get; set; } = null!;

    /// <summary>Where the tray lies between the view's lower edge and the frame, while it is below the board.</summary>
    public float pieceHeightRate { get; set; } = 0.5f;
    public float spawnDuration { get; set; }
    public Curve spawnCurve { get; set; } = CurvaAnimazione.BackOut();

    // The clearing.
    public float delayBeforeAnimation { get; set; }
    public float delayBetweenPops { get; set; }
    public Particles solveParticle { get; set; } = null!;

    public AudioClip pickPieceSound { get; set; } = null!;
    public AudioClip dropPieceSound { get; set; } = null!;
    public AudioClip returnPieceSound { get; set; } = null!;
    public AudioClip popSound { get; set; } = null!;

    public Vector2 ToWorld(Vector2 screenPoint) => myCamera.ScreenToWorld(screenPoint).ToVector2();

    protected override void OnCreated() => instance = this;

    protected override void OnFirstFrame()
    {
        MigrateOldData();
        base.OnFirstFrame();
        CreateGrid();
        AdjustBackground();
        Owner.LayOut(new Places(this).Arrange);
        CreatePieces();
    }

    protected override void OnDestroyed() => instance = null!;

    protected override void Initialize()
    {
        base.Initialize();
        ScoreController.instance.Initialize();
    }
}
