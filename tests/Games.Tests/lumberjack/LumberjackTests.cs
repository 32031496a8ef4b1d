/*
 * Plays matches in which two beavers bite through trees from the left or the right and must keep
 * clear of branches. Start opens the scene and waits for the controller, whose static instance
 * holds both trees, both scores and the target. Most tests read from the tree on which side the
 * next branch is, then tap on that side or away from it and compare the score with currentIndex,
 * the number of pieces cut. A false redCanHit shows that red has been hit and has to wait.
 */
using Corvane.Lumira.LumberjackChop;
using static Match;

/// <summary>Whole matches, played by fingers that see the branches.</summary>
public class LumberjackTests
{
    private static LumberjackController Game => LumberjackController.instance;

    [Fact]
    public void ABiteScoresUntilABranchComesDownOnTheBeaver()
    {
        Start(cpu: false);
        var branchIsLeft = Game.redTree.pieces[3].isLeft;
        // All three bites cut a piece, but the third brings down piece 3 with its branch on the
        // beaver's side, so it gives no point: 2 points for 3 pieces.
        for (var bite = 0; bite < 3; bite++) TapRed(branchIsLeft);
        Assert.Equal((2, 3), (Game.punteggioRosso, Game.redTree.currentIndex));
        Assert.False(Game.redCanHit);

        // Even a tap on the free side does nothing while the beaver is stunned.
        TapRed(!branchIsLeft);
        Assert.Equal((2, 3), (Game.punteggioRosso, Game.redTree.currentIndex));

        // It comes out on the other side, and has only lost time.
        PlayUntil(() => Game.redCanHit);
        Play(0.1f);
        Assert.Equal((!branchIsLeft, branchIsLeft), (Game.redPlayerLeft.Owner.Active, Game.redPlayerRight.Owner.Active));
        TapRed(!branchIsLeft);
        Assert.Equal((3, 4), (Game.punteggioRosso, Game.redTree.currentIndex));
    }

    [Fact]
    public void WhoeverGoesBelowABranchCutsNothing()
    {
        Start(cpu: false);
        var branchIsLeft = Game.redTree.pieces[3].isLeft;
        // From the free side all three bites score. The step to the other side then leads below
        // the branch of piece 3, where the beaver is hit and neither cuts nor scores.
        for (var bite = 0; bite < 3; bite++) TapRed(!branchIsLeft);
        TapRed(branchIsLeft);
        Assert.Equal((3, 3), (Game.punteggioRosso, Game.redTree.currentIndex));
        Assert.False(Game.redCanHit);
    }

    /// <summary>
    /// The sides meet between 359 and 360, the halves between 639 and 640. Against the computer a
    /// tap in the lower half counts for red as well.
    /// </summary>
    [Theory]
    [InlineData(false, 359, 639, 1, 0, true)]
    [InlineData(false, 360, 639, 1, 0, false)]
    [InlineData(false, 359, 640, 0, 1, true)]
    [InlineData(false, 360, 640, 0, 1, false)]
    [InlineData(true, 359, 640, 1, 0, true)]
    public void LeftIsLeftInBothHalves(bool cpu, float x, float y, int red, int blue, bool left)
    {
        Start(cpu);
        Tap(new Vector2(x, y));
        Assert.Equal((red, blue), (Game.punteggioRosso, Game.punteggioBlu));
        Assert.Equal(left, (red > 0 ? Game.redPlayerLeft : Game.bluePlayerLeft).Owner.Active);
    }

    [Fact]
    public void TheLastPieceStaysAndCanStillBeBitten()
    {
        Start(cpu: false);
        while (Game.redTree.currentIndex < Game.redTree.pieces.Count - 1) Game.redTree.Fall(fromLeft: true);
        // Taken once just the last piece is left, so only the three bites below are counted. They
        // come from the side without a branch.
        var score = Game.punteggioRosso;
        for (var bite = 0; bite < 3; bite++) TapRed(!Game.redTree.currentTrunk.isLeft);
        Assert.Equal(score + 3, Game.punteggioRosso);
        Assert.False(Game.redTree.currentTrunk.isCut);
    }

    [Theory]
    [InlineData(0, 12, 45)]
    [InlineData(1, 120, 200)]
    public void AStrongComputerIsFast(float strength, int least, int most)
    {
        Start(cpu: true);
        Game.punteggioPerVincere = int.MaxValue;
        // Both ends of the range are equal, so the strength cannot vary. It takes effect when the
        // difficulty is worked out again. Over 20 seconds the bounds mean about 0.6 to 2.3 points
        // a second for the weakest and 6 to 10 for the strongest.
        Game.intervalloDifficoltaMedium = new Vector2(strength);
        Game.CalcolaDifficolta();
        Play(20);
        Assert.InRange(Game.punteggioBlu, least, most);
    }

    [Fact]
    public void TheLastBiteEndsTheMatch()
    {
        Start(cpu: false);
        Game.punteggioPerVincere = 1;
        TapRed(left: true);
        Assert.True(Game.vinto);
        // A bite after the win must not score.
        TapRed(left: true);
        Assert.Equal(1, Game.punteggioRosso);
    }

    [Fact]
    public void ChancePicksBetweenTwoLastBitesInTheSameFrame()
    {
        Chance.PicksBetween((1, 0), (0, 1), seed =>
        {
            Start(cpu: false, seed);
            Game.punteggioPerVincere = 1;
            // Both press before the next frame is played, so neither bites first and the seed has
            // to decide.
            Game.Press(Side.Red, left: true);
            Game.Press(Side.Blue, left: true);
            Play(0.1f);
            return (Game.punteggioRosso, Game.punteggioBlu);
        });
    }

    private static void Start(bool cpu, int seed = 1)
    {
        Open<LumberjackController>("15_LUMBERJACK", cpu, seed);
        PlayUntil(() => Game.inizializzato);
    }

    private static void TapRed(bool left) => Tap(new Vector2(left ? 200 : 500, 300));
}
