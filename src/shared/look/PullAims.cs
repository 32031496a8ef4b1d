public static class PullAims
{
    /// <summary>For what is pulled back and let go. Nothing is seen until its <see cref="PullAim.Show"/>.</summary>
    /// <param name="radius">Of the object.</param>
    /// <param name="reach">Length of the strongest pull.</param>
    public static PullAim AddPullAim(this SceneObject item, float radius, float reach, int order, Action<PullAim>? configure = null) =>
        new SceneObject("Aim", item) { Active = false }.Add<PullAim>(aim =>
        {
            aim.Radius = radius;
            aim.Reach = aim.Sight = reach;
            aim.SortingOrder = order;
            configure?.Invoke(aim);
        });
}
