/*
 * Turns a held finger into a direction for the car of one player, and shows the press by colour
 * and size. DriveAheadInputController asks Contains, then calls Press in each frame of the hold
 * and Release once at its end. The car is looked up anew each time in Game.playersEntity.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>A pedal. A finger may press it anywhere in its part of the screen.</summary>
public sealed class DriveAheadMovementInputs : Component
{
    private bool canAccelerate;
    private bool isPressed;
    private Color originalColor;
    private Color pressedShade;

    public SpriteRenderer buttonVisual { get; set; } = null!;

    public Player player { get; set; }

    public ButtonDirection buttonDirection { get; set; }

    /// <summary>In shares of the screen.</summary>
    public Rect Area { get; set; }

    public float defaultScale { get; set; } = 1;

    public float clickedScale { get; set; }

    public float scaleSpeed { get; set; }

    private static DriveAheadController Game => DriveAheadController.Instance;

    public bool Contains(Vector2 pixel) => Area.Contains(pixel / Screen.Size);

    /// <summary>In every frame in which a finger is there: each round has another car.</summary>
    public void Press()
    {
        isPressed = true;
        // Starts from the original colour, so that repeated calls do not darken the pedal further.
        buttonVisual.Color = originalColor * pressedShade;
        Steer((int)buttonDirection);
    }

    public void Release()
    {
        isPressed = false;
        buttonVisual.Color = originalColor;
        Steer(0);
    }

    protected override void OnEnabled() => DriveAheadController.OnGameInited += CanAccelerate;

    protected override void OnDisabled() => DriveAheadController.OnGameInited -= CanAccelerate;

    protected override void OnFirstFrame()
    {
        originalColor = buttonVisual.Color;
        var shade = Game.driveAheadSettings.buttonPressedColorMultiplier;
        pressedShade = new Color(shade, shade, shade, shade);
    }

    protected override void OnFrame()
    {
        if (!canAccelerate) return;
        // The clamp keeps a long frame from shrinking the pedal past clickedScale. With speed 25
        // and a frame of 0.02 seconds the share is 0.5, so 1 goes to 0.94 on the way to 0.88.
        var scale = isPressed ? float.Lerp(Transform.LocalScale.X, clickedScale, Math.Clamp(Clock.Delta * scaleSpeed, 0, 1)) : defaultScale;
        Transform.LocalScale = new Vector3(scale);
    }

    private void CanAccelerate() => canAccelerate = true;

    /// <summary>
    /// Without a car for this player in the list, nothing happens.
    /// </summary>
    private void Steer(int direction) => Game.playersEntity.Find(car => car.myPlayer == player)?.SetDirection(direction);
}
