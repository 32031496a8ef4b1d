using Corvane.Lumira.Topolini;
using static Match;

/// <summary>Matches in which the mice are put where they are needed.</summary>
public class TopoliniTests
{
    private ControllerTopolini game = null!;

    [Fact]
    public void AMouseRunsStraightOnWhileItsKeyIsHeldAndTurnsOnTheSpotAfterwards()
    {
        Start(cpu: false);
        var mouse = game.topoRosso;
        Hold(Side.Red);
        Play(0.1f);
        Put(mouse, new Vector2(0, -7), angle: 0);
        Play(1);
        Assert.Equal(0, mouse.myRigid.Angle, 0.01f);
        Assert.InRange(mouse.myRigid.Position.Y, -1.7f, -1.4f);

        LetGo(Side.Red);
        Play(0.3f);
        var place = mouse.myRigid.Position;
        var angle = mouse.myRigid.Angle;
        Play(0.25f);
        Assert.InRange(Vector2.Distance(place, mouse.myRigid.Position), 0, 0.05f);
        Assert.InRange(Rotations.Difference(angle, mouse.myRigid.Angle), -70, -50);
    }

    [Fact]
    public void CheeseComesBackElsewhereUntilSevenHaveWonAndACatTakesTheLoser()
    {
        Start(cpu: false);
        for (var eaten = 1; eaten <= 7; eaten++)
        {
            PlayUntil(game.IsFormaggioAttivo, atMost: 2);
            var cheese = game.formaggio.Transform.Position2D;
            Assert.All([game.topoRosso, game.topoBlu], mouse => Assert.True(Vector2.Distance(cheese, mouse.Transform.Position2D) > 4.5f));
            Put(game.topoBlu, cheese, angle: 0);
            PlayUntil(() => game.punteggioBlu == eaten, atMost: 0.2f);
            PlayUntil(() => !game.IsFormaggioAttivo(), atMost: 0.5f);
        }

        Assert.True(game.vinto);
        PlayUntil(() => MathF.Abs(game.topoRosso.Transform.Position.X) > 5, atMost: 1.6f);
        PlayUntil(() => Controller.Instance.blueWinsCount == 1, atMost: 5);
    }

    [Fact]
    public void ChancePicksBetweenTwoWhoReachTheCheeseAtOnce()
    {
        Chance.PicksBetween((1, 0), (0, 1), seed =>
        {
            Start(cpu: false, seed);
            PlayUntil(game.IsFormaggioAttivo, atMost: 2);
            var cheese = game.formaggio.Transform.Position2D;
            Put(game.topoRosso, cheese - new Vector2(0, 1.3f), angle: 0);
            Put(game.topoBlu, cheese + new Vector2(0, 1.3f), angle: 180);
            Play(0.1f);
            return (game.punteggioRosso, game.punteggioBlu);
        });
    }

    [Fact]
    public void APawStunsWhoeverItLandsOnForThreeSeconds()
    {
        Start(cpu: false);
        var (below, beside) = (game.topoRosso, game.topoBlu);
        var paw = game.zampe[1];
        Put(below, Vector2.Zero, angle: 0);
        Put(beside, new Vector2(0, 6), angle: 0);
        paw.Entra(1);
        Play(1);
        Assert.False(below.isStunnato);
        PlayUntil(() => below.isStunnato, atMost: 0.5f);
        Assert.False(beside.isStunnato);

        Hold(Side.Red);
        Play(2.8f);
        Assert.True(below.isStunnato);
        PlayUntil(() => !below.isStunnato, atMost: 0.4f);
        Play(0.2f);
        Assert.True(below.isFermo);
        LetGo(Side.Red);
        Hold(Side.Red);
        Play(0.1f);
        Assert.False(below.isFermo);
    }

    [Fact]
    public void APawThatLiesOnTheFloorIsInTheWayButHurtsNobody()
    {
        Start(cpu: false);
        var mouse = game.topoRosso;
        game.zampe[1].Entra(1);
        Play(1.3f);
        Put(mouse, new Vector2(0, -3), angle: 0);
        Hold(Side.Red);
        Play(0.6f);
        Assert.False(mouse.isStunnato);
        Assert.InRange(mouse.myRigid.Position.Y, -3, -1.5f);
    }

    /// <summary>Whichever way the mouse looks.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(180)]
    [InlineData(270)]
    public void WhoeverRunsWhenThePawHoversAboveThemGetsAway(float angle)
    {
        Start(cpu: false);
        Put(game.topoRosso, Vector2.Zero, angle);
        game.zampe[1].Entra(1);
        Play(0.4f);
        game.topoRosso.myRigid.Angle = angle;
        Hold(Side.Red);
        Play(1.5f);
        Assert.False(game.topoRosso.isStunnato);
    }

    /// <summary>The key is held for so many seconds, and then let go for so many; 0 holds it for ever.</summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(0.3f, 0.3f)]
    [InlineData(1, 0.4f)]
    [InlineData(0.5f, 0.9f)]
    public void WhoeverDoesNotLookLosesClearlyToTheComputer(float held, float free)
    {
        var points = 0;
        for (var seed = 1; seed <= 4; seed++)
        {
            Start(cpu: true, seed);
            while (!game.vinto)
            {
                Hold(Side.Red);
                Play(held);
                if (free == 0) continue;
                LetGo(Side.Red);
                Play(free);
            }

            Assert.Equal(7, game.punteggioBlu);
            points += game.punteggioRosso;
        }

        Assert.InRange(points, 0, 14);
    }

    private static void Hold(Side side) => Keyboard.Press(Hands.KeyOf(side, HandKey.Action));

    private static void LetGo(Side side)
    {
        Keyboard.Release(Hands.KeyOf(side, HandKey.Action));
        Play(0.05f);
    }

    private static void Put(Topolino mouse, Vector2 place, float angle)
    {
        mouse.myRigid.Position = place;
        mouse.myRigid.Angle = angle;
        mouse.myRigid.Velocity = Vector2.Zero;
    }

    private void Start(bool cpu, int seed = 1)
    {
        game = Open<ControllerTopolini>("85_TOPOLINI", cpu, seed);
        PlayUntil(() => game.canTap);
    }
}
