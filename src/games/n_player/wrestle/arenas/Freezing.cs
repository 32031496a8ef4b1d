/*
 * Locks or frees both axes and the rotation of a body together, so that none of the three is
 * forgotten.
 */
namespace Corvane.NPlayers.Wrestle;

/// <summary>Bodies that hang still until something lets them go.</summary>
internal static class Freezing
{
    public static void Freeze(this Body2D body) => Set(body, true);

    public static void Unfreeze(this Body2D body)
    {
        Set(body, false);
        // A body that hung still may have gone to sleep, and would then stay in the air although
        // it is free.
        body.WakeUp();
    }

    private static void Set(Body2D body, bool isFrozen)
    {
        body.FreezeX = isFrozen;
        body.FreezeY = isFrozen;
        body.FreezeRotation = isFrozen;
    }
}
