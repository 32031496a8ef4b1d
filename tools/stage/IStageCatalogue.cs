/// <summary>What the stage needs of the collection: its games, a match of one of them, and its menus.</summary>
internal interface IStageCatalogue
{
    IReadOnlyList<StageGame> Games { get; }

    /// <summary>How the running match ended, as in "BLUE wins 3-1"; none until then.</summary>
    string? Ending { get; }

    void StartMatch(StageGame game, StageMode mode, StageDifficulty difficulty);

    /// <summary>Opens a menu for that game. False when there is no menu of that name.</summary>
    bool OpenMenu(string screen, StageGame game);

    /// <summary>The sounds of the running match's game, or those of the menus and of all matches.</summary>
    IEnumerable<(string Name, AudioClip Clip)> FindSounds(bool ofGame);

    /// <summary>A finger there would leave the match.</summary>
    bool IsExit(Vector2 point);
}
