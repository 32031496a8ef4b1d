namespace Corvane.NPlayers.Collapse;

/// <summary>Its flames creep out from under the pan. At last the pan glows.</summary>
public sealed class Stove : Component
{
    private const float Highest = 1.1f;
    private const float Flickering = 0.02f;
    private const float TimeToRise = 0.5f;
    private const float TimeToGlow = 0.6f;

    /// <summary>The flames' size when none is seen.</summary>
    private static readonly Vector3 Hidden = new(0.77f, 0.86f, 1);

    /// <summary>A ring around the pan.</summary>
    public SceneObject Flames { get; set; } = null!;

    public SpriteRenderer Glow { get; set; } = null!;

    public AudioClip Flare { get; set; } = null!;

    /// <param name="heat">At 1 the pan begins to glow.</param>
    public void Heat(float heat)
    {
        TarselTween.Scala(Flames, Vector3.Lerp(Hidden, Vector3.One, MathF.Min(heat, Highest)), TimeToRise);
        if (heat < 1 || Glow.Owner.Active) return;
        Glow.Owner.Active = true;
        TarselTween.Alpha(Glow, 1, TimeToGlow);
        Flames.Add<Shaker>(shaker => shaker.intensitaCostante = Flickering);
        Flare.Play();
    }

    protected override void OnCreated()
    {
        Flames.Transform.LocalScale = Hidden;
        Glow.Color = Color.White.WithAlpha(0);
    }
}
