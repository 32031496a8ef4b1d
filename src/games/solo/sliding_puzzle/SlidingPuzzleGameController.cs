using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>
/// A portrait whose sitter got hiccups and went to pieces. Pieces slide into the gap until it is whole again; the score counts
/// the moves.
/// </summary>
public sealed class SlidingPuzzleGameController : ControllerLivello
{
    private const float FadeTime = 0.8f;
    private const float EndTime = 1.6f;

    /// <summary>Each higher than the one before.</summary>
    private static readonly AudioClip[] Chimes = [.. Enumerable.Range(1, 9).Select(count => (AudioClip)Signals.Combo(count))];

    private int piecesAtHome;

    public static SlidingPuzzleGameController Instance { get; private set; } = null!;

    // The boards of each difficulty, and the portraits that they may show.
    public Template EasyGame { get; set; } = null!;
    public Template MediumGame { get; set; } = null!;
    public Template HardGame { get; set; } = null!;
    public IReadOnlyList<Portrait> EasyGameImages { get; set; } = [];
    public IReadOnlyList<Portrait> MediumGameImages { get; set; } = [];
    public IReadOnlyList<Portrait> HardGameImages { get; set; } = [];

    /// <summary>The portraits of the board in use.</summary>
    public IReadOnlyList<Portrait> Sprites { get; private set; } = [];

    /// <summary>Shows what the whole picture looks like.</summary>
    public SpriteRenderer ImageReference { get; set; } = null!;

    /// <summary>With the portrait's title. Until the start, the keys are shown in its place.</summary>
    public SceneObject Plaque { get; set; } = null!;

    public Label Title { get; set; } = null!;

    /// <summary>Speed of a piece, in units a second.</summary>
    public float moveSpeed { get; set; } = 0.5f;

    public AudioClip Slide { get; set; } = null!;
    public AudioClip InvalidMove { get; set; } = null!;
    public AudioClip winSFX { get; set; } = null!;

    /// <summary>Keeps fingers from the board while it is mixed and after the end.</summary>
    public SceneObject InvisibleBarrier { get; set; } = null!;

    public SceneObject finalImage { get; set; } = null!;
    public SpriteRenderer winImage { get; set; } = null!;
    public Sitter Sitter { get; set; } = null!;

    /// <summary>Mends the portrait, and watches each piece.</summary>
    public Figure Restorer { get; set; } = null!;

    public bool gameEnded { get; private set; }

    private static SlidingPuzzleLayoutOrganizer Board => SlidingPuzzleLayoutOrganizer.Instance;

    /// <summary>Counts a move.</summary>
    public void AddPunto() => controller.PuntoSingle(++punteggioRosso);

    /// <summary>A portrait was chosen for the board.</summary>
    public void Show(Portrait portrait)
    {
        ImageReference.Sprite = winImage.Sprite = portrait.Picture;
        Title.Text = portrait.Title.GetStringaTradotta();
        Sitter.Mouth.Sprite = portrait.Mouth;
    }

    /// <summary>A piece has arrived. Each one that comes home sounds higher than the one before.</summary>
    public void Welcome(SlidingPuzzleButton piece)
    {
        Restorer.Eyes.Target = piece.Transform;
        var before = piecesAtHome;
        piecesAtHome = Board.PiecesAtHome;
        if (piecesAtHome <= before || !piece.IsAtHome) return;
        Chimes[Chimes.Length * piecesAtHome / Board.pieces.Length].Play();
        Effects.Sparkles(piece.Transform.Position, Palette.Sun.Light);
        Restorer.Squash();
    }

    /// <summary>The portrait is whole: the sitter recovers.</summary>
    public void EndGame()
    {
        if (gameEnded) return;
        gameEnded = true;
        canTap = false;
        InvisibleBarrier.Active = true;
        finalImage.Active = true;
        winImage.Color = Color.White.WithAlpha(0);
        TarselTween.Alpha(winImage, 1, FadeTime);
        winSFX.Play();
        Sitter.Recover();
        TarselTween.DelayedCall(Owner, Celebrate, FadeTime);
        GameFinishedSingle(GameFinishedState.SINGLE_WIN, EndTime);
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed() => Instance = null!;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        (var board, Sprites) = impostazioneDifficolta.Pick(
            (EasyGame, EasyGameImages), (MediumGame, MediumGameImages), (HardGame, HardGameImages));
        board.Instantiate(finalImage.Transform.Position, Owner);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Plaque.Appari();
        Sitter.Hiccup();
    }

    /// <summary>Not before the deep breath is over.</summary>
    private void Celebrate()
    {
        Restorer.Rejoice(0.5f);
        foreach (var x in new[] { -2, 2 }) Effects.Confetti(finalImage.Transform.Position + new Vector3(x, 2.5f, 0));
    }
}
