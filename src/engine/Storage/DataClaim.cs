using System.ComponentModel;
using System.Diagnostics;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// The lock on the user's data folder. One program at a time has it, as two would overwrite each other's values. The system
/// takes it back from a program that crashed.
/// </summary>
public sealed class DataClaim : IDisposable
{
    private const string FileName = "running.lock";

    /// <summary>Holds the id of the process that has the lock. A new write time on it is an answer.</summary>
    private const string HolderFileName = "running.pid";

    private const int PollsBetweenSigns = 25;
    private static readonly TimeSpan PollInterval = TimeSpan.FromMilliseconds(20);

    /// <summary>What Linux, macOS and Windows say of a file that another program holds.</summary>
    private static readonly int[] Held = [11, 35, unchecked((int)0x80070020)];

    /// <summary>Polling needs none of the system's few file watchers, which other programs may have used up.</summary>
    private static readonly TimeSpan LookInterval = TimeSpan.FromSeconds(0.2);

    private readonly SafeFileHandle? file;
    private readonly Timer? look;
    private DateTime lastSign;

    private DataClaim()
    {
    }

    private DataClaim(SafeFileHandle file, string path, Action wanted)
    {
        this.file = file;
        lastSign = File.GetLastWriteTimeUtc(path);
        Answer();
        look = new Timer(_ => LookForSign(path, wanted), null, LookInterval, LookInterval);
    }

    /// <summary>Time in which a program that was just closed finishes saving, and one that runs answers, even while it starts.</summary>
    public static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(10);

    private static string HolderPath => Path.Combine(UserData.Folder, HolderFileName);

    /// <summary>None when another program has it. That one hears of it through its own <paramref name="wanted"/>.</summary>
    /// <param name="wanted">May come on any thread. It wants an <see cref="Answer"/>.</param>
    /// <param name="mayEnd">Whether the other program, which does not answer, is to be ended.</param>
    public static DataClaim? TryTake(Action wanted, Func<bool> mayEnd)
    {
        var path = Path.Combine(UserData.Folder, FileName);
        try
        {
            Directory.CreateDirectory(UserData.Folder);
            if ((TryOpen(path) ?? AskFor(path, mayEnd)) is not { } file) return null;
            return new DataClaim(file, path, wanted);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Where nothing can be written, nothing can be overwritten.
            EngineLog.Warning($"{path} cannot be held: {exception.Message}");
            return new DataClaim();
        }
    }

    /// <summary>Tells the program that asked that this one is well.</summary>
    public void Answer()
    {
        try
        {
            if (file is not null) File.WriteAllText(HolderPath, $"{Environment.ProcessId}");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"{HolderPath} cannot be written: {exception.Message}");
        }
    }

    public void Dispose()
    {
        UserData.FinishWriting();
        if (file is null) return;
        look!.Dispose();
        UserData.Delete(HolderFileName);
        file.Dispose();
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
    private static SafeFileHandle? AskFor(string path, Func<bool> mayEnd)
    {
        var asked = Stopwatch.StartNew();
        var lastAnswer = File.GetLastWriteTimeUtc(HolderPath);
        for (var poll = 0; asked.Elapsed < Patience; poll++)
        {
            if (poll % PollsBetweenSigns == 0) File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            Thread.Sleep(PollInterval);
            if (TryOpen(path) is { } file) return file;
            if (File.GetLastWriteTimeUtc(HolderPath) != lastAnswer && File.Exists(HolderPath)) return null;
        }

        if (!File.Exists(HolderPath) || !mayEnd()) return null;
        return TryOpen(path) ?? TakeFromSilent(path);
    }

    /// <summary>Takes the claim from a holder that doesn't answer: its number may be damaged, or somebody else's by now.</summary>
    private static SafeFileHandle? TakeFromSilent(string path)
    {
        try
        {
            using var own = Process.GetCurrentProcess();
            using var holder = Process.GetProcessById(int.TryParse(File.ReadAllText(HolderPath), out var id) ? id : 0);
            if (holder.ProcessName != own.ProcessName) return null;
            holder.Kill();
            holder.WaitForExit(Patience);
        }
        catch (Exception exception) when (exception is ArgumentException or InvalidOperationException or Win32Exception)
        {
            EngineLog.Warning($"The other program cannot be ended: {exception.Message}");
        }

        return TryOpen(path);
    }

    private void LookForSign(string path, Action wanted)
    {
        var sign = File.GetLastWriteTimeUtc(path);
        if (sign == lastSign) return;
        lastSign = sign;
        wanted();
    }
}
