/// <summary>What the stage needs of the collection: its games, a match of one of them, and its menus.</summary>
internal interface IStageCatalogue
{
    IReadOnlyList<StageGame> Games { get; }

    /// <summary>The names of all screens but the games' own.</summary>
    IReadOnlyList<string> Screens { get; }

    /// <summary>How the running match ended, as in "BLUE wins 3-1"; none until then.</summary>
    string? Ending { get; }

    void StartMatch(StageGame game, StageMode mode, StageDifficulty difficulty);

    /// <summary>Starts the program and shows a screen, filled with what belongs to that game.</summary>
    void OpenScreen(string name, StageGame game);

    /// <summary>The sounds of the running match's game, or those of the menus and of all matches.</summary>
    IEnumerable<(string Name, AudioClip Clip)> FindSounds(bool ofGame);

    /// <summary>A finger there would leave the match.</summary>
    bool IsExit(Vector2 point);
}
