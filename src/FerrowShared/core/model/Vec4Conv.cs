namespace Corvane.FerrowShared;

public sealed class Vec4Conv() : VectorConv<Vector4>(4)
{
    protected override Vector4 ToVector4(Vector4 value) => value;

    protected override Vector4 FromVector4(Vector4 value) => value;
}
