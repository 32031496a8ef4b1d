public sealed class PopupTests
{
    private readonly TestWorld world = new();
    private readonly PopupManager manager;
    private readonly List<string> log = [];

    public PopupTests()
    {
        var screen = UiObject.Create("screen");
        screen.Add<Canvas>();
        manager = screen.Add<PopupManager>();
        UiObject.Create("first", screen).Add<FirstPopup>(popup => popup.Log = log);
        UiObject.Create("second", screen).Add<SecondPopup>(popup => popup.Log = log);
        UiObject.Create("moving", screen).Add<MovingPopup>(popup => popup.Owner.Add<Transizione>(item => item.timeIndipendent = true));
        manager.Initialize();
    }

    [Fact]
    public void PopupsStandOneOverTheOther()
    {
        var first = manager.OpenPopup<FirstPopup>();
        var second = manager.OpenPopup<SecondPopup>();
        world.Play(0.5f);
        Assert.Equal((second, PopupState.Open), (manager.topmostPopupView, second.state));

        second.ClosePressed();
        second.ClosePressed();
        Assert.True(second.Owner.Active);
        world.Play(0.5f);
        Assert.Equal((first, PopupState.Closed), (manager.topmostPopupView, second.state));
        first.ClosePressed();
        world.Play(0.5f);
        Assert.False(manager.hasOpenPopups || first.Owner.Active);
        Assert.Equal(["first appears", "second appears", "second leaves", "first leaves"], log);
    }

    [Fact]
    public void APopupAskedForAgainComesBackAfterItClosed()
    {
        manager.OpenPopup<FirstPopup>(popup => popup.Text = "hello");
        var popup = manager.OpenPopup<FirstPopup>(popup => popup.Text = "again");
        Assert.Equal(("hello", true), (popup.Text, manager.hasQueuedPopups));
        popup.ClosePressed();
        world.Play(0.5f);
        Assert.Equal(("again", false, popup), (popup.Text, manager.hasQueuedPopups, manager.topmostPopupView));
    }

    [Fact]
    public void ATransitionLetsAPopupComeAndGo()
    {
        Clock.TimeScale = 0;
        var popup = manager.OpenPopup<MovingPopup>();
        Assert.Equal(PopupState.Opening, popup.state);
        world.Play(0.5f);
        Assert.Equal((PopupState.Open, Vector3.One), (popup.state, popup.Transform.LocalScale));
        popup.ClosePressed();
        Assert.True(popup.Owner.Active);
        world.Play(0.5f);
        Assert.False(popup.Owner.Active || manager.hasOpenPopups);

        manager.OpenPopup<MovingPopup>();
        manager.Owner.Active = false;
        popup.ClosePressed();
        manager.Owner.Active = true;
        Assert.Equal(PopupState.Opening, manager.OpenPopup<MovingPopup>().state);
    }

    [Fact]
    public void AMissingPopupIsNamed()
    {
        Assert.Throws<InvalidOperationException>(manager.Initialize);
        Assert.Contains(nameof(ThirdPopup), Assert.Throws<InvalidOperationException>(() => manager.OpenPopup<ThirdPopup>()).Message);
    }

    /// <summary>Takes a quarter of a second to appear and to leave.</summary>
    private abstract class SlowPopup : PopupView
    {
        public List<string> Log { get; set; } = [];

        public string Text { get; set; } = "";

        protected override void Appear(Action done) => Animate("appears", done);

        protected override void Disappear(Action done) => Animate("leaves", done);

        private void Animate(string what, Action done)
        {
            Log.Add($"{Owner.Name} {what}");
            ThreadUtil.CallLater(0.25f, done);
        }
    }

    private sealed class FirstPopup : SlowPopup;

    private sealed class SecondPopup : SlowPopup;

    private sealed class MovingPopup : VelmoraPopupView;

    private sealed class ThirdPopup : SlowPopup;
}
