/// <summary>What drives leaves behind.</summary>
public static class Vehicles
{
    /// <summary>The mark of a tyre or a track on the ground, while its trail is emitting.</summary>
    /// <param name="place">Where it touches the ground, from the middle of the vehicle.</param>
    public static TrailRenderer AddTyreMark(this SceneObject vehicle, Vector2 place, float width, Color color, int order) =>
        vehicle.AddItem(place.X, place.Y).Add<TrailRenderer>(trail =>
        {
            trail.StartWidth = trail.EndWidth = width;
            trail.StartColor = color;
            trail.EndColor = color.WithAlpha(0);
            trail.Lifetime = 1.5f;
            trail.SortingOrder = order;
        });

    /// <summary>Smoke that shows its damage.</summary>
    /// <param name="size">1 suits a view ten units high.</param>
    public static DamageSmoke AddSmoke(this SceneObject vehicle, float size, int order) => vehicle.Add<DamageSmoke>(smoke =>
    {
        smoke.Size = size;
        smoke.Puffs = new SceneObject("Smoke", vehicle).Add<Particles>(puffs =>
        {
            puffs.Looping = true;
            puffs.Rate = 0;
            puffs.SortingOrder = order;
            puffs.Size = (0.12f * size, 0.32f * size);
            puffs.Lifetime = (0.5f, 1.1f);
            puffs.Speed = (0, 0.5f * size);
            puffs.SizeOverLife = Curve.Through((0, 0.4f), (0.4f, 1), (1, 0));
        });
    });
}
