/// <summary>Finds where something happens in a running game: what its own figures look at, or else where a finger is.</summary>
internal sealed class ActionFinder
{
    private const float SecondsBetweenSearches = 1;

    private SceneObject? game;
    private List<Eyes> watchers = [];
    private float untilSearch;
    private Vector2 place;

    /// <summary>In the playfield's pixels.</summary>
    public Vector2 Find(SceneObject? running)
    {
        if (running is null) return Screen.Size / 2;
        untilSearch -= Clock.PlayDelta;
        if (running != game || untilSearch <= 0)
        {
            if (running != game) place = Screen.Size / 2;
            game = running;
            untilSearch = SecondsBetweenSearches;
            watchers = [.. running.GetAllInChildren<Eyes>()];
        }

        if (FindWatched() is { } watched) place = watched;
        else if (Fingers.Touches is [.., var last]) place = last.Position;
        return place;
    }

    private Vector2? FindWatched()
    {
        for (var i = 0; i < watchers.Count; i++)
        {
            if (watchers[i] is { Running: true, Target: { Owner: { Destroyed: false, ActiveInHierarchy: true } target } }) return Screen.PlaceOf(target);
        }

        return null;
    }
}
