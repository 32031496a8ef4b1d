namespace Corvane.FerrowShared;

/// <summary>Where a finger is, and in which state.</summary>
public static class TouchExtensions
{
    public static bool IsOverUI(this Touch touch) => UserInterface.IsOver(touch.Position);

    /// <summary>One of the objects, or something below one, lies under the finger, covered or not.</summary>
    public static bool IsOver(this Touch touch, IReadOnlyCollection<ObjWithGameObject> objects) =>
        UserInterface.ObjectsAt(touch.Position).Exists(hit => IsPartOfAny(hit, objects));

    public static bool Intersects(this Touch touch, IReadOnlyCollection<ObjWithGameObject> objects) => touch.IsOver(objects);

    /// <summary>One of the objects, or something below one, is what the finger meets first.</summary>
    public static bool IsHittingFirstly(this Touch touch, IReadOnlyCollection<ObjWithGameObject> objects) =>
        UserInterface.ObjectsAt(touch.Position).FirstOrDefault() is { } first && IsPartOfAny(first, objects);

    public static bool IsEndOrCancel(this Touch touch) => touch.Phase is TouchPhase.Ended or TouchPhase.Canceled;

    public static string AsString(this Touch touch) => $"[finger:{touch.FingerId}, pos:{touch.Position}, phase:{touch.Phase}]";

    public static string AsString(this IEnumerable<Touch> touches) => touches.Join(AsString);

    private static bool IsPartOfAny(SceneObject item, IReadOnlyCollection<ObjWithGameObject> objects)
    {
        for (var at = item.Transform; at is not null; at = at.Parent)
        {
            if (objects.Any(candidate => candidate.gameObject == at.Owner)) return true;
        }

        return false;
    }
}
