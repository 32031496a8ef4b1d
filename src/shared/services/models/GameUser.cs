/*
 * Keeps the next level of one game, with one shared instance per game id that FindOrInitialize
 * creates and loads on first request. Each save stores the number, then raises OnSaved.
 */
namespace Corvane.Shared;

/// <summary>How far the player came in one game.</summary>
public sealed class GameUser : ModelBase
{
    private static readonly Dictionary<string, GameUser> All = [];

    /// <summary>
    /// After a reload the next lookup reads the preferences again; instances still held elsewhere
    /// aren't refreshed here.
    /// </summary>
    static GameUser() => UserData.Reloaded += All.Clear;

    private GameUser(string gameId) : base(gameId) => Load();

    public event Action? OnSaved;

    /// <summary>The next level to play.</summary>
    public int levelNumber { get; private set; }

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

    public override void Load() => levelNumber = GetPrefInt(nameof(levelNumber));

    public override void Save()
    {
        SetPrefInt(nameof(levelNumber), levelNumber);
        base.Save();
        OnSaved?.Invoke();
    }
}
