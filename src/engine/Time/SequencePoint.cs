namespace Engine;

/// <summary>The moments of a frame at which step sequences go on.</summary>
public enum SequencePoint
{
    Frame,
    PhysicsStep,
    EndOfFrame,
}
