namespace Engine;

/// <summary>A rigid body in space.</summary>
public sealed class Body3D : Component
{
    /// <summary>Moved by script only; pushes others.</summary>
    public bool IsKinematic { get; set; }

    public Vector3 Velocity { get; set; }

    /// <summary>Radians per second about each axis.</summary>
    public Vector3 AngularVelocity { get; set; }

    public float Mass { get; set; } = 1;

    public bool UseGravity { get; set; } = true;

    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    public Vector3 CenterOfMass { get; set; }

    /// <summary>Slower than this it may fall asleep; 0 keeps it awake.</summary>
    public float SleepThreshold { get; set; } = 0.005f;

    public bool Awake { get; private set; } = true;

    public void AddForce(Vector3 force, ForceKind kind = ForceKind.Force) => throw new NotImplementedException();

    /// <summary>Changes the velocity whatever the mass.</summary>
    public void Accelerate(Vector3 acceleration) => throw new NotImplementedException();

    public void AddTorque(Vector3 torque, ForceKind kind = ForceKind.Force) => throw new NotImplementedException();

    public void Sleep() => throw new NotImplementedException();

    public void WakeUp() => throw new NotImplementedException();
}
