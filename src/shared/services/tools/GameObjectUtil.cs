using System.Collections;

namespace Corvane.Shared;

/// <summary>Questions and changes to trees of scene objects.</summary>
public static class GameObjectUtil
{
    private const float DurationWithoutParticles = 1;

    /// <summary>The names from the root, joined with "/".</summary>
    public static string GetPath(SceneObject? item)
    {
        if (item is null) return "[null]";
        return item.Transform.Parent is { } parent ? $"{GetPath(parent.Owner)}/{item.Name}" : item.Name;
    }

    public static string GetPath(Transform? transform) => GetPath(transform?.Owner);

    public static List<SceneObject> GetChildren(SceneObject item) => [.. item.Transform.Children.Select(child => child.Owner)];

    /// <summary>Adds the component of the object, if it has one, and of everything below it, parents first.</summary>
    public static List<T> GetComponentsInChildren<T>(Transform transform, List<T>? target = null) where T : class
    {
        target ??= [];
        if (transform.Owner.Get<T>() is { } own) target.Add(own);
        foreach (var child in transform.Children) GetComponentsInChildren(child, target);
        return target;
    }

    /// <summary>Fades the object's canvas group and every sprite on and below it.</summary>
    public static void SetAlpha(SceneObject item, float alpha)
    {
        if (item.TryGet<CanvasGroup>(out var group)) group.Alpha = alpha;
        foreach (var sprite in item.GetAllInChildren<SpriteRenderer>(includeInactive: true)) sprite.Color = sprite.Color.WithAlpha(alpha);
    }

    public static IEnumerator CrossFadeAlphaCo(SceneObject item, float from, float to, float duration)
    {
        for (var elapsed = 0f; elapsed < duration; elapsed += Clock.RealDelta)
        {
            SetAlpha(item, float.Lerp(from, to, elapsed / duration));
            yield return null;
        }

        SetAlpha(item, to);
    }

    public static void DeleteAllChildren(SceneObject item)
    {
        foreach (var child in GetChildren(item)) child.Destroy();
    }

    public static void ActivateIfElse(bool active, Component a, Component b)
    {
        a.Owner.Active = active;
        b.Owner.Active = !active;
    }

    /// <summary>Shows a copy for as long as its particles play.</summary>
    public static SceneObject? PlayPrefab(Template? template, SceneObject parent)
    {
        if (template is null)
        {
            Log.Error("Missing animation prefab!");
            return null;
        }

        var copy = template.Instantiate(parent);
        ThreadUtil.CallLater(GetPrefabDuration(copy), copy.Destroy);
        return copy;
    }

    public static float GetPrefabDuration(SceneObject item) => item.Get<Particles>()?.Duration ?? DurationWithoutParticles;
}
