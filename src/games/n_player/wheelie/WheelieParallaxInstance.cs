namespace Corvane.NPlayers.Wheelie;

/// <summary>A layer of scenery: what leaves at the left comes back at the right.</summary>
public sealed class WheelieParallaxInstance
{
    private float distanceMoved;

    /// <summary>The share of the ground's speed that it has: the farther away, the less.</summary>
    public float speedMultipler { get; init; } = 1;

    /// <summary>From left to right, as far apart as <see cref="distanceBetweenElements"/>.</summary>
    public List<Transform> elements { get; init; } = [];

    public float distanceBetweenElements { get; init; }

    public void Move(float way)
    {
        way *= speedMultipler;
        foreach (var element in elements) Push(element, -way);
        distanceMoved += way;
        if (distanceMoved < distanceBetweenElements) return;
        distanceMoved -= distanceBetweenElements;
        var first = elements[0];
        elements.RemoveAt(0);
        elements.Add(first);
        Push(first, distanceBetweenElements * elements.Count);
    }

    private static void Push(Transform element, float way) => element.LocalPosition += new Vector3(way, 0, 0);
}
