namespace Corvane.FerrowShared;

/// <summary>An optional value in two plain fields, for what keeps fields only.</summary>
public struct SerializableNullable<T>(bool hasValue, T v) where T : struct
{
    public T v = v;
    public bool hasValue = hasValue;

    private SerializableNullable(T v) : this(true, v)
    {
    }

    [System.Text.Json.Serialization.JsonIgnore]
    public readonly bool HasValue => hasValue;

    [System.Text.Json.Serialization.JsonIgnore]
    public readonly T Value => hasValue ? v : throw new InvalidOperationException("Serializable nullable object must have a value.");

    public static implicit operator SerializableNullable<T>(T value) => new(value);

    public static implicit operator SerializableNullable<T>(T? value) => value is { } present ? new(present) : default;

    public static implicit operator T?(SerializableNullable<T> value) => value.hasValue ? value.v : null;
}
