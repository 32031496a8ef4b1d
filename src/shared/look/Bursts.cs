/// <summary>Bits that fly apart: chips, drops, stars, mash.</summary>
public static class Bursts
{
    /// <summary>Sends them out whenever it is played. They suit a view ten units high; set what is different.</summary>
    public static Particles AddBurst(this SceneObject item, ParticleShape shape, int count, int order, params Color[] colors) =>
        new SceneObject("Burst", item).Add<Particles>(bits =>
        {
            bits.PlaysOnEnable = false;
            bits.Rate = 0;
            bits.Burst = count;
            bits.Shape = shape;
            if (colors.Length > 0) bits.Colors = colors;
            bits.SortingOrder = order;
            bits.Size = (0.2f, 0.38f);
            bits.Lifetime = (0.4f, 0.65f);
            bits.Speed = (3, 7);
            bits.Drag = 4;
            if (shape != ParticleShape.Dot) bits.Spin = (60, 240);
        });
}
