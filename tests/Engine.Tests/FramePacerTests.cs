public sealed class FramePacerTests
{
    [Theory]
    [InlineData(60, 0)]
    [InlineData(59.94, 0)]
    [InlineData(60, 0.002)]
    [InlineData(144, 0.0005)]
    [InlineData(30, 0.002)]
    [InlineData(14, 0.01)]
    public void FramesFollowTheClockWhateverTheScreenDoes(double rate, double jitter)
    {
        var pacer = new FramePacer();
        var random = new Random(1);
        var frames = 0;
        pacer.Start(5);
        for (var picture = 1; picture <= rate * 60; picture++)
        {
            frames += pacer.TakeDue(5 + picture / rate + (random.NextDouble() - 0.5) * jitter);
        }

        Assert.InRange(frames, 3599, 3601);
    }

    [Fact]
    public void AScreenOfAlmostTheSameRateShowsEachFrameOnce()
    {
        var pacer = new FramePacer();
        var random = new Random(1);
        pacer.Start(0);
        var uneven = Enumerable.Range(1, 600).Count(picture => pacer.TakeDue(picture / 59.94 + (random.NextDouble() - 0.5) * 0.003) != 1);
        Assert.InRange(uneven, 0, 1);
    }

    [Fact]
    public void ASlowMachineLosesOnlyWhatItCannotPlay()
    {
        var pacer = new FramePacer();
        pacer.Start(0);
        Assert.Equal(60, Enumerable.Range(1, 10).Sum(picture => pacer.TakeDue(picture / 8.0)));
    }

    [Fact]
    public void AStallIsNotCaughtUp()
    {
        var pacer = new FramePacer();
        pacer.Start(0);
        Assert.Equal(1, pacer.TakeDue(30));
        Assert.Equal(0, pacer.TakeDue(30.001));
        Assert.Equal(1, pacer.TakeDue(30.0167));
    }
}
