namespace Corvane.Shared;

/// <summary>Base of the hubs through which the program announces what is worth measuring.</summary>
public abstract class TrackingBase
{
    /// <summary>Tells every handler of the event; the caller never sees one fail.</summary>
    protected static void Track(Delegate? handlers, params object?[] arguments) => DelegateUtil.Invoke(handlers, arguments);
}
