using System.Collections;

public sealed class SequenceHelperTests
{
    private readonly TestWorld world = new();
    private readonly List<string> log = [];

    [Fact]
    public void QueuedSequencesTakeTurnsAndAFailingOneHoldsUpNoOther()
    {
        var queue = new SceneObject("host").Add<CoroutineQueueComponent>();
        queue.QueueCoroutine(Steps("a"));
        queue.QueueCoroutine(Steps("b", fails: true));
        queue.QueueCoroutine(Steps("c"));
        world.Play(1);
        Assert.Equal(["a starts", "a ends", "b starts", "c starts", "c ends"], log);

        queue.QueueCoroutine(Steps("d"));
        queue.QueueCoroutine(Steps("e"));
        queue.Reset();
        queue.QueueCoroutine(Steps("f"));
        world.Play(1);
        Assert.Equal(["d starts", "f starts", "f ends"], log[5..]);
    }

    [Fact]
    public void ATriedSequenceEndsWithItsExceptionButTheCallerGoesOn()
    {
        ThreadUtil.StartCoroutine(Caller());
        world.Play(1);
        Assert.Equal(["inner starts", "caller goes on"], log);
        Assert.Contains("InvalidOperationException: inner", world.LoggedLines);

        IEnumerator Caller()
        {
            yield return CoroutineUtil.Try(Nesting());
            log.Add("caller goes on");
        }

        IEnumerator Nesting()
        {
            yield return Steps("inner", fails: true);
            log.Add("never");
        }
    }

    [Fact]
    public void AWaitWithTimeoutCountsRealTime()
    {
        Clock.TimeScale = 0;
        var wait = new WaitUntilWithTimeout(0.5f, () => false);
        var waiting = ThreadUtil.StartCoroutine(Until(wait));
        world.Play(0.4f);
        Assert.False(waiting.Finished || wait.timedOut);
        world.Play(0.2f);
        Assert.True(waiting.Finished && wait.timedOut);

        static IEnumerator Until(Wait wait)
        {
            yield return wait;
        }
    }

    private IEnumerator Steps(string name, bool fails = false)
    {
        log.Add($"{name} starts");
        yield return Wait.Seconds(0.1f);
        if (fails) throw new InvalidOperationException(name);
        log.Add($"{name} ends");
    }
}
