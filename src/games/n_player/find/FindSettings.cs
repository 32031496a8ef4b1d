using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Find;

/// <summary>Times are in seconds.</summary>
public sealed class FindSettings : SettingsBase
{
    /// <summary>From a found pair until the laundry goes.</summary>
    public float newRoundDelay { get; init; }

    /// <summary>Seconds in which the laundry comes or goes.</summary>
    public float transitionDuration { get; init; }

    /// <summary>Seconds in which the drums are empty.</summary>
    public float newDiscDelay { get; init; }

    /// <summary>From the moment in which everything lies still until somebody may choose.</summary>
    public float readyDelay { get; init; }

    /// <summary>Seconds for which whoever was wrong may not choose again.</summary>
    public float wrongSelectionCooldown { get; init; }

    /// <summary>From the last point to the foam, and on to the victory screen.</summary>
    public float victoryVFXDelay { get; init; }
    public float victoryScreenDelay { get; init; }

    public required FindBotSettings BotSettingsEasy { get; init; }
    public required FindBotSettings BotSettingsMedium { get; init; }
    public required FindBotSettings BotSettingsHard { get; init; }
}
