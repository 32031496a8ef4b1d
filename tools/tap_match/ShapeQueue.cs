using Corvane.Shared;

namespace Corvane.Lumira.TapMatch.Making;

/// <summary>Hands out the shapes: the letters from A to Z, the others at random, each about as often as any.</summary>
internal sealed class ShapeQueue(Shape[] shapes)
{
    /// <summary>How much of a level may lie on its lowest layer. A flat one is never hard.</summary>
    private const float LeastShare = 0.3f;

    private const float MostShare = 0.9f;
    private const float MostShareOfHardest = 0.45f;

    private readonly Queue<Shape> letters = new(shapes.Where(shape => shape.IsLetter));
    private readonly Shape[] others = [.. shapes.Where(shape => !shape.IsLetter)];
    private readonly List<Shape> coming = [];

    public Shape NextLetter() => letters.Dequeue();

    /// <summary>One that suits the goal.</summary>
    public Shape Next(Goal goal)
    {
        var least = LeastShare * goal.Tiles;
        var most = float.Lerp(MostShare, MostShareOfHardest, Math.Min(2 * goal.Losses, 1)) * goal.Tiles;
        while (true)
        {
            var index = coming.FindIndex(shape => shape.Tiles.Length >= least && shape.Tiles.Length <= most);
            if (index >= 0)
            {
                var shape = coming[index];
                coming.RemoveAt(index);
                return shape;
            }

            ListUtil.Shuffle(others);
            coming.AddRange(others);
        }
    }
}
