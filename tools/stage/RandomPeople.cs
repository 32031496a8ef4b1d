/// <summary>The fingers of a match: one on each person's half, and one that goes everywhere.</summary>
internal sealed class RandomPeople
{
    private const int FirstId = 1;

    private static readonly Rect Everywhere = new(0, 0, Screen.Width, Screen.Height);

    private readonly List<RandomFinger> fingers = [];

    public RandomPeople(StageMode mode, int seed, Func<Vector2, bool> isForbidden)
    {
        var random = new Random(seed);
        Rect[] areas = mode == StageMode.Two
            ? [OwnHalf.Of(Side.Red), OwnHalf.Of(Side.Blue), Everywhere]
            : [OwnHalf.Of(Side.Red), Everywhere];
        foreach (var area in areas) fingers.Add(new RandomFinger(FirstId + fingers.Count, area, random, isForbidden));
    }

    public void Move()
    {
        foreach (var finger in fingers) finger.Move();
    }
}
