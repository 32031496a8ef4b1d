using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>How a hit is told.</summary>
public sealed partial class ThrowController
{
    private static readonly StringaTradotta HeadOff = new("Throw_HeadOff", ("en", "Head off!"));

    private static IEnumerator StretchMoment()
    {
        SlowMotion.Start(0.3f);
        yield return Wait.RealSeconds(0.45f);
        SlowMotion.End();
    }

    private void ShowHit(Vector2 place, int score, bool isHeadshot)
    {
        Log.Info($"HIT {Clock.Now:0.00} {score}");
        var at = new Vector3(place, 0);
        var colors = currentPlayer.Player == Player.RED ? Palette.Red : Palette.Blue;
        gameCamera.gameCamera.Shake(isHeadshot ? 1 : 0.4f);
        Effects.FloatingText(at + new Vector3(0, 1.2f, 0), $"+{score}", colors, 1.6f);
        if (isHeadshot) Effects.Announce(new Vector3(0, 2.4f, 0), HeadOff, Palette.Tangerine, 0.75f);
    }
}
