namespace Corvane.NPlayers.ShootingGallery;

/// <content>What stands in the valley.</content>
internal static partial class ShootingGalleryTemplate
{
    private const float WindVolume = 0.2f;

    private static readonly Vector2[] TreePlaces = [new(-6.25f, -3.1f), new(-4.15f, -3), new(-3.5f, -3.35f), new(3.3f, -3.2f), new(4.1f, -3), new(6.2f, -3.15f)];

    private static void AddBalloons(SceneObject valley) => valley.Add<ShootingGalleryCloudSpawner>(spawner =>
    {
        spawner.cloudPrefabs = [.. new[] { "tangerine", "sun", "rose" }.Select(color =>
            new Template("Balloon", balloon => balloon.AddPicture($"{Folder}/balloon-{color}", BalloonOrder)))];
        spawner.spawnRate = 0.12f;
        spawner.cloudSpeedMinMax = new Vector2(0.25f, 0.4f);
        spawner.cloudSizeMinMax = new Vector2(0.3f, 0.55f);
        spawner.Sky = Sky;
    });

    /// <summary>With a hut at the end of each rope.</summary>
    private static void AddPeak(SceneObject valley, int side)
    {
        valley.AddItem(side * 6.33f, -1.73f).AddPicture($"{Folder}/cliff", CliffOrder).FlipX = side > 0;
        foreach (var place in new[] { UpperHut, LowerHut }) valley.AddItem(side * place.X, place.Y).AddPicture($"{Folder}/hut", HutOrder, new Vector2(0.5f, 0.59f));
    }

    private static ShootingGalleryTree AddTree(SceneObject valley, Vector2 place)
    {
        var item = valley.AddItem(place.X, place.Y);
        return item.Add<ShootingGalleryTree>(tree =>
        {
            tree.Picture = item.AddPicture($"{Folder}/tree", TreeOrder, new Vector2(0.5f, 0.1f));
            tree.Needles = item.AddItem(0, 0.6f).AddBurst(ParticleShape.Dot, 20, TreeOrder + 1, Palette.Leaf.Light, Palette.Leaf.Shade);
            tree.Rustle = Elements.Rustle();
        });
    }

    private static Particles AddStarryCrash(SceneObject valley)
    {
        var crash = valley.AddCrash(size: 2.4f, HitOrder);
        var stars = crash.Owner.AddBurst(ParticleShape.Star, 16, EffectOrder, Palette.Sun.Light, Palette.Tangerine.Base);
        (stars.Speed, stars.Lifetime) = ((3, 10), (0.5f, 0.9f));
        return crash;
    }
}
