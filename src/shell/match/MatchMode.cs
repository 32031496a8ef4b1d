/// <summary>How a match is played.</summary>
/// <param name="Difficulty">Of the computer, or of a puzzle.</param>
/// <param name="Cpu">Blue is played by the computer; puzzles for one are started like that, too.</param>
/// <param name="Solo">A game for two is played alone, for points.</param>
public readonly record struct MatchMode(Difficolta Difficulty, bool Cpu = false, bool Solo = false)
{
    /// <summary>Against a simulated rival from afar.</summary>
    public bool Online => Difficulty == Difficolta.Online;

    /// <summary>Somebody chose how hard it should be.</summary>
    public bool HasDifficulty => (Cpu || Solo) && !Online;
}
