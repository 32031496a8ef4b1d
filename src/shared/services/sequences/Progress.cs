using System.Collections;

namespace Corvane.Shared;

/// <summary>The passing of time, for step sequences.</summary>
public static class Progress
{
    /// <summary>Shows in every frame how much of the time has passed, from 0 to exactly 1.</summary>
    public static IEnumerator Over(float seconds, Action<float> show)
    {
        for (var passed = 0f; passed < seconds; passed += Clock.Delta)
        {
            show(passed / seconds);
            yield return null;
        }

        show(1);
    }
}
