using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// The right to write into the user's data folder. One program at a time has it, as two would overwrite each other's
/// values. The system takes it back from a program that crashed.
/// </summary>
public sealed class DataClaim : IDisposable
{
    private const string FileName = "running.lock";

    /// <summary>Time in which a program that was just closed finishes saving.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    /// <summary>What Linux, macOS and Windows say of a file that another program holds.</summary>
    private static readonly int[] Held = [11, 35, unchecked((int)0x80070020)];

    private readonly SafeFileHandle? file;
    private FileSystemWatcher? watcher;

    private DataClaim(SafeFileHandle? file) => this.file = file;

    /// <summary>None when another program has it. That one hears of it through its own <paramref name="wanted"/>.</summary>
    /// <param name="wanted">May come on any thread.</param>
    public static DataClaim? TryTake(Action wanted)
    {
        var path = Path.Combine(UserData.Folder, FileName);
        try
        {
            Directory.CreateDirectory(UserData.Folder);
            if ((TryOpen(path) ?? AskFor(path)) is not { } file) return null;
            var claim = new DataClaim(file);
            Task.Run(() => claim.Listen(wanted));
            return claim;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, nothing can be overwritten.
            EngineLog.Warning($"{path} cannot be held: {exception.Message}");
            return new DataClaim(null);
        }
    }

    public void Dispose()
    {
        UserData.FinishWriting();
        watcher?.Dispose();
        file?.Dispose();
    }

    private static SafeFileHandle? TryOpen(string path)
    {
        try
        {
            return File.OpenHandle(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception) when (Held.Contains(exception.HResult))
        {
            return null;
        }
    }

    /// <summary>A new time on the file is the sign.</summary>
    private static SafeFileHandle? AskFor(string path)
    {
        File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
        var end = DateTime.UtcNow + Patience;
        SafeFileHandle? file = null;
        while (file is null && DateTime.UtcNow < end)
        {
            Thread.Sleep(20);
            file = TryOpen(path);
        }

        return file;
    }

    private void Listen(Action wanted)
    {
        try
        {
            watcher = new FileSystemWatcher(UserData.Folder, FileName) { NotifyFilter = NotifyFilters.LastWrite };
            watcher.Changed += (_, _) => wanted();
            watcher.EnableRaisingEvents = true;
        }
        catch (IOException exception)
        {
            EngineLog.Warning($"A second start will not be noticed: {exception.Message}");
        }
    }
}
