namespace Engine;

/// <summary>A rigid body in the picture plane. Its colliders stand on its object and below it.</summary>
public sealed class Body2D : Component
{
    public BodyKind Kind { get; set; }

    public Vector2 Velocity { get; set; }

    /// <summary>Degrees per second, counter-clockwise.</summary>
    public float AngularVelocity { get; set; }

    public float Mass { get; set; } = 1;

    public float GravityScale { get; set; } = 1;

    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    public bool FreezeX { get; set; }

    public bool FreezeY { get; set; }

    public bool FreezeRotation { get; set; }

    /// <summary>Off: the body neither moves nor touches anything, as if it were not there.</summary>
    public bool Simulated { get; set; } = true;

    /// <summary>Layers that this body passes through, besides those of the layer matrix.</summary>
    public ulong ExcludedLayers { get; set; }

    public Vector2 CenterOfMass { get; set; }

    public Vector2 Position { get; set; }

    public float Angle { get; set; }

    public bool Awake { get; private set; } = true;

    public void AddForce(Vector2 force, ForceKind kind = ForceKind.Force) => throw new NotImplementedException();

    public void AddForceAt(Vector2 force, Vector2 worldPoint, ForceKind kind = ForceKind.Force) => throw new NotImplementedException();

    public void AddTorque(float torque, ForceKind kind = ForceKind.Force) => throw new NotImplementedException();

    /// <summary>Moves there during the next physics step, pushing what stands in the way.</summary>
    public void MovePosition(Vector2 position) => throw new NotImplementedException();

    public void MoveRotation(float angle) => throw new NotImplementedException();

    /// <summary>Stops the body until something touches or pushes it.</summary>
    public void Sleep() => throw new NotImplementedException();

    public void WakeUp() => throw new NotImplementedException();
}
