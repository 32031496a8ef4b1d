/// <summary>A game of the catalogue, as the stage lists it.</summary>
internal sealed record StageGame(string Id, string Name, IReadOnlyList<StageMode> Modes);
