using Corvane.Lumira.Rubasoldi;
using static Match;

/// <summary>Money that lies where a test wants it, and fingers that pull at it.</summary>
public class RubasoldiTests
{
    private ControllerRubasoldi game = Start(cpu: false);

    [Theory]
    [InlineData(-8, 1, 0)]
    [InlineData(8, 0, 1)]
    public void MoneyBelongsToTheOwnerOfTheBinThatItTouches(float pullTo, int red, int blue)
    {
        Add(game.prefabMoneta, 1, 0);
        Pull(1, new Vector2(1, 0), new Vector2(0, pullTo));
        Play(1);
        Assert.Equal((red, blue), (game.punteggioRosso, game.punteggioBlu));
        Assert.Empty(game.listaTocchiPresenti);

        Add(game.prefabBanconota, 1, 0);
        Pull(2, new Vector2(1, 0), new Vector2(0, pullTo));
        Play(3);
        Assert.Equal((4 * red, 4 * blue), (game.punteggioRosso, game.punteggioBlu));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    public void WhatIsLetGoGlidesOnToWhereItWasPulled(float held)
    {
        Add(game.prefabMoneta, 0, 0);
        Pull(1, Vector2.Zero, new Vector2(0, -8));
        Play(held);
        Fingers.Release(1);
        Play(1.5f);
        Assert.Equal(1, game.punteggioRosso);
    }

    [Theory]
    [InlineData(9, true)]
    [InlineData(3, false)]
    public void ANoteTearsWhenItIsPulledFarEnoughApart(float distance, bool tears)
    {
        var note = Add(game.prefabBanconota, 0, 0);
        Pull(1, new Vector2(0, -0.5f), new Vector2(0, -distance));
        Pull(2, new Vector2(0, 0.5f), new Vector2(0, distance));
        Play(0.2f);
        Assert.InRange(note.mesh!.Stretch, 1.1f, 1.7f);
        Play(2);
        Assert.Equal(tears, !note.Owner.Active);
        Assert.Equal(tears ? 0 : 2, game.listaTocchiPresenti.Count);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void MoneyThatMeetsMoneySlipsOutOfEveryHand()
    {
        var coin = Add(game.prefabMoneta, 0, 0);
        Pull(1, Vector2.Zero, new Vector2(2, 0));
        Play(1);
        Assert.True(coin.preso);
        Add(game.prefabMoneta, 2.5f, 0.5f);
        Assert.False(coin.preso);
        Assert.DoesNotContain(game.rampini, arm => arm.Owner.Active);
    }

    [Fact]
    public void AtMostFourItemsLieOnTheTable()
    {
        game.sogliaSpawn = 1.2f;
        Play(12);
        Assert.Equal((4, 4), (game.moneteInGioco, game.Money.Count()));
    }

    [Fact]
    public void TheComputerNeverLetsGo()
    {
        game = Start(cpu: true);
        game.intervalloTempoReazioneMediumCPU = new Vector2(0.2f);
        var coin = Add(game.prefabMoneta, 0, 0);
        Pull(1, Vector2.Zero, new Vector2(0, -9));
        Play(4);
        Assert.Single(coin.listaTocchiCPU);
        Assert.InRange(coin.Transform.Position.Y, -1, 2);
        Fingers.Release(1);
        Play(1.5f);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));

        var note = Add(game.prefabBanconota, 0, 0);
        Pull(1, Vector2.Zero, new Vector2(0, -3));
        PlayUntil(() => !note.Owner.Active, atMost: 3);
        Assert.Empty(game.listaTocchiCPUPresenti);
    }

    [Fact]
    public void TheComputerReachesForNothingThatIsGone()
    {
        game = Start(cpu: true);
        game.intervalloTempoReazioneMediumCPU = new Vector2(0.9f);
        Add(game.prefabMoneta, 0, -3);
        Pull(1, new Vector2(0, -3), new Vector2(0, -9));
        Play(1.5f);
        Assert.Equal(1, game.punteggioRosso);
        Assert.Empty(game.listaTocchiCPUPresenti);
    }

    [Fact]
    public void KeysBringMoneyHome()
    {
        Add(game.prefabMoneta, 2, 2);
        foreach (var key in new[] { Key.A, Key.Space, Key.S })
        {
            Keyboard.Press(key);
            Play(0.1f);
            if (key == Key.A) Keyboard.Release(key);
        }

        Play(1.5f);
        Assert.Equal(1, game.punteggioRosso);
    }

    [Fact]
    public void ADirectionAloneTakesNoMoney()
    {
        Add(game.prefabMoneta, 2, 2);
        Keyboard.Press(Key.S);
        Play(2);
        Assert.Equal(0, game.punteggioRosso);
    }

    /// <summary>Nothing appears by itself.</summary>
    private static ControllerRubasoldi Start(bool cpu)
    {
        var game = Open<ControllerRubasoldi>("20_RUBASOLDI", cpu);
        game.sogliaSpawn = 1000;
        PlayUntil(() => game.canTap);

        // The countdown still covers the table.
        Play(0.3f);
        return game;
    }

    private Trascinabile Add(Template template, float x, float y)
    {
        var item = template.Instantiate(new Vector3(x, y, 0), game.containerSoldi.Owner);
        Play(0.1f);
        return item.Get<Trascinabile>()!;
    }

    private static void Pull(int finger, Vector2 from, Vector2 to)
    {
        Fingers.Press(finger, Camera.Main!.WorldToScreen(from.ToVector3()));
        Play(0.05f);
        Fingers.Move(finger, Camera.Main!.WorldToScreen(to.ToVector3()));
    }
}
