namespace Corvane.Lumira.Fishing;

/// <summary>
/// What is seen and heard of a fish in love: hearts in the colour of whose lure it follows. They shrink the farther that is.
/// </summary>
public sealed class Infatuation : Component
{
    /// <summary>Seconds from one hum to the next.</summary>
    private const float HumPause = 1.6f;

    private const float SmallestHeart = 0.45f;

    private float nextHum;

    public Pesce Fish { get; set; } = null!;

    /// <summary>What covers the pupils.</summary>
    public SpriteRenderer[] Pupils { get; set; } = [];

    public Particles Hearts { get; set; } = null!;

    /// <summary>Hearts that burst when another lure steals the fish.</summary>
    public Particles Burst { get; set; } = null!;

    /// <summary>For each side another tune.</summary>
    public PerSide<AudioClip> Hums { get; set; } = null!;

    public PerSide<Sprite> Pictures { get; set; } = null!;

    public void Begin(Side side, bool isStolen)
    {
        Hearts.Sprite = Burst.Sprite = Pictures[side];
        foreach (var pupil in Pupils) pupil.Sprite = Pictures[side];
        nextHum = 0;
        if (isStolen) Burst.Play();
    }

    protected override void OnLateFrame()
    {
        Hearts.Emitting = Fish.isAmmaliato;
        foreach (var pupil in Pupils)
        {
            pupil.Owner.Active = Fish.isAmmaliato;
            pupil.Transform.LocalScale = new Vector3(float.Lerp(1, SmallestHeart, Fish.Distance));
        }

        if (!Fish.isAmmaliato || Clock.Now < nextHum) return;
        nextHum = Clock.Now + HumPause;
        Hums[Fish.ammaliatore.Side].Play(randomPitch: 0.03f, volume: 0.4f);
    }
}
