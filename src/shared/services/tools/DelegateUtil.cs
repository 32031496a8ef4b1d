using System.Reflection;

namespace Corvane.Shared;

public static class DelegateUtil
{
    /// <summary>Calls each handler by itself: one that throws is logged and stops no other.</summary>
    public static void Invoke(Delegate? handlers, params object?[] arguments)
    {
        if (handlers is null) return;
        foreach (var handler in handlers.GetInvocationList())
        {
            try
            {
                handler.DynamicInvoke(arguments);
            }
            catch (TargetInvocationException exception)
            {
                Log.Exception(exception.InnerException!);
            }
        }
    }
}
