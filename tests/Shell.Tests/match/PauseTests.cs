using SkiaSharp;

/// <summary>A match stands still while nobody can play it.</summary>
public sealed class PauseTests
{
    private readonly StartedShell shell = new();

    public PauseTests() => shell.OpenMatch();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void PlayGoesOnAfterACountdownWhenThePlayersAreBack(bool isMinimised)
    {
        var red = RedKey();
        if (isMinimised) EngineLoop.PauseApp(true);
        else Devices.AreAttended = false;
        shell.Play(2 * Clock.FrameLength);
        var start = Clock.Now;
        if (isMinimised) EngineLoop.PauseApp(false);
        else shell.Play(5);
        Devices.AreAttended = true;

        shell.Play(1);
        Keyboard.Press(Key.Space);
        shell.Play(0.2f);
        Assert.Equal(start, Clock.Now);
        Assert.False(red.IsTouching);

        // Whoever holds a key by then holds it in the game.
        shell.Play(0.5f);
        Assert.InRange(Clock.Now - start, 0.1f, 0.5f);
        Assert.True(red.IsTouching);
    }

    [Fact]
    public void TheWindowIsNotDrawnWhilePlayStandsStillThoughKeysAreShown()
    {
        StartedShell.Controller.hud.Owner.AddGestureCard(Side.Red, 0, 0);
        shell.Play(0.5f);
        Devices.AreAttended = false;
        shell.Play(1);
        using var surface = SKSurface.Create(new SKImageInfo(16, 9));
        Display.Draw(surface.Canvas, new Vector2(16, 9));
        shell.Play(1);
        Assert.False(Display.Changed);
    }

    /// <summary>A countdown to the match that has barely begun is enough for them.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.6f)]
    public void WhoeverComesBackIntoTheOpeningCountdownHasTimeBeforePlayBegins(float leavesAfter)
    {
        var hasBegun = false;
        StartedShell.Controller.AttivaCoolDown(metodoDaChiamareDopoCooldown: () => hasBegun = true);
        shell.Play(leavesAfter);
        Devices.AreAttended = false;
        shell.Play(3);
        Devices.AreAttended = true;
        shell.Play(0.9f);
        Assert.False(hasBegun);
        shell.Play(1);
        Assert.True(hasBegun);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PlayGoesOnAfterAnAdThatCameWhileItStoodStill(bool isCountingDown)
    {
        var ad = new TestAd();
        AdsManager.instance = new AdsManager();
        AdsManager.instance.UseUnits(null, null, ad);
        Devices.AreAttended = false;
        shell.Play(0.1f);
        Devices.AreAttended = isCountingDown;
        shell.Play(0.5f);
        StartedShell.Controller.ShowRewardedAd((_, _) => { });
        shell.Play(0.5f);
        Devices.AreAttended = true;
        shell.Play(3);
        Assert.Equal((0, true), (Clock.TimeScale, Sound.Paused));

        ad.Close(true, null);
        shell.Play(1);
        Assert.Equal((0, true), (Clock.TimeScale, Sound.Paused));
        shell.Play(1);
        Assert.Equal((1, false), (Clock.TimeScale, Sound.Paused));
    }

    [Fact]
    public void ADecidedMatchEndsWhoeverLooks()
    {
        StartedShell.Controller.Vittoria(Giocatore.ROSSO);
        Devices.AreAttended = false;
        shell.LeaveMatch();
        Assert.Null(StartedShell.Controller.gameScene);
    }

    private static TapKey RedKey() => StartedShell.Controller.gameScene!.Get<TapKey>()!;
}
