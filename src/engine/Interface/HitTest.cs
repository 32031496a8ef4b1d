namespace Engine;

/// <summary>Finds the graphics under a point, in the reverse order of their drawing.</summary>
internal static class HitTest
{
    /// <summary>The topmost object. With a list, goes on and adds every one.</summary>
    public static SceneObject? Find(Vector2 screenPoint, List<SceneObject>? all = null)
    {
        for (var i = Canvas.All.Count - 1; i >= 0; i--)
        {
            var canvas = Canvas.All[i];
            if (Find(canvas.Transform, canvas.ScreenToPlane(screenPoint), all) is { } found) return found;
        }

        return all?.Count > 0 ? all[0] : null;
    }

    private static SceneObject? Find(Transform element, Vector2 point, List<SceneObject>? all)
    {
        var item = element.Owner;
        if (!item.ActiveInHierarchy || item.Get<CanvasGroup>() is { Running: true, BlocksTouches: false }) return null;
        var rect = element as RectTransform;
        Vector2 local = default;
        var hasPoint = rect is not null && rect.TryPlaneToLocal(point, out local);
        if (item.Get<ScrollView>() is not { Running: true } || (hasPoint && rect!.Rect.Contains(local)))
        {
            for (var i = element.Children.Count - 1; i >= 0; i--)
            {
                if (Find(element.Children[i], point, all) is { } found) return found;
            }
        }

        if (!hasPoint || !IsHit(item, local, rect!.Rect)) return null;
        if (all is null) return item;
        all.Add(item);
        return null;
    }

    private static bool IsHit(SceneObject item, Vector2 local, Rect rect)
    {
        for (var i = 0; i < item.Components.Count; i++)
        {
            switch (item.Components[i])
            {
                case Graphic { Running: true, IsTouchTarget: true } graphic when graphic.IsHit(local, rect):
                case ScrollView { Running: true } when rect.Contains(local):
                    return true;
            }
        }

        return false;
    }
}
