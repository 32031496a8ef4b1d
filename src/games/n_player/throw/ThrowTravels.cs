namespace Corvane.NPlayers.Throw;

/// <summary>Remembers from match to match, for as long as the program runs, where they were played.</summary>
public sealed class ThrowTravels : Component
{
    private readonly List<Template> arenasUsed = [];
    private Template? lastArenaUsed;

    /// <summary>No arena comes again before all have been played in, nor twice in a row.</summary>
    public Template ChooseArena(IReadOnlyList<Template> available)
    {
        if (arenasUsed.Count == available.Count) arenasUsed.Clear();
        var candidates = available.Except(arenasUsed).ToList();
        if (candidates.Count > 1 && lastArenaUsed is not null) candidates.Remove(lastArenaUsed);
        lastArenaUsed = TarselFramework.RandomElemento(candidates)!;
        arenasUsed.Add(lastArenaUsed);
        return lastArenaUsed;
    }
}
