namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>The board: where each piece is at home, and what is painted on it. The last piece is the gap.</summary>
public sealed class SlidingPuzzleLayoutOrganizer : Component
{
    public static SlidingPuzzleLayoutOrganizer Instance { get; private set; } = null!;

    /// <summary>Columns and rows. Pictures are square, and so are the boards.</summary>
    public Vector2Int gameField { get; set; } = new(3, 3);

    /// <summary>From piece to piece.</summary>
    public Vector2 spacing { get; set; } = Vector2.One;

    public SlidingPuzzleButton[] pieces { get; set; } = [];

    /// <summary>The home of each piece.</summary>
    public Vector3[] Allpositions { get; private set; } = [];

    /// <summary>Seconds from step to step while the board is mixed, and in all.</summary>
    public float ShuffleDelay { get; set; } = 0.01f;
    public float ShuffleTime { get; set; } = 2;

    public bool IsWhole => Array.TrueForAll(pieces, piece => piece.IsAtHome);

    /// <summary>Without the gap.</summary>
    public int PiecesAtHome => pieces[..^1].Count(piece => piece.IsAtHome);

    /// <summary>Puts every piece where it belongs.</summary>
    public void Organize()
    {
        Allpositions = new Vector3[pieces.Length];
        for (var i = 0; i < pieces.Length; i++)
        {
            var (x, y) = (i % gameField.X, i / gameField.X);
            Allpositions[i] = new Vector3(x * spacing.X, -y * spacing.Y, 0);
            pieces[i].index = i;
            pieces[i].PositionInGrid = new Vector2Int(x, -y);
            pieces[i].Transform.LocalPosition = Allpositions[i];
        }
    }

    /// <summary>Ends the game when every piece is at home.</summary>
    public void PositionCheck()
    {
        if (IsWhole) SlidingPuzzleGameController.Instance.EndGame();
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstFrame() => AddImageToButton();

    protected override void OnDestroyed() => Instance = null!;

    private void AddImageToButton()
    {
        var portrait = TarselFramework.RandomElemento(SlidingPuzzleGameController.Instance.Sprites)!;
        SlidingPuzzleGameController.Instance.Show(portrait);
        var slices = SlicedImage(portrait.Picture, gameField.Y, gameField.X);
        for (var i = 0; i < pieces.Length; i++)
        {
            if (pieces[i].spriteRender is not { } picture) continue;
            picture.Sprite = slices[i];
            picture.Size = spacing;
        }
    }

    /// <summary>The picture cut into blocks, row by row from its upper left.</summary>
    private Sprite[] SlicedImage(Sprite picture, int rows, int columns)
    {
        var whole = picture.Size * Owner.PixelsPerUnit();
        var size = whole / new Vector2(columns, rows);
        return
        [
            .. from row in Enumerable.Range(1, rows)
               from column in Enumerable.Range(0, columns)
               select Block.Painted(picture.Slice(new Rect(column * size.X, whole.Y - row * size.Y, size.X, size.Y)), size),
        ];
    }
}
