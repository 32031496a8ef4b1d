namespace Corvane.FerrowShared;

/// <summary>Lets an argument be a scene object or a component, or none.</summary>
public readonly struct ObjWithGameObject(SceneObject? gameObject)
{
    public readonly SceneObject? gameObject = gameObject;

    public static implicit operator ObjWithGameObject(SceneObject? item) => new(item);

    public static implicit operator ObjWithGameObject(Component? component) => new(component?.Owner);
}
