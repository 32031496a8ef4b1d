using Corvane.Shared.NPlayers;

/// <summary>What every match sounds like, whatever is played.</summary>
public sealed class MatchSoundTests
{
    private readonly StartedShell shell = new();

    [Theory]
    [InlineData(GoalKind.Points, 5, Giocatore.ROSSO, 2, 3, "Point")]
    [InlineData(GoalKind.Points, 5, Giocatore.BLU, 2, 3, "PointLost")]
    [InlineData(GoalKind.Points, 5, Giocatore.ROSSO, 3, 2, "")]
    [InlineData(GoalKind.Points, 5, Giocatore.BLU, 2, 4, "LastPointLost")]
    [InlineData(GoalKind.Points, 5, Giocatore.ROSSO, 4, 5, "")]
    [InlineData(GoalKind.Points, 20, Giocatore.ROSSO, 3, 4, "")]
    [InlineData(GoalKind.Points, 20, Giocatore.ROSSO, 18, 19, "LastPoint")]
    [InlineData(GoalKind.GetRid, 101, Giocatore.ROSSO, 9, 1, "LastPoint")]
    [InlineData(GoalKind.Keep, 5, Giocatore.ROSSO, 4, 3, "PointLost")]
    [InlineData(GoalKind.Keep, 5, Giocatore.BLU, 2, 1, "LastPoint")]
    [InlineData(GoalKind.Keep, 0, Giocatore.ROSSO, 16, 15, "")]
    [InlineData(GoalKind.Most, 0, Giocatore.ROSSO, 3, 4, "")]
    public void APointIsHeardWhenItCounts(GoalKind kind, int number, Giocatore side, int before, int after, string sign)
    {
        Open();
        GameView.instance.goal = new Goal(kind, number);
        StartedShell.Controller.Punto(side, before);
        shell.Play(2);
        StartedShell.Controller.Punto(side, after);
        Assert.Equal(sign, Heard());
    }

    [Theory]
    [InlineData(Giocatore.ROSSO, 3, "Point")]
    [InlineData(Giocatore.BLU, 3, "PointOfBlue")]
    [InlineData(Giocatore.ROSSO, 4, "LastPoint")]
    [InlineData(Giocatore.BLU, 4, "LastPointOfBlue")]
    public void TwoPeopleHearWhoseAPointIs(Giocatore side, int score, string sign)
    {
        Open(forTwo: true);
        GameView.instance.goal = new Goal(GoalKind.Points, 5);
        StartedShell.Controller.Punto(side, 2);
        shell.Play(2);
        StartedShell.Controller.Punto(side, score);
        Assert.Equal(sign, Heard());
    }

    [Fact]
    public void WhoGetsSeveralPointsAtATimeIsHeardBeforeTheyWin()
    {
        Open();
        GameView.instance.goal = new Goal(GoalKind.Points, 15);
        foreach (var (score, sign) in new[] { (3, ""), (9, ""), (11, ""), (12, "LastPoint"), (13, ""), (15, "") })
        {
            StartedShell.Controller.Punto(Giocatore.ROSSO, score);
            Assert.Equal(sign, Heard());
            shell.Play(2);
        }
    }

    [Fact]
    public void OnceSomebodyHasWonNobodyHasALastPointMissing()
    {
        Open();
        GameView.instance.goal = new Goal(GoalKind.Points, 5);
        for (var score = 3; score <= 5; score++) StartedShell.Controller.Punto(Giocatore.ROSSO, score);
        StartedShell.Controller.Decide(Giocatore.ROSSO);
        StartedShell.Controller.Punto(Giocatore.BLU, 4);
        Assert.DoesNotContain("LastPoint", Heard(), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(2.5f, Giocatore.ROSSO, "")]
    [InlineData(3.5f, Giocatore.ROSSO, "YourTurn")]
    [InlineData(3.5f, Giocatore.BLU, "")]
    public void APersonIsCalledWhoWaitedLong(float seconds, Giocatore next, string sign)
    {
        Open();
        StartedShell.Controller.Turno(next.Inverso());
        shell.Play(seconds);
        StartedShell.Controller.Turno(next);
        Assert.Equal(sign, Heard());
    }

    [Fact]
    public void WhatBeginsAfterTheDecisionLeavesTheFanfareAlone()
    {
        Open();
        var match = StartedShell.Controller.gameScene!;
        var fuse = new SceneObject("Fuse", match) { Active = false };
        var (sizzle, hum) = (fuse.AddLoop(new Tone(300, 1)), match.AddLoop(new Tone(400, 1), waits: true));
        StartedShell.Controller.Vittoria(Giocatore.ROSSO);
        shell.Play(0.5f);
        fuse.Active = true;
        hum.Play();
        Assert.Equal((false, false), (sizzle.IsPlaying, hum.IsPlaying));
    }

    [Fact]
    public void NobodyHearsAFanfareForALostMatchOrATie()
    {
        foreach (var (winner, sign) in new (Giocatore?, AudioClip)[] { (Giocatore.BLU, Signals.Loss()), (null, Signals.Tie()) })
        {
            Open();
            StartedShell.Controller.Vittoria(winner);
            shell.Play(0.5f);
            Assert.Equal(sign, StartedShell.Controller.suonoVittoria.Clip);
            shell.LeaveMatch();
        }
    }

    /// <summary>Against the computer unless told otherwise, until GO is no longer heard.</summary>
    private void Open(bool forTwo = false)
    {
        shell.OpenMatch(cpu: !forTwo);
        shell.Play(2);
    }

    /// <summary>The name of the sign that begins now.</summary>
    private static string Heard()
    {
        var signs = new Dictionary<AudioClip, string>
        {
            [Signals.Point()] = "Point",
            [Signals.Point(Side.Blue)] = "PointOfBlue",
            [Signals.LastPoint(Side.Blue)] = "LastPointOfBlue",
            [Signals.PointLost()] = "PointLost",
            [Signals.LastPoint()] = "LastPoint",
            [Signals.LastPointLost()] = "LastPointLost",
            [Signals.YourTurn()] = "YourTurn",
        };
        return string.Join(' ', AudioManager.Instance!.Owner.GetAllInChildren<AudioSource>()
            .Where(source => source.IsPlaying && source.Time == 0 && signs.ContainsKey(source.Clip!))
            .Select(source => signs[source.Clip!]));
    }
}
