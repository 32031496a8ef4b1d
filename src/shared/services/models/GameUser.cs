namespace Corvane.Shared;

/// <summary>How far the player came in one game.</summary>
public sealed class GameUser : ModelBase
{
    private static readonly Dictionary<string, GameUser> All = [];

    private GameUser(string gameId) : base(gameId) => Load();

    public event Action? OnSaved;

    /// <summary>The next level to play.</summary>
    public int levelNumber { get; private set; }

    /// <summary>When it was last played or proposed, in minutes since 1970; 0 if it never was.</summary>
    public int noticedAt { get; private set; }

    public static GameUser FindOrInitialize(string gameId)
    {
        if (!All.TryGetValue(gameId, out var user)) All[gameId] = user = new GameUser(gameId);
        return user;
    }

    public void IncreaseLevelNumber()
    {
        levelNumber++;
        Save();
    }

    public void Notice()
    {
        noticedAt = (int)(WallClock.UtcNow - DateTime.UnixEpoch).TotalMinutes;
        Save();
    }

    public override void Load()
    {
        levelNumber = GetPrefInt(nameof(levelNumber));
        noticedAt = GetPrefInt(nameof(noticedAt));
    }

    public override void Save()
    {
        SetPrefInt(nameof(levelNumber), levelNumber);
        SetPrefInt(nameof(noticedAt), noticedAt);
        base.Save();
        OnSaved?.Invoke();
    }
}
