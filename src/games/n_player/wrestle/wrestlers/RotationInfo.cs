namespace Corvane.NPlayers.Wrestle;

/// <summary>The pose of one kind of limb, with the button up or down.</summary>
public sealed class RotationInfo
{
    public WrestleBodyType type { get; set; }

    /// <summary>In degrees.</summary>
    public float targetRotation { get; set; }

    /// <summary>Degrees a second with which a limb returns that is half a turn away; nearer, it is as much slower.</summary>
    public float rotationForce { get; set; }

    /// <summary>The pose while the button is held.</summary>
    public bool isPressed { get; set; }
}
