public sealed class TrackingTests : IDisposable
{
    private static readonly List<string> Heard = [];

    private readonly TestWorld world = new();

    public void Dispose() => Heard.Clear();

    [Fact]
    public void ConsumersStartOnceInOrderAndAFailingOneStopsNoOther()
    {
        SharedTracking.initialized = false;
        var waiting = ThreadUtil.StartCoroutine(SharedTracking.WaitForInitializedCo(60));
        SharedTracking.instance.TrackRating(5);
        Assert.False(waiting.Finished);
        SharedTracking.Initialize([typeof(Broken), typeof(string), typeof(Listener)]);
        SharedTracking.Initialize([typeof(Listener)]);
        SharedTracking.instance.TrackRating(0);
        Tracking.instance.TrackLevelQuit("tris", "MultiPlayer", "", 3, 12.5f);
        world.Play(0.1f);

        Assert.True(waiting.Finished);
        Assert.Equal(["rating 0", "left tris 3"], Heard);
        Assert.Contains("NotSupportedException: a consumer's fault", world.LoggedLines);
    }

    private sealed class Broken : ITracking
    {
        public bool trackIfSandboxBroken => true;

        public void Initialize()
        {
            SharedTracking.OnRating += _ => throw new NotSupportedException("a consumer's fault");
            throw new InvalidOperationException("cannot start");
        }
    }

    private sealed class Listener : ITracking
    {
        private Listener()
        {
        }

        public bool trackIfSandboxBroken => false;

        public void Initialize()
        {
            SharedTracking.OnRating += stars => Heard.Add($"rating {stars}");
            Tracking.OnLevelQuit += (name, _, _, number, _) => Heard.Add($"left {name} {number}");
        }
    }
}
