using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A ring about the y axis, such as a rim that balls fall through.</summary>
public sealed class RingCollider3D : Collider3D
{
    private const int Pieces = 16;

    private float radius = 0.5f;
    private float thickness = 0.1f;

    /// <summary>From the centre to the middle of the tube.</summary>
    public float Radius
    {
        get => radius;
        set
        {
            if (radius == value) return;
            radius = value;
            Reshape();
        }
    }

    /// <summary>Width of the tube.</summary>
    public float Thickness
    {
        get => thickness;
        set
        {
            if (thickness == value) return;
            thickness = value;
            Reshape();
        }
    }

    private protected override IEnumerable<RigidBodyShape> CreateShapes()
    {
        var length = 2 * radius * MathF.Tan(MathF.PI / Pieces);
        for (var i = 0; i < Pieces; i++)
        {
            var turn = JMatrix.CreateRotationY(2 * MathF.PI * i / Pieces);
            var lying = turn * JMatrix.CreateRotationX(MathF.PI / 2);
            var place = JVector.Transform(new JVector(radius, 0, 0), turn);
            yield return new TransformedShape(new CapsuleShape(thickness / 2, length), place, lying);
        }
    }
}
