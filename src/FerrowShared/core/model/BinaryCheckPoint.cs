namespace Corvane.FerrowShared.SaveGame;

/// <summary>A state of play in bytes, to go back to or to keep as text.</summary>
public sealed class BinaryCheckPoint
{
    private const int LargeSize = 512;
    private const int LargeSizeOfBits = 2048;

    private readonly byte[] checkpointData;

    private BinaryCheckPoint(byte[] checkpointData) => this.checkpointData = checkpointData;

    /// <summary>None, with a log line, when the action fails.</summary>
    public static BinaryCheckPoint? Create(Action<BinaryWriter> writeAction)
    {
        var checkpoint = Create(stream =>
        {
            using var writer = new BinaryWriter(stream);
            writeAction(writer);
        });
        if (checkpoint?.checkpointData.Length > LargeSize) Log.Warning($"Checkpoint written. size={checkpoint.checkpointData.Length} bytes");
        return checkpoint;
    }

    public static BinaryCheckPoint? Create(Action<BitWriter> writeAction)
    {
        var checkpoint = Create(stream =>
        {
            using var writer = new BitWriter(stream);
            writeAction(writer);
        });
        if (checkpoint?.checkpointData.Length > LargeSizeOfBits)
        {
            Log.Error($"BinaryCheckpoint really large, size: {checkpoint.checkpointData.Length} bytes!");
        }

        return checkpoint;
    }

    public static BinaryCheckPoint FromBase64String(string str) => new(Convert.FromBase64String(str));

    public string ToBase64String() => Convert.ToBase64String(checkpointData);

    /// <summary>What the action answers; false, with a log line, when it fails.</summary>
    public bool Restore(Func<BinaryReader, bool> readAction) => Restore(stream =>
    {
        using var reader = new BinaryReader(stream);
        return readAction(reader);
    });

    public bool Restore(Func<BitReader, bool> readAction) => Restore(stream =>
    {
        using var reader = new BitReader(stream);
        return readAction(reader);
    });

    private static BinaryCheckPoint? Create(Action<MemoryStream> write)
    {
        try
        {
            var stream = new MemoryStream();
            write(stream);
            return new BinaryCheckPoint(stream.ToArray());
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return null;
        }
    }

    private bool Restore(Func<MemoryStream, bool> read)
    {
        try
        {
            return read(new MemoryStream(checkpointData));
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return false;
        }
    }
}
