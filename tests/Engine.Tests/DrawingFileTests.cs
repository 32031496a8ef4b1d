using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using Svg.Skia;

public sealed class DrawingFileTests
{
    /// <summary>The reader leaves out what it can't read, and catches its own exceptions: only who watches them learns of it.</summary>
    [Fact]
    public void EveryDrawingIsReadWhole()
    {
        var (reader, tree) = (Environment.CurrentManagedThreadId, Tree());
        var (drawing, faults) = ("", new List<string>());
        AppDomain.CurrentDomain.FirstChanceException += Note;
        foreach (var file in Directory.EnumerateFiles(tree, "*.svg", SearchOption.AllDirectories))
        {
            drawing = Path.GetRelativePath(tree, file);
            using var svg = new SKSvg();
            svg.Load(file);
        }

        AppDomain.CurrentDomain.FirstChanceException -= Note;
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Note(object? sender, FirstChanceExceptionEventArgs thrown)
        {
            if (Environment.CurrentManagedThreadId == reader) faults.Add($"{drawing}: {thrown.Exception.Message}");
        }
    }

    private static string Tree([CallerFilePath] string file = "") => Path.GetFullPath(Path.Combine(file, "..", "..", ".."));
}
