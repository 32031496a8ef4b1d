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

    /// <summary>Bits that look like a picture.</summary>
    public static Particles AddBurst(this SceneObject item, Sprite picture, int count, int order, params Color[] colors)
    {
        var bits = item.AddBurst(ParticleShape.Sprite, count, order, colors);
        bits.Sprite = picture;
        return bits;
    }

    /// <summary>Sets what is different from usual, each from the least to the most.</summary>
    public static Particles With(
        this Particles bits, (float Min, float Max)? size = null, (float Min, float Max)? speed = null, (float Min, float Max)? lifetime = null)
    {
        bits.Size = size ?? bits.Size;
        bits.Speed = speed ?? bits.Speed;
        bits.Lifetime = lifetime ?? bits.Lifetime;
        return bits;
    }

    /// <summary>The burst of a crash, which stands for a moment where it happened.</summary>
    public static Particles AddCrash(this SceneObject item, float size, int order)
    {
        var crash = item.AddBurst(Sprite.Load("effects/crash"), 1, order).With(size: (size, size), speed: (0, 0), lifetime: (0.45f, 0.45f));
        crash.SizeOverLife = Curve.Through((0, 0.3f), (0.3f, 1), (0.75f, 0.9f), (1, 0));
        return crash;
    }
}
