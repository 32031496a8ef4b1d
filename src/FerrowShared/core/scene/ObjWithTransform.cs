namespace Corvane.FerrowShared;

/// <summary>Lets an argument be a transform, a scene object or a component.</summary>
public readonly struct ObjWithTransform(Transform transform)
{
    public readonly Transform transform = transform;

    public static implicit operator ObjWithTransform(Transform transform) => new(transform);

    public static implicit operator ObjWithTransform(SceneObject item) => new(item.Transform);

    public static implicit operator ObjWithTransform(Component component) => new(component.Transform);
}
