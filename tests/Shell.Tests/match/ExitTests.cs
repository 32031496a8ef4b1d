using Corvane.Shared.Loader;
using Corvane.Shared.NPlayers;

/// <summary>A match is left on purpose or not at all, and then leaves nothing behind.</summary>
public sealed class ExitTests
{
    private readonly StartedShell shell = new();

    public ExitTests() => shell.OpenMatch();

    [Theory]
    [InlineData(0.1f, true)]
    [InlineData(0.4f, false)]
    public void TwoTapsLeaveOnlyWhenTheyAreQuick(float pause, bool leaves)
    {
        Press(0.05f);
        shell.Play(pause - 0.05f);
        Press(0.05f);
        shell.Play(0.1f);
        Assert.Equal(leaves, StartedShell.Controller.closingGameScene);
    }

    [Fact]
    public void TwoFingersThatLandTogetherAreOneTap()
    {
        foreach (var finger in new[] { 1, 2 }) Fingers.Press(finger, StartedShell.Controller.UI_gruppoUscita.Transform.Position2D);
        shell.Play(0.05f);
        foreach (var finger in new[] { 1, 2 })
        {
            Fingers.Release(finger);
            shell.Play(0.05f);
        }

        Assert.False(StartedShell.Controller.closingGameScene);
    }

    [Fact]
    public void AClickIsToldToHold()
    {
        Press(0.05f);
        shell.Play(0.4f);
        var toast = StartedShell.Menus.menuToast;
        Assert.Equal((true, "Hold to leave"), (toast.Owner.Active, toast.toastText.Text));
    }

    [Theory]
    [InlineData(0.8f, false)]
    [InlineData(1.1f, true)]
    public void HoldingLeavesWhenTheRingIsFull(float seconds, bool leaves)
    {
        Press(seconds);
        Assert.Equal(leaves, StartedShell.Controller.closingGameScene);
    }

    [Fact]
    public void WhatAGameForgetsGoesWithIt()
    {
        var ball = new SceneObject("Ball in flight");
        StartedShell.Controller.ChiudiScena();
        shell.LeaveMatch();
        Assert.True(ball.Destroyed);
    }

    /// <summary>A point is lost while nobody sees the match any more, and the time of a turn has nearly run out.</summary>
    [Fact]
    public void NothingOfItIsSeenAroundTheNextMatch()
    {
        var controller = StartedShell.Controller;
        var hud = controller.hud;
        hud.Goal = new Goal(GoalKind.Points, 5);
        controller.Punto(Giocatore.ROSSO, 4);
        controller.StartTurnTimer(Player.RED, 5, () => { });
        shell.Play(3);
        controller.ChiudiScena();
        shell.PlayUntil(() => LoaderView.instance.GetCoverState() == LoaderView.CoverState.Visible);
        controller.Punto(Giocatore.ROSSO, 3);
        shell.Play(0.1f);
        shell.LeaveMatch();
        shell.OpenMatch();
        Assert.Equal((Vector3.Zero, Vector3.Zero), (hud.Red.Figure.Transform.LocalPosition, hud.Blue.Figure.Transform.LocalPosition));
        Assert.Equal((0, 1), (hud.Cups[0].Bowl.Transform.LocalAngle, hud.Red.Lamps.TimeLeft));
    }

    [Fact]
    public void NothingOfItIsHeardInTheCatalogue()
    {
        StartedShell.Controller.ChiudiScena();
        var last = ((AudioClip)new Tone(300, 4)).Play()!;
        shell.PlayUntil(() => StartedShell.Controller.menu.Active);
        Assert.False(last.IsPlaying);
    }

    [Fact]
    public void NobodyWaitsForTheirTurnInTheCatalogue()
    {
        StartedShell.Controller.Turno(Giocatore.BLU);
        StartedShell.Controller.ChiudiScena();
        shell.LeaveMatch();
        Assert.Null(Hands.InTurn);
    }

    [Fact]
    public void ABreakThatWasAnnouncedDoesNotComeAnyMore()
    {
        StartedShell.Controller.ChiudiScena();
        GameView.instance.ShowRewardedAd((_, _) => { });
        shell.LeaveMatch();
        Assert.False(StartedShell.Menus.menuHouseAd.Owner.Active);
    }

    private void Press(float seconds)
    {
        Fingers.Press(Fingers.Mouse, StartedShell.Controller.UI_gruppoUscita.Transform.Position2D);
        shell.Play(seconds);
        Fingers.Release(Fingers.Mouse);
        shell.Play(Clock.FrameLength);
    }
}
