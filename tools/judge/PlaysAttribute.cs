using System.Reflection;

/// <summary>Marks the <see cref="Person"/> who plays the game of that id, and perhaps others.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
internal sealed class PlaysAttribute(string game) : Attribute
{
    private string Game { get; } = game;

    /// <summary>The match that is filmed.</summary>
    public int FilmedSeed { get; init; } = 1;

    /// <summary>Seconds of play after which the film ends, where the first point after a few seconds says too little.</summary>
    public float FilmEnd { get; init; }

    /// <summary>None when nobody has learnt the game yet.</summary>
    public static Type? FindPlayer(string game) => Array.Find(Assembly.GetExecutingAssembly().GetTypes(), type => Of(type, game) is not null);

    public static PlaysAttribute? Of(Type player, string game) => player.GetCustomAttributes<PlaysAttribute>().FirstOrDefault(plays => plays.Game == game);
}
