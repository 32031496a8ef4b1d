namespace Engine;

public abstract class Collider3D : Component
{
    public bool IsTrigger { get; set; }

    public Material2D? Material { get; set; }

    public Vector3 Offset { get; set; }

    public Body3D? Body { get; internal set; }
}
