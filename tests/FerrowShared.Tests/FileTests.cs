using System.IO.Compression;

public sealed class FileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("file-tests-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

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
    public void WhatIsSavedIsReadBackAndNothingElse()
    {
        var path = Path.Join(folder, "color.json");
        var color = new Color(0.123f, 0.5f, 2);
        Utils.SaveToJsonFile(path, color);
        Assert.Equal(color, Utils.LoadFromJsonFile<Color>(path, isResourceFile: false));

        Utils.LoadFromBinaryFile("texts/throws", out int[]? throws);
        Assert.Equal([6, 1], throws!);
        Utils.SaveToBinaryFile(Path.Join(folder, "throws.bytes"), throws);
        Assert.Equal(Utils.LoadBytes("texts/throws"), File.ReadAllBytes(Path.Join(folder, "throws.bytes")));
        Assert.Throws<InvalidDataException>(() => Utils.LoadFromBinaryFile("texts/throws", out Dictionary<string, int>? _));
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
        Assert.True(Utils.TryUnzipFile(Zip("inner.zip", "levels/level.txt"), target));
        Assert.False(Utils.TryUnzipFile(Zip("inner.zip", "levels/level.txt"), target, "level.txt"));
        Assert.True(Utils.TryUnzipFile(Zip("inner.zip", "levels/level.txt"), target, "levels/level.txt"));
        Assert.True(File.Exists(Path.Join(target, "level.txt")));
        Assert.False(Utils.TryUnzipFile(Zip("bad.zip", "../escaped.txt"), target));
        Assert.False(File.Exists(Path.Join(folder, "escaped.txt")));

        File.WriteAllText(Path.Join(folder, "torn.zip"), "PK");
        Assert.False(Utils.TryUnzipFile(Path.Join(folder, "torn.zip"), target));
        Assert.False(Utils.TryUnzipFile(Path.Join(folder, "missing.zip"), target));
        Assert.False(Utils.TryUnzipFile(folder, target));
    }

    [Fact]
    public void ATornArchiveLeavesNothingInTheWayOfTheIntactOne()
    {
        var target = Path.Join(folder, "target");
        var intact = Zip("intact.zip", "old.txt", "levels/new.txt");
        var content = File.ReadAllBytes(intact);
        content[content.AsSpan(4).IndexOf("PK\x3\x4"u8) + 4] = 0;
        File.WriteAllBytes(Path.Join(folder, "torn.zip"), content);
        Directory.CreateDirectory(target);
        File.WriteAllText(Path.Join(target, "old.txt"), "before");

        Assert.False(Utils.TryUnzipFile(Path.Join(folder, "torn.zip"), target, "old.txt"));
        Assert.Equal("before", File.ReadAllText(Path.Join(target, "old.txt")));
        Assert.True(Utils.TryUnzipFile(intact, target, "old.txt"));
        Assert.Equal(["levels/new.txt", "old.txt"], Directory.GetFiles(target, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(target, file)).Order());
        Assert.Equal("old.txt", File.ReadAllText(Path.Join(target, "old.txt")));
    }

    [Fact]
    public void ASmallArchiveDoesNotFillTheDisk()
    {
        var path = Path.Join(folder, "large.zip");
        using (var archive = new ZipArchive(File.Create(path), ZipArchiveMode.Create))
        {
            using var entry = archive.CreateEntry("zeros").Open();
            entry.Write(new byte[20_000_000]);
        }

        Assert.False(Utils.TryUnzipFile(path, Path.Join(folder, "target")));
    }

    /// <summary>Each entry says its own name.</summary>
    private string Zip(string name, params string[] entries)
    {
        var path = Path.Join(folder, name);
        using var archive = new ZipArchive(File.Create(path), ZipArchiveMode.Create);
        foreach (var entry in entries)
        {
            using var writer = new StreamWriter(archive.CreateEntry(entry).Open());
            writer.Write(entry);
        }

        return path;
    }
}
