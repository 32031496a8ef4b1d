namespace Corvane.FerrowShared;

public sealed class Vec2Conv() : VectorConv<Vector2>(2)
{
    protected override Vector4 ToVector4(Vector2 value) => new(value, 0, 0);

    protected override Vector2 FromVector4(Vector4 value) => value.AsVector2();
}
