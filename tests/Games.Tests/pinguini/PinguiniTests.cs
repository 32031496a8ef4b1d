using Corvane.Lumira.Pinguini;
using static Match;

/// <summary>Penguins that are put where they are needed, and steered by keys.</summary>
public class PinguiniTests
{
    private ControllerPinguini game = null!;

    private Pinguino Red => game.giocatoreRosso;

    private Pinguino Blue => game.giocatoreBlu;

    private IEnumerable<PescePinguni> Fish => game.poolPesci.oggettiPool.Select(item => item.Get<PescePinguni>()!);

    [Theory]
    [InlineData(Key.W, 0, 1)]
    [InlineData(Key.D, 1, 0)]
    public void HoldingWaddlesAndLettingGoSlides(Key key, float x, float y)
    {
        Start();
        Red.myRigid.Position = new Vector2(-4, -4);
        Keyboard.Press(key);
        Play(0.7f);
        AssertNear(new Vector2(x, y) * Red.velocitaCamminata, Red.myRigid.Velocity);
        Keyboard.Release(key);
        Play(0.05f);
        AssertNear(new Vector2(x, y) * Red.velocitaScivolata, Red.myRigid.Velocity);
        Assert.Equal(Stato.Scivolata, Red.stato);
    }

    /// <summary>Two keys never come up in the same frame.</summary>
    [Fact]
    public void ADiagonalSlideStaysDiagonal()
    {
        Start();
        Red.myRigid.Position = new Vector2(-4, -4);
        Keyboard.Press(Key.W);
        Keyboard.Press(Key.D);
        Play(0.5f);
        Keyboard.Release(Key.W);
        Play(0.05f);
        Keyboard.Release(Key.D);
        Play(0.05f);
        AssertNear(Vector2.Normalize(Vector2.One) * Red.velocitaScivolata, Red.myRigid.Velocity);
    }

    [Fact]
    public void WhoeverComesBackPushesAsideWhoeverStandsInTheirPlace()
    {
        Start();
        var home = Red.myRigid.Position;
        Red.myRigid.Position = new Vector2(0, -1);
        Play(1.5f);
        Blue.myRigid.Position = home;
        Play(4.5f);
        Assert.Equal(home, Red.myRigid.Position);
        Assert.True(Vector2.Distance(Red.myRigid.Position, Blue.myRigid.Position) > 2);
    }

    [Fact]
    public void WhoeverIsPushedBeforeTheirFirstStepSoonStandsAgain()
    {
        Start();
        Blue.myRigid.Velocity = new Vector2(-5, 0);
        Play(2);
        Assert.True(Blue.isFermo);
    }

    /// <summary>It throws itself on its belly after a short pull, too, and stands if it hardly walked.</summary>
    [Theory]
    [InlineData(10, 0)]
    [InlineData(20, 10)]
    [InlineData(100, 10)]
    public void LettingGoOfTheStickSlidesAfterAnyPullThatMadeItWalk(float pixels, float speed)
    {
        Start();
        Red.myRigid.Position = new Vector2(-4, -4);
        var finger = Screen.MiddleOf(Side.Red);
        Fingers.Press(1, finger);
        Fingers.Move(1, finger + new Vector2(pixels, 0));
        Play(0.5f);
        Fingers.Release(1);
        Play(0.05f);
        Assert.Equal(speed, Red.myRigid.Velocity.X, 0.7f);
    }

    [Fact]
    public void FishLandApartAndAwayFromTheHole()
    {
        Start();
        (Red.Owner.Active, Blue.Owner.Active) = (false, false);
        Play(2.9f);
        Assert.DoesNotContain(Fish, fish => fish.Owner.Active);
        for (var i = 0; i < 45; i++)
        {
            Play(1);
            var places = Fish.Where(fish => fish.isEdibile).Select(fish => fish.Transform.Position2D).ToList();
            Assert.All(places, place => Assert.True(place.Length() > game.raggioBuco));
            Assert.All(places, place => Assert.DoesNotContain(places, other => other != place && Vector2.Distance(place, other) <= 2));
        }

        Assert.All(Fish, fish => Assert.True(fish.isEdibile));
    }

    [Fact]
    public void AFishIsCaughtOnceAndOnlyOnTheIce()
    {
        Start();
        Blue.Owner.Active = false;
        PlayUntil(() => Fish.Any(fish => fish.Owner.Active));
        Play(0.8f);
        var fish = Fish.First(fish => fish.Owner.Active);
        while (!fish.isEdibile)
        {
            Red.myRigid.Position = fish.Transform.Position2D + new Vector2(0, 0.1f);
            Assert.Equal(0, game.punteggioRosso);
            Play(Clock.FrameLength);
        }

        Red.myRigid.Position = fish.Transform.Position2D;
        Play(0.5f);
        Assert.Equal((1, false), (game.punteggioRosso, fish.Owner.Active));
    }

    [Fact]
    public void ChancePicksBetweenTwoOnWhomAFishLands()
    {
        var place = new Vector2(-3, -4);
        Chance.PicksBetween((1, 0), (0, 1), seed =>
        {
            Start(seed);
            Red.myRigid.Position = place - new Vector2(1.1f, 0);
            Blue.myRigid.Position = place + new Vector2(1.1f, 0);
            game.poolPesci.Istanzia(Vector3.Zero)!.Get<PescePinguni>()!.Lancia(place, 0.5f);
            Play(0.6f);
            return (game.punteggioRosso, game.punteggioBlu);
        });
    }

    [Fact]
    public void WhoeverFallsInComesBackFromTheSeaBehindTheirPlace()
    {
        Start();
        var home = Red.myRigid.Position;
        Red.myRigid.Position = new Vector2(0, -1);
        Play(3);
        Assert.Equal(home - new Vector2(0, 15), Red.Transform.Position2D);
        Play(2.5f);
        Assert.Equal((0, home), (game.punteggioRosso, Red.myRigid.Position));
        Keyboard.Press(Key.W);
        Play(0.3f);
        Assert.True(Red.myRigid.Velocity.Length() > 1);
    }

    [Fact]
    public void TheComputerCatchesFish()
    {
        game = Open<ControllerPinguini>("80_PINGUINI", cpu: true, difficulty: Difficolta.Hard);
        PlayUntil(() => game.inizializzato);
        Red.Owner.Active = false;
        PlayUntil(() => game.punteggioBlu == 2, atMost: 20);
    }

    /// <summary>It waits after a miss until somebody catches a fish: in the end one lands on it.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(7)]
    [InlineData(22)]
    public void AMatchAgainstWhoeverDoesNothingEnds(int seed)
    {
        game = Open<ControllerPinguini>("80_PINGUINI", cpu: true, seed, difficulty: Difficolta.Easy);
        PlayUntil(() => game.vinto, atMost: 90);
    }

    /// <summary>A weak one misses by more than it is fast.</summary>
    [Fact]
    public void TheComputerIsNeverFasterThanAPerson()
    {
        for (var seed = 1; seed <= 4; seed++)
        {
            game = Open<ControllerPinguini>("80_PINGUINI", cpu: true, seed, difficulty: Difficolta.Easy);
            PlayUntil(() => Blue.stato == Stato.Scivolata, atMost: 15);
            Play(0.05f);
            Assert.True(Blue.myRigid.Velocity.Length() < 1.01f * Blue.velocitaScivolata);
        }
    }

    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.1f * expected.Length(), $"{actual} is not {expected}.");

    private void Start(int seed = 1)
    {
        game = Open<ControllerPinguini>("80_PINGUINI", cpu: false, seed);
        PlayUntil(() => game.inizializzato);
    }
}
