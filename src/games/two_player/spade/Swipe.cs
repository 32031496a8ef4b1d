namespace Corvane.Lumira.Spade;

/// <summary>Where a finger has gone in the last tenth of a second: keys that are let go a little too early still throw.</summary>
internal sealed class Swipe
{
    private readonly Vector2[] places = new Vector2[7];

    /// <summary>Units of the world.</summary>
    public Vector2 Way => places[^1] - places[0];

    public void Begin(Vector2 place) => Array.Fill(places, place);

    /// <summary>Once a frame.</summary>
    public void Follow(Vector2 place)
    {
        places.AsSpan(1).CopyTo(places);
        places[^1] = place;
    }
}
