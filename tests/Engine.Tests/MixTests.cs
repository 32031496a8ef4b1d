/// <summary>Many sounds together, as they reach the ear.</summary>
public sealed class MixTests
{
    private const int SamplesInFrame = SoundOutput.Rate / Clock.FramesPerSecond;

    private readonly TestWorld world = new();

    /// <summary>
    /// Field initializers run before the constructor, so the world exists by the time the output is
    /// opened. xUnit builds the class anew for each test case, so this runs before each of them.
    /// </summary>
    public MixTests() => SoundOutput.OpenInMemory();

    [Theory]
    [InlineData(4, 0.02f)]
    [InlineData(20, 0.04f)]
    public void ManyHitsAtOnceAreTurnedDownButNotBent(int count, float mostBent)
    {
        // Each hit is first heard alone and added up without any limit. The plain sum is then the
        // shape that the real mix must keep, whatever its volume.
        var hits = Enumerable.Range(0, count).Select(i => new Tone(300 + 110 * i, 0.4f)).ToList();
        var sum = new float[SoundOutput.Rate / 2];
        foreach (var hit in hits)
        {
            Play(hit);
            var alone = Listen(sum.Length);
            for (var i = 0; i < sum.Length; i++) sum[i] += alone[i];
        }

        foreach (var hit in hits) Play(hit);
        var together = Listen(sum.Length);
        // The peak must stay below full scale, yet not be turned down so far that many hits sound
        // weak.
        Assert.InRange(together.Max(MathF.Abs), 0.5f, 0.99f);
        Assert.InRange(Bent(together, sum), 0, mostBent);
    }

    [Fact]
    public void AHitIsHeardFromItsFirstMoment()
    {
        Play(new Noise(0.1f));
        var heard = Listen(SoundOutput.Rate / 10);
        // Noise is about equally strong throughout, so a fade-in would show as a first stretch
        // with far less energy than one 1000 samples later.
        Assert.InRange(Energy(heard.AsSpan(0, 48)) / Energy(heard.AsSpan(1000, 48)), 0.5f, 2);
    }

    [Fact]
    public void BassThatASmallSpeakerSwallowsDoesNotMakeTheRestQuieter()
    {
        // Without decay the tone holds its strength, so both recordings can be compared over their
        // whole length.
        Play(new Tone(1000, 0.3f) { Decay = 0 });
        var plain = Share(Listen(SoundOutput.Rate / 3), 1000);
        Play(new Tone(1000, 0.3f) { Decay = 0 }.With(new Tone(60, 0.3f) { Decay = 0 }));
        // If the mixer turned everything down to make room for the 60 Hz tone, the share of 1000
        // Hz would fall and the ratio would leave 0.9 to 1.1.
        Assert.Equal(1, Share(Listen(SoundOutput.Rate / 3), 1000) / plain, 0.1f);
    }

    [Fact]
    public void ASoundThatRepeatsIsNeverTheSameAndMusicAlwaysIs()
    {
        AudioClip hit = new Noise(0.1f);
        var hits = Enumerable.Range(0, 4).Select(_ => Hear(hit)).ToList();
        // One sample from the same place in each playing is enough: four different values mean
        // four different playings.
        Assert.Equal(4, hits.DistinctBy(heard => heard[100]).Count());

        var tune = new Song(240, "C").Add((_, _) => new Noise(0.1f), "x x x x").ToClip();
        Assert.Equal(Hear(tune), Hear(tune));

        static float[] Hear(AudioClip clip)
        {
            Play(clip);
            // Listening a hundredth of a second past the clip's end keeps its tail out of the next
            // recording.
            return Listen((int)(clip.Length * SoundOutput.Rate) + SoundOutput.Rate / 100);
        }
    }

    [Fact]
    public void EqualRecipesAreOneClip()
    {
        // Each call builds its recipe from new objects, so getting the same clip twice means that
        // recipes are compared by content, through the whole chain of effects.
        Assert.Same(Clip(1), Clip(1));
        Assert.NotSame(Clip(1), Clip(1.1f));

        static AudioClip Clip(float pitch) =>
            new Noise(0.1f).BandPass(500 * pitch).Shape((0, 0), (1, 1)).With(new Tone(200 * pitch, 0.1f), after: 0.1f).InRoom().Looped(0.05f);
    }

    [Fact]
    public void ASourceTellsTheTimeThatIsHeardOverAWholeSongWhateverTheFramesDo()
    {
        const float beat = 0.5f;
        const float tolerance = 0.01f;
        // One short tone falls on each beat, and without echo or swing nothing else is loud, so a
        // loud sample after silence marks a beat.
        var song = new Song(60 / beat, "C | F | G | C | C | F | G | C") { Echo = 0, Swing = 0 }.Add((_, _) => new Tone(800, 0.07f), "x x x x");
        var source = Play(song.ToClip(), item => item.Loop = true);
        var heard = new List<float>();
        var times = new List<(int Heard, float Time)>();
        for (var frame = 1; frame < 1800; frame++)
        {
            // The device plays on while a frame takes a sixth of a second.
            heard.AddRange(Listen(frame % 250 == 0 ? 11 * SamplesInFrame : SamplesInFrame));
            world.PlayFrames(1);
            // Pairs the number of samples heard so far with the time the source tells at that
            // moment.
            times.Add((heard.Count, source.Time));
        }

        var loudest = heard.Max();
        var beats = 0;
        foreach (var (from, to) in times.Zip(times.Skip(1)))
        {
            // Looks for the first loud sample among those that were heard between two frames.
            var hit = heard.FindIndex(from.Heard, to.Heard - from.Heard, sample => sample > loudest / 3);
            // A tone swings through zero, so a loud sample may lie in its middle. Only one with a
            // quiet tenth of a second before it counts as a start; tones last 0.07 seconds and
            // come 0.5 apart. Math.Min keeps the search inside the list.
            if (hit < 0 || heard.FindLastIndex(hit - 1, Math.Min(hit, SoundOutput.Rate / 10), sample => sample > loudest / 3) >= 0) continue;
            var time = from.Time + (float)(hit - from.Heard) / SoundOutput.Rate;
            // The distance to the nearest beat: a time of 1.496 rounds to beat 3 at 1.5 and is
            // 0.004 off, within the tolerance.
            Assert.InRange(MathF.Abs(time - beat * MathF.Round(time / beat)), 0, tolerance);
            beats++;
        }

        // Without this count the loop would also pass if it found no beats at all.
        Assert.Equal(heard.Count / (beat * SoundOutput.Rate), beats, 1f);
    }

    [Fact]
    public void TheClockOfADeviceIsRightWhenSamplesAreTakenUnevenlyAndAfterAGap()
    {
        const int taken = 480;
        const double delay = 0.01;
        var clock = new HeardClock(delay);
        var random = new Random(1);
        var gap = 0.0;
        for (var i = 0; i < 6000; i++)
        {
            // A device whose own clock is a little fast, asked late by a busy machine, and cut off once.
            if (i == 3000) gap = 0.08;
            // When block i is really due. The factor 0.9998 makes blocks come slightly faster than
            // the nominal rate, and the gap shifts all blocks from 3000 on.
            var due = i * taken * 0.9998 / SoundOutput.Rate + gap;
            // The clock is told up to 3 ms late, so it has to even out the jitter to stay within
            // the 4 ms allowed below.
            clock.Take(due + 0.003 * random.NextDouble(), i * taken);
            var now = due + 0.005;
            // What is audible lags behind what is taken by the delay. 5 ms after block i is due
            // that is i * 480 samples less 5 ms worth, which is negative for the first block and
            // so held at zero.
            var heard = Math.Max(0, i * taken + (now - due - delay) * SoundOutput.Rate);
            Assert.Equal(heard, clock.At(now), 0.004 * SoundOutput.Rate);
        }
    }

    [Fact]
    public void NothingIsAllocatedWhileSoundsPlay()
    {
        var sources = Enumerable.Range(0, 16).Select(i => Play(new Tone(300 + i, 2), source => source.Loop = true)).ToList();
        var samples = new float[2 * SamplesInFrame];
        // The first round lets buffers grow and code get compiled, so that only steady playing is
        // measured. The sample buffer is made beforehand for the same reason.
        PlayOn(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        PlayOn(100);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void PlayOn(int frames)
        {
            for (; frames > 0; frames--)
            {
                EngineLoop.PlayFrame();
                // Changing the pitch in each frame makes the measurement cover resampling at
                // shifting speeds too.
                foreach (var source in sources) source.Pitch = 1 + source.Time / 10;
                SoundOutput.Read(samples);
            }
        }
    }

    /// <summary>
    /// Each call makes a source of its own, so sounds started one after another overlap. Settings
    /// are applied before the start.
    /// </summary>
    private static AudioSource Play(AudioClip clip, Action<AudioSource>? set = null)
    {
        var source = new SceneObject("source").Add<AudioSource>(item => item.Clip = clip);
        set?.Invoke(source);
        source.Play();
        return source;
    }

    /// <summary>The left side of what is heard next.</summary>
    private static float[] Listen(int samples)
    {
        // Left and right samples alternate, so twice as many are read and the even ones kept.
        // Reading moves the output on: the next call continues where this one ended.
        var stereo = new float[2 * samples];
        SoundOutput.Read(stereo);
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    /// <summary>The part of a sound that another one, however loud at each moment, does not explain.</summary>
    private static float Bent(float[] sound, float[] other)
    {
        // Both sounds must be a multiple of 240 samples long and the second no shorter than the
        // first, or AsSpan throws on the last moment.
        const int moment = 240;
        var (rest, all) = (0f, 0f);
        for (var start = 0; start < sound.Length; start += moment)
        {
            var heard = sound.AsSpan(start, moment);
            var wanted = other.AsSpan(start, moment);
            // The volume that fits best by least squares: if heard is exactly half of wanted it is
            // 0.5 and nothing is left over. The lower bound avoids dividing zero by zero in
            // silence.
            var volume = Product(heard, wanted) / MathF.Max(1e-9f, Energy(wanted));
            for (var i = 0; i < moment; i++) rest += MathF.Pow(heard[i] - volume * wanted[i], 2);
            all += Energy(heard);
        }

        return MathF.Sqrt(rest / all);
    }

    /// <summary>How strong one frequency is.</summary>
    private static float Share(float[] samples, float frequency)
    {
        // Sine and cosine together make the result independent of the tone's phase. It is not
        // divided by the length, so only recordings of equal length compare.
        var (sine, cosine) = (0f, 0f);
        for (var i = 0; i < samples.Length; i++)
        {
            var (s, c) = MathF.SinCos(MathF.Tau * frequency * i / SoundOutput.Rate);
            (sine, cosine) = (sine + s * samples[i], cosine + c * samples[i]);
        }

        return MathF.Sqrt(sine * sine + cosine * cosine);
    }

    private static float Energy(ReadOnlySpan<float> samples) => Product(samples, samples);

    /// <summary>
    /// Runs over the length of the first span, so the second must be at least as long.
    /// </summary>
    private static float Product(ReadOnlySpan<float> a, ReadOnlySpan<float> b)
    {
        var sum = 0f;
        for (var i = 0; i < a.Length; i++) sum += a[i] * b[i];
        return sum;
    }
}
