namespace Corvane.NPlayers.Wrestle;

/// <summary>What a wrestler is put together from.</summary>
/// <param name="Tower">The hair on the head.</param>
internal sealed record WrestlerLimbs(Body2D Body, Body2D Thigh, Body2D Shin, Body2D Foot, Body2D Head, SpriteRenderer Tower, Body2D[] Arms);
