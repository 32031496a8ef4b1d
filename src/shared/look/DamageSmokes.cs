public static class DamageSmokes
{
    /// <summary>Smoke that shows how much the object has suffered.</summary>
    /// <param name="size">1 suits a view ten units high.</param>
    public static DamageSmoke AddSmoke(this SceneObject item, float size, int order) => item.Add<DamageSmoke>(smoke =>
    {
        smoke.Size = size;
        smoke.Puffs = new SceneObject("Smoke", item).Add<Particles>(puffs =>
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
