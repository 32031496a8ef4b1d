using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane.FerrowShared;

/// <summary>Writes a colour as "RRGGBB", or as "RRGGBBAA" when it is not opaque.</summary>
public sealed class ColorConv : JsonConverter<Color>
{
    public override Color Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        try
        {
            return Color.Hex("#" + reader.GetString());
        }
        catch (Exception exception) when (exception is FormatException or OverflowException)
        {
            Log.Error($"Failed to parse color {typeToConvert} : {exception.Message}");
            return default;
        }
    }

    public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options)
    {
        var opaque = $"{ToByte(value.R):X2}{ToByte(value.G):X2}{ToByte(value.B):X2}";
        writer.WriteStringValue(value.A >= 1 ? opaque : $"{opaque}{ToByte(value.A):X2}");
    }

    private static int ToByte(float channel) => (int)MathF.Round(Math.Clamp(channel, 0, 1) * 255);
}
