/// <summary>Every game of the loaded assemblies, by the number that leads its id.</summary>
public static class Catalogue
{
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

        return [.. games.OrderBy(gioco => gioco.isSingle).ThenBy(NumberOf).ThenBy(gioco => gioco.id, StringComparer.Ordinal)];
    }

    private static int NumberOf(Gioco gioco) =>
        int.TryParse(string.Concat(gioco.id.TakeWhile(char.IsAsciiDigit)), out var number) ? number : int.MaxValue;
}
