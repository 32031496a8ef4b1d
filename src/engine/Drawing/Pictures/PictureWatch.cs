namespace Engine;

/// <summary>Shows changed pictures in the open window, to whoever works on the program.</summary>
internal sealed class PictureWatch : IDisposable
{
    /// <summary>Time after which a file is written to its end.</summary>
    private static readonly TimeSpan Saving = TimeSpan.FromSeconds(0.2);

    private readonly FileSystemWatcher changes;

    public PictureWatch(string folder)
    {
        changes = new FileSystemWatcher(folder) { IncludeSubdirectories = true };
        changes.Changed += Follow;
        changes.Renamed += Follow;
        changes.EnableRaisingEvents = true;
    }

    public void Dispose() => changes.Dispose();

    private static async void Follow(object sender, FileSystemEventArgs change)
    {
        await Task.Delay(Saving);
        MainThread.Post(() => PictureFiles.Renew(change.FullPath));
    }
}
