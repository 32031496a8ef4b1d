namespace Engine;

public enum BodyKind
{
    /// <summary>Moved by forces and contacts.</summary>
    Dynamic,

    /// <summary>Moved only by its velocity or by script; pushes dynamic bodies.</summary>
    Kinematic,

    Static,
}
