using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane.FerrowShared;

/// <summary>Values as JSON.</summary>
internal static class JsonText
{
    private static readonly JsonSerializerOptions Plain = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    /// <summary>With short forms for vectors and colours, which lose some of a colour.</summary>
    private static readonly JsonSerializerOptions Short = new(Plain)
    {
        Converters = { new Vec4Conv(), new Vec3Conv(), new Vec2Conv(), new ColorConv() },
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, Short);

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, Short);

    public static string WritePlain<T>(T value) => JsonSerializer.Serialize(value, Plain);

    public static T? ReadPlain<T>(string text) => JsonSerializer.Deserialize<T>(text, Plain);
}
