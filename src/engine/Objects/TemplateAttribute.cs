namespace Engine;

/// <summary>
/// Marks a static method that builds a template's tree below the <see cref="SceneObject"/> it is given.
/// <see cref="Templates"/> finds it by this name.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class TemplateAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
