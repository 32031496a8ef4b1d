/*
 * Fills the values that DriveAheadEntity drives with from the match's settings, and switches
 * itself off on the computer's side.
 */
namespace Corvane.NPlayers.DriveAhead;

/// <summary>A car that a person drives.</summary>
public sealed class DriveAheadPlayer : DriveAheadEntity
{
    protected override void OnCreated()
    {
        // Must come first: it sets driveAheadController, from which the settings are read.
        base.OnCreated();
        Enabled = !myPlayer.Side.IsComputer;
        var settings = driveAheadController.driveAheadSettings;
        wheelSpeed = settings.wheelTorque;
        vehicleTorque = settings.vehicleTorque;
        vehicleMaxAngularVelocity = settings.vehicleMaxAngularVelocity;
        wheelsMaxAngularVelocity = settings.wheelsMaxAngularVelocity;
    }
}
