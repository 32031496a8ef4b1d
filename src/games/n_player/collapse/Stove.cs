namespace Corvane.NPlayers.Collapse;

/// <summary>Its flames creep out from under the pan. At last the pan glows.</summary>
public sealed class Stove : Component
{
    /// <summary>So far inside the pan's edge flames are unseen.</summary>
    private const float Depth = 0.85f;

    private const float Highest = 1.1f;
    private const float TimeToRise = 0.5f;
    private const float TimeToGlow = 0.6f;

    private Vector3[] edges = [];

    /// <summary>Along each edge of the pan.</summary>
    public SceneObject[] Flames { get; set; } = [];

    public SpriteRenderer Glow { get; set; } = null!;

    public AudioClip Flare { get; set; } = null!;

    /// <param name="heat">At 1 the pan begins to glow.</param>
    public void Heat(float heat)
    {
        foreach (var (flames, edge) in Flames.Zip(edges)) TarselTween.Muovi(flames, PlaceAt(edge, MathF.Min(heat, Highest)), TimeToRise).SetLocalCoordinate();
        if (heat < 1 || Glow.Owner.Active) return;
        Glow.Owner.Active = true;
        TarselTween.Alpha(Glow, 1, TimeToGlow);
        Flare.Play();
    }

    protected override void OnCreated()
    {
        edges = Array.ConvertAll(Flames, flames => flames.Transform.LocalPosition);
        foreach (var (flames, edge) in Flames.Zip(edges)) flames.Transform.LocalPosition = PlaceAt(edge, 0);
        Glow.Color = Color.White.WithAlpha(0);
    }

    private static Vector3 PlaceAt(Vector3 edge, float heat) => edge - Vector3.Normalize(edge) * (Depth * (1 - heat));
}
