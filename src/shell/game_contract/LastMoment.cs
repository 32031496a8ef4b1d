using System.Collections;

/// <summary>What a decided match still shows, until its winner is celebrated.</summary>
internal sealed class LastMoment : Component
{
    private Action? celebrate;

    public void Begin(IEnumerator steps, Action celebrate)
    {
        this.celebrate = celebrate;
        Run(ShowCo(steps));
    }

    public void Skip()
    {
        StopSequences();
        End();
    }

    private IEnumerator ShowCo(IEnumerator steps)
    {
        // Even when one of them fails, the match ends.
        yield return Run(steps);
        End();
    }

    private void End()
    {
        var then = celebrate;
        celebrate = null;
        then?.Invoke();
    }
}
