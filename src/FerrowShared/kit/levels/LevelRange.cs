namespace Corvane.FerrowShared;

/// <summary>Where, in a table of levels sorted by difficulty, the candidates for one step of a game's difficulty lie.</summary>
/// <param name="pos">The place of the first.</param>
/// <param name="endDiff">How difficult the last one is.</param>
public readonly record struct LevelRange(ushort pos, float endDiff, byte nCandidates = 0);
