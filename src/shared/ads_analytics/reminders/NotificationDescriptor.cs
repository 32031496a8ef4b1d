using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvane.Shared;

/// <summary>What a reminder carries along, to be recognised when the program is opened from it.</summary>
public sealed record NotificationDescriptor(string key, int id = 0)
{
    /// <summary>None when the text is not a descriptor.</summary>
    public static NotificationDescriptor? FromJsonString(string dataString)
    {
        try
        {
            var data = JsonNode.Parse(dataString) as JsonObject;
            return data?["key"] is { } key ? new NotificationDescriptor(key.GetValue<string>(), data["id"]?.GetValue<int>() ?? 0) : null;
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or FormatException)
        {
            return null;
        }
    }

    public string ToJsonString(bool includeId)
    {
        var data = new JsonObject { ["key"] = key };
        if (includeId) data["id"] = id;
        return data.ToJsonString();
    }

    public override string ToString() => $"{id}/{key}";
}
