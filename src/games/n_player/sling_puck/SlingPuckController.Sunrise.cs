namespace Corvane.NPlayers.SlingPuck;

/// <summary>
/// When the night is over and nobody sleeps, fewer clocks are enough. With as many on either side, the next one through the
/// gap decides, if there is one.
/// </summary>
public sealed partial class SlingPuckController
{
    private const float DawnLength = 12;
    private const float DawnLight = 0.8f;
    private const float Overtime = 15;

    private static readonly StringaTradotta Morning = new("Good\nmorning!");

    /// <summary>Seconds from GO to sunrise.</summary>
    public float MatchLength { get; set; }

    /// <summary>The first light on the floor.</summary>
    public SpriteRenderer Dawn { get; set; } = null!;

    public AudioClip Rooster { get; set; } = null!;

    private void BeginNight()
    {
        var night = StartClock(MatchLength, () => TarselTween.Alpha(Dawn, DawnLight, DawnLength), EndAtSunrise, Overtime);
        night.Warning = DawnLength;
        night.Ticks = 0;
        night.OvertimeWord = null;
    }

    private void EndAtSunrise()
    {
        victorySFX = Rooster;
        Effects.Announce(Vector3.Zero, Morning, Palette.Sun);
        VictoryAchieved();
    }
}
