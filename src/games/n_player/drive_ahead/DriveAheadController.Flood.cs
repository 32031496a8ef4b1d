using System.Collections;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>Concrete that rises from the cellar and ends each round that takes too long.</summary>
public sealed partial class DriveAheadController
{
    private Sequence? flood;

    public bool isFloodingActive { get; private set; }

    public AudioClip FloodSound { get; set; } = null!;

    public Transform waterObject { get; set; } = null!;

    private void StartFloodTimer()
    {
        flood?.Stop();
        flood = Run(FloodRoutine());
    }

    private IEnumerator FloodRoutine()
    {
        yield return Wait.Seconds(driveAheadSettings.floodStartTimer);
        isFloodingActive = true;
        FloodSound.Play();
        TriggerBotDecisionRequired();
        while (isFloodingActive)
        {
            waterObject.Position += new Vector3(0, driveAheadSettings.floodSpeed * Clock.Delta, 0);
            yield return null;
        }
    }

    private void ResetFlood()
    {
        flood?.Stop();
        isFloodingActive = hasReachedSafeWaypoint = false;
        waterObject.Position = waterObject.Position with { Y = driveAheadSettings.waterInitialLevel };
    }
}
