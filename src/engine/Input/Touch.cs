namespace Engine;

/// <summary>A finger during one frame, in the playfield's pixels from its lower left corner.</summary>
public readonly record struct Touch(int FingerId, TouchPhase Phase, Vector2 Position, Vector2 Delta)
{
    /// <summary>
    /// Whose finger it is, wherever it goes: that of the half in which it went down. Who plays alone or is in turn has the whole
    /// window.
    /// </summary>
    public Side Side { get; init; }

    /// <summary>The mouse's right or middle button, which most take for no finger.</summary>
    public bool IsOtherButton => FingerId is Fingers.RightButton or Fingers.MiddleButton;
}
