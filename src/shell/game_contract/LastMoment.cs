using System.Collections;

/// <summary>What a decided match still shows, until its winner is celebrated. A game that stops its own steps doesn't stop this.</summary>
internal sealed class LastMoment : Component
{
    public void Begin(IEnumerator steps, Action celebrate) => Run(ShowCo(steps, celebrate));

    private IEnumerator ShowCo(IEnumerator steps, Action celebrate)
    {
        // Even when one of them fails, the match ends.
        yield return Run(steps);
        celebrate();
    }
}
