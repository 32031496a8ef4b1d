using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.GravityRun;

/// <summary>What a round is run on.</summary>
public sealed class GravityRunTrack : SettingsBase
{
    public GravityRunTrackInfo[] tracksInfo { get; init; } = [];

    /// <summary>Behind everything.</summary>
    public Color Sky { get; init; }

    /// <summary>No other is chosen.</summary>
    public bool forceThisTrack { get; init; }

    /// <summary>Two people may run on it.</summary>
    public bool isPvp { get; init; }

    /// <summary>Against the computer it is for these.</summary>
    public Difficulty[] supportedDifficulties { get; init; } = [];
}
