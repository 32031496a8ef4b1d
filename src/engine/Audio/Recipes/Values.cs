namespace Engine;

/// <summary>A row that equals another with the same values.</summary>
internal readonly struct Values<T>(params T[] items) : IEquatable<Values<T>>
{
    public int Count => items.Length;

    public T this[int index] => items[index];

    public T[] ToArray() => [.. items];

    public bool Equals(Values<T> other) => items.AsSpan().SequenceEqual(other.ToSpan());

    public override bool Equals(object? other) => other is Values<T> values && Equals(values);

    public override int GetHashCode()
    {
        var hash = new HashCode();
        foreach (var item in items) hash.Add(item);
        return hash.ToHashCode();
    }

    private ReadOnlySpan<T> ToSpan() => items;
}
