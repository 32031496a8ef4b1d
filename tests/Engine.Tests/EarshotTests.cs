public sealed class EarshotTests : IDisposable
{
    private readonly TestWorld world = new();

    public void Dispose()
    {
        SoundOutput.Close();
        world.Dispose();
    }

    [Fact]
    public void ASoundGrowsFaintWithTheDistanceFromTheListener()
    {
        SoundOutput.OpenInMemory();
        var source = new SceneObject("source").Add<AudioSource>(source =>
        {
            source.Clip = new Tone(300, 1) { Decay = 0 };
            source.Loop = true;
        });
        source.Owner.Add<Earshot>(earshot => earshot.Reach = 8);
        source.Play();
        SpinWait.SpinUntil(() => source.Clip!.Ready, TimeSpan.FromSeconds(30));

        var near = Hear();
        Sound.Listener = new Vector2(4, 0);
        Assert.Equal(0.5f * near, Hear(), 0.05f * near);
        source.Transform.Position2D = new Vector2(-4, 0);
        Assert.Equal(0, Hear(), 1e-4f);
    }

    /// <summary>The loudest sample, once a change has faded in.</summary>
    private float Hear()
    {
        world.PlayFrames(1);
        var samples = new float[9600];
        SoundOutput.Read(samples);
        return samples[4800..].Max();
    }
}
