using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane.FerrowShared;

/// <summary>Writes a vector as an object with a member for each axis.</summary>
public abstract class VectorConv<T>(int axes) : JsonConverter<T>
{
    private static readonly string[] Names = ["x", "y", "z", "w"];

    public override T Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        using var document = JsonDocument.ParseValue(ref reader);
        if (document.RootElement.ValueKind != JsonValueKind.Object) throw new JsonException($"There is no {typeToConvert.Name} in {document.RootElement}.");
        var vector = Vector4.Zero;
        for (var axis = 0; axis < axes; axis++)
        {
            if (document.RootElement.TryGetProperty(Names[axis], out var value)) vector[axis] = value.Deserialize<float>(options);
        }

        return FromVector4(vector);
    }

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
    {
        var vector = ToVector4(value);
        writer.WriteStartObject();
        for (var axis = 0; axis < axes; axis++)
        {
            writer.WritePropertyName(Names[axis]);
            JsonSerializer.Serialize(writer, vector[axis], options);
        }

        writer.WriteEndObject();
    }

    protected abstract Vector4 ToVector4(T value);

    protected abstract T FromVector4(Vector4 value);
}
