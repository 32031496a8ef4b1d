/// <summary>Hits that sound as hard as they are.</summary>
public static class HitSounds
{
    private const float SoftestShare = 0.05f;
    private const float RandomPitch = 0.1f;

    /// <summary>Everything that the object hits is heard.</summary>
    public static HitSound AddHitSound(this SceneObject item, AudioClip clip, float loudestSpeed) => item.Add<HitSound>(hit =>
    {
        hit.Clip = clip;
        hit.LoudestSpeed = loudestSpeed;
    });

    /// <summary>For a game that chooses by what was hit. The softest hits are silent.</summary>
    public static void PlayHit(this AudioClip clip, float speed, float loudestSpeed)
    {
        var volume = MathF.Min(speed / loudestSpeed, 1);
        if (volume > SoftestShare) clip.Play(randomPitch: RandomPitch, volume: volume);
    }
}
