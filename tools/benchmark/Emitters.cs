/// <summary>Fountains of a hundred stars each.</summary>
internal static class Emitters
{
    public static void Build(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var fountain = new SceneObject($"fountain {i}");
            fountain.Transform.Position2D = new Vector2(i % 2 * 3.6f - 1.8f, i / 2 * 2.4f - 5);
            fountain.Add<Particles>(stars =>
            {
                (stars.Shape, stars.Looping, stars.Rate, stars.Lifetime) = (ParticleShape.Star, true, 100, (1, 1));
                stars.Colors = [Color.Hex("#FFC02B"), Color.Hex("#FF8336")];
            });
        }
    }
}
