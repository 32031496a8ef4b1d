using Corvane.Lumira.SlidingPuzzle;
using Corvane.Shared.NPlayers;
using SkiaSharp;

/// <summary>Whole matches on boards that are set up by hand. Pieces have the numbers of their homes, from 0 at the upper left.</summary>
public class SlidingPuzzleTests
{
    private static SlidingPuzzleGameController Game => SlidingPuzzleGameController.Instance;

    private static SlidingPuzzleLayoutOrganizer Board => SlidingPuzzleLayoutOrganizer.Instance;

    private static string Moves => Controller.Instance.scrittaPuntiSingle.Text;

    [Theory]
    [InlineData(Difficolta.Easy, 3)]
    [InlineData(Difficolta.Medium, 3)]
    [InlineData(Difficolta.Hard, 4)]
    public void EveryBoardIsMixedAndCanBeSolved(Difficolta difficulty, int side)
    {
        for (var seed = 1; seed <= 8; seed++)
        {
            Start(difficulty, seed);
            Assert.Equal(side * side, Board.pieces.Length);
            Assert.False(Board.IsWhole);
            Assert.True(CanBeSolved(side), $"seed {seed}");
        }
    }

    [Fact]
    public void ABoardThatIsMixedBackIntoOrderIsMixedOn()
    {
        Start(Difficolta.Medium);
        for (var i = 0; i < 20; i++)
        {
            SetUp(7);
            Board.pieces[^1].Get<SlidingPuzzleShuffle>()!.Shuffle();
            Match.Play(0.1f);
            Assert.False(Board.IsWhole);
        }
    }

    [Fact]
    public void AWholeLineIsOneMoveAndOtherPiecesStay()
    {
        Start(Difficolta.Hard);
        SetUp();
        Press(10);
        Assert.Equal((10, "0"), (PieceAt(2, 2), Moves));
        Press(12);
        Assert.Equal([15, 12, 13, 14], Enumerable.Range(0, 4).Select(x => PieceAt(x, 3)));
        Assert.Equal("1", Moves);

        // What cannot move shakes, and may be wanted before it is still again.
        Press(5);
        Press(0);
        Press(1);
        Press(5);
        Match.Play(0.5f);
        Assert.Equal([1, 5, 2, 3], Enumerable.Range(0, 4).Select(x => PieceAt(x, 0)));
        Assert.Equal("4", Moves);
    }

    [Fact]
    public void OnlyOneFingerMovesOnePieceAtATime()
    {
        Start(Difficolta.Medium);
        SetUp();
        Fingers.Press(2, new Vector2(10, 10));
        Press(7);
        Fingers.Release(2);
        Match.Play(0.1f);
        Assert.Equal("0", Moves);

        Fingers.Press(1, Screen.PlaceOf(Board.pieces[7].Owner)!.Value);
        Match.Play(0.04f);
        Fingers.Release(1);
        Match.Tap(Board.pieces[4].Transform.Position);
        Match.Play(0.2f);
        Assert.Equal((7, "1"), (PieceAt(2, 2), Moves));
    }

    [Fact]
    public void AKeyPushesAPieceWhenNoOtherIsOnItsWay()
    {
        Start(Difficolta.Medium);
        SetUp();
        Hit(Key.D);
        Hit(Key.S);
        Match.Play(0.2f);
        Assert.Equal((7, 8), (PieceAt(2, 2), PieceAt(1, 2)));
        Hit(Key.S);
        Match.Play(0.2f);
        Assert.Equal((7, 4, 8), (PieceAt(2, 2), PieceAt(1, 2), PieceAt(1, 1)));

        void Hit(Key key)
        {
            Keyboard.Press(key);
            Match.Play(0.04f);
            Keyboard.Release(key);
        }
    }

    [Fact]
    public void TheLastPieceWakesTheSitter()
    {
        Start(Difficolta.Medium);
        GameFinishedState? finished = null;
        Controller.Instance.MatchFinished += state => finished = state;
        SetUp(7, 6);
        Press(6);
        Assert.False(Game.gameEnded);
        Press(7);
        Assert.True(Game.gameEnded);
        Press(7);
        Match.Play(1.2f);
        Assert.Equal(("2", null), (Moves, finished));
        Assert.Equal(1, Game.Sitter.Eyes[0].LocalScale.Y);
        Match.Play(2);
        Assert.Equal(GameFinishedState.SINGLE_WIN, finished);
    }

    /// <summary>Two pieces of plain background would look right in each other's place.</summary>
    [Fact]
    public void NoTwoPiecesLookAlike()
    {
        const int size = 24;
        Start(Difficolta.Medium);
        foreach (var portrait in Game.HardGameImages)
        {
            foreach (var side in new[] { 3, 4 })
            {
                using var pixels = new SKBitmap(side * size, side * size);
                using var canvas = new SKCanvas(pixels);
                canvas.Scale(1, -1);
                portrait.Picture.Draw(canvas, new Rect(0, -side * size, side * size, side * size), Color.White);
                for (var a = 0; a < side * side; a++)
                {
                    for (var b = 0; b < a; b++)
                    {
                        var alike = Enumerable.Range(0, size * size).Count(i => Difference(Pixel(a, i), Pixel(b, i)) < 60);
                        Assert.True(alike < 0.85f * size * size, $"{portrait.Title.GetStringaTradotta()}: {a} and {b} of {side} × {side}");
                    }
                }

                SKColor Pixel(int piece, int i) => pixels.GetPixel(piece % side * size + i % size, piece / side * size + i / size);
            }
        }
    }

    private static int Difference(SKColor a, SKColor b) => Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);

    private static void Start(Difficolta difficulty, int seed = 1)
    {
        Match.Open<SlidingPuzzleGameController>("18_SLIDINGPUZZLE", cpu: true, seed, difficulty: difficulty);
        Match.PlayUntil(() => Game.canTap && !Game.InvisibleBarrier.Active);
    }

    /// <summary>A whole picture, from which these pieces were moved into the gap, one after the other.</summary>
    private static void SetUp(params int[] moved)
    {
        Board.Organize();
        foreach (var piece in moved) Board.pieces[piece].InstantMove();
    }

    private static void Press(int piece)
    {
        Match.Tap(Board.pieces[piece].Transform.Position);
        Match.Play(0.1f);
    }

    private static int PieceAt(int x, int row) => Array.Find(Board.pieces, piece => piece.Transform.LocalPosition == Board.Allpositions[row * Board.gameField.X + x])!.index;

    /// <summary>Each step swaps the gap with a neighbour: as many swaps lead home as the gap's own way has steps, or some pairs more.</summary>
    private static bool CanBeSolved(int side)
    {
        var pieces = Enumerable.Range(0, side * side).Select(cell => PieceAt(cell % side, cell / side)).ToList();
        var gap = pieces.IndexOf(side * side - 1);
        var steps = 2 * (side - 1) - gap % side - gap / side;
        var inversions = pieces.Select((piece, cell) => pieces.Skip(cell).Count(later => later < piece)).Sum();
        return (inversions + steps) % 2 == 0;
    }
}
