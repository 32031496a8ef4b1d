public static class Trails
{
    /// <summary>What something fast leaves behind for a moment. Take its width and a light colour.</summary>
    public static TrailRenderer AddTrail(this SceneObject item, float width, Color color, int order) =>
        new SceneObject("Trail", item).Add<TrailRenderer>(trail =>
        {
            trail.StartWidth = width;
            trail.EndWidth = width / 8;
            trail.Lifetime = 0.22f;
            trail.StartColor = color.WithAlpha(0.6f);
            trail.EndColor = color.WithAlpha(0);
            trail.SortingOrder = order;
        });
}
