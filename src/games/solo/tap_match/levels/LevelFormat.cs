using System.Text.Json.Serialization;

namespace Corvane.Lumira.TapMatch;

/// <summary>Reads the files without finding out at run time how, which would delay the first level.</summary>
[JsonSerializable(typeof(LevelsJson))]
[JsonSerializable(typeof(LevelJson))]
internal sealed partial class LevelFormat : JsonSerializerContext;
