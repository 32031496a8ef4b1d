namespace Corvane.Lumira.Fireworks;

/// <summary>A dragon that winds its way up between the houses. The neighbour's rockets burst on it, and it giggles.</summary>
public sealed class DragoCinese : Component
{
    private const float HeadRadius = 0.85f;
    private const float RingRadius = 0.6f;
    private const float SmallestRing = 0.45f;

    private float height;

    /// <summary>How fast it winds, in radians a second, how far, and how much later each ring does.</summary>
    public float velocitaVerticale { get; set; } = 10;
    public float movimentoVerticale { get; set; } = 1;
    public float differenzaTempoSegmento { get; set; } = 0.2f;

    public float distanzaSegmenti { get; set; }

    /// <summary>Seconds for its way, and from where to where it goes.</summary>
    public float velocitaDrago { get; set; } = 5;
    public Vector2 Way { get; set; }

    public Transform testa { get; set; } = null!;

    public Transform[] segmentiCorpo { get; set; } = [];

    public AudioClip risata { get; set; } = null!;

    public AudioClip Roar { get; set; } = null!;

    public void Spawna()
    {
        if (Owner.Active) return;
        Owner.Active = true;
        height = Way.X;
        Roar.Play();
        TarselTween.Valore(Owner, Way.X, Way.Y, velocitaDrago).SetOnUpdate((float value) => height = value).SetOnComplete(() => Owner.Active = false);
    }

    public bool TouchesHead(Vector2 place) => Owner.Active && Vector2.Distance(place, testa.Position2D) < HeadRadius;

    public bool Touches(Vector2 place) => Owner.Active
        && (TouchesHead(place) || segmentiCorpo.Any(ring => Vector2.Distance(place, ring.Position2D) < RingRadius * ring.LocalScale.X));

    public void Ridi()
    {
        risata.Play(randomPitch: 0.05f);
        TarselTween.Punch(testa.Owner, 1.15f, tempo: 0.4f);
    }

    protected override void OnFirstFrame()
    {
        for (var i = 0; i < segmentiCorpo.Length; i++)
            segmentiCorpo[i].LocalScale = new Vector3(float.Lerp(1, SmallestRing, (float)i / segmentiCorpo.Length));
    }

    protected override void OnFrame()
    {
        testa.Position2D = PlaceOf(0);
        testa.LocalAngle = 12 * MathF.Cos(Clock.Now * velocitaVerticale);
        for (var i = 0; i < segmentiCorpo.Length; i++) segmentiCorpo[i].Position2D = PlaceOf(i + 1);
    }

    private Vector2 PlaceOf(int ring)
    {
        var rings = ring - (1 - SmallestRing) * ring * ring / (2 * segmentiCorpo.Length);
        return new(movimentoVerticale * MathF.Sin(Clock.Now * velocitaVerticale - differenzaTempoSegmento * rings), height - distanzaSegmenti * rings);
    }
}
