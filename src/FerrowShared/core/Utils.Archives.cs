using System.IO.Compression;

namespace Corvane.FerrowShared;

/// <content>Unpacks archives.</content>
public static partial class Utils
{
    /// <summary>Where files lie until all of them are unpacked.</summary>
    private const string UnpackFolder = ".unpacking";

    /// <summary>How many times its own size an archive may grow to, counted with what the smallest ones are given.</summary>
    private const int MostGrowth = 100;

    private const int SmallArchive = 64 * 1024;

    /// <summary>
    /// Either all files come into the folder or, with a log line, none: when the archive can't be read, grows too large,
    /// would write outside the folder or over a file there, or the folder can't be written.
    /// </summary>
    /// <param name="fileNameToDelete">A file that gives way, as it is called from the folder.</param>
    public static bool TryUnzipFile(string zipPath, string folderPath, string fileNameToDelete = "")
    {
        try
        {
            Unzip(zipPath, folderPath, fileNameToDelete);
            Log.Info($"Unzipped files from {zipPath} to: {folderPath}");
            return true;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"Failed to unzip: {exception.Message}");
            return false;
        }
    }

    private static void Unzip(string zipPath, string folderPath, string fileNameToDelete)
    {
        using var archive = ZipFile.OpenRead(zipPath);
        var limit = MostGrowth * (new FileInfo(zipPath).Length + SmallArchive);
        if (archive.Entries.Sum(entry => (double)entry.Length) > limit) throw new InvalidDataException($"{zipPath} would grow too large.");

        var unpacked = Path.Join(folderPath, UnpackFolder);
        try
        {
            // One may be left from a run that was cut off.
            if (Directory.Exists(unpacked)) Directory.Delete(unpacked, recursive: true);
            archive.ExtractToDirectory(unpacked);
            MoveFiles(unpacked, folderPath, fileNameToDelete);
        }
        finally
        {
            if (Directory.Exists(unpacked)) Directory.Delete(unpacked, recursive: true);
        }
    }

    private static void MoveFiles(string from, string to, string replaced)
    {
        var names = Directory.GetFiles(from, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(from, file)).ToList();
        var old = replaced.Length > 0 ? Path.GetFullPath(Path.Join(to, replaced)) : null;
        var taken = names.Find(name => Path.GetFullPath(Path.Join(to, name)) is var path && path != old && Path.Exists(path));
        if (taken is not null) throw new IOException($"{taken} is there already.");
        if (old is not null && File.Exists(old)) File.Delete(old);
        Directory.CreateDirectory(to);
        foreach (var inner in Directory.GetDirectories(from, "*", SearchOption.AllDirectories))
        {
            Directory.CreateDirectory(Path.Join(to, Path.GetRelativePath(from, inner)));
        }

        foreach (var name in names) File.Move(Path.Join(from, name), Path.Join(to, name));
    }
}
