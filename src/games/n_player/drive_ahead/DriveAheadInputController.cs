/*
 * Looks through the touches in each frame and turns them into Press and Release calls on the
 * pedals.
 */
namespace Corvane.NPlayers.DriveAhead;

/// <summary>Finds the pedal that a side's finger presses. Of several fingers the last one counts.</summary>
public sealed class DriveAheadInputController : Component
{
    private DriveAheadMovementInputs? currentlyTouchedButton;

    public DriveAheadMovementInputs[] Buttons { get; set; } = [];

    protected override void OnFrame()
    {
        DriveAheadMovementInputs? touched = null;
        foreach (var touch in InputUtil.touches)
        {
            if (touch.Phase is TouchPhase.Ended or TouchPhase.Canceled) continue;
            touched = Array.Find(Buttons, button => button.Contains(touch.Position)) ?? touched;
        }

        // Release comes before Press: both pedals of a pair steer one car, and a later Release
        // would overwrite the new direction with 0.
        if (touched != currentlyTouchedButton) currentlyTouchedButton?.Release();
        currentlyTouchedButton = touched;
        touched?.Press();
    }
}
