using System.Reflection;

/// <summary>Marks the <see cref="Person"/> who plays the game of that id, and perhaps others.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
internal sealed class PlaysAttribute(string game) : Attribute
{
    private string Game { get; } = game;

    /// <summary>None when nobody has learnt the game yet.</summary>
    public static Type? FindPlayer(string game) => Array.Find(
        Assembly.GetExecutingAssembly().GetTypes(), type => type.GetCustomAttributes<PlaysAttribute>().Any(plays => plays.Game == game));
}
