using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Dama;

/// <summary>The board and its rules, without a scene. Rows count from red's side.</summary>
public sealed class Board
{
    public const int Size = 8;

    /// <summary>After so many moves of both sides together without a capture, the match is over.</summary>
    public const int QuietMovesToEnd = 30;

    /// <summary>In the world, where a square is a unit wide.</summary>
    public static readonly Vector2 Centre = new(Size / 2f);

    private static readonly Vector2Int[] Upwards = [new(1, 1), new(-1, 1)];
    private static readonly Vector2Int[] Downwards = [new(1, -1), new(-1, -1)];
    private static readonly Vector2Int[] Everywhere = [.. Upwards, .. Downwards];

    /// <summary>Column by column, which is the order of every search.</summary>
    private readonly Casella[] squares =
        [.. Enumerable.Range(0, Size * Size).Select(number => new Casella(new Vector2Int(number / Size, number % Size)))];

    public int QuietMovesLeft { get; private set; } = QuietMovesToEnd;

    public Casella this[int x, int y] => squares[x * Size + y];

    /// <summary>None off the board.</summary>
    public Casella? TrovaCasella(Vector2Int coordinate) =>
        coordinate.X is >= 0 and < Size && coordinate.Y is >= 0 and < Size ? this[coordinate.X, coordinate.Y] : null;

    /// <summary>Where the piece stands.</summary>
    public Casella PrendiCasella(PezzoDama piece) => Array.Find(squares, square => square.pezzoSopra == piece)!;

    public List<PezzoDama> PrendiPezziGiocatore(Player player)
    {
        var pieces = new List<PezzoDama>();
        foreach (var square in squares)
        {
            if (square.pezzoSopra is { } piece && piece.player == player) pieces.Add(piece);
        }

        return pieces;
    }

    /// <summary>The pieces that the side may move now: only those that can capture, when there are any.</summary>
    public List<PezzoDama> FindEligible(Player player)
    {
        var movable = PrendiPezziGiocatore(player).FindAll(piece => PrendiCaselleInCuiPuoMuoversi(piece).Count > 0);
        return movable.Exists(piece => piece.puoMangiare) ? movable.FindAll(piece => piece.puoMangiare) : movable;
    }

    /// <summary>Where the piece can go, and whether it captures there: then it has no other moves.</summary>
    public List<Casella> PrendiCaselleInCuiPuoMuoversi(PezzoDama piece)
    {
        var square = PrendiCasella(piece);
        var (landings, steps) = (new List<Casella>(), new List<Casella>());
        foreach (var direction in piece.isKing ? Everywhere : piece.player == Player.RED ? Upwards : Downwards)
        {
            if (Diagonale(square, direction) is not { } neighbour) continue;
            if (neighbour.IsLibera) steps.Add(neighbour);
            else if (neighbour.pezzoSopra!.player != piece.player && Diagonale(square, direction * 2) is { IsLibera: true } landing) landings.Add(landing);
        }

        piece.puoMangiare = landings.Count > 0;
        return piece.puoMangiare ? landings : steps;
    }

    /// <summary>The square that a capture jumps; none for a simple move.</summary>
    public Casella? CasellaInMezzo(Casella from, Casella to)
    {
        var way = to.coordinate - from.coordinate;
        return Math.Abs(way.X) == 2 ? this[from.coordinate.X + way.X / 2, from.coordinate.Y + way.Y / 2] : null;
    }

    /// <summary>Makes a move that was offered, and gives the piece that it captures.</summary>
    public PezzoDama? Move(PezzoDama piece, Casella goal)
    {
        var start = PrendiCasella(piece);
        var jumped = CasellaInMezzo(start, goal);
        var captured = jumped?.pezzoSopra;
        jumped?.pezzoSopra = null;
        start.pezzoSopra = null;
        goal.pezzoSopra = piece;
        QuietMovesLeft = captured is null ? QuietMovesLeft - 1 : QuietMovesToEnd;
        return captured;
    }

    /// <summary>After this move, the other side could capture.</summary>
    public bool IsPunished(PezzoDama piece, Casella goal)
    {
        var start = PrendiCasella(piece);
        var jumped = CasellaInMezzo(start, goal);
        var captured = jumped?.pezzoSopra;
        jumped?.pezzoSopra = null;
        (start.pezzoSopra, goal.pezzoSopra) = (null, piece);
        var isPunished = FindEligible(PlayerMethods.Invert(piece.player)).Exists(rival => rival.puoMangiare);
        (start.pezzoSopra, goal.pezzoSopra) = (piece, null);
        jumped?.pezzoSopra = captured;
        return isPunished;
    }

    /// <summary>A man that ends its move there becomes a king.</summary>
    public bool IsOnFarRow(PezzoDama piece) => PrendiCasella(piece).coordinate.Y == (piece.player == Player.RED ? Size - 1 : 0);

    private Casella? Diagonale(Casella square, Vector2Int offset) => TrovaCasella(square.coordinate + offset);
}
