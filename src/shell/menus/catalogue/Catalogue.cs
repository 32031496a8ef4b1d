/// <summary>Every game of the loaded assemblies. A list beside the games says in which order strangers see them.</summary>
public static class Catalogue
{
    private const string OrderFile = "catalogue.txt";

    /// <summary>The games for two people first, then those for one.</summary>
    public static IReadOnlyList<Gioco> All
    {
        get => field ??= Read();
        internal set;
    }

    public static IEnumerable<Gioco> ForTwo => All.Where(gioco => !gioco.isSingle);

    public static IEnumerable<Gioco> ForOne => All.Where(gioco => gioco.isSingle);

    internal static IReadOnlyList<Gioco> Read()
    {
        var entries =
            from assembly in EngineAssemblies.All()
            from method in MethodMarks.Find(assembly, typeof(CatalogueEntryAttribute))
            select method.CreateDelegate<Func<Gioco>>()();
        var games = entries.ToList();
        foreach (var twins in games.GroupBy(gioco => gioco.id).Where(twins => twins.Count() > 1))
        {
            Log.Error($"Games share the id {twins.Key}: {string.Join(", ", twins.Select(gioco => gioco.templateName))}");
        }

        var order = (FileUtil.LoadTextFile(OrderFile) ?? "").Split('\n', StringSplitOptions.TrimEntries);
        return [.. games.OrderBy(gioco => gioco.isSingle).ThenBy(PlaceOf).ThenBy(gioco => gioco.id, StringComparer.Ordinal)];

        int PlaceOf(Gioco gioco) => Array.IndexOf(order, gioco.id) is >= 0 and var place ? place : order.Length;
    }
}
