using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvane.FerrowShared;

/// <summary>Values as JSON, with short forms for vectors and colours.</summary>
internal static class JsonText
{
    private static readonly JsonSerializerOptions Options = new()
    {
        Converters = { new Vec4Conv(), new Vec3Conv(), new Vec2Conv(), new ColorConv() },
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, Options);

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, Options);
}
