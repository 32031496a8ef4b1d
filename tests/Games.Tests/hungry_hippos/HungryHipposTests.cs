/*
 * Checks how pelicans lunge, how eaten fish score, which colour comes next and when the computer
 * strikes. Start opens the match, stops the harbour from filling by itself and waits until taps
 * count, so it must run before Put, which adds fish by hand. Fish then reach the score in one of
 * two ways: through a lunge, started by a tap, by MoveHippo or by the computer, or through a
 * direct call of HippoAte, which leaves out movement and timing. CanReach tells the tests whether
 * a pelican is at rest or in a lunge.
 */
using Corvane.Lumira.HungryHippos;
using static Match;

/// <summary>Matches in a harbour whose fish the test puts there.</summary>
public class HungryHipposTests
{
    private const string Id = "88_HUNGRYHIPPOS";

    /// <summary>Before red's resting beak, where a lunge passes.</summary>
    private static readonly Vector2 BeforeRed = new(0, -1.4f);

    /// <summary>
    /// Replaced at each Start, so a test that starts several matches, one for each seed, works on
    /// the latest.
    /// </summary>
    private ControllerHungryHippos game = null!;

    private Pelican Red => game._hippos[Side.Red];

    [Fact]
    public void ALungeEatsWhatSwimsInItsLaneAndNothingElse()
    {
        Start(cpu: false);
        Put(Side.Red, BeforeRed);
        // Lies 1.2 to the side of the lane and must be the one fish left after the lunge.
        var beside = Put(Side.Red, new Vector2(1.2f, -1.4f));
        // A fish right before the beak is not eaten while the pelican rests.
        Play(0.5f);
        Assert.Equal(0, game.punteggioRosso);
        Tap(Screen.MiddleOf(Side.Red));
        PlayUntil(() => Red.CanReach, atMost: 1);
        Assert.Equal((1, 0), (game.punteggioRosso, game.punteggioBlu));
        Assert.Equal([beside], game._balls);
    }

    /// <summary>
    /// The punishment is charged in full, but just to a score above 0: 3 with -1 gives 2, and 1
    /// with -2 gives -1, while 0 and -1 stay as they are. The first case is red's own fish, which
    /// gives a point.
    /// </summary>
    [Theory]
    [InlineData(0, Side.Red, -1, 1)]
    [InlineData(3, Side.Blue, -1, 2)]
    [InlineData(0, Side.Blue, -1, 0)]
    [InlineData(1, Side.Blue, -2, -1)]
    [InlineData(-1, Side.Blue, -2, -1)]
    public void AFishOfTheOtherColourCostsThoseWhoHavePoints(int score, Side fish, int punishment, int expected)
    {
        Start(cpu: false);
        game.punishmentForEatingWrongBall = punishment;
        game.punteggioRosso = score;
        game.HippoAte(Put(fish, BeforeRed), Side.Red);
        Assert.Equal(expected, game.punteggioRosso);
        // The text shows a true minus sign, not a hyphen, so the negative punishment is turned
        // positive and the sign put before it.
        var word = fish == Side.Red ? "+1" : $"−{-punishment}";
        Assert.Contains(Scenes.FindAll<TextRenderer>(), text => text.Text == word);
        Assert.Empty(game._balls);
    }

    [Fact]
    public void TheScoreStopsAtTheTargetAndEndsTheMatch()
    {
        Start(cpu: false);
        game.scoreForEatingRightBall = 5;
        // One point short of the target, a fish worth 5 would overshoot by 4, but the score has to
        // stop at maxScore.
        game.punteggioBlu = game.maxScore - 1;
        game.HippoAte(Put(Side.Blue, BeforeRed), Side.Blue);
        Assert.Equal((game.maxScore, true), (game.punteggioBlu, game.vinto));
        // The match is over, so even a right fish adds nothing.
        game.HippoAte(Put(Side.Red, BeforeRed), Side.Red);
        Assert.Equal(0, game.punteggioRosso);
    }

    [Fact]
    public void ChancePicksBetweenTwoWhoEatTheirLastFishAtOnce()
    {
        Chance.PicksBetween((1, 0), (0, 1), seed =>
        {
            Start(cpu: false, seed);
            game.punteggioRosso = game.punteggioBlu = game.maxScore - 1;
            Put(Side.Red, BeforeRed);
            Put(Side.Blue, -BeforeRed);
            game.MoveHippo(Side.Red);
            game.MoveHippo(Side.Blue);
            PlayUntil(() => game.vinto, atMost: 1);
            // Gives the points each side still lacks, so the winner shows 0 and the loser 1. It is
            // (0, 1) when red wins and (1, 0) when blue does.
            return (game.maxScore - game.punteggioRosso, game.maxScore - game.punteggioBlu);
        });
    }

    [Fact]
    public void APressDuringALungeIsForgotten()
    {
        Start(cpu: false);
        game.MoveHippo(Side.Red);
        // The second press falls 0.1 seconds before the lunge ends, and the check comes 0.1
        // seconds after its end. Had the press been kept, a new lunge would be under way and
        // CanReach false.
        Play(Red._reachingAnimationLength - 0.1f);
        game.MoveHippo(Side.Red);
        Play(0.2f);
        Assert.True(Red.CanReach);
        game.MoveHippo(Side.Red);
        Assert.False(Red.CanReach);
    }

    /// <summary>
    /// CountReds allows a difference of 2. With 5 to 2 it is 3, so all 30 new fish take the scarcer
    /// colour. With 4 to 2 the limit is just reached, and chance must yield both colours.
    /// </summary>
    [Theory]
    [InlineData(5, 2, 0)]
    [InlineData(2, 5, 30)]
    public void TheScarceColourComesNext(int red, int blue, int expectedReds)
    {
        Start(cpu: false);
        Assert.Equal(expectedReds, CountReds(red, blue));
        Assert.InRange(CountReds(4, 2), 1, 29);
    }

    /// <summary>A wrong fish alone tempts only those who err.</summary>
    [Theory]
    [InlineData(1, Side.Red, false)]
    [InlineData(0, Side.Red, true)]
    [InlineData(1, Side.Blue, true)]
    public void TheComputerLungesForWhatIsWorthItUnlessItErrs(float strength, Side fish, bool lunges)
    {
        Start(cpu: true);
        Play(2);
        game.ImpostaDifficolta(strength);
        Put(fish, -BeforeRed);
        Play(0.1f);
        Assert.Equal(!lunges, game._hippos[Side.Blue].CanReach);
    }

    private void Start(bool cpu, int seed = 1)
    {
        game = Open<ControllerHungryHippos>(Id, cpu, seed);
        // No fish may come by themselves, or they would disturb the lanes and the counts.
        game.maxBallCount = 0;
        PlayUntil(() => game.canTap);
    }

    /// <summary>A fish that stays where it is.</summary>
    private Fish Put(Side side, Vector2 place)
    {
        var fish = game._ballPrefab[side].Instantiate(place.ToVector3(), game.Owner).Get<Fish>()!;
        // A kinematic body is not moved by forces or collisions, so the fish waits at its place
        // for the beak.
        fish.Body.Kind = BodyKind.Kinematic;
        // The game has to know the fish: the tests read this list to see what is left, and
        // SpawnBall weighs its colours.
        game._balls.Add(fish);
        return fish;
    }

    /// <summary>How many of 30 fish that come into such a harbour are red.</summary>
    private int CountReds(int red, int blue)
    {
        (game.maxBallCount, game.maxBallDifference) = (100, 2);
        var count = 0;
        for (var i = 0; i < 30; i++)
        {
            // Refilled before each spawn, so that every draw starts from the same numbers and
            // earlier newcomers do not count.
            game._balls.Clear();
            for (var fish = 0; fish < red + blue; fish++) Put(fish < red ? Side.Red : Side.Blue, BeforeRed);
            game.SpawnBall();
            // The newcomer is the last in the list.
            if (game._balls[^1].Side == Side.Red) count++;
        }

        return count;
    }
}
