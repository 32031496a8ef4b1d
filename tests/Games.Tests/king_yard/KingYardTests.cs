/*
 * Checks the chase for the crown: steering, points, knocks, mud and lemonade, the goat, and the
 * computer's way around hedges. Start opens the yard and waits until play begins. Without a
 * computer it also stops the goat and sets both players on open lawn, far apart, so that nothing
 * happens until a test moves them. Put then places a player within reach of something, and a short
 * Play lets the game notice the contact. With a computer, Blue walks by itself and the goat is
 * left to the test.
 */
using Corvane.Lumira.KingYard;
using static Match;

/// <summary>Two players who stand where a test puts them, and a goat that stays away.</summary>
public sealed class KingYardTests
{
    /// <summary>A place on the open lawn, away from everything.</summary>
    private static readonly Vector2 Here = new(-11, 0);

    /// <summary>Another place on the open lawn.</summary>
    private static readonly Vector2 There = new(11, 0);

    private ControllerKingYard game = null!;

    private GiocatoreKingYard Red => game.giocatoreRosso;

    private GiocatoreKingYard Blue => game.giocatoreBlu;

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1920, 1080)]
    public void TheKeyThatPointsUpLeadsUpInEveryWindow(float width, float height)
    {
        // The window gets its shape before the scene opens, once upright and once wide.
        Display.WindowSize = new Vector2(width, height);
        Start();
        Keyboard.Press(Hands.KeyOf(Side.Red, HandKey.Up));
        Play(0.5f);
        Assert.Equal(Here.X, Red.Place.X, 0.1f);
        Assert.True(Red.Place.Y > Here.Y + 1);
    }

    [Fact]
    public void TheCrownGivesAPointASecondAndMinutesOfChaseAddUp()
    {
        Start();
        // Red takes the crown by standing on it. 2.5 seconds give 2 points, and the half second is
        // not lost: with the 0.7 seconds at the end Red has worn it for 3.2 and has 3 points.
        // Blue's 1.2 seconds give 1.
        Put(Red, game.corona.Transform.Position2D);
        Play(2.5f);
        Assert.Equal((true, 2, 0), (Red.hasCorona, Red.Points, Blue.Points));
        game.Crown(Blue);
        Play(1.2f);
        game.Crown(Red);
        Play(0.7f);
        Assert.Equal((3, 1), (Red.Points, Blue.Points));
    }

    [Fact]
    public void ChancePicksBetweenTwoWhoReachTheCrownAtOnce()
    {
        Chance.PicksBetween(Side.Red, Side.Blue, seed =>
        {
            Start(seed: seed);
            // Both stand 1.6 from the crown on opposite sides, so neither is nearer and the seed
            // alone decides.
            Put(Red, game.corona.Transform.Position2D - new Vector2(1.6f, 0));
            Put(Blue, game.corona.Transform.Position2D + new Vector2(1.6f, 0));
            Play(0.05f);
            return game.corona.Wearer!.Side;
        });
    }

    [Fact]
    public void ChancePicksBetweenTwoWhoReachTheLemonadeAtOnce()
    {
        Chance.PicksBetween((true, false), (false, true), seed =>
        {
            Start(seed: seed);
            PlayUntil(() => game.isEnergyDrinkAttivo);
            Play(0.5f);
            var lemonade = game.energyDrink.Transform.Position2D;
            Put(Red, lemonade - new Vector2(1.5f, 0));
            Put(Blue, lemonade + new Vector2(1.5f, 0));
            Play(0.05f);
            return (Red.isVelocizzato, Blue.isVelocizzato);
        });
    }

    [Fact]
    public void WhoeverTouchesTheKingTakesTheCrownButNotTwiceInASecond()
    {
        Start();
        game.Crown(Red);
        Put(Red, Here);
        // At a distance of 2.2 the two touch, and the crown changes hands.
        Put(Blue, Here + new Vector2(2.2f, 0));
        Play(0.05f);
        Assert.True(Blue.hasCorona);
        Assert.True(Red.isPrendendoDanno);
        Play(0.3f);
        Assert.True(Red.Place.X < Here.X - 1);
        // Red is put back against Blue six times. With the 0.35 seconds before, this reaches 0.95
        // seconds after the theft, so Blue must still keep the crown. The steps after the loop
        // lead past one second, when the next touch takes it.
        for (var i = 0; i < 6; i++)
        {
            Put(Red, Blue.Place - new Vector2(2.2f, 0));
            Play(0.1f);
            Assert.True(Blue.hasCorona);
        }

        // Also while one is dizzy.
        Play(0.1f);
        Put(Red, Blue.Place - new Vector2(2.2f, 0));
        Play(0.05f);
        Assert.True(Red.hasCorona && Red.isPrendendoDanno);
    }

    [Fact]
    public void WhoeverIsKnockedAwayStaysOnTheLawn()
    {
        Start();
        game.Crown(Red);
        // Red stands near the left edge with Blue on its right, so the knock drives it outwards.
        // It has to come to rest around -13.
        Put(Red, new Vector2(-12.5f, 0));
        Put(Blue, new Vector2(-10.3f, 0));
        Play(0.5f);
        Assert.True(Red.isPrendendoDanno);
        Assert.Equal(-13, Red.Place.X, 0.3f);
    }

    /// <summary>The later of the two decides.</summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData("mud", 0.6f)]
    [InlineData("lemonade", 1.4f)]
    [InlineData("mud lemonade", 1.4f)]
    [InlineData("lemonade mud", 0.6f)]
    public void MudSlowsAndLemonadeSpeeds(string taken, float pace)
    {
        Start();
        foreach (var thing in taken.Split(' '))
        {
            if (thing == "mud") Red.Infangati();
            if (thing == "lemonade") Red.Velocizzati();
        }

        Play(0.1f);
        // Measured as a share of the normal top speed, so the test holds whatever velocitaMassima
        // is. Three seconds later either effect must have worn off.
        Assert.Equal(pace, Red.personaggio.TopSpeed / Red.velocitaMassima, 0.01f);
        Play(3);
        Assert.Equal(1, Red.personaggio.TopSpeed / Red.velocitaMassima, 0.01f);
    }

    [Fact]
    public void TheGoatRunsOverWhoeverStandsInHerWay()
    {
        Start();
        // Start has stopped the goat, so she is still where Red is put. Red stands to her right
        // but must be thrown to the left.
        Put(Red, game.tagliaErba.Transform.Position2D + new Vector2(1, 0));
        Play(0.1f);
        Assert.True(Red.isPrendendoDanno);
        Assert.True(Red.personaggio.Body.Velocity.X < -5);
    }

    /// <summary>It finds whoever wears the crown, and keeps it from them when they stand still.</summary>
    [Theory]
    [InlineData(0, -1.2f)]
    [InlineData(-5.6f, 0.1f)]
    [InlineData(-11, 5)]
    [InlineData(5.6f, 0.1f)]
    public void TheComputerWalksAroundHedges(float x, float y)
    {
        Start(cpu: true);
        // The goat is taken out, so that she cannot knock either player about and blur what the
        // computer does.
        game.tagliaErba.Owner.Active = false;
        Put(Red, new Vector2(x, y));
        game.Crown(Red);
        PlayUntil(() => Blue.hasCorona, atMost: 6);
        // Counts tenths of a second in a row in which Blue steers firmly but hardly moves. A
        // sample in which it is dizzy, steers little or gets on sets the count back to 0, and
        // eight in a row, 0.8 seconds, fail the test.
        var pushing = 0;
        while (!game.vinto)
        {
            Play(0.1f);
            pushing = !Blue.isPrendendoDanno && Blue.personaggio.Direction.Length() > 0.5f && Blue.personaggio.Body.Velocity.Length() < 0.3f ? pushing + 1 : 0;
            Assert.True(pushing < 8, $"It pushes against something at {Blue.Place}.");
        }

        // Red never moves, so Blue must win with the full 25 points.
        Assert.Equal(25, Blue.Points);
    }

    private static void Put(GiocatoreKingYard player, Vector2 place)
    {
        player.personaggio.Body.Position = place;
        // Without this the player would carry its earlier speed away from the new place.
        player.personaggio.Body.Velocity = Vector2.Zero;
    }

    private void Start(bool cpu = false, int seed = 1)
    {
        game = Open<ControllerKingYard>("91_KINGYARD", cpu, seed);
        PlayUntil(() => game.canTap);
        // Against the computer the players stay where the game puts them, and the goat keeps
        // running.
        if (cpu) return;
        TarselTween.Cancella(game.tagliaErba.Owner);
        game.tagliaErba.StopSequences();
        Put(Red, Here);
        Put(Blue, There);
    }
}
