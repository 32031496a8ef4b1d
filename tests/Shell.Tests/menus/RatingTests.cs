public sealed class RatingTests
{
    private readonly StartedShell shell = new();

    private static ControllerMenu Menus => StartedShell.Menus;

    [Fact]
    public void TheStartDoesNotWaitForScreensThatMayNeverOpen()
    {
        Assert.Empty(Scenes.FindAll<MenuRateAppBase>(includeInactive: true));
        Assert.Empty(Scenes.FindAll<MenuSuggestion>(includeInactive: true));
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(1, false)]
    [InlineData(0, false)]
    public void OnlyFiveStarsAreRememberedAndSpareTheSessionMoreAds(int stars, bool remembered)
    {
        var prompt = Menus.menuRateAppV5;
        var asking = Menus.Run(prompt.ShowRoutine());
        shell.Play(1);
        Assert.False(asking.Finished);
        Answer(stars);
        Answer(5);
        shell.Play(1);
        Assert.True(asking.Finished);
        Assert.False(prompt.Owner.Active);
        Assert.Equal(remembered, RateApp.instance.rated);
        if (remembered) Assert.True(SessionTracking.instance!.noAdsInSession);

        void Answer(int answer)
        {
            if (answer == 5) prompt.Pressed5();
            else if (answer == 1) prompt.Pressed1To4();
            else prompt.ClosePressed();
        }
    }

    [Theory]
    [InlineData(1, 1, false, true)]
    [InlineData(2, 2, false, true)]
    [InlineData(3, 3, false, false)]
    [InlineData(4, 4, false, false)]
    [InlineData(5, 5, true, false)]
    public void StarsFillUpToTheOneThatWasPressed(int pressed, int full, bool rated, bool disliked)
    {
        var prompt = Menus.menuRateAppV4;
        var asking = Menus.Run(prompt.ShowRoutine());
        shell.Play(0.5f);
        prompt.StarPressed(pressed);
        prompt.StarPressed(5);
        shell.Play(0.6f);
        Assert.Equal(full, prompt.stars.Where((star, i) => star.Find($"Star{i + 1}_Full")!.Transform.LocalScale.X > 0.5f).Count());
        shell.Play(1);
        Assert.True(asking.Finished);
        Assert.Equal((rated, disliked), (RateApp.instance.rated, RateApp.instance.disliked));
    }
}
