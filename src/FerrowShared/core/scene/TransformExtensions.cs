namespace Corvane.FerrowShared;

/// <summary>Changes to an object's pose and children.</summary>
public static class TransformExtensions
{
    public static void SetWorldX(this Transform transform, float x) => transform.Position = transform.Position with { X = x };

    public static void SetWorldY(this Transform transform, float y) => transform.Position = transform.Position with { Y = y };

    public static void SetLocalX(this Transform transform, float x) => transform.LocalPosition = transform.LocalPosition with { X = x };

    public static void SetLocalY(this Transform transform, float y) => transform.LocalPosition = transform.LocalPosition with { Y = y };

    public static void SetAnchoredX(this RectTransform rt, float x) => rt.AnchoredPosition = rt.AnchoredPosition with { X = x };

    public static void SetAnchoredY(this RectTransform rt, float y) => rt.AnchoredPosition = rt.AnchoredPosition with { Y = y };

    /// <summary>Turns it in the picture plane until its y axis points that way.</summary>
    public static void FaceDir(this Transform transform, Vector2 dir) => transform.Rotation = dir.GetRotation(-90);

    public static void FaceDir(this Transform transform, Vector3 dir) => transform.Rotation = dir.GetRotation(-90);

    public static void SetSortingOrder(this Transform transform, int sortingOrderValue) => transform.Owner.SetSortingOrder(sortingOrderValue);

    /// <summary>Puts it where its parent is, neither turned nor scaled.</summary>
    public static void ResetLocal(this Transform t)
    {
        t.LocalPosition = Vector3.Zero;
        t.LocalRotation = Quaternion.Identity;
        t.LocalScale = Vector3.One;
    }

    public static SceneObject CreateChild(this Transform t, string name) => new(name, t.Owner);

    /// <summary>The direct children. Those that come and go meanwhile change the walk.</summary>
    public static IEnumerable<Transform> GetChildren(this Transform t)
    {
        for (var i = 0; i < t.Children.Count; i++) yield return t.Children[i];
    }

    /// <summary>Puts it below another parent, where it stands in relation to that as it did to the old one.</summary>
    public static void SetParentMaintainLocals(this Transform t, Transform? parent) => t.SetParent(parent, keepWorldPose: false);
}
