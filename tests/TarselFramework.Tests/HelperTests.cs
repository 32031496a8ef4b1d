/// <summary>
/// Covers small helpers that do not depend on each other: drawing without repeats, boxes, counting,
/// curved moves and a state machine. Tests that need scene objects or passing time make their own
/// TestWorld first; the others work on plain values.
/// </summary>
public sealed class HelperTests
{
    [Fact]
    public void EveryNumberComesOnceARoundAndNoneTwiceInARow()
    {
        // The upper bound is left out, so the numbers are 3 to 6. As 4 counts as drawn already,
        // the first round has three draws left instead of four.
        var randomizer = new RandomizerNonRipete(3, 7);
        randomizer.SetNumeroComeGiaEstratto(4);
        // Zero lies outside the range, so the first draw cannot clash with it.
        var last = 0;
        for (var round = 0; round < 50; round++)
        {
            var drawn = new HashSet<int>();
            for (var draws = round == 0 ? 3 : 4; draws > 0; draws--)
            {
                var value = randomizer.Estrai();
                Assert.NotEqual(last, value);
                // Add is false for a number already drawn in this round, and the same step
                // remembers it for the next comparison, also across rounds.
                Assert.True(drawn.Add(last = value));
            }

            Assert.True(randomizer.haEstrattoTuttiAlmenoUnaVolta);
            Assert.All(drawn, value => Assert.InRange(value, 3, 6));
        }
    }

    [Fact]
    public void ABoxOrdersItsCornersAndFollowsThem()
    {
        var world = new TestWorld();
        var corner = new SceneObject("corner").Transform;
        var box = new Box(corner, new SceneObject("other").Transform);
        corner.Position = new Vector3(2, -3, 1);
        // The box keeps its limits until it is told to read the corners again. From (2, -3) and
        // (0, 0) it sorts x into 0 to 2 and y into -3 to 0.
        box.Aggiorna();
        Assert.Equal((0, 2, -3, 0), (box.xMinima, box.xMassima, box.yMinima, box.yMassima));
        // The edge belongs to the box, as x is exactly the maximum here.
        Assert.True(box.IsPositionInside(new Vector3(2, -1, 0)));
        Assert.Equal(new Vector3(2, 0, 0), TarselFramework.ClampBox(new Vector3(5, 5, -5), box));
    }

    [Theory]
    [InlineData(IncreaseKind.Loop, 1, 2, 0, 1)]
    [InlineData(IncreaseKind.Clamp, 1, 2, 2, 2)]
    public void CountingUpWrapsOrStays(IncreaseKind kind, params int[] expected)
    {
        var value = 0;
        // The expected values serve only as a count of calls; value carries on between them. Below
        // 3, Loop goes 1, 2, 0, 1 and Clamp stays at 2.
        Assert.Equal(expected, expected.Select(_ => TarselFramework.Incrementa(ref value, 3, kind)));
    }

    [Fact]
    public void AMoveAlongAPathFollowsItsPoints()
    {
        var world = new TestWorld();
        var item = new SceneObject("item");
        var path = new CurvaBezier(Vector3.Zero, new Vector3(0, 1, 0), new Vector3(3, 1, 0), new Vector3(3, 0, 0));
        TarselTween.Muovi(item, path, 1);
        world.Play(0.5f);
        // Halfway along the cubic curve the weights are 1, 3, 3, 1 over 8: x is (9 + 3) / 8 = 1.5
        // and y is (3 + 3) / 8 = 0.75.
        Assert.True(Vector3.Distance(new Vector3(1.5f, 0.75f, 0), item.Transform.Position) < 1e-3f);
        // The move reads the path while it runs, so a changed end is still reached.
        path.puntoFinale = new Vector3(5, 5, 0);
        world.Play(0.5f);
        Assert.Equal(new Vector3(5, 5, 0), item.Transform.Position);
    }

    [Fact]
    public void AStateChangesOnlyFromWhereItIsExpected()
    {
        var machine = new StateMachine<Direzione>("walker", Direzione.Up);
        // The first argument is the state expected now. A mismatch gives false and leaves Up in
        // place, which the next line relies on.
        Assert.False(machine.Transition(Direzione.Down, Direzione.Left));
        Assert.True(machine.Transition(Direzione.Up, Direzione.Left));
        Assert.True(machine.IsIn(Direzione.Right, Direzione.Left));
        Assert.False(machine.IsIn());
    }
}
