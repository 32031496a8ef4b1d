namespace Corvane.NPlayers.ShootingGallery;

/// <summary>What differs against the computer.</summary>
/// <param name="CrosshairSpeed">Of both sights, in units a second.</param>
/// <param name="TargetSpeedMultipler">Of the cable cars.</param>
/// <param name="PlayerHelperMultiplier">How much of their usual help people get.</param>
/// <param name="Frequency">The shortest and the longest time, in seconds, that the computer waits before a shot.</param>
/// <param name="TargetSettings">How often it wants nothing but cars with that many sardines.</param>
public sealed record ShootingGalleryDifficulty(
    float CrosshairSpeed, float TargetSpeedMultipler, float PlayerHelperMultiplier, Vector2 Frequency, (int ID, float Priority)[] TargetSettings);
