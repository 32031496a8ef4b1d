using System.Collections;

namespace Corvane.NPlayers.Throw;

/// <summary>How a hit is told.</summary>
public sealed partial class ThrowController
{
    private const float CloseUp = 0.78f;
    private const float WayBack = 0.2f;

    private static readonly StringaTradotta HeadOff = new("Head\noff!");

    /// <summary>Slower and nearer.</summary>
    private IEnumerator StretchMoment()
    {
        SlowMotion.Start(0.3f);
        gameCamera.SetFOV(CloseUp * cameraFovRange.X, 0.05f);
        yield return Wait.PlaySeconds(0.6f);
        SlowMotion.End();
        gameCamera.SetFOV(cameraFovRange.X, WayBack);
        yield return Wait.Seconds(WayBack);
        var middle = gameCamera.Transform;
        Effects.Announce(new Vector3(middle.Position.X, 2.85f, 0), HeadOff, Palette.Tangerine, 0.6f, on: middle);
    }

    private void AllLookAt(Transform target)
    {
        foreach (var eyes in new[] { redPlayer.face.Eyes, bluePlayer.face.Eyes, currentArena.Robin.Figure.Eyes }) eyes.Target = target;
    }

    private void ShowHit(Vector2 place, int score, bool isHeadshot)
    {
        gameCamera.gameCamera.Shake(isHeadshot ? 1 : 0.4f);
        Effects.FloatingText(new Vector3(place.X, place.Y + 1.2f, 0), $"+{score}", currentPlayer.Player.Side.Colors, 1.6f);
        if (isHeadshot) Run(StretchMoment());
    }
}
