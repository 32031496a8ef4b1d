using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>Names what belongs to one kind of arena.</summary>
public sealed class WrestleClothTag(int tagID) : SettingsBase
{
    public int tagID { get; } = tagID;
}
