/// <summary>Things to tap.</summary>
public static class TapAreas
{
    /// <summary>It is tapped where its colliders are, also by a hand that is slow, or shakes.</summary>
    public static Touchable AddTapArea(this SceneObject item, Action<Tocco> tapped) => item.Add<Touchable>(area =>
    {
        area.tapTimeThreshold = float.PositiveInfinity;
        area.dragDistanceThreshold = 0.04f;
        area.eventiTocco.onTap += tapped;
    });
}
