namespace Corvane.NPlayers.Wheelie;

/// <summary>A button to hold, for gas or for the brake.</summary>
public sealed class WheelieMovementButtons : Component
{
    private static readonly ButtonState DefaultState = new(1, 1);
    private static readonly ButtonState DisabledState = new(0.55f, 0.9f);

    private ButtonState currentState = DefaultState;

    public WheelieSettings settings { get; set; } = null!;

    public SpriteRenderer Look { get; set; } = null!;

    public float scaleSpeed { get; set; } = 20;

    public bool isDisabled { get; set; }

    public bool isButtonPressed { get; private set; }

    /// <summary>Told whenever it is pressed or let go.</summary>
    public Action<bool> Pressed { get; set; } = null!;

    public void OnClick(bool isOn)
    {
        isButtonPressed = isOn;
        Pressed(isOn);
    }

    protected override void OnFrame()
    {
        var target = isDisabled ? DisabledState : isButtonPressed ? new ButtonState(settings.buttonPressedColorMultiplier, 0.86f) : DefaultState;
        if (currentState == target) return;
        currentState = currentState.Towards(target, Math.Clamp(Clock.Delta * scaleSpeed, 0, 1));
        Transform.LocalScale = new Vector3(currentState.Scale);
        Look.Color = Color.Lerp(Palette.Ink, Color.White, currentState.Light);
    }
}
