/*
 * Keeps the starred game ids in memory and mirrors them to one comma-joined preference entry,
 * which is read on construction and written on each change. An id must therefore hold no comma, or
 * it would come back as two.
 */
namespace Corvane.Shared;

/// <summary>The games that the player marked with a star.</summary>
public sealed class FavoriteGames : ModelBase
{
    private readonly List<string> ids = [];

    public FavoriteGames() => Load();

    public static FavoriteGames instance => Container.instance.GetInstance<FavoriteGames>();

    /// <summary>In the order in which they were added.</summary>
    public IReadOnlyList<string> favoriteGameIDs => ids;

    public bool ContainsFavoriteGameID(string id) => ids.Contains(id);

    public void AddFavoriteGameID(string id)
    {
        ids.Add(id);
        Save();
    }

    public void RemoveFavoriteGameID(string id)
    {
        // An id that isn't in the list causes no write.
        if (ids.Remove(id)) Save();
    }

    public override void Load()
    {
        ids.Clear();
        ids.AddRange(GetPrefString(nameof(favoriteGameIDs)).Split(',', StringSplitOptions.RemoveEmptyEntries));
    }

    public override void Save()
    {
        SetPrefString(nameof(favoriteGameIDs), string.Join(',', ids));
        base.Save();
    }
}
