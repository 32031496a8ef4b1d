public sealed class AudioTests : IDisposable
{
    private static readonly AudioClip Short = new(Sounds.Tap().Lasting(0.1f));
    private static readonly AudioClip Long = new(Sounds.Tap().Lasting(5));

    private readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Music("test")]
    internal static Song Song() => new(120, "C | F");

    [Fact]
    public void ASoundTakesAFreeChannelUnlessItMustWaitOrThereAreTooMany()
    {
        Assert.Null(Short.Play());
        var manager = new SceneObject("audio").Add<AudioManager>();
        var first = Long.Play(channel: 3)!;
        var second = Short.Play(pitch: 2, volume: 0.5f)!;
        Assert.NotSame(first, second);
        Assert.Equal((2, 0.5f), (second.Pitch, second.Volume));

        first.Loop = true;
        Assert.Same(first, Long.Play(playOnEmptyChannel: false));
        Assert.False(first.Loop);
        Assert.Null(Long.Play(waitForComplete: true));
        manager.limitaSuoniSimultanei = true;
        manager.suoniSimultaneiMassimi = 2;
        Assert.Null(Short.Play());
        world.Play(0.2f);
        Assert.Same(second, new[] { Short }.Play());
        Assert.True(manager.IsChannelPlaying(0));
        Assert.False(manager.IsChannelPlaying(99));
        Assert.Null(Array.Empty<AudioClip>().Play());
    }

    [Fact]
    public void MusicFadesInRealTimeAndEveryOrderIsAnswered()
    {
        var calls = new List<string>();
        var music = MusicManager.Instance;
        var source = music.Get<AudioSource>()!;
        Clock.TimeScale = 0;
        music.ImpostaVolumeMassimo(0.5f);
        music.Play("unknown", callbackCompletata: () => calls.Add("unknown"));
        music.Play("test", 1, () => calls.Add("replaced"));
        world.Play(0.5f);
        Assert.Equal(0.25f, source.Volume, 0.01f);

        music.Stop(0.5f, callbackCompletata: () => calls.Add("stopped"));
        world.Play(0.25f);
        Assert.True(source.IsPlaying);
        Assert.Equal(0.125f, source.Volume, 0.01f);
        world.Play(0.5f);
        Assert.False(source.IsPlaying);
        Assert.Equal(["unknown", "stopped"], calls);
    }
}
