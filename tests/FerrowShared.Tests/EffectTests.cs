public sealed class EffectTests
{
    private readonly TestWorld world = new();
    private readonly Host host = new SceneObject("host").Add<Host>();

    [Fact]
    public void AnEffectComesBackAndPlaysInAnotherColour()
    {
        var template = new Template("spark", static item =>
        {
            var sparks = item.Add<Particles>(particles => (particles.Burst, particles.Rate, particles.PlaysOnEnable) = (5, 0, false));
            item.Add<ParticleSystemWithColor>(effect => effect.mainParticleSystem = sparks).particleSystemsToSetStartColorFor.Add(sparks);
        });
        var pool = new ParticleSystemWithColorPool(host, template, trackActiveObjects: true);
        var first = pool.PlayEffect(new Vector3(1, 2, 0), 0.5f, Color.White);
        world.Play(0.1f);
        Assert.Equal((5, new Vector3(1, 2, 0)), (first.mainParticleSystem.Count, first.Transform.Position));
        Assert.NotSame(first, pool.PlayEffect(Vector3.Zero, -1, Color.Black));
        world.Play(0.5f);
        Assert.Same(first, pool.PlayEffect(Vector3.Zero, -1, Color.Black, alpha: 0.5f));
        Assert.Equal([Color.Black.WithAlpha(0.5f)], first.mainParticleSystem.Colors);
        world.Play(0.1f);
        Assert.Equal((5, 2), (first.mainParticleSystem.Count, pool.AllActive.Count()));
        pool.StopAllActive();
        Assert.Equal((0, 0), (first.mainParticleSystem.Count, pool.AllActive.Count()));
    }

    [Fact]
    public void WhatFollowsTweensWaitsForThem()
    {
        var done = new List<string>();
        var tween = TarselTween.Muovi(host.Owner, Vector3.One, 0.5f);
        tween.DoAfterTween(() => done.Add("moved"));
        TarselTween.Scala(host.Owner, 2, 1);
        host.DoAfterAllTweensCompleted(() => done.Add("all"));
        world.Play(0.6f);
        Assert.Equal(["moved"], done);
        world.Play(0.5f);
        tween.DoAfterTween(() => done.Add("late"));
        var resting = TarselTween.Scala(host.Owner, 1, 1);
        resting.PauseTween();
        resting.DoAfterTween(() => done.Add("resting"));
        Assert.Equal(["moved", "all", "late", "resting"], done);
    }

    private sealed class Host : Component;
}
