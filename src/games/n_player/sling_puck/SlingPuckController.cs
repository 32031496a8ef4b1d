using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>
/// Two sleepers and far too many alarm clocks: both sling clocks through the gap, all the time. Whoever has none left on their side
/// wins, and sleeps.
/// </summary>
public sealed partial class SlingPuckController : LevelController
{
    private const float VictoryScreenDelay = 2;
    private const float LoudestCrossing = 25;

    /// <summary>Slower clocks draw no looks.</summary>
    private const float Remarkable = 1.5f;

    public SlingPuckInput gameInput { get; set; } = null!;

    public SlingPuckBot gameCPU { get; set; } = null!;

    public SlingPuckElastic redSling { get; set; } = null!;

    public SlingPuckElastic blueSling { get; set; } = null!;

    /// <summary>Where red may drag clocks.</summary>
    public BoxCollider2D redArenaLimits { get; set; } = null!;

    public BoxCollider2D blueArenaLimits { get; set; } = null!;

    public SlingPuckBarrier barrier { get; set; } = null!;

    public Sleeper RedSleeper { get; set; } = null!;

    public Sleeper BlueSleeper { get; set; } = null!;

    public SceneObject redVictoryParticle { get; set; } = null!;

    public SceneObject blueVictoryParticle { get; set; } = null!;

    public AudioClip victorySFX { get; set; } = null!;

    /// <summary>The shortest and the longest pull of a sling.</summary>
    public Vector2 elasticPullRange { get; set; }

    /// <summary>The speeds that these give.</summary>
    public Vector2 elasticForceRange { get; set; }

    public List<SlingPuckPiece> gamePieces { get; private set; } = [];

    public List<SlingPuckPiece> redPieces { get; private set; } = [];

    public List<SlingPuckPiece> bluePieces { get; private set; } = [];

    /// <summary>Clocks in blue's half.</summary>
    public int redScore { get; private set; }

    /// <summary>Clocks in red's half.</summary>
    public int blueScore { get; private set; }

    public bool victoryAchieved => gameWon;

    public void UpdateMatchScore()
    {
        RedSleeper.Clocks = blueScore;
        BlueSleeper.Clocks = redScore;
        foreach (var (side, score) in new[] { (Side.Red, redScore), (Side.Blue, blueScore) })
        {
            if (GetPoints(side) != score) SetPoints(side, score);
        }
    }

    public void UpdateElasticValues()
    {
        foreach (var piece in gamePieces) piece.ConfigureElastic(elasticPullRange, elasticForceRange);
    }

    public void OnPieceCrossedBoardSide(SlingPuckPiece piece)
    {
        if (victoryAchieved) return;
        blueScore = gamePieces.Count(each => each.currentBoardSide == Player.RED);
        redScore = gamePieces.Count - blueScore;
        UpdateMatchScore();
        if (redScore == 0 || blueScore == 0)
        {
            barrier.CloseBarrier();
            piece.PlayWinningParticle();
            VictoryAchieved();
        }
        else
        {
            piece.Alarm.Ring();
            Effects.Sparkles(piece.Transform.Position, Palette.Sun.Light);
            gameInput.gameCamera.Push(piece.PieceVelocity / LoudestCrossing);
        }

        if (Side.Blue.IsComputer) gameCPU.UpdateDifficultyCalculated(difficultyCalculated);
    }

    public void VictoryAchieved()
    {
        StopGame();
        Haptic.HeavyFeedback();
        redVictoryParticle.Active = blueScore == 0;
        blueVictoryParticle.Active = redScore == 0;
        victorySFX.Play();
        EndMatch(VictoryScreenDelay);
    }

    public void StopGame()
    {
        gameInput.SetInputReady(false);
        gameCPU.StopPlaying();
        redSling.DisablePhysics();
        blueSling.DisablePhysics();
        foreach (var piece in gamePieces) piece.StopPiece();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameInput.SetInputReady(true);
        gameInput.SetInputBounds(redArenaLimits.Bounds, blueArenaLimits.Bounds);
        gameInput.SetIsCPU(Side.Blue.IsComputer);
        gameView.MakeCountdownClickThrough();

        gamePieces = Owner.GetAllInChildren<SlingPuckPiece>();
        redPieces = gamePieces.FindAll(piece => piece.piecePlayer == Player.RED);
        bluePieces = gamePieces.FindAll(piece => piece.piecePlayer == Player.BLUE);
        UpdateElasticValues();
        foreach (var piece in gamePieces)
        {
            piece.OnCrossedBoardSide += OnPieceCrossedBoardSide;
            piece.OnContactBegan += OnPiecesCollisionEnter;
            piece.OnContactEnded += OnPiecesCollisionExit;
        }

        (redScore, blueScore) = (redPieces.Count, bluePieces.Count);
        UpdateMatchScore();
    }

    protected override void OnFrame()
    {
        var fastest = gamePieces.MaxBy(piece => piece.PieceSpeed);
        if (fastest?.PieceSpeed > Remarkable) RedSleeper.Figure.Eyes.Target = BlueSleeper.Figure.Eyes.Target = fastest.Transform;
    }

    protected override void Initialize()
    {
        base.Initialize();
        gameInput.SetCountdownFinished(true);
        if (Side.Blue.IsComputer) gameCPU.StartPlaying(difficultySetting);
        foreach (var piece in gamePieces) piece.Alarm.Ring(1f / gamePieces.Count);
    }
}
