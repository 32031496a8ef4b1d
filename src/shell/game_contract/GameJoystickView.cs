namespace Corvane.Shared.NPlayers;

/// <summary>The on-screen joystick of one player.</summary>
public sealed class GameJoystickView : Component
{
    public Player player { get; set; }

    public JoystickMobile joystickMobile { get; set; } = null!;

    public bool joystickIsActive { get; private set; }

    protected override void OnFirstFrame() => GameView.instance.InitGameJoystickView(this);

    public void ConfigureJoystick(bool playerIsPlaying, bool playerIsBot)
    {
        joystickIsActive = playerIsPlaying && !playerIsBot;
        joystickMobile.Owner.Active = joystickIsActive;
        Owner.Active = joystickIsActive;
    }

    public void SetJoystickActive(bool active) => joystickMobile.SetJoystickActive(active);

    /// <summary>Shares the event objects of another joystick.</summary>
    public void CopyJoystickEvents(JoystickMobile joystickToCopy)
    {
        joystickMobile.eventoOnPress = joystickToCopy.eventoOnPress;
        joystickMobile.eventoOnBeginDrag = joystickToCopy.eventoOnBeginDrag;
        joystickMobile.eventoOnKeep = joystickToCopy.eventoOnKeep;
        joystickMobile.eventoOnRelease = joystickToCopy.eventoOnRelease;
    }
}
