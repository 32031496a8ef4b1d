using Corvane.Lumira.Astronavi;
using static Match;

/// <summary>Matches in which the ships are steered and put where they are needed.</summary>
public class AstronaviTests
{
    private const int Finger = 1;

    private static readonly Vector2 RedStick = new(360, 100);

    private ControllerAstronavi game = null!;

    [Fact]
    public void AStickHeldDuringTheCountdownFliesOffWhenPlayBegins()
    {
        Start(cpu: false, untilPlay: false);
        var start = game.astronaveRosso.Transform.Position2D;
        Fingers.Press(Finger, RedStick);
        Fingers.Move(Finger, RedStick + new Vector2(0, 100));
        PlayUntil(() => game.canTap);
        Assert.Equal(start, game.astronaveRosso.Transform.Position2D);
        Play(0.5f);
        Assert.InRange(game.astronaveRosso.Transform.Position2D.Y, start.Y + 0.5f, start.Y + 4);

        Fingers.Release(Finger);
        Play(0.1f);
        Assert.False(game.astronaveRosso.motoreAcceso);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void StarsComeOneAfterTheOther(int seed)
    {
        Start(cpu: false, seed: seed);
        for (var stars = 1; stars < 4; stars++)
        {
            Assert.False(game.stella.Active);
            PlayUntil(() => game.stella.Active, atMost: 5.1f);
            Play(game.velocitaEntrata + 0.1f);
            Put(game.astronaveBlu, game.stella.Transform.Position2D);
            Play(game.velocitaUscita + 0.2f);
            Assert.Equal(stars, game.punteggioRosso + game.punteggioBlu);
        }
    }

    [Fact]
    public void AStarThatBothTouchInTheSameMomentGoesToTheNearer()
    {
        Start(cpu: false);
        PlayUntil(() => game.stella.Active);
        Play(game.velocitaEntrata + 0.1f);
        var star = game.stella.Transform.Position2D;
        game.movimentoAsteroide.Owner.Active = false;
        var inwards = -Vector2.Normalize(star);
        Put(game.astronaveRosso, star + 0.9f * Rotations.Turn(inwards, 70));
        Put(game.astronaveBlu, star + 0.8f * Rotations.Turn(inwards, -70));
        Play(0.2f);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void AShipThatLeavesTheFieldComesBackAtTheOtherSide()
    {
        Start(cpu: false);
        var ship = game.astronaveRosso;
        var (low, high) = (game.limiteBassoSx.Position2D, game.limiteAltoDx.Position2D);
        Put(ship, high + new Vector2(0.1f));
        ship.Teletrasporto();
        Assert.Equal(new Vector2(high.X + 0.1f, low.Y), ship.Transform.Position2D);
        ship.Teletrasporto();
        Assert.Equal(low, ship.Transform.Position2D);

        Play(0.5f);
        Assert.Equal(low, ship.Transform.Position2D);
    }

    [Fact]
    public void TheComputerFliesToTheStarAndWithoutOneToRed()
    {
        Start(cpu: true);
        AssertComputerFliesTo(game.astronaveRosso.Transform, power: 0.5f);
        PlayUntil(() => game.stella.Active);
        AssertComputerFliesTo(game.stella.Transform, game.difficoltaCalcolata);
    }

    [Fact]
    public void TheBlackHoleHoldsAShipWhoseEngineIsOff()
    {
        Start(cpu: false);
        PlayUntil(() => game.bucoNero.Active);
        Play(game.velocitaEntrata + 0.1f);
        var hole = game.bucoNero.Transform.Position2D;
        Put(game.astronaveRosso, hole - new Vector2(1.5f, 0));
        Play(2);
        Assert.InRange(DistanceToHole(), 0, 0.5f);

        Fingers.Press(Finger, RedStick);
        Fingers.Move(Finger, RedStick - new Vector2(100, 0));
        PlayUntil(() => DistanceToHole() > 2, atMost: 2);
        Assert.True(game.bucoNero.Active);

        float DistanceToHole() => Vector2.Distance(game.astronaveRosso.Transform.Position2D, hole);
    }

    [Fact]
    public void TheAsteroidKnocksAShipAway()
    {
        Start(cpu: false);
        Play(1);
        Put(game.astronaveRosso, game.movimentoAsteroide.Transform.Position2D + new Vector2(0, 1.4f));
        Play(0.1f);
        Assert.InRange(game.astronaveRosso.velocita, 3, 8);
        Assert.True(game.astronaveRosso.Get<Body2D>()!.Velocity.Y > 3);
    }

    private void AssertComputerFliesTo(Transform goal, float power)
    {
        Play(0.1f);
        var way = Vector2.Normalize(goal.Position2D - game.astronaveBlu.Transform.Position2D);
        Assert.Equal(power, game.astronaveBlu.direzione.Length(), 0.001f);
        Assert.True(Vector2.Dot(way, game.astronaveBlu.direzione) > 0.99f * power);
    }

    private static void Put(Astronave ship, Vector2 place)
    {
        ship.Transform.Position2D = place;
        ship.Get<Body2D>()!.Velocity = Vector2.Zero;
    }

    private void Start(bool cpu, bool untilPlay = true, int seed = 1)
    {
        game = Open<ControllerAstronavi>("7_ASTRONAVI", cpu, seed);
        if (untilPlay) PlayUntil(() => game.canTap);
    }
}
