namespace Engine;

public readonly record struct Hit3D(Collider3D Collider, Vector3 Point, Vector3 Normal, float Distance);
