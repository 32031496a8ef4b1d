using System.Collections;

namespace Engine;

/// <summary>What each side has of something. A loop comes to red's first.</summary>
public sealed class PerSide<T>(T red, T blue) : IEnumerable<T>
{
    private readonly T[] both = [red, blue];

    public PerSide(Func<Side, T> make) : this(make(Side.Red), make(Side.Blue))
    {
    }

    public ref T this[Side side] => ref both[(int)side];

    /// <summary>For loops in frames: it allocates nothing.</summary>
    public ReadOnlySpan<T>.Enumerator GetEnumerator() => new ReadOnlySpan<T>(both).GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => both.AsEnumerable().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => both.GetEnumerator();
}
