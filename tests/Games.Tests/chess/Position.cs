using Corvane.Lumira.Scacchi;

/// <summary>A position drawn in letters from blue's side down to red's: capitals are red, H is a knight.</summary>
internal sealed class Position
{
    private const string Letters = "PRHBQK";

    public Position(params string[] ranks)
    {
        for (var i = 0; i < ranks.Length; i++)
        {
            for (var x = 0; x < ranks[i].Length; x++)
            {
                if (ranks[i][x] != '.') Put(ranks[i][x], Board[x, ranks.Length - 1 - i]);
            }
        }
    }

    public Board Board { get; } = new();

    /// <summary>The piece on a square such as "e2".</summary>
    public PezzoScacchi this[string square] => Square(square).pezzoSopra!;

    public static string Name(Casella casella) => $"{(char)('a' + casella.coordinate.X)}{casella.coordinate.Y + 1}";

    public Casella Square(string name) => Board[name[0] - 'a', name[1] - '1'];

    public string Moves(string square) => string.Join(' ', this[square].TrovaCaselleDovePossoMuovermi(attacco: false).Select(Name));

    /// <summary>Offers the piece's moves and makes one of them.</summary>
    public PezzoScacchi? Move(string from, string to)
    {
        Assert.Contains(to, Moves(from));
        return Board.Move(this[from], Square(to)).taken;
    }

    private void Put(char letter, Casella casella)
    {
        var piece = new PezzoScacchi
        {
            tipoPezzo = (TipoPezzo)Letters.IndexOf(char.ToUpperInvariant(letter)),
            giocatore = char.IsUpper(letter) ? Giocatore.ROSSO : Giocatore.BLU,
            maiMosso = letter is not ('P' or 'p') || casella.coordinate.Y == (letter == 'P' ? 1 : 6),
        };
        Board.Put(piece, casella);
    }
}
