using State = Corvane.Shared.Loader.LoaderView.CoverState;

public sealed class CoverTests
{
    private readonly TestWorld world = new();
    private readonly TestLoader loader;

    public CoverTests()
    {
        loader = TestLoader.Start(world, loads: false);
        Clock.TimeScale = 0;
    }

    [Theory]
    [InlineData(State.Hidden, true, State.FadingIn, State.Visible)]
    [InlineData(State.FadingOut, true, State.FadingIn, State.Visible)]
    [InlineData(State.FadingIn, true, State.FadingIn, State.Visible)]
    [InlineData(State.Visible, true, State.Visible, State.Visible)]
    [InlineData(State.Hidden, false, State.Hidden, State.Hidden)]
    [InlineData(State.FadingOut, false, State.FadingOut, State.Hidden)]
    [InlineData(State.FadingIn, false, State.FadingOut, State.Hidden)]
    [InlineData(State.Visible, false, State.FadingOut, State.Hidden)]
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
        Assert.Equal(end == State.Visible ? 1 : 0, loader.loaderCover.Closed);
        Assert.Equal(end == State.Visible, loader.loaderCover.Owner.Active);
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
        Assert.Equal(State.Visible, loader.GetCoverState());

        loader.Run(loader.FadeOutCoverCo());
        world.Play(0.1f);
        loader.ShowCover(true);
        world.Play(0.5f);
        Assert.Equal((State.Visible, 1f), (loader.GetCoverState(), loader.loaderCover.Closed));

        loader.FadeOutCover();
        world.Play(0.1f);
        loader.CancelPendingCoverTransitions();
        world.Play(0.5f);
        Assert.Equal(State.Visible, loader.GetCoverState());
        Assert.InRange(loader.loaderCover.Closed, 0.1f, 0.9f);
    }

    private void Bring(State state)
    {
        loader.ShowCover(state is State.Visible or State.FadingOut);
        if (state == State.FadingIn) loader.FadeInCover();
        if (state == State.FadingOut) loader.FadeOutCover();
        if (state is State.FadingIn or State.FadingOut) world.Play(0.1f);
    }
}
