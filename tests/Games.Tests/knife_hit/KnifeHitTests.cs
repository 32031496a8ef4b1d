/*
 * Plays matches in which petals are thrown at a turning flower, and checks hits, refills, the end
 * of a match and how well the computer aims. Start opens the scene and waits for the controller,
 * which the tests then reach through its static instance. Taps in the upper or lower half throw
 * for red or blue, while ThrowRed and ThrowBlue do so without a finger. NearestPetal foresees what
 * a throw made now would meet, so a test can wait for a gap or for a petal before it taps.
 */
using Corvane.Lumira.KnifeHit;
using static Match;

/// <summary>Whole matches, played by fingers that see the flower.</summary>
public class KnifeHitTests
{
    private static readonly Vector2 RedHalf = new(360, 300);
    private static readonly Vector2 BlueHalf = new(360, 1000);

    private static KnifeHitController Game => KnifeHitController.instance;

    [Fact]
    public void APetalSticksInAGapAndBouncesOffAnother()
    {
        Start(cpu: false);
        // With more than 40 degrees to the nearest petal the throw sticks: one point, and 5 of 6
        // throws left.
        PlayUntil(() => NearestPetal() > 40);
        Tap(RedHalf);
        Play(0.4f);
        Assert.Equal((1, 5), (Game.punteggioRosso, Game.Red.Throws));

        // Within 4 degrees the petal hits another. The throw is spent, but the score and the
        // number of stuck petals stay.
        PlayUntil(() => Game.Red.CanThrow && NearestPetal() < 4);
        Tap(RedHalf);
        Play(0.4f);
        Assert.Equal((1, 4), (Game.punteggioRosso, Game.Red.Throws));
        Assert.Single(StuckPetals());
        Assert.Equal(0, Game.punteggioBlu);
    }

    /// <summary>
    /// The halves meet between 639 and 640. Against the computer a tap at 1000, which would be
    /// blue's, throws for red.
    /// </summary>
    [Theory]
    [InlineData(false, 639, 5, 6)]
    [InlineData(false, 640, 6, 5)]
    [InlineData(true, 1000, 5, 6)]
    public void AFingerThrowsForItsHalfAndAgainstTheComputerAlwaysForRed(bool cpu, float y, int redThrows, int blueThrows)
    {
        Start(cpu);
        Tap(new Vector2(360, y));
        Assert.Equal((redThrows, blueThrows), (Game.Red.Throws, Game.Blue.Throws));
    }

    [Fact]
    public void WhenAllPetalsAreThrownAFreshFlowerComes()
    {
        Start(cpu: false);
        while (Game.Red.Throws + Game.Blue.Throws > 0)
        {
            Tap(RedHalf);
            Tap(BlueHalf);
        }

        Play(0.5f);
        var scores = (Game.punteggioRosso, Game.punteggioBlu);
        // Some throws may have bounced off, but each point must belong to a petal that stuck.
        Assert.Equal(Game.punteggioRosso + Game.punteggioBlu, StuckPetals().Count());
        PlayUntil(() => Game.Red.CanThrow && Game.Blue.CanThrow && Game.inizializzato);
        Assert.Equal((6, 6), (Game.Red.Throws, Game.Blue.Throws));
        Assert.Equal(scores, (Game.punteggioRosso, Game.punteggioBlu));
        Assert.Empty(StuckPetals());
        Assert.Equal(Game.placeholderKnives.Select(slot => slot.Active), Game.defaultKnives.Select(slot => slot.Active));
        Assert.False(Trunk.instance.nextWood.Owner.Active);
    }

    [Fact]
    public void NobodyKeepsTheLastPetalsForEver()
    {
        Start(cpu: false);
        while (Game.Red.Throws > 0) Tap(RedHalf);
        // Blue has not thrown at all, yet the flower must be renewed. Blue's tap then leaves 5, so
        // it threw from a full six.
        PlayUntil(() => Game.Red.CanThrow, atMost: 20);
        Tap(BlueHalf);
        Assert.Equal((6, 5), (Game.Red.Throws, Game.Blue.Throws));
    }

    [Fact]
    public void TheLastPointEndsTheMatchAtOnce()
    {
        Start(cpu: false);
        Game.punteggioPerVincere = 1;
        PlayUntil(() => NearestPetal() > 40);
        Tap(RedHalf);
        PlayUntil(() => Game.vinto);
        // Blue's tap comes after the win and must not use up a throw, hence the 6.
        Tap(BlueHalf);
        Assert.Equal((1, 6), (Game.punteggioRosso, Game.Blue.Throws));
    }

    [Fact]
    public void OfTwoWhoseLastPetalsStickAtOnceEitherMayWin()
    {
        Chance.PicksBetween((1, 0), (0, 1), seed =>
        {
            Start(cpu: false, seed);
            Game.punteggioPerVincere = 1;
            PlayUntil(() => NearestPetal() > 40);
            // Both throw with no frame between them, so neither petal has a head start.
            Game.ThrowRed();
            Game.ThrowBlue();
            PlayUntil(() => Game.vinto, atMost: 1);
            return (Game.punteggioRosso, Game.punteggioBlu);
        });
    }

    [Theory]
    [InlineData(1, 0.8f, 1)]
    [InlineData(0, 0.1f, 0.75f)]
    public void AStrongComputerFindsTheGaps(float strength, float leastHits, float mostHits)
    {
        Start(cpu: true);
        // Out of reach, so that the match lasts through all ten rounds.
        Game.punteggioPerVincere = int.MaxValue;
        var throws = 0;
        for (var round = 0; round < 10; round++)
        {
            PlayUntil(() => Game.inizializzato && Game.Blue.Throws == 6);
            PlayUntil(() =>
            {
                // Set again at each check, so the strength stays what the test asks for while the
                // match goes on.
                Game.ImpostaDifficolta(strength);
                // Red waits until blue has thrown everything, so its petals do not fill the gaps
                // that blue aims for. It still has to throw, since the next flower comes when both
                // have none left.
                if (Game.Blue.Throws == 0 && Game.Red.CanThrow) Tap(RedHalf);
                return Game.Red.Throws + Game.Blue.Throws == 0;
            });
            throws += 6;
        }

        // The last petals may still be in flight. Of the 60 throws, a share of 0.8 means at least
        // 48 hits.
        Play(0.5f);
        Assert.InRange(Game.punteggioBlu / (float)throws, leastHits, mostHits);
    }

    private static void Start(bool cpu, int seed = 1)
    {
        Open<KnifeHitController>("3_KNIFEHIT", cpu, seed);
        PlayUntil(() => Game.inizializzato);
    }

    private static IEnumerable<Transform> StuckPetals() =>
        Trunk.instance.knifeParent.Children.Where(child => child.Owner.Get<Knife>() is not null);

    /// <summary>Degrees between red's landing spot, when a petal thrown now arrives, and the middle of the nearest one.</summary>
    private static float NearestPetal()
    {
        // How far the flower turns before the petal arrives: at a speed of 100 and a flyTime of
        // 0.1 it would be 14 degrees.
        var turn = Game.currentRotator.speed * (Game.flyTime + 0.04f);
        // Looks at each active child with a box collider, not only at thrown petals, and measures
        // from the landing spot at 270 degrees. There must be at least one, as Min throws on an
        // empty sequence.
        return Trunk.instance.knifeParent.Children
            .Where(child => child.Owner is { Active: true } petal && petal.Get<BoxCollider2D>() is not null)
            .Min(petal => MathF.Abs(Rotations.Difference(Rotations.Of(petal.Position2D) + turn, 270)));
    }
}
