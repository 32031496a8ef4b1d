namespace Engine;

/// <summary>Equal recipes are one clip, as long as anyone uses it.</summary>
internal static class SharedClips
{
    private static readonly Dictionary<Recipe, WeakReference<AudioClip>> Clips = [];
    private static int tidyAt = 256;

    public static AudioClip Of(Recipe recipe)
    {
        lock (Clips)
        {
            if (Clips.TryGetValue(recipe, out var known) && known.TryGetTarget(out var clip)) return clip;
            if (Clips.Count >= tidyAt) Tidy();
            clip = new AudioClip(recipe);
            Clips[recipe] = new WeakReference<AudioClip>(clip);
            return clip;
        }
    }

    private static void Tidy()
    {
        foreach (var (recipe, clip) in Clips)
        {
            if (!clip.TryGetTarget(out _)) Clips.Remove(recipe);
        }

        tidyAt = 2 * Clips.Count + 256;
    }
}
