namespace Engine;

/// <summary>Marks a static method without arguments that makes the music of that name, as a <see cref="Song"/>.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class MusicAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
