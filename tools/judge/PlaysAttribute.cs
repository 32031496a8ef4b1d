/// <summary>Marks the <see cref="Person"/> who plays the game of that id.</summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class PlaysAttribute(string game) : Attribute
{
    public string Game { get; } = game;
}
