namespace Corvane.Lumira.Pinguini;

/// <summary>Where a stick pointed just before it came up. Two keys never do so together, and the later one alone would bend a diagonal.</summary>
internal sealed class SteadyDirection
{
    private const float Memory = 0.1f;

    private readonly Queue<(Vector2 Direction, float Time)> past = [];

    public Vector2 Direction
    {
        get
        {
            // Pulls of less than half the longest are on their way to something.
            var longest = past.Max(pull => (float?)pull.Direction.Length());
            return past.Select(pull => pull.Direction).FirstOrDefault(direction => direction.Length() > longest / 2);
        }
    }

    public void Forget() => past.Clear();

    /// <summary>Once a frame, while the stick is held.</summary>
    public void Follow(Vector2 direction)
    {
        past.Enqueue((direction, Clock.Now));
        while (past.Peek().Time < Clock.Now - Memory) past.Dequeue();
    }
}
