using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.PingPong;

/// <summary>
/// Table tennis over a dachshund. Each side drags its bat over its end of the table. Whoever doesn't return a ball that
/// bounced there loses the point, and each stroke makes the rally faster.
/// </summary>
public sealed class ControllerPingPong : LevelController
{
    private const float JoyTime = 0.8f;

    public Racchetta racchettaBlu { get; set; } = null!;

    public Racchetta racchettaRossa { get; set; } = null!;

    /// <summary>How far to the left the computer's bat goes.</summary>
    public Transform vincoloSX { get; set; } = null!;

    public Transform vincoloDX { get; set; } = null!;

    public Pallina Ball { get; set; } = null!;

    public Dachshund Net { get; set; } = null!;

    /// <summary>The bats show what they think of a point, and the net fetches the ball.</summary>
    public void ShowPoint(Side winner)
    {
        foreach (var bat in new[] { racchettaRossa, racchettaBlu })
        {
            bat.Figure.Eyes.Show(bat.giocatore.Side == winner ? Mood.Hooray : Mood.Ouch, JoyTime);
        }

        if (gameWon) Celebrate(winner);
        Net.Fetch(Ball.Transform);
    }

    protected override void OnCreated() => Clock.StepsWithFrames = true;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        racchettaBlu.CPU = Side.Blue.IsComputer;
        gameView.MakeCountdownClickThrough();
    }

    protected override void OnPhysicsStep()
    {
        racchettaRossa.Muovi();
        racchettaBlu.Muovi();
        Ball.Muovi();
    }
}
