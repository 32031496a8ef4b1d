using System.Reflection;

/// <summary>Marks the <see cref="Person"/> who plays the game of that id.</summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class PlaysAttribute(string game) : Attribute
{
    private string Game { get; } = game;

    /// <summary>None when nobody has learnt the game yet.</summary>
    public static Type? FindPlayer(string game) => Array.Find(
        Assembly.GetExecutingAssembly().GetTypes(), type => type.GetCustomAttribute<PlaysAttribute>()?.Game == game);
}
