using System.Text;

namespace Engine;

/// <summary>
/// Files in the user's data folder. They are written one after the other beside the game, and the program does not end
/// before the last. Each write is atomic: one that is cut off anywhere leaves the old content or the new.
/// </summary>
public static class UserData
{
    private static readonly Lock Gate = new();
    private static Task<bool> lastWrite = Task.FromResult(true);
    private static string folder = DefaultFolder;
    private static volatile bool isRefused;

    static UserData()
    {
        AppDomain.CurrentDomain.ProcessExit += (_, _) => FinishWriting();
        AppDomain.CurrentDomain.UnhandledException += (_, _) => FinishWriting();
    }

    /// <summary>What was read from the user's data holds no longer, as they are read again.</summary>
    public static event Action? Reloaded;

    /// <summary>Where everything is kept. Tests and the stage set a folder of their own, which starts with what lies there.</summary>
    public static string Folder
    {
        get => folder;
        set
        {
            FinishWriting();
            folder = value;
            Reload();
        }
    }

    /// <summary>The disk didn't take the newest file.</summary>
    public static bool IsRefused => isRefused;

    private static string DefaultFolder => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "wide-awake");

    /// <summary>Goes on with what the disk has, as if the program had just been started. What was not flushed is lost.</summary>
    public static void Reload()
    {
        FinishWriting();
        Preferences.Forget();
        Reloaded?.Invoke();
    }

    /// <summary>
    /// The file's bytes, or none when it is missing or, with a log line, cannot be read. The mark that some editors put before
    /// a text is left out.
    /// </summary>
    public static byte[]? Read(string relativePath)
    {
        var path = Resolve(relativePath);
        FinishWriting();
        try
        {
            if (!File.Exists(path)) return null;
            var content = File.ReadAllBytes(path);
            return content.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? content[Encoding.UTF8.Preamble.Length..] : content;
        }
        catch (Exception exception) when (IsRefusal(exception))
        {
            EngineLog.Error($"Cannot read {path}: {exception.Message}");
            return null;
        }
    }

    /// <summary>Gives false, with a log line, when the disk refused; the old content then still stands.</summary>
    /// <param name="content">Must not change any more.</param>
    /// <param name="previousPath">Keeps the old content under this name.</param>
    public static Task<bool> Write(string relativePath, byte[] content, string? previousPath = null)
    {
        var path = Resolve(relativePath);
        var previous = previousPath is null ? null : Resolve(previousPath);
        lock (Gate)
        {
            return lastWrite = lastWrite.ContinueWith(_ => !(isRefused = !WriteNow(path, content, previous)), TaskScheduler.Default);
        }
    }

    public static void Delete(string relativePath)
    {
        var path = Resolve(relativePath);
        FinishWriting();
        if (File.Exists(path)) Try(() => File.Delete(path));
    }

    /// <summary>Waits until the disk has all that was written.</summary>
    public static void FinishWriting() => lastWrite.Wait();

    /// <summary>Renames a damaged file so that it can be looked at, and logs it.</summary>
    public static void SetAside(string relativePath)
    {
        var path = Resolve(relativePath);
        EngineLog.Warning($"{path} is damaged and was set aside as {path}.damaged.");
        Try(() => File.Move(path, path + ".damaged", overwrite: true));
    }

    private static bool WriteNow(string path, byte[] content, string? previous)
    {
        var unfinished = path + ".new";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var file = new FileStream(unfinished, FileMode.Create, FileAccess.Write))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }

            if (previous is not null && File.Exists(path)) File.Replace(unfinished, path, previous);
            else File.Move(unfinished, path, overwrite: true);
            return true;
        }
        catch (Exception exception) when (IsRefusal(exception))
        {
            EngineLog.Error($"Cannot write {path}: {exception.Message}");
            Try(() => File.Delete(unfinished));
            return false;
        }
    }

    private static string Resolve(string relativePath)
    {
        var root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        var path = Path.GetFullPath(relativePath, root);
        if (Path.IsPathRooted(relativePath) || path.Length == root.Length || !path.StartsWith(root, StringComparison.Ordinal))
        {
            throw new ArgumentException($"\"{relativePath}\" does not name a file in the user's data folder.");
        }

        return path;
    }

    private static void Try(Action change)
    {
        try
        {
            change();
        }
        catch (Exception exception) when (IsRefusal(exception))
        {
            EngineLog.Error(exception.Message);
        }
    }

    private static bool IsRefusal(Exception exception) => exception is IOException or UnauthorizedAccessException;
}
