using System.Collections;

namespace Corvane.Shared;

public static class CoroutineUtil
{
    /// <summary>Runs a step sequence with those nested in it. An exception is logged and ends it, not the caller's.</summary>
    public static IEnumerator Try(IEnumerator sequence)
    {
        var steps = new Stack<IEnumerator>([sequence]);
        try
        {
            while (TryStep(steps, out var wait)) yield return wait;
        }
        finally
        {
            foreach (var unfinished in steps) (unfinished as IDisposable)?.Dispose();
        }
    }

    private static bool TryStep(Stack<IEnumerator> steps, out object? wait)
    {
        wait = null;
        try
        {
            while (steps.TryPeek(out var top))
            {
                if (!top.MoveNext())
                {
                    steps.Pop();
                    (top as IDisposable)?.Dispose();
                }
                else if (top.Current is IEnumerator nested)
                {
                    steps.Push(nested);
                }
                else
                {
                    wait = top.Current;
                    return true;
                }
            }
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }

        return false;
    }
}
