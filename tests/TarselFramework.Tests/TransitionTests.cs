public sealed class TransitionTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject item = new("panel");
    private readonly Transizione transition;
    private readonly List<string> calls = [];

    public TransitionTests()
    {
        item.Transform.LocalScale = new Vector3(2);
        transition = item.Add<Transizione>();
        item.Active = false;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyATimeIndependentOneRunsWhileTheGameStandsStill(bool timeIndependent)
    {
        transition.timeIndipendent = timeIndependent;
        Clock.TimeScale = 0;
        item.Appari(() => calls.Add("appeared"));
        Assert.True(item.Active);
        Assert.True(transition.isAppearing);
        world.Play(1);
        Assert.Equal(timeIndependent ? 1 : 0, calls.Count);
        Assert.Equal(timeIndependent ? 2 : 0.8f, item.Transform.LocalScale.X, 4);
    }

    [Fact]
    public void ItGoesAndComesBackAndACallbackThatShowsItAgainWins()
    {
        transition.Appari();
        transition.Appari(() => calls.Add("ignored"));
        world.Play(0.5f);
        transition.Scompari(() =>
        {
            calls.Add($"off: {!item.Active}");
            transition.Appari();
        });
        transition.Scompari(() => calls.Add("ignored"));
        world.Play(1);
        Assert.Equal(["off: True"], calls);
        Assert.True(item.Active);
        Assert.Equal(new Vector3(2), item.Transform.LocalScale);
    }

    [Fact]
    public void AnEntryUndoesAnExitThatItInterrupts()
    {
        var picture = item.Add<LineRenderer>();
        picture.Color = Color.White.WithAlpha(0.5f);
        transition.animazioneEntrata = new Transizione.AnimazioneCompleta
        {
            motion = new AnimationPart<Vector3>(new Vector3(0, 3, 0), 0.2f),
        };
        transition.Appari();
        Assert.Equal(3, item.Transform.LocalPosition.Y);
        world.Play(0.3f);
        transition.Scompari(() => calls.Add("gone"));
        world.Play(0.13f);
        Assert.InRange(picture.Color.A, 0, 0.4f);

        transition.Appari(() => calls.Add("back"));
        world.Play(1);
        Assert.Equal(["back"], calls);
        Assert.Equal((0, 2, 0.5f), (item.Transform.LocalPosition.Y, item.Transform.LocalScale.X, picture.Color.A));
    }

    /// <summary>It was hidden without being switched off, and is to come back in another size.</summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 5)]
    public void ItTakesItsNewSizeOnceItIsToldTo(bool isTold, float size)
    {
        transition.Appari();
        world.Play(0.5f);
        transition.Scompari(disattiva: false);
        world.Play(0.5f);
        item.Transform.LocalScale = new Vector3(5);
        if (isTold) transition.inizializzato = false;
        transition.Appari();
        world.Play(0.5f);
        Assert.Equal(size, item.Transform.LocalScale.X, 4);
    }

    [Fact]
    public void ItsSoundWaitsForItsMoment()
    {
        var sounds = new SceneObject("sounds").Add<AudioManager>();
        var pop = new JTransition.SoundParameters { sound = [new AudioClip(new Tone(500, 1))] };
        transition.animazioneEntrata.suono = new AnimationPart<JTransition.SoundParameters>(pop, duration: 0, delay: 0.5f);
        transition.Appari(() => calls.Add("appeared"));
        world.Play(0.4f);
        Assert.False(sounds.IsChannelPlaying(0));
        world.Play(0.15f);
        Assert.Equal((true, 1), (sounds.IsChannelPlaying(0), calls.Count));
    }

    [Fact]
    public void CancellingTheTweensOfItsObjectNeverLeavesItStuck()
    {
        transition.Appari();
        world.Play(0.5f);
        transition.Scompari();
        world.PlayFrames(2);
        TarselTween.Cancella(item);
        Assert.False(transition.isDisappearing);
        transition.Scompari(() => calls.Add("gone"));
        world.Play(0.5f);
        Assert.Equal(["gone"], calls);
        Assert.Equal(new Vector3(2), item.Transform.LocalScale);
    }

    [Fact]
    public void AnObjectWithoutOneIsSwitchedAtOnce()
    {
        var plain = new SceneObject("plain");
        plain.Scompari(disattiva: false, () => calls.Add("gone"));
        Assert.Equal((false, 1), (plain.Active, calls.Count));
    }
}
