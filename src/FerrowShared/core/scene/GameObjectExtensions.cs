/*
 * Lets callers turn, move, sort and search from a scene object or component without fetching its
 * transform. The pose methods pass on to the Transform extensions of the same name, while the
 * sorting order goes the other way: the Transform version calls the one here. The ancestor lookups
 * start at the parent.
 */
namespace Corvane.FerrowShared;

public static class GameObjectExtensions
{
    /// <summary>Turns it in the picture plane until its y axis points that way.</summary>
    public static void FaceDir(this SceneObject obj, Vector2 dir) => obj.Transform.FaceDir(dir);

    public static void FaceDir(this SceneObject obj, Vector3 dir) => obj.Transform.FaceDir(dir);

    public static void SetSortingOrder(this SceneObject obj, int sortingOrderValue)
    {
        // Without a SpriteRenderer nothing changes and a warning is logged.
        if (obj.Get<SpriteRenderer>() is { } sprite) sprite.SortingOrder = sortingOrderValue;
        else Log.Warning("Can only set sorting order for spriteRenderer objects");
    }

    public static void SetWorldX(this Component obj, float value) => obj.Transform.SetWorldX(value);

    public static void SetWorldY(this Component obj, float value) => obj.Transform.SetWorldY(value);

    public static void SetLocalX(this Component obj, float value) => obj.Transform.SetLocalX(value);

    public static void SetLocalY(this Component obj, float value) => obj.Transform.SetLocalY(value);

    /// <summary>The nearest one above the object; its own does not count.</summary>
    public static T? FindAncestorOfType<T>(this Component obj) where T : class => obj.Transform.Parent?.Owner.GetInParents<T>();

    /// <summary>
    /// False for a root object too, as the lookup then gives null.
    /// </summary>
    public static bool HasAncestorOfType<T>(this Component obj) where T : class => obj.FindAncestorOfType<T>() is not null;
}
