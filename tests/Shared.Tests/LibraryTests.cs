/// <summary>The collection's sounds, as players hear them. New ones are found by themselves.</summary>
public sealed class LibraryTests
{
    public LibraryTests() => SoundOutput.OpenInMemory();

    public static TheoryData<string> Families => [.. ReadySounds.All.Select(sound => sound.Name.Split('/')[0]).Distinct()];

    public static TheoryData<string> Tunes => [.. Music.Names];

    [Theory]
    [MemberData(nameof(Families))]
    public void ReadySoundsAreLoudEnoughAndDoNotClick(string family)
    {
        foreach (var (name, recipe) in ReadySounds.All.Where(sound => sound.Name.StartsWith(family + '/')))
        {
            var clip = new AudioClip(recipe);
            var left = Listen(clip, clip.Length + 0.1f);
            var seam = (int)MathF.Round(clip.Length * SoundOutput.Rate);
            Assert.True(left.All(float.IsFinite), $"{name} has samples that are no numbers.");
            Assert.True(left.Max(MathF.Abs) is > 0.1f and < 0.81f, $"{name} peaks at {left.Max(MathF.Abs)}.");
            Assert.True(MathF.Abs(left.Take(seam).Average()) < 0.003f, $"{name} leans to one side.");
            Assert.True(MathF.Abs(left[seam] - left[seam - 1]) <= HighestStep(left[..(seam - 1)]), $"{name} clicks where it ends.");
        }
    }

    [Fact]
    public void EqualSoundsAreEqualRecipes()
    {
        var twins = ReadySounds.All.Zip(ReadySounds.FindAll());
        Assert.All(twins, twin => Assert.Equal(twin.First, twin.Second));
        Assert.Equal(ReadySounds.All.Count, ReadySounds.All.Select(sound => sound.Recipe).Distinct().Count());
    }

    [Theory]
    [MemberData(nameof(Tunes))]
    public void EveryTuneRepeatsWithoutASeam(string name)
    {
        Assert.True(Music.TryFind(name, out var clip));
        var left = Listen(clip, clip.Length + 1);
        var seam = (int)MathF.Round(clip.Length * SoundOutput.Rate);
        Assert.InRange(MathF.Abs(left[seam] - left[seam - 1]), 0, HighestStep(left) / 4);
        Assert.InRange(left.Max(MathF.Abs), 0.1f, 0.99f);
    }

    [Theory]
    [InlineData(nameof(Instruments.Marimba))]
    [InlineData(nameof(Instruments.Xylophone))]
    [InlineData(nameof(Instruments.Glockenspiel))]
    [InlineData(nameof(Instruments.Ukulele))]
    [InlineData(nameof(Instruments.Guitar))]
    [InlineData(nameof(Instruments.Bass))]
    [InlineData(nameof(Instruments.Whistle))]
    [InlineData(nameof(Instruments.Clarinet))]
    [InlineData(nameof(Instruments.Horn))]
    [InlineData(nameof(Instruments.Strings))]
    public void TheBandIsInTune(string name)
    {
        var instrument = typeof(Instruments).GetMethod(name)!.CreateDelegate<Instrument>();
        foreach (var note in new[] { "E2", "C4", "A5" })
        {
            var wanted = Notes.Frequency(note);
            var heard = Pitch(Listen(new AudioClip(instrument(wanted, 0.5f)), 0.4f), wanted);
            Assert.Equal(0, 12 * MathF.Log2(heard / wanted), 0.1f);
        }
    }

    /// <summary>The left side of a clip that plays over and over.</summary>
    private static float[] Listen(AudioClip clip, float seconds)
    {
        var source = new SceneObject("source").Add<AudioSource>(item => (item.Clip, item.Loop) = (clip, true));
        source.Play();
        SpinWait.SpinUntil(() => clip.Ready, TimeSpan.FromSeconds(30));
        var stereo = new float[2 * (int)(seconds * SoundOutput.Rate)];
        SoundOutput.Read(stereo);
        source.Owner.Destroy();
        SoundOutput.Read(new float[SoundOutput.Rate / 10]);
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    private static float HighestStep(float[] samples)
    {
        var highest = 0f;
        for (var i = 1; i < samples.Length; i++) highest = MathF.Max(highest, MathF.Abs(samples[i] - samples[i - 1]));
        return highest;
    }

    /// <summary>The frequency near the wanted one at which the sound is most like itself.</summary>
    private static float Pitch(float[] samples, float wanted)
    {
        // Several swings at once tell a small error from none.
        const int swings = 8;
        var length = swings * SoundOutput.Rate / wanted;
        var (best, highest) = (0f, float.MinValue);
        for (var shift = (int)(length * 0.96f); shift < length * 1.04f; shift++)
        {
            var (likeness, energy) = (0f, 0f);
            for (var i = 4000; i < 11000; i++)
            {
                likeness += samples[i] * samples[i + shift];
                energy += samples[i + shift] * samples[i + shift];
            }

            likeness /= MathF.Sqrt(energy);
            if (likeness > highest) (best, highest) = (swings * SoundOutput.Rate / (float)shift, likeness);
        }

        return best;
    }
}
