namespace Corvane.FerrowShared;

public sealed class Vec3Conv() : VectorConv<Vector3>(3)
{
    protected override Vector4 ToVector4(Vector3 value) => new(value, 0);

    protected override Vector3 FromVector4(Vector4 value) => new(value.X, value.Y, value.Z);
}
