using Corvane.Lumira.PopIt;
using static Match;

/// <summary>Matches of fingers that know the rows. A bubble that is up is an "o", a popped one a dot.</summary>
public class PopItTests
{
    private static PopItGameController Game => PopItGameController.Instance;

    private static string Rows => string.Join(' ', Game.lines.Select(line => string.Concat(line.buttons.Select(b => b.toggle.IsOn ? 'o' : '.'))));

    [Theory]
    [InlineData("2", "oo.o")]
    [InlineData("1 2 0", "...o")]
    [InlineData("1 3", "o.oo")]
    [InlineData("0 1 2 1", "...o")]
    [InlineData("0 1 2 2 0", "o.oo")]
    [InlineData("1 1 3", "ooo.")]
    public void ATurnPopsOneRunThatCanBeUndoneFromItsEnds(string presses, string row)
    {
        Start(cpu: false);
        foreach (var press in presses.Split(' ')) Tap(Game.lines[1].buttons[int.Parse(press)].Transform);
        Assert.Equal($"ooo {row} ooo oooo ooo", Rows);
    }

    [Fact]
    public void WhatCannotBePoppedIsVeiled()
    {
        Start(cpu: false);
        Tap(Game.lines[1].buttons[0].Transform);
        Play(0.3f);
        Assert.Equal("xxx ..xx xxx xxxx xxx", Veils());
        Tap(Game.lines[1].buttons[1].Transform);
        Play(0.3f);
        Assert.Equal("xxx ...x xxx xxxx xxx", Veils());
        Tap(Game.CurrentPassButton!.Transform);
        Play(0.3f);
        Assert.DoesNotContain('x', Veils());

        static string Veils() => string.Join(' ', Game.lines.Select(line => string.Concat(line.buttons.Select(b => b.Barrier.Active ? 'x' : '.'))));
    }

    [Fact]
    public void QuickKeysPopOneBubbleAfterTheOther()
    {
        Start(cpu: false);
        var side = Game.currentPlayer == CurrentPlayer.red ? Side.Red : Side.Blue;
        Press(HandKey.Left);
        foreach (var key in new[] { HandKey.Action, HandKey.Right, HandKey.Action, HandKey.Right, HandKey.Action }) Press(key);
        Assert.Equal("... oooo ooo oooo ooo", Rows);

        void Press(HandKey key)
        {
            Keyboard.Press(Hands.KeyOf(side, key));
            Play(0.04f);
            Keyboard.Release(Hands.KeyOf(side, key));
            Play(0.04f);
        }
    }

    [Fact]
    public void OneRowATurnAndNoPassWithoutAPop()
    {
        Start(cpu: false);
        var (side, pass) = (Game.currentPlayer, Game.CurrentPassButton!);
        Assert.False(pass.Active);

        Tap(Game.lines[0].buttons[0].Transform);
        Tap(Game.lines[1].buttons[0].Transform);
        Assert.Equal(".oo oooo ooo oooo ooo", Rows);
        Assert.True(pass.Active);

        Tap(Game.lines[0].buttons[0].Transform);
        Assert.False(pass.Active);

        Tap(Game.lines[1].buttons[3].Transform);
        Tap(pass.Transform);
        Assert.NotEqual(side, Game.currentPlayer);
        Tap(Game.lines[0].buttons[0].Transform);
        Assert.Equal("ooo ooo. ooo oooo ooo", Rows);

        PlayUntil(() => Game.canStartPopping);
        Tap(Game.lines[1].buttons[3].Transform);
        Tap(Game.lines[0].buttons[2].Transform);
        Assert.Equal("oo. ooo. ooo oooo ooo", Rows);
    }

    [Theory]
    [InlineData("o.. .... ... .... ...", false)]
    [InlineData("oo. .... ... .... ...", true)]
    public void WhoeverPopsTheLastBubbleLoses(string rows, bool passes)
    {
        Start(cpu: false);
        Leave(rows);
        PlayUntil(() => Game.canStartPopping);
        var (loser, pass) = (Game.currentPlayer, Game.CurrentPassButton!);
        foreach (var button in Game.BubblesUp.ToList()) Tap(button.Transform);
        Assert.Equal(!passes, Game.vinto);
        if (passes) Tap(pass.Transform);
        PlayUntil(() => Controller.Instance.redWinsCount + Controller.Instance.blueWinsCount > 0);
        var result = loser == CurrentPlayer.red ? (0, 1) : (1, 0);
        Assert.Equal(result, (Controller.Instance.redWinsCount, Controller.Instance.blueWinsCount));
    }

    /// <summary>Some of these strengths lie on a bound, and some in no difficulty at all.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.25f)]
    [InlineData(0.45f)]
    [InlineData(0.625f)]
    [InlineData(0.75f)]
    [InlineData(1)]
    public void TheComputerPlaysATurnWhateverItsStrength(float strength)
    {
        Start(cpu: true);
        Game.ImpostaDifficolta(strength);
        Tap(Game.lines[0].buttons[0].Transform);
        Tap(Game.CurrentPassButton!.Transform);
        Assert.True(Game.IsComputerTurn);
        PlayUntil(() => !Game.IsComputerTurn);
        Assert.InRange(Game.remainingButtons, 13, 15);
    }

    [Theory]
    [InlineData("... oo.o ... .... ...", 1)]
    [InlineData("... oo.o o.. .... ...", 3)]
    [InlineData("... oo.o ... o..o ...", 3)]
    public void AStrongComputerLeavesAnOddNumberOfLoneBubbles(string rows, int left)
    {
        Start(cpu: false);
        Leave(rows);
        Game.ImpostaDifficolta(0.9f);
        var turn = Game.currentTurn;
        Game.popitGameAI.RunAI();
        PlayUntil(() => Game.currentTurn > turn);
        Assert.Equal(left, Game.remainingButtons);
        Assert.DoesNotContain("oo", Rows);
    }

    private static void Start(bool cpu)
    {
        Open<PopItGameController>("6_POPIT", cpu);
        Controller.Instance.LetBegin(Side.Blue);
        PlayUntil(() => Game.canStartPopping);
    }

    /// <summary>Plays turns until only these bubbles are left.</summary>
    private static void Leave(string rows)
    {
        var row = rows.Split(' ');
        for (var line = 0; line < row.Length; line++)
        {
            for (var i = 0; i < row[line].Length; i++)
            {
                if (row[line][i] == 'o') continue;
                Game.lines[line].buttons[i].Pop();
                Game.NewTurn();
            }
        }

        Assert.Equal(rows, Rows);
    }

    private static void Tap(Transform target)
    {
        Match.Tap(target.Position);
        Play(0.25f);
    }
}
