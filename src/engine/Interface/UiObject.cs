namespace Engine;

/// <summary>Makes the objects of user interfaces, whose place is a <see cref="RectTransform"/>.</summary>
public static class UiObject
{
    public static SceneObject Create(string name, SceneObject? parent = null) =>
        new(name, parent?.Transform, new RectTransform());

    /// <summary>The object's place as a rectangle; throws for an object that is not part of a user interface.</summary>
    public static RectTransform Rect(this SceneObject item) => (RectTransform)item.Transform;

    public static RectTransform Rect(this Component component) => (RectTransform)component.Transform;
}
