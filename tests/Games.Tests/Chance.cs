/// <summary>What neither side can do anything about.</summary>
internal static class Chance
{
    /// <summary>Eight matches, each with another seed, end in both ways and in no third one.</summary>
    public static void PicksBetween<T>(T one, T other, Func<int, T> playMatch) =>
        Assert.Equal(new HashSet<T> { one, other }, Enumerable.Range(1, 8).Select(playMatch).ToHashSet());
}
