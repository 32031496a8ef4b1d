using Corvane.Lumira.Snake;
using static Match;

/// <summary>Rounds in which the snakes are steered and put where they are needed.</summary>
public class SnakeTests
{
    private const float PieceTime = 0.6f;

    private ControllerSnake game = null!;

    private Snake Red => game.serpenteRosso;

    private Snake Blue => game.serpenteBlu;

    [Fact]
    public void ASnakeNeverStopsAndGetsLonger()
    {
        Start();
        var start = Red.Transform.Position2D;
        Assert.Single(Red.listaPezziAggiunti);
        Play(0.5f);
        Assert.Equal(0.5f * Red.modificatoreVelocita, Red.Transform.Position2D.Y - start.Y, 0.1f);
        Play(Red.sogliaSecondiNuovoPezzo);
        Assert.Equal(2, Red.listaPezziAggiunti.Count);
        Assert.Equal(start.X, Red.Transform.Position2D.X);
    }

    /// <summary>Also as it gets longer, and in a second round.</summary>
    [Fact]
    public void TheFringeHangsFromTheEndOfTheScarf()
    {
        Start();
        Red.Resetta();
        Red.direzione = -Vector2.UnitX;
        Play(0.3f);
        for (var frame = 0; frame < 100; frame++)
        {
            var (place, angle) = (Red.Look.Tail.Position2D, Red.Look.Tail.Angle);
            EngineLoop.PlayFrame();
            Assert.InRange(game.Field.Way(place, Red.Look.Tail.Position2D).Length(), 0, 0.1f);
            Assert.InRange(MathF.Abs(Rotations.Difference(angle, Red.Look.Tail.Angle)), 0, 15);
        }
    }

    [Theory]
    [InlineData(1, 0, 1, 0)]
    [InlineData(-1, 1, -0.7f, 0.7f)]
    [InlineData(0, -1, 0, 1)]
    [InlineData(0, 0, 0, 1)]
    public void ItTurnsToWhereTheStickPointedLastButNeverStraightBack(float x, float y, float headingX, float headingY)
    {
        Start();
        Red.joystick.SetDirezione(new Vector2(x, y));
        Red.OnJoystickMoved();
        Play(1.4f);
        Assert.InRange(Vector2.Distance(new Vector2(headingX, headingY), Red.Heading), 0, 0.04f);
    }

    [Fact]
    public void WhoLeavesAtAnEdgeComesInAtTheOther()
    {
        Start();
        var top = game.Field.Size.Y / 2;
        Put(Red, new Vector2(-1.5f, top - 0.1f));
        Play(0.3f);
        Assert.Equal(0.3f * Red.modificatoreVelocita - 0.1f, Red.Transform.Position2D.Y + top, 0.1f);
    }

    [Theory]
    [InlineData(0.55f, false)]
    [InlineData(0.5f, true)]
    public void AHeadBitesAScarfAcrossTheEdgeWhereBothAreSeenToTouch(float distance, bool bites)
    {
        Start();
        Play(PieceTime);
        var edge = game.Field.Size.X / 2;
        Put(Red, new Vector2(edge - 0.05f, 2.6f));
        Play(PieceTime);
        Put(Blue, new Vector2(-edge - 0.05f + distance, 3.1f));
        Play(0.05f);
        Assert.Equal(!bites, game.canTap);
        Assert.Equal(bites ? 1 : 0, game.punteggioRosso);
    }

    /// <summary>Also if the next piece of the scarves was all but knitted.</summary>
    [Theory]
    [InlineData(3.2f)]
    [InlineData(3.95f)]
    public void TheLoserUnravelsAndBothBeginAnew(float crash)
    {
        Start();
        var start = Red.Transform.Position2D;
        Play(crash);
        Put(Red, Blue.Transform.Position2D + new Vector2(0, 1));
        PlayUntil(() => !game.canTap, atMost: 0.1f);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
        Play(0.4f);
        Assert.False(game.canTap);
        Assert.False(Red.Look.Tail.Owner.Active);
        Assert.True(Blue.Look.Tail.Owner.Active);

        PlayUntil(() => game.canTap, atMost: 1);
        Assert.Equal((1, 1), (Red.listaPezziAggiunti.Count, Blue.listaPezziAggiunti.Count));
        Assert.InRange(Vector2.Distance(start, Red.Transform.Position2D), 0, 0.1f);
        Play(0.5f);
        Assert.True(game.canTap);
    }

    [Fact]
    public void HeadsThatMeetAreADraw()
    {
        Start();
        Put(Red, new Vector2(0, -0.5f));
        Put(Blue, new Vector2(0, 0.5f));
        PlayUntil(() => !game.canTap, atMost: 0.5f);
        AssertDraw();
    }

    [Fact]
    public void WhoCrashesTogetherWithTheOtherDoesntWin()
    {
        // Each crawls straight on until it bites its own tail.
        Start();
        PlayUntil(() => !game.canTap);
        AssertDraw();
    }

    [Fact]
    public void WhoNeverSteersLosesToTheComputer()
    {
        for (var seed = 1; seed <= 8; seed++)
        {
            game = Open<ControllerSnake>("82_SNAKE", cpu: true, seed);
            PlayUntil(() => game.vinto, atMost: 300);
            Assert.Equal(game.punteggioPerVincere, game.punteggioBlu);
        }
    }

    /// <summary>Also when a head just leaves the field there.</summary>
    [Fact]
    public void WhoeverWaitsIsShownTheKeysBesideTheField()
    {
        Display.WindowSize = new Vector2(800, 1200);
        Start();
        foreach (var reminder in new[] { Controller.Instance.hud.Red.Reminder, Controller.Instance.hud.Blue.Reminder })
        {
            PlayUntil(() => reminder.Card.Active, atMost: 4);
            var (card, corner) = (reminder.Rect(), game.Field.Size.ToVector3() / 2);
            Assert.True(card.TryScreenToLocal(Camera.Main!.WorldToScreen(corner), out var upper));
            Assert.True(card.TryScreenToLocal(Camera.Main.WorldToScreen(-corner), out var lower));
            Assert.False(Rect.Between(lower, upper).Overlaps(reminder.Card.Rect().Rect));
        }
    }

    private static void Put(Snake snake, Vector2 place) => snake.Transform.Position2D = place;

    private void AssertDraw()
    {
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
        PlayUntil(() => game.canTap, atMost: 3);
    }

    private void Start()
    {
        game = Open<ControllerSnake>("82_SNAKE", cpu: false);
        PlayUntil(() => game.canTap);
    }
}
