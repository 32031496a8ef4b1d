namespace Engine;

/// <summary>
/// Says when a direction leads on to the next place: as soon as its key goes down, and again and again while it stays so.
/// </summary>
public struct HopTimer
{
    private const float SecondsToRepeat = 0.3f;
    private const float SecondsBetweenHops = 0.1f;
    private const float SecondsBetweenTwoHitTogether = 0.08f;

    private Vector2 last;
    private double lastHop;
    private double nextHop;

    /// <summary>The latest hop is that of a second key, hit together with the one before.</summary>
    public bool IsSecondOfTwo { get; private set; }

    /// <summary>Wants to be told the direction in every frame. Returns the way to go now, or zero.</summary>
    public Vector2 Follow(Vector2 direction)
    {
        // A second key counts alone, so that two that are hit together lead around the corner.
        var added = new Vector2(
            direction.X * last.X > 0 ? 0 : direction.X,
            direction.Y * last.Y > 0 ? 0 : direction.Y);
        last = direction;
        var now = Clock.RealNowExact;
        if (added == Vector2.Zero && (direction == Vector2.Zero || now < nextHop)) return Vector2.Zero;
        IsSecondOfTwo = added != Vector2.Zero && added != direction && now < lastHop + SecondsBetweenTwoHitTogether;
        lastHop = now;
        nextHop = now + (added == Vector2.Zero ? SecondsBetweenHops : SecondsToRepeat);
        return Vector2.Normalize(added == Vector2.Zero ? direction : added);
    }
}
