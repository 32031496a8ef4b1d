public class MovesTests
{
    [Theory]
    [InlineData("a1", "a2 a3")]
    [InlineData("b1", "c3 a3 d2")]
    [InlineData("c4", "d5 c5")]
    [InlineData("g4", "g5 h4 g3 g2 g1 f4 e4 d4")]
    [InlineData("e1", "e2 f2 f1 d1 d2")]
    [InlineData("d5", "c4 d4")]
    [InlineData("h2", "h3 h4")]
    [InlineData("h7", "")]
    public void PiecesMoveAsInChess(string square, string moves)
    {
        var position = new Position(
            "....k..R",
            ".......P",
            "......p.",
            "...p..p.",
            "P.P...R.",
            "........",
            ".......P",
            "RH..K...");
        Assert.Equal(moves, position.Moves(square));
    }

    [Theory]
    [InlineData("....k...", "g1 c1")]
    [InlineData(".r..k...", "g1")]
    [InlineData(".....rk.", "c1")]
    [InlineData("....r.k.", "")]
    public void TheKingCastlesOverSafeSquaresOnly(string blueRank, string castlings)
    {
        var position = new Position(blueRank, "........", "........", "........", "........", "........", "........", "R...K..R");
        Assert.Equal(castlings, string.Join(' ', position.Moves("e1").Split(' ').Where(square => square is "g1" or "c1")));
    }

    [Fact]
    public void TheRookCastlesWithTheKingWhichHasMovedThen()
    {
        var position = new Position("....k...", "........", "........", "........", "........", "........", "........", "R...K..R");
        position.Move("e1", "c1");
        Assert.Equal((TipoPezzo.Re, TipoPezzo.Torre), (position["c1"].tipoPezzo, position["d1"].tipoPezzo));
        Assert.True(position.Square("a1").IsLibera);
        position.Move("c1", "d2");
        position.Move("d2", "e1");
        Assert.DoesNotContain("g1", position.Moves("e1"));
    }

    [Fact]
    public void APawnIsTakenInPassingOnlyAtOnce()
    {
        var position = new Position("....k...", "p.p.....", "........", ".P......", "........", "........", "........", "....K...");
        position.Move("a7", "a5");
        Assert.Equal("a6 b6", position.Moves("b5"));
        position.Move("e1", "e2");
        position.Move("c7", "c5");
        Assert.Equal("c6 b6", position.Moves("b5"));

        var passed = position["c5"];
        Assert.Same(passed, position.Move("b5", "c6"));
        Assert.True(position.Square("c5").IsLibera);
    }
}
