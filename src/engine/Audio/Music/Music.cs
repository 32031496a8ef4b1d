using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>The music of all loaded assemblies, by name. Each piece is computed once.</summary>
public static class Music
{
    private static readonly MarkedMethods<MusicAttribute, Func<Song>> Methods = new(mark => mark.Name);
    private static readonly Dictionary<string, AudioClip> Clips = [];

    public static IReadOnlyCollection<string> Names => Methods.Names;

    public static bool TryFind(string name, [NotNullWhen(true)] out AudioClip? clip)
    {
        if (Clips.TryGetValue(name, out clip)) return true;
        if (!Methods.TryFind(name, out var compose)) return false;
        clip = compose().ToClip();
        Clips.Add(name, clip);
        return true;
    }
}
