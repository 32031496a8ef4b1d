/// <summary>
/// Checks how clips get a channel from AudioManager and how MusicManager fades, stops and resumes a
/// song. Play hands back the AudioSource it chose, or null when the sound is refused, so most tests
/// compare sources to see whether a channel was shared, taken over or newly used. Time passes only
/// through TestWorld, which makes the moments between two sounds exact.
/// </summary>
public sealed class AudioTests
{
    private static readonly AudioClip Short = new(new Tone(500, 0.1f));
    private static readonly AudioClip Long = new(new Tone(500, 5));

    private readonly TestWorld world = new();

    /// <summary>
    /// The name in the attribute is the one the tests pass to MusicManager.Play.
    /// </summary>
    [Music("test")]
    internal static Song Song() => new(120, "C | F");

    [Fact]
    public void ASoundTakesAFreeChannelUnlessItMustWaitOrThereAreTooMany()
    {
        // Without an AudioManager there is no channel to play on, so the answer is null.
        Assert.Null(Short.Play());
        var manager = new SceneObject("audio").Add<AudioManager>();
        var first = Long.Play(channel: 3)!;
        var second = Short.Play(pitch: 2, volume: 0.5f)!;
        Assert.NotSame(first, second);
        Assert.Equal((2, 0.5f), (second.Pitch, second.Volume));

        // Loop is set by hand to prove that a channel which is taken over loses the loop of its
        // former sound.
        first.Loop = true;
        Assert.Same(first, Long.Play(playOnEmptyChannel: false));
        Assert.False(first.Loop);
        // Long is still sounding, so a call that must wait for its end is refused.
        Assert.Null(Long.Play(waitForComplete: true));
        manager.limitsSoundsAtOnce = true;
        manager.mostSoundsAtOnce = 2;
        Assert.Null(Short.Play());
        // Short lasts 0.1 and runs at double pitch, so 0.2 is enough to free its channel and bring
        // the count below the limit of two.
        world.Play(0.2f);
        Assert.Same(second, new[] { Short }.Play());
        Assert.True(manager.IsChannelPlaying(0));
        // A channel number beyond the existing ones counts as silent instead of throwing.
        Assert.False(manager.IsChannelPlaying(99));
        Assert.Null(Array.Empty<AudioClip>().Play());
    }

    [Fact]
    public void WhenAllChannelsPlayTheOldestGivesWayButNoLoop()
    {
        new SceneObject("audio").Add<AudioManager>();
        var sources = new List<AudioSource>();
        for (var i = 0; i < 16; i++)
        {
            // A new clip per turn keeps the sounds from being merged as the same one, and the
            // frame after it gives them different ages.
            sources.Add(new AudioClip(new Tone(500, 5)).Play()!);
            world.PlayFrames(1);
        }

        sources[0].Loop = true;
        // The first source is the oldest but loops, so the second gives way. It then holds the
        // newest sound, which is why the next call takes the third.
        Assert.Same(sources[1], Short.Play());
        Assert.Same(sources[2], Long.Play());
    }

    [Fact]
    public void TheSameSoundTwiceAtATimeIsOneAndLouder()
    {
        new SceneObject("audio").Add<AudioManager>();
        var first = Long.Play(volume: 0.3f)!;
        world.PlayFrames(1);
        Assert.Same(first, Long.Play(volume: 0.4f));
        // Loudness adds up as power: the root of 0.3² + 0.4² is 0.5, not 0.7.
        Assert.Equal(0.5f, first.Volume, 3);
        Assert.NotSame(first, Long.Play(pitch: 1.5f));
        // A frame after the start the calls still merged; after two more the clip gets a channel
        // of its own.
        world.PlayFrames(2);
        Assert.NotSame(first, Long.Play());
    }

    [Fact]
    public void WhatRepeatsVariesInPitchUnlessItIsMeantToBeExact()
    {
        new SceneObject("audio").Add<AudioManager>();
        // These come back exact: Short when its pitch differs from the call before, Long at 1.2
        // twice, and a struck clip in a room played twice at 1.
        Assert.Equal([1, 1.2f, 1], Pitches(Short, 1, 1.2f, 1));
        Assert.Equal([1.2f, 1.2f], Pitches(Long, 1.2f, 1.2f));
        Assert.Equal([1, 1], Pitches(new AudioClip(new Struck(440, new Mode(1, 1, 0.5f)).InRoom()), 1, 1));

        var repeated = Pitches(Short, 1, 1, 1, 1, 1);
        Assert.All(repeated, pitch => Assert.InRange(pitch, 0.96f, 1.04f));
        Assert.Equal(5, repeated.Distinct().Count());

        float[] Pitches(AudioClip clip, params float[] pitches) => [.. pitches.Select(pitch =>
        {
            // The pause keeps neighbouring calls from merging into one source, which would report
            // the pitch of the earlier sound.
            world.PlayFrames(5);
            return clip.Play(pitch)!.Pitch;
        })];
    }

    [Fact]
    public void MusicGoesOnWhereItStopped()
    {
        var music = MusicManager.Instance;
        var source = music.Get<AudioSource>()!;
        music.Play("test");
        world.Play(1);
        music.Stop(0.5f);
        world.Play(3);
        var stopped = source.Time;
        // One second of play and a fade of 0.5 stop the song near 1.5. The rest of the three
        // seconds must not move it on.
        Assert.InRange(stopped, 1.3f, 1.6f);
        music.Play("test", 1);
        world.Play(0.5f);
        Assert.Equal(stopped + 0.5f, source.Time, 0.05f);
    }

    [Fact]
    public void MusicFadesInRealTimeAndEveryOrderIsAnswered()
    {
        var calls = new List<string>();
        var music = MusicManager.Instance;
        var source = music.Get<AudioSource>()!;
        // With game time standing still, the fades can get on only by real time.
        Clock.TimeScale = 0;
        music.ImpostaVolumeMassimo(0.5f);
        music.Play("unknown", callbackCompletata: () => calls.Add("unknown"));
        music.Play("test", 1, () => calls.Add("replaced"));
        world.Play(0.5f);
        // Halfway through a fade of one second towards the maximum of 0.5 the volume is 0.25. The
        // stop then starts from there, so half of its own time leaves 0.125.
        Assert.Equal(0.25f, source.Volume, 0.01f);

        music.Stop(0.5f, callbackCompletata: () => calls.Add("stopped"));
        world.Play(0.25f);
        Assert.True(source.IsPlaying);
        Assert.Equal(0.125f, source.Volume, 0.01f);
        world.Play(0.5f);
        Assert.False(source.IsPlaying);
        // An unknown song still calls back, while the callback of the fade that Stop cut short
        // does not run.
        Assert.Equal(["unknown", "stopped"], calls);
    }
}
