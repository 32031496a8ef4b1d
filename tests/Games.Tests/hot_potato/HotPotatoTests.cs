/*
 * Plays rounds of the hot potato game in its opened scene and checks who holds the ball, who
 * scores and where a throw flies. Start has to run first: it opens the scene and plays frames
 * until the controller is initialised. The helpers keep no state of their own but read the
 * controller's static instance at each use, so they follow the game from one round to the next.
 * Most tests then let PassOn make the opening throw and steer by the angle of the character that
 * caught it.
 */
using Corvane.Lumira.HotPotato;
using static Match;

/// <summary>Whole rounds, played by fingers that see whom the holder faces.</summary>
public sealed class HotPotatoTests
{
    private static HotPotatoController Game => HotPotatoController.instance;

    /// <summary>
    /// Null while nobody has the ball, as during a flight. The tests wait for a catch, or for the
    /// next round's first holder, by playing until this is not null.
    /// </summary>
    private static Character? Holder => Array.Find(Game.characters, character => character.hasBall);

    [Fact]
    public void TheFirstHolderWaitsForAFingerInItsOwnHalf()
    {
        Start(cpu: false);
        var first = Holder!;
        Play(3);
        // The wrong half comes first and must change nothing, neither the holder nor its rotation.
        Press(first.color.Inverso());
        Assert.Same(first, Holder);
        Assert.Equal(0, first.totalRotated);

        Press(first.color);
        PlayUntil(() => Holder is not null, atMost: 1);
        Assert.Same(Game.GetNextCharacter(first), Holder);
    }

    [Fact]
    public void TheFirstHolderCannotWaitForEver()
    {
        Start(cpu: false);
        var first = Holder!;
        PlayUntil(() => Score != (0, 0), atMost: 10);
        Assert.Equal(Point(first.color.Inverso()), Score);
    }

    [Theory]
    [InlineData(18, true)]
    [InlineData(-12, true)]
    [InlineData(60, false)]
    [InlineData(-40, false)]
    public void OnlyWhoNearlyFacesTheNextOneIsHelped(float degreesLeft, bool isCaught)
    {
        Start(cpu: false);
        var second = PassOn();
        // The angle alone may already fit right after the catch, so totalRotated must also have
        // passed 100.
        PlayUntil(() => DegreesLeft(second) <= degreesLeft && second.totalRotated > 100);
        Game.Press(second.color);
        PlayUntil(() => Holder is not null);
        // Thrown 18 degrees early or 12 late, the ball is caught and the score stays 0 to 0. At 60
        // early or 40 late the other side gets the point, and the holder found is the first one of
        // a new round.
        Assert.Equal(isCaught ? (0, 0) : Point(second.color.Inverso()), Score);
        Assert.Equal(!isCaught, Holder!.isFirst);
    }

    [Fact]
    public void WhoKeepsThePotatoThrowsItAwayAfterOneTurnAndLosesTheRound()
    {
        Start(cpu: false);
        var dawdler = PassOn();
        PlayUntil(() => Score != (0, 0), atMost: 4);
        Assert.Equal(Point(dawdler.color.Inverso()), Score);

        // The next round waits for its first holder.
        PlayUntil(() => Game.canTap);
        Assert.True(Holder!.isFirst);
        Assert.True(Game.ball.picture.Color.A > 0);
    }

    [Theory]
    [InlineData(160)]
    [InlineData(1500)]
    public void TheComputerThrowsWhereItAimsHoweverFastItSpins(float speed)
    {
        Start(cpu: true);
        // Both ends of the curve have the same speed, so the spin does not depend on how far the
        // round has come.
        Game.mediumCurve = Curve.Through((0, speed), (1, speed));
        Assert.Equal(Giocatore.ROSSO, Holder!.color);
        var computer = PassOn();
        PlayUntil(() => !computer.hasBall);
        var flight = Rotations.Of(Game.ball.body.Velocity) + 90;
        Assert.Equal(0, Rotations.Difference(flight, computer.botThrowAngle), 0.5f);
    }

    [Fact]
    public void APotatoThatNobodyCatchesStaysInASmallWindow()
    {
        Display.WindowSize = new Vector2(1000);
        Start(cpu: false);
        var outermost = Game.characters[0];
        outermost.CatchBall(Game.ball, first: false);
        Game.Throw(outermost, Vector2.UnitY);
        // Checks the place before each frame for as long as the ball flies, not just where it
        // lands.
        for (; Game.ball.isFlying; EngineLoop.PlayFrame()) Assert.True(Screen.Window.Contains(Screen.PlaceOf(Game.ball.picture.Owner)!.Value));
    }

    private static (int Red, int Blue) Score => (Game.punteggioRosso, Game.punteggioBlu);

    private static (int Red, int Blue) Point(Giocatore side) => side.IsRosso() ? (1, 0) : (0, 1);

    private static void Start(bool cpu)
    {
        Open<HotPotatoController>("17_HOTPOTATO", cpu);
        PlayUntil(() => Game.inizializzato);
    }

    private static void Press(Giocatore side) => Tap(new Vector2(360, side.IsRosso() ? 300 : 1000));

    /// <summary>The first holder throws; gives who has caught.</summary>
    private static Character PassOn()
    {
        // The wait below finds the catcher only because the thrower no longer has the ball when
        // Holder is next read.
        Game.Press(Holder!.color);
        PlayUntil(() => Holder is not null);
        return Holder!;
    }

    /// <summary>Until it faces the next one; below 0 when it is past.</summary>
    private static float DegreesLeft(Character character) => Rotations.Difference(character.aimingEulerAngle, character.Transform.Angle);
}
