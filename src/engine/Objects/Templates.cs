using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>The templates of all loaded assemblies, by name.</summary>
public static class Templates
{
    private static readonly MarkedMethods<TemplateAttribute, Action<SceneObject>> Methods = new(mark => mark.Name);

    public static bool TryFind(string name, [NotNullWhen(true)] out Template? template)
    {
        template = Methods.TryFind(name, out var build) ? new Template(name, build) : null;
        return template is not null;
    }
}
