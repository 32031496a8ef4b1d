using System.Collections;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>
/// When the night is over and nobody sleeps, fewer clocks are enough. With as many on either side, the next one through the
/// gap decides, if there is one.
/// </summary>
public sealed partial class SlingPuckController
{
    private const float DawnLength = 12;
    private const float DawnLight = 0.8f;
    private const float LongestMorning = 15;

    private static readonly StringaTradotta Morning = new("SlingPuck_Morning", ("en", "Good\nmorning!"));

    /// <summary>Seconds from GO to sunrise.</summary>
    public float NightLength { get; set; }

    /// <summary>The first light on the floor.</summary>
    public SpriteRenderer Dawn { get; set; } = null!;

    public AudioClip DawnSound { get; set; } = null!;

    public AudioClip Rooster { get; set; } = null!;

    private IEnumerator EndAtSunrise()
    {
        yield return Wait.Seconds(NightLength - DawnLength);
        if (victoryAchieved) yield break;
        DawnSound.Play();
        TarselTween.Alpha(Dawn, DawnLight, DawnLength);
        yield return Wait.Seconds(DawnLength);
        var end = Clock.Now + LongestMorning;
        yield return Wait.Until(() => redScore != blueScore || Clock.Now > end);
        if (victoryAchieved) yield break;
        victorySFX = Rooster;
        Effects.Announce(Vector3.Zero, Morning, Palette.Sun);
        VictoryAchieved();
    }
}
