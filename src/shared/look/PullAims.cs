public static class PullAims
{
    /// <summary>For what is pulled back and let go. Nothing is seen until its <see cref="PullAim.Show"/>.</summary>
    /// <param name="radius">Of the object.</param>
    /// <param name="reach">Length of the strongest pull.</param>
    public static PullAim AddPullAim(this SceneObject item, float radius, float reach, int order, Action<PullAim>? configure = null)
    {
        var look = new SceneObject("Aim", item) { Active = false };
        return look.Add<PullAim>(aim =>
        {
            aim.Reach = aim.Sight = reach;
            aim.SortingOrder = order;
            aim.Line = look.Add<AimLine>(line =>
            {
                line.Radius = radius;
                line.SortingOrder = order + 2;
            });
            configure?.Invoke(aim);
        });
    }
}
