/// <summary>A match is left on purpose or not at all.</summary>
public sealed class ExitTests : IDisposable
{
    private readonly StartedShell shell = new();

    public ExitTests()
    {
        StartedShell.Controller.SelezionaScena(Catalogue.All[0]);
        shell.Play(0.6f);
        StartedShell.Controller.GiocoPlayerVSPlayer();
        shell.EnterMatch();
    }

    public void Dispose() => shell.Dispose();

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

    private void Press(float seconds)
    {
        Fingers.Press(Fingers.Mouse, StartedShell.Controller.UI_gruppoUscita.Transform.Position2D);
        shell.Play(seconds);
        Fingers.Release(Fingers.Mouse);
        shell.Play(Clock.FrameLength);
    }
}
