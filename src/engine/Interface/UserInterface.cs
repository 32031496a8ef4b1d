namespace Engine;

/// <summary>Questions to the user interface as a whole.</summary>
public static class UserInterface
{
    /// <summary>The objects whose graphics lie under a screen point, topmost first.</summary>
    public static List<SceneObject> ObjectsAt(Vector2 screenPoint) => throw new NotImplementedException();
}
