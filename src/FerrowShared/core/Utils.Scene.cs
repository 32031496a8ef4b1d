using System.Collections;

namespace Corvane.FerrowShared;

/// <content>Help with objects, their children and their place on the screen.</content>
public static partial class Utils
{
    /// <summary>Calls back after some game time, unless the component's object ends before.</summary>
    /// <param name="doInstantlyIfNoDelay">With a delay of 0, calls back before it returns.</param>
    public static void DoAfterDelay(Component obj, Action callback, float delayInSeconds, bool doInstantlyIfNoDelay = false)
    {
        if (delayInSeconds == 0 && doInstantlyIfNoDelay) callback();
        else obj.Run(After(delayInSeconds, callback));
    }

    public static void DoAfterDelay(Component obj, float delayInSeconds, Action callback, bool doInstantlyIfNoDelay = false) =>
        DoAfterDelay(obj, callback, delayInSeconds, doInstantlyIfNoDelay);

    /// <summary>The components of the parent and all below it. Without the inactive ones, each object's own switch counts.</summary>
    public static List<T> GetChildrenOfType<T>(Transform parent, bool includeInactive) where T : Component
    {
        var all = GameObjectUtil.GetComponentsInChildren<T>(parent);
        return includeInactive ? all : all.FindAll(component => component.Owner.Active);
    }

    public static T[] GetAllComponentsInAllScenes<T>() where T : class => [.. Scenes.FindAll<T>(includeInactive: true)];

    /// <summary>Makes exactly that many components active on and below the parent.</summary>
    public static List<T> SetNumChildren<T>(ObjWithTransform parent, int numChildren, Template? template = null) where T : Component
    {
        MatchAmount(numChildren, GetChildrenOfType<T>(parent.transform, includeInactive: true), parent, template);
        var children = GetChildrenOfType<T>(parent.transform, includeInactive: false);
        Enforce.Equal(children.Count, numChildren);
        return children;
    }

    /// <summary>Shows the first objects of a list and adds the missing ones to the parent, not to the list.</summary>
    /// <param name="template">Without one, they are copies of what the first object is a copy of.</param>
    public static void MatchAmount<T>(int newAmount, IReadOnlyList<T> objs, ObjWithTransform parent, Template? template = null) where T : Component =>
        MatchAmount(newAmount, [.. objs.Select(component => component.Owner)], parent, template);

    /// <inheritdoc cref="MatchAmount{T}(int, IReadOnlyList{T}, ObjWithTransform, Template?)"/>
    public static void MatchAmount(int newAmount, IReadOnlyList<SceneObject> objs, ObjWithTransform parent, Template? template = null)
    {
        for (var i = 0; i < objs.Count; i++) objs[i].Active = i < newAmount;
        if (newAmount <= objs.Count) return;
        template ??= objs[0].Template ?? throw new InvalidOperationException($"{objs[0].Name} is no copy of a template, and can't be copied.");
        for (var i = objs.Count; i < newAmount; i++) template.Instantiate(parent.transform.Owner);
    }

    public static Vector3 GetLocalPos(SceneObject obj) => obj.Rect().LocalPosition;

    public static Vector3 GetWorldPos(SceneObject obj) => obj.Transform.Position;

    /// <summary>Moves everything on and below the object forward, or back, among what is drawn.</summary>
    public static void AdjustSortingOrder(Component obj, int adjustment)
    {
        foreach (var canvas in obj.Owner.GetAllInChildren<Canvas>(includeInactive: true)) canvas.Order += adjustment;
        foreach (var renderer in obj.Owner.GetAllInChildren<Renderer>(includeInactive: true)) renderer.SortingOrder += adjustment;
        foreach (var group in obj.Owner.GetAllInChildren<SortingGroup>(includeInactive: true)) group.SortingOrder += adjustment;
    }

    public static float GetScreenHeightInUIUnits(Canvas canvas, RectTransform? canvasRectTransform = null) =>
        GetHeightInUIUnits(Screen.Height, canvas, canvasRectTransform);

    public static float GetScreenWidthInUIUnits(Canvas canvas, RectTransform? canvasRectTransform = null) =>
        GetHeightInUIUnits(Screen.Width, canvas, canvasRectTransform);

    /// <summary>What that many pixels of the playfield's height measure in the canvas, or in an element of it.</summary>
    public static float GetHeightInUIUnits(float height, Canvas canvas, RectTransform? canvasRectTransform = null)
    {
        var rect = canvasRectTransform ?? canvas.Rect();
        rect.TryScreenToLocal(Vector2.Zero, out var bottom);
        rect.TryScreenToLocal(new Vector2(0, height), out var top);
        return MathF.Abs(top.Y - bottom.Y);
    }

    private static IEnumerator After(float seconds, Action callback)
    {
        yield return Wait.Seconds(seconds);
        callback();
    }
}
