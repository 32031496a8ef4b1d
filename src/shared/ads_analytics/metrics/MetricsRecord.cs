using System.Buffers;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Corvane.Shared;

/// <summary>One thing that was measured, as the collector takes it: a flat JSON object whose members keep their order.</summary>
public sealed class MetricsRecord
{
    private readonly List<(string Name, object? Value)> members = [];

    /// <param name="value">A text, a number or a truth value.</param>
    public void Add(string name, object? value) => members.Add((name, value));

    public string ToJson()
    {
        var buffer = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(buffer))
        {
            json.WriteStartObject();
            foreach (var (name, value) in members)
            {
                json.WritePropertyName(name);
                if (value is float or double) json.WriteRawValue(WithDecimalPoint((IFormattable)value));
                else JsonSerializer.Serialize(json, value);
            }

            json.WriteEndObject();
        }

        return Encoding.UTF8.GetString(buffer.WrittenSpan);
    }

    /// <summary>The collector takes a number without a point for a whole one, and JSON knows no infinite ones.</summary>
    private static string WithDecimalPoint(IFormattable number)
    {
        var text = number.ToString("R", CultureInfo.InvariantCulture);
        if (!char.IsAsciiDigit(text[^1])) return "null";
        if (text.Contains('.')) return text;
        var exponent = text.IndexOf('E');
        return exponent < 0 ? $"{text}.0" : text.Insert(exponent, ".0");
    }
}
