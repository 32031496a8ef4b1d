using System.IO.Compression;

public sealed class FileTests : IDisposable
{
    private readonly TestWorld world = new();
    private readonly string folder = Directory.CreateTempSubdirectory("file-tests-").FullName;

    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        world.Dispose();
    }

    [Fact]
    public void TablesAreCutAtLinesAndCommas()
    {
        Assert.Equal(["x , y,,z\r", "\"a,b\"", ""], Utils.LoadFile("texts/table"));
        Assert.Equal(["x", "y", "", "z"], Utils.LoadCsv("texts/table")[0]);
        Assert.Throws<FileNotFoundException>(() => Utils.LoadFile("texts/nothing"));
        Utils.LoadFromBinaryFile("texts/nothing", out int[]? data);
        Assert.Null(data);
    }

    [Fact]
    public void CompressedSlicesAreReadOneByOne()
    {
        var path = Path.Join(folder, "numbers.bytes");
        using (var writer = Utils.GetBrotliCompressedWriter(path)) writer.Write(42);
        var slice = File.ReadAllBytes(path);
        byte[] data = [7, 7, .. slice, 7];
        using var reader = Utils.LoadFromBrotliCompressedBytesToBinaryReader(data, 2, slice.Length);
        Assert.Equal(42, reader.ReadInt32());
        Assert.Throws<InvalidDataException>(() => Utils.LoadFromBrotliCompressedBytesToBinaryReader(data, 2, slice.Length - 1));
    }

    [Fact]
    public void AnArchiveStaysInItsFolder()
    {
        var target = Path.Join(folder, "target");
        Directory.CreateDirectory(target);
        Assert.True(Utils.TryUnzipFile(Zip("good.zip", "level.txt"), target));
        Assert.True(Utils.TryUnzipFile(Zip("good.zip", "level.txt"), target, "level.txt"));
        Assert.False(Utils.TryUnzipFile(Zip("bad.zip", "../escaped.txt"), target));
        Assert.False(File.Exists(Path.Join(folder, "escaped.txt")));

        File.WriteAllText(Path.Join(folder, "torn.zip"), "PK");
        Assert.False(Utils.TryUnzipFile(Path.Join(folder, "torn.zip"), target));
        Assert.False(Utils.TryUnzipFile(Path.Join(folder, "missing.zip"), target));
    }

    private string Zip(string name, string entry)
    {
        var path = Path.Join(folder, name);
        using var archive = new ZipArchive(File.Create(path), ZipArchiveMode.Create);
        archive.CreateEntry(entry);
        return path;
    }
}
