public sealed class ToneTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void ATonePlaysItsNoteAndFades()
    {
        var tone = new Oscillator(440, gain: 0.5f, clip: 0.4f);
        var second = new float[2 * 12000];
        tone.OnAudioFilterRead(second, 2);
        var left = second.Where((_, i) => i % 2 == 0).ToArray();
        Assert.Equal(left, second.Where((_, i) => i % 2 == 1));
        Assert.Equal(440, CountWaves(left), 1f);
        Assert.Equal(0.4f, left.Max(), 0.001f);
        Assert.True(left[..20].Max() < 0.1f);

        tone.Stop();
        Assert.False(tone.IsStopped);
        tone.OnAudioFilterRead(new float[200], 1);
        Assert.True(tone.IsStopped);
    }

    [Fact]
    public void ALoudspeakerPlaysItAtTheSamePitch()
    {
        new SceneObject("tones").Add<AudioGenerators>().GetOscillator(440, gain: 0.3f);
        SoundOutput.OpenInMemory();
        var heard = new float[2 * SoundOutput.Rate];
        SoundOutput.Read(heard);
        SoundOutput.Close();
        Assert.Equal(440, CountWaves(heard.Where((_, i) => i % 2 == 0)), 1f);
    }

    [Fact]
    public void ATonesPlaceIsTakenWhenItHasFadedOut()
    {
        var tones = new SceneObject("tones").Add<AudioGenerators>();
        var first = tones.GetOscillator(300);
        var pair = tones.GetOscillatorWithLowerHarmonic(500, clip: 1, gain: 0.6f, lowerHarmonicVolumeDivisor: 2, id: 7);
        Assert.Equal((500, 250, 0.3f), (pair.osc1!.freq, pair.osc2!.freq, pair.osc2.gain));
        first.OnAudioFilterRead(new float[200], 1);
        first.Stop();
        Assert.NotSame(first, tones.GetOscillator(400));
        first.OnAudioFilterRead(new float[200], 1);
        Assert.Same(first, tones.GetOscillator(600));
        Assert.False(first.IsStopped);
    }

    [Fact]
    public void ASoundClimbsWhileItsCauseGoesOn()
    {
        new SceneObject("sounds").Add<AudioManager>();
        var pitches = new List<float>();
        var sound = new SoundAscender();
        Assert.Equal(new[] { 0, 1, 2, 0 }, new[] { 0.5f, 0.5f, 2, 0 }.Select(pause =>
        {
            var note = sound.Play((pitch, _) => pitches.Add(pitch), autoAscend: true);
            world.Play(pause);
            return note;
        }));
        Assert.Equal([1, 1.122f, 1.26f, 1], pitches.Select(pitch => MathF.Round(pitch, 3)));
    }

    [Theory]
    [InlineData(0, 1, 1, 0.03f)]
    [InlineData(11, 1.888f, 0.03f, 1)]
    [InlineData(12, 1, 1, 0.03f)]
    public void AnEndlessScaleFadesIntoItsLowerOctave(int n, float pitch, float upper, float lower)
    {
        var sounds = new SceneObject("sounds").Add<AudioManager>();
        SoundAscender.PlayUsingShepardScale(Things.Whistle(1), n);
        Assert.Equal(
            [(MathF.Round(pitch / 2, 3), lower), (pitch, upper)],
            sounds.Owner.Components.OfType<AudioSource>().Where(source => source.IsPlaying)
                .Select(source => (MathF.Round(source.Pitch, 3), MathF.Round(source.Volume, 3))));
    }

    [Fact]
    public void AnEndlessScaleMayHaveASoundForEachOctave()
    {
        var sounds = new SceneObject("sounds").Add<AudioManager>();
        AudioClip sound = new(Things.Whistle(1)), low = new(Things.Whistle(2)), high = new(Things.Whistle(3));
        SoundAscender.PlayUsingShepardScale(sound, 0, audioClipDownOctave: low, audioClipUpOctave: high);
        Assert.Equal([(sound, 1), (low, 1)], Heard());
        SoundAscender.PlayUsingShepardScale(sound, 11, audioClipDownOctave: low, audioClipUpOctave: high);
        Assert.Equal([(sound, 1.888f), (high, 0.944f), (sound, 0.944f), (sound, 1.888f)], Heard().Skip(2));

        IEnumerable<(AudioClip?, float)> Heard() => sounds.Owner.Components.OfType<AudioSource>().Where(source => source.IsPlaying)
            .Select(source => (source.Clip, MathF.Round(source.Pitch, 3)));
    }

    [Fact]
    public void ScalesGoOnBeyondTheirTables()
    {
        Assert.Equal(2.9966f, SoundAscender.GetPitch(11), 0.001f);
        Assert.Equal(2.5198f, SoundAscender.GetPitch(4, chordalAscension: true), 0.001f);
        Assert.Equal(SoundAscender.GetPitch(2), SoundAscender.GetPitch(9, maxOctaves: 1));
        Assert.Equal(2048, SoundAscender.GetPitch(100));
        Assert.Equal([8, 7.551f, 1], new[] { 21, 22, 42 }.Select(n => MathF.Round(SoundAscender.GetPitchWithReversal(n), 3)));
        Assert.Equal(2 * SoundAscender.GetPentatonicPitch(3, 4), SoundAscender.GetPentatonicPitch(31, 4), 0.001f);
        Assert.Equal((240, 192), (SoundAscender.orlenPreludeInC.Count, SoundAscender.moonlightSonata.Count));
    }

    private static int CountWaves(IEnumerable<float> samples) =>
        samples.Zip(samples.Skip(1)).Count(pair => pair is { First: < 0, Second: >= 0 });
}
