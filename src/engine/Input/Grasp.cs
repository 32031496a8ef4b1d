namespace Engine;

/// <summary>
/// Whether a hand holds something: for as long as the action key is down, or from a direction on until the action key is let
/// go.
/// </summary>
internal struct Grasp
{
    private bool wasActing;

    /// <summary>The directions that are still down steered the last thing. They take hold of no other until they are let go.</summary>
    private bool isSpent;

    public bool IsHeld { get; private set; }

    /// <param name="canTake">A direction may take hold, or keep it.</param>
    public void Follow(bool acts, bool steers, bool canTake)
    {
        isSpent &= steers;
        if (wasActing && !acts) (IsHeld, isSpent) = (false, steers);
        else IsHeld = acts || (canTake && (IsHeld || (steers && !isSpent)));
        wasActing = acts;
    }
}
