/// <summary>What vehicles have in common.</summary>
public static class Vehicles
{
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
