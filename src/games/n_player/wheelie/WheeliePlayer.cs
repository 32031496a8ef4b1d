namespace Corvane.NPlayers.Wheelie;

/// <summary>Ridden by a person, with two buttons.</summary>
public sealed class WheeliePlayer : WheelieEntity
{
    public WheelieMovementButtons[] Buttons { get; set; } = [];

    /// <summary>There is nobody on the moped who could press them.</summary>
    private bool isButtonDisabled => state is State.Preparing or State.Dead;

    public override void SetAccelerationInput(bool isPressed)
    {
        base.SetAccelerationInput(isPressed);
        if (isPressingAcceleration && game.isSoloMode) Haptic.LightFeedback();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ShowButtons();
    }

    protected override void ChangeState(State newState)
    {
        base.ChangeState(newState);
        ShowButtons();
    }

    protected override void HandleHaptics()
    {
        if (state == State.Wheeling) Haptic.HeavyFeedback();
    }

    private void ShowButtons()
    {
        foreach (var button in Buttons) button.isDisabled = isButtonDisabled;
    }
}
