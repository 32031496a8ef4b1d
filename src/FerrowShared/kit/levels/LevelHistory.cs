namespace Corvane.FerrowShared;

/// <summary>
/// The numbers of the levels that were chosen for one difficulty, oldest first. This one ends with its picker; others last.
/// </summary>
internal class LevelHistory
{
    protected const int NumberBits = 16;

    public DequeAndSet<ushort> Chosen { get; private set; } = new();

    /// <summary>A damaged history is dropped as a whole.</summary>
    /// <param name="newest">More than so many may be left out.</param>
    public void Load(int newest)
    {
        try
        {
            Chosen = Read(newest);
        }
        catch (Exception exception) when (exception is ArgumentException or IndexOutOfRangeException or InvalidDataException)
        {
            Log.Exception(exception);
            Clear();
        }
    }

    public virtual void Save()
    {
    }

    public void Clear()
    {
        Chosen.Clear();
        Forget();
    }

    protected virtual DequeAndSet<ushort> Read(int newest) => new();

    protected virtual void Forget()
    {
    }

    /// <summary>The amount, then the numbers from that place on.</summary>
    protected string Pack(int from, int to, int countBits)
    {
        var writer = new Base64Writer();
        writer.Add((uint)(to - from), countBits);
        for (var i = from; i < to; i++) writer.Add((uint)Chosen[i], NumberBits);
        return writer.OutputToString();
    }
}
