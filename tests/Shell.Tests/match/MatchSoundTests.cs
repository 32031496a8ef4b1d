using Corvane.Shared.NPlayers;

/// <summary>What every match sounds like, whatever is played.</summary>
public sealed class MatchSoundTests : IDisposable
{
    private readonly StartedShell shell = new();

    public void Dispose() => shell.Dispose();

    [Theory]
    [InlineData(GoalKind.Points, 5, Giocatore.ROSSO, 2, 3, "Point")]
    [InlineData(GoalKind.Points, 5, Giocatore.BLU, 2, 3, "PointLost")]
    [InlineData(GoalKind.Points, 5, Giocatore.ROSSO, 3, 2, "")]
    [InlineData(GoalKind.Points, 5, Giocatore.BLU, 2, 4, "LastPoint")]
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

    /// <summary>Against the computer, until GO is no longer heard.</summary>
    private void Open()
    {
        StartedShell.Controller.SelezionaScena(Catalogue.All[0]);
        shell.Play(0.6f);
        StartedShell.Controller.GiocoPlayerVSCPU(Difficolta.Medium);
        shell.EnterMatch();
        shell.Play(2);
    }

    /// <summary>The name of the sign that begins now.</summary>
    private static string Heard()
    {
        var signs = new Dictionary<AudioClip, string>
        {
            [Signals.Point()] = "Point",
            [Signals.PointLost()] = "PointLost",
            [Signals.LastPoint()] = "LastPoint",
            [Signals.YourTurn()] = "YourTurn",
        };
        return string.Join(' ', AudioManager.Instance!.Owner.GetAllInChildren<AudioSource>()
            .Where(source => source.IsPlaying && source.Time == 0 && signs.ContainsKey(source.Clip!))
            .Select(source => signs[source.Clip!]));
    }
}
