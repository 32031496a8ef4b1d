/// <summary>Calls what games hand in: a callback that fails is logged and stops nobody else.</summary>
internal static class Callbacks
{
    public static void Run(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    public static void Run<T>(Action<T>? callback, T value)
    {
        try
        {
            callback?.Invoke(value);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
