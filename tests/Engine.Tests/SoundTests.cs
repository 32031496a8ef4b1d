/// <summary>
/// Checks sound in two ways: by the state of a source as the clock advances without a device, and
/// by the samples that reach an output opened in memory. Playing starts a clip on a new object,
/// Listen reads the left channel, and HighestStep finds jumps in it. For heard sound the output has
/// to be opened before samples are read.
/// </summary>
public sealed class SoundTests
{
    private readonly TestWorld world = new();

    [Theory]
    [InlineData(1, 60)]
    [InlineData(2, 30)]
    [InlineData(0.5f, 120)]
    public void AClipEndsByTheClockWithoutADeviceWhileTheGameStandsStill(float pitch, int frames)
    {
        Clock.TimeScale = 0;
        var source = Playing(new Tone(440, 1));
        source.Pitch = pitch;
        // A clip of one second lasts 60 / pitch frames. Stopping one frame short pins the end to
        // the exact frame, in spite of a time scale of 0.
        world.PlayFrames(frames - 1);
        Assert.True(source.IsPlaying);
        world.PlayFrames(1);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void PausesAndPitchAndLoopCountWhenTheyChange()
    {
        var source = Playing(new Tone(440, 1));
        world.Play(0.25f);
        source.Pitch = 2;
        world.Play(0.2f);
        // 0.25 seconds at pitch 1 and 0.2 at pitch 2 make 0.25 + 0.4 = 0.65.
        Assert.Equal(0.65f, source.Time, 3);

        source.Pause();
        world.Play(1);
        source.Resume();
        Sound.Paused = true;
        world.Play(1);
        Sound.Paused = false;
        // Neither the source's own pause nor the general one may move the position.
        Assert.Equal(0.65f, source.Time, 3);

        source.Loop = true;
        world.Play(10);
        Assert.True(source.IsPlaying);
        source.Loop = false;
        // Ten seconds at pitch 2 are twenty whole rounds, so the position is 0.65 again and the
        // rest of the clip takes 0.35 / 2 = 0.175 seconds.
        world.Play(0.3f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void ASourceStopsWithItsObject()
    {
        var source = Playing(new Tone(440, 1));
        source.Owner.Active = false;
        // Switching the object on again must not start the sound again.
        source.Owner.Active = true;
        Assert.False(source.IsPlaying);
        source.Play();
        source.Owner.Destroy();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void ALoopIsHeardAtItsPitchWithoutAJump()
    {
        SoundOutput.OpenInMemory();
        var source = Playing(new Tone(300, 0.1f) { Decay = 0, Attack = 0, Release = 0 });
        (source.Loop, source.Pitch) = (true, 1.5f);
        var left = Listen(source, seconds: 1);

        // Counts the rises through zero, one for each wave: 300 * 1.5 = 450 in a second. The
        // tolerance covers a wave cut at either end.
        Assert.Equal(450, left.Zip(left.Skip(1), (a, b) => a < 0 && b >= 0).Count(up => up), 1.5f);
        var loudest = left.Max();
        // A sine of height A and frequency f climbs by at most A * 2 * pi * f / rate from one
        // sample to the next. A seam that doesn't fit at the loop's end would show as a greater
        // step.
        var steepest = loudest * MathF.Tau * 450 / SoundOutput.Rate;
        Assert.InRange(loudest, 0.1f, 1);
        Assert.InRange(HighestStep(left), 0, 1.05f * steepest);

        source.Stop();
        var end = Listen(source, seconds: 0.05f);
        // Stopping has to fade out: a sudden cut would make a step far above the limit.
        Assert.InRange(HighestStep(end), 0, 1.2f * steepest);
        Assert.Equal(0, end[^1]);
    }

    [Fact]
    public void ALiveSoundIsHeardWhileItRuns()
    {
        var steady = new SceneObject("steady").Add<Steady>();
        SoundOutput.OpenInMemory();
        var heard = new float[4000];
        SoundOutput.Read(heard);
        // Just the last sample is compared, which leaves the ones before it free for a fade.
        Assert.Equal(0.5f, heard[^1]);
        steady.Enabled = false;
        SoundOutput.Read(heard);
        Assert.Equal(0, heard[^1]);
    }

    [Fact]
    public void MusicIsFoundByName()
    {
        Assert.Contains("Two bars", Music.Names);
        Assert.True(Music.TryFind("Two bars", out var clip));
        // Two bars of four beats at 120 beats a minute last 8 * 0.5 = 4 seconds.
        Assert.Equal(4, clip.Length);
        Assert.False(Music.TryFind("Three bars", out _));
    }

    /// <summary>
    /// Nothing here calls this method; the attribute is what makes it known to Music.
    /// </summary>
    [Music("Two bars")]
    private static Song TwoBars() => new(120, "C | G");

    private static AudioSource Playing(AudioClip clip)
    {
        var source = new SceneObject("source").Add<AudioSource>(item => item.Clip = clip);
        source.Play();
        return source;
    }

    /// <summary>The left side of what is heard.</summary>
    private static float[] Listen(AudioSource source, float seconds)
    {
        // Reading waits up to 30 seconds for the clip to be ready, as samples read earlier might
        // lack the sound.
        SpinWait.SpinUntil(() => source.Clip!.Ready, TimeSpan.FromSeconds(30));
        var stereo = new float[2 * (int)(seconds * SoundOutput.Rate)];
        SoundOutput.Read(stereo);
        // The two channels alternate, so the even places are the left one.
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    private static float HighestStep(float[] samples)
    {
        var highest = 0f;
        for (var i = 1; i < samples.Length; i++) highest = MathF.Max(highest, MathF.Abs(samples[i] - samples[i - 1]));
        return highest;
    }

    private sealed class Steady : LiveSound
    {
        protected override void Fill(Span<float> samples, int channels) => samples.Fill(0.5f);
    }
}
