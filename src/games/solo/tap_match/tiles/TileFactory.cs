namespace Corvane.Lumira.TapMatch;

/// <summary>Kinds of tiles by the letter that stands for them in a level's file.</summary>
public static class TileFactory
{
    private static readonly Dictionary<string, Type> TypesByShortType = new() { ["t"] = typeof(Tile) };

    public static Tile NewInstanceByShortType(string shortType)
    {
        if (shortType == "s") shortType = "t";
        if (!TypesByShortType.TryGetValue(shortType, out var type)) throw new InvalidOperationException($"Unknown shortType: {shortType}");
        return (Tile)Activator.CreateInstance(type)!;
    }

    /// <summary>A tile of the class with this name.</summary>
    public static Tile NewInstance(string typeName) =>
        TypesByShortType.FirstOrDefault(entry => entry.Value.Name == typeName) is { Key: { } shortType }
            ? NewInstanceByShortType(shortType)
            : throw new InvalidOperationException($"Unknown tile type: {typeName}");

    public static string GetShortType(Tile tile) =>
        TypesByShortType.FirstOrDefault(entry => entry.Value == tile.GetType()).Key
        ?? throw new InvalidOperationException($"Unknown short type: {tile.GetType().Name}");
}
