using static Corvane.Shared.Loader.LoaderView.CoverState;
using State = Corvane.Shared.Loader.LoaderView.CoverState;

public sealed class CoverTests : IDisposable
{
    private readonly TestWorld world = new();
    private readonly TestLoader loader;

    public CoverTests()
    {
        loader = TestLoader.Start(world, loads: false);
        Clock.TimeScale = 0;
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(Hidden, true, FadingIn, Visible)]
    [InlineData(FadingOut, true, FadingIn, Visible)]
    [InlineData(FadingIn, true, FadingIn, Visible)]
    [InlineData(Visible, true, Visible, Visible)]
    [InlineData(Hidden, false, Hidden, Hidden)]
    [InlineData(FadingOut, false, FadingOut, Hidden)]
    [InlineData(FadingIn, false, FadingOut, Hidden)]
    [InlineData(Visible, false, FadingOut, Hidden)]
    public void RequestsMoveTheCoverOrAreRefused(State state, bool fadesIn, State now, State end)
    {
        Bring(state);
        var isRefused = now == state;
        world.LoggedLines.Clear();

        if (fadesIn) loader.FadeInCover();
        else loader.FadeOutCover();
        Assert.Equal(now, loader.GetCoverState());
        Assert.Equal(isRefused, world.LoggedLines.Exists(line => line.EndsWith($"coverState: {state}", StringComparison.Ordinal)));

        world.Play(0.3f);
        Assert.Equal(end, loader.GetCoverState());
        Assert.Equal(end == Visible ? 1 : 0, loader.loaderCover.Closed);
        Assert.Equal(end == Visible, loader.loaderCover.Owner.Active);
    }

    [Fact]
    public void AFadeThatWasCancelledNoLongerSetsTheState()
    {
        var waiting = loader.Run(loader.FadeOutCoverCo());
        world.Play(0.1f);
        loader.FadeInCover();
        world.Play(0.2f);
        Assert.True(waiting.Finished);
        world.Play(0.2f);
        Assert.Equal(Visible, loader.GetCoverState());

        loader.Run(loader.FadeOutCoverCo());
        world.Play(0.1f);
        loader.ShowCover(true);
        world.Play(0.5f);
        Assert.Equal((Visible, 1f), (loader.GetCoverState(), loader.loaderCover.Closed));
    }

    private void Bring(State state)
    {
        loader.ShowCover(state is Visible or FadingOut);
        if (state == FadingIn) loader.FadeInCover();
        if (state == FadingOut) loader.FadeOutCover();
        if (state is FadingIn or FadingOut) world.Play(0.1f);
    }
}
