using System.Buffers;
using System.IO.Compression;
using System.Text;

namespace Corvane.FerrowShared;

/// <content>
/// Reads the data that comes with the program or, named with its whole path, lies on the disk, and writes it for tools
/// that make such data.
/// </content>
public static partial class Utils
{
    private const string BinaryEnding = ".bytes";
    private const int BestCompression = 11;

    public static void SaveToJsonFile<T>(string filename, T data, bool compress = false)
    {
        var json = JsonText.WritePlain(data);
        if (compress) SaveToBrotliFile(filename, json);
        else File.WriteAllText(filename, json + Environment.NewLine);
    }

    /// <summary>For <see cref="LoadFromBinaryFile{T}"/>, which takes nothing but that type from it. The first line names the type.</summary>
    public static void SaveToBinaryFile<T>(string filename, T data)
    {
        if (!filename.EndsWith(BinaryEnding, StringComparison.Ordinal))
        {
            Log.Warning($"filename extension for binary file probably not what is wanted to be able to load it in app - filename:{filename}");
        }

        File.WriteAllText(filename, $"{typeof(T)}\n{JsonText.WritePlain(data)}");
    }

    /// <summary>There is no such format here: it only says so.</summary>
    public static void SaveToMsgPackFile<T>(string filename, T data)
    {
        if (!filename.EndsWith(BinaryEnding, StringComparison.Ordinal))
        {
            Log.Warning($"filename extension for msgpack (binary) file probably not what is wanted to be able to load it in app - filename:{filename}");
        }

        Log.Warning("SaveToMsgPackFile - MessagePack not enabled - doing nothing!");
    }

    /// <inheritdoc cref="SaveToMsgPackFile"/>
    public static void LoadFromMsgPackFile<T>(string filename, out T? data)
    {
        Log.Warning("LoadFromMsgPackFile - MessagePack not enabled - doing nothing!");
        data = default;
    }

    public static void SaveToBrotliFile(string filename, string data)
    {
        using var stream = CreateBrotliFile(filename);
        stream.Write(Encoding.UTF8.GetBytes(data));
    }

    public static BinaryWriter GetBrotliCompressedWriter(string outputFilename) =>
        new(new BrotliStream(File.Create(outputFilename), CompressionMode.Compress));

    public static BitWriter GetBrotliCompressedBitWriter(string outputFilename) => new(CreateBrotliFile(outputFilename));

    /// <summary>The data asset of that name, or none.</summary>
    public static void LoadScriptableAsset<T>(string filename, out T? data) where T : class => LoadFromBinaryFile(filename, out data);

    public static void SaveScriptableAsset<T>(string filename, T data) =>
        Log.Error("SaveScriptableAsset - this function not intended to be run in app");

    /// <summary>The type's default when there is no such resource.</summary>
    public static void LoadFromBinaryFile<T>(string filename, out T? data)
    {
        data = default;
        using var stream = FileUtil.OpenResource(filename);
        if (stream is null) return;
        using var reader = new StreamReader(stream);
        var type = reader.ReadLine();
        if (type != typeof(T).ToString()) throw new InvalidDataException($"{filename} holds {type}, and not {typeof(T)}.");
        data = JsonText.ReadPlain<T>(reader.ReadToEnd());
    }

    /// <summary>From a resource or, with its whole path, from the disk.</summary>
    public static T? LoadFromJsonFile<T>(string filename, bool isResourceFile = true, bool isCompressed = false) =>
        JsonText.ReadPlain<T>(isResourceFile ? LoadResource(filename, isCompressed) : File.ReadAllText(filename));

    public static void LoadFromJsonFile<T>(string filename, out T? data, bool isResourceFile = true, bool isCompressed = false) =>
        data = LoadFromJsonFile<T>(filename, isResourceFile, isCompressed);

    public static byte[] LoadFromBrotliFileToByteArray(string filename) => Decompress(filename).ToArray();

    public static string LoadFromBrotliFile(string filename) => ReadText(Decompress(filename));

    /// <summary>As it lies there, compressed or not.</summary>
    public static byte[] LoadBytes(string filename)
    {
        using var resource = OpenResource(filename);
        var bytes = new MemoryStream();
        resource.CopyTo(bytes);
        return bytes.ToArray();
    }

    public static BitReader LoadFromBrotliFileToBitReader(string filename) =>
        new(Decompress(filename, nameof(LoadFromBrotliFileToBinaryReader)));

    public static BinaryReader LoadFromBrotliFileToBinaryReader(string filename) =>
        new(Decompress(filename, nameof(LoadFromBrotliFileToBinaryReader)));

    /// <summary>From one of several streams in the same data.</summary>
    public static BinaryReader LoadFromBrotliCompressedBytesToBinaryReader(byte[] data, int startIndex, int length) =>
        new(Decompress(data.AsSpan(startIndex, length), $"{nameof(LoadFromBrotliCompressedBytesToBinaryReader)}()"));

    public static string LoadResource(string filename, bool isCompressed) =>
        isCompressed ? LoadFromBrotliFile(filename) : ReadText(OpenResource(filename));

    /// <summary>Its lines; a carriage return stays.</summary>
    /// <param name="minExpectedLines">Says what the caller expects. Nobody counts them.</param>
    public static string[] LoadFile(string filename, int minExpectedLines = 0, bool isCompressed = false) => LoadResource(filename, isCompressed).Split('\n');

    /// <summary>Fields between commas, without the blanks around them. Quotes mean nothing.</summary>
    public static List<List<string>> LoadCsv(string filename, int minExpectedLines = 0) =>
        [.. LoadFile(filename, minExpectedLines).Select(line => line.Split(',', StringSplitOptions.TrimEntries).ToList())];

    private static BrotliStream CreateBrotliFile(string filename) =>
        new(File.Create(filename), new BrotliCompressionOptions { Quality = BestCompression });

    private static MemoryStream Decompress(string filename, string reader = nameof(LoadFromBrotliFile)) =>
        Decompress(LoadBytes(filename), $"{reader}({filename})");

    /// <summary>A <see cref="BrotliStream"/> would take a torn file for a short one.</summary>
    private static MemoryStream Decompress(ReadOnlySpan<byte> compressed, string label)
    {
        using var timer = new DisposableTimer(label);
        using var decoder = new BrotliDecoder();
        var result = new MemoryStream();
        Span<byte> buffer = new byte[64 * 1024];
        while (true)
        {
            var status = decoder.Decompress(compressed, buffer, out var consumed, out var written);
            result.Write(buffer[..written]);
            compressed = compressed[consumed..];
            if (status == OperationStatus.Done) break;
            if (status != OperationStatus.DestinationTooSmall) throw new InvalidDataException($"{label} - the data is damaged");
        }

        result.Position = 0;
        return result;
    }

    private static Stream OpenResource(string filename) =>
        Path.IsPathRooted(filename) ? File.OpenRead(filename)
            : FileUtil.OpenResource(filename) ?? throw new FileNotFoundException($"No resource: {filename}", filename);

    private static string ReadText(Stream stream)
    {
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }
}
