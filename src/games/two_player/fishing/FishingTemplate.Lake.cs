namespace Corvane.Lumira.Fishing;

/// <content>The lake, and what grows around it.</content>
internal static partial class FishingTemplate
{
    private static readonly Vector2[] Waves = [new(-3.2f, 3.8f), new(-2, -3.4f), new(0.6f, 1.6f), new(2.2f, -1.4f), new(3.4f, 3), new(-3.6f, 0.4f), new(3.6f, -4.2f)];

    /// <summary>Along both sides, with their size.</summary>
    private static readonly (float Y, float Size)[] Reeds = [(-5.2f, 0.55f), (-3.7f, 0.75f), (-2.5f, 0.5f), (2.4f, 0.5f), (3.8f, 0.75f), (5.2f, 0.55f)];

    /// <summary>Size of the reeds that stand at the far shore of a wide window.</summary>
    private const float FarSize = 0.7f;

    private static void AddLake(SceneObject root)
    {
        root.AddFloor("fishing/floor");
        var swell = root.AddItem(0, 0);
        swell.Add<Mare>();
        foreach (var place in Waves)
        {
            var wave = swell.AddItem(place.X, place.Y);
            wave.Add<StaysUpright>();
            wave.AddPicture("fishing/wave", WaveOrder);
        }

        // The sun rises behind the far shore, wherever that is.
        var dawn = root.AddItem(0, 10.3f).InWideWindow(0, 5.5f);
        dawn.AddPicture("fishing/dawn", DawnOrder, new Vector2(0.5f, 0.0123f));
        dawn.AddPicture("fishing/glow", GlowOrder, new Vector2(0.5f, 1));
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var (y, size) in Reeds)
            {
                var reeds = root.AddItem(side * 5.4f, y);
                reeds.Add<StaysUpright>();
                reeds.Transform.LocalScale = new Vector3(size * (side < 0 ? FarSize : 1));
                reeds.AddPicture("fishing/reeds", ReedOrder, new Vector2(0.5f, 0.1f));
            }
        }
    }
}
