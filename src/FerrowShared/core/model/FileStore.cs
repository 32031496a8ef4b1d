namespace Corvane.FerrowShared;

/// <summary>Numbered parts of one large data asset, each loaded when it is first needed.</summary>
public sealed class FileStore<T> where T : class
{
    public Dictionary<int, T?> chunks { get; } = [];

    public T? GetChunk(string filename, int key)
    {
        if (chunks.TryGetValue(key, out var chunk)) return chunk;
        Utils.LoadScriptableAsset(NameOf(filename, key), out chunk);
        return chunks[key] = chunk;
    }

    /// <summary>For tools: the program itself saves no assets.</summary>
    public void SaveAll(string filename)
    {
        if (filename.Contains('.')) Log.Warning($"Looks like filename already has an extension?: '{filename}'");
        foreach (var (key, chunk) in chunks) Utils.SaveScriptableAsset($"{NameOf(filename, key)}.asset", chunk);
    }

    private static string NameOf(string filename, int key) => $"{filename}_{key}";
}
