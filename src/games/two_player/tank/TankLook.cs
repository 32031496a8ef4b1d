namespace Corvane.Lumira.Tank;

/// <summary>What is seen of a tank: it is made of cardboard, and mended with plasters.</summary>
public sealed class TankLook : Component
{
    private const float RecoilTime = 0.3f;
    private const float FlightTime = 0.9f;
    private const float LandingDistance = 0.9f;
    private const float WordHeight = 0.55f;
    private const float WordDepth = 1.4f;
    private const float HighPlace = 0.8f;
    private const int DustOrder = 25;
    private const int FlightOrder = 60;

    private static readonly Vector3 LongBarrel = new(0.8f, 1.7f, 1);
    private static readonly Vector3 ShortBarrel = new(1.2f, 0.7f, 1);

    private static readonly StringaTradotta Pok = new("Pok!");

    public SceneObject baseCarro { get; set; } = null!;

    public SceneObject torretta { get; set; } = null!;

    public SceneObject torrettaMesh { get; set; } = null!;

    public SceneObject canna { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>Plasters and dents, one for each hit until there are no more.</summary>
    public SceneObject[] Wounds { get; set; } = [];

    public Particles Scraps { get; set; } = null!;

    public Particles Crash { get; set; } = null!;

    public AudioClip LastSound { get; set; } = null!;

    /// <summary>Above the tank, but below one that is near the upper wall: there, the scores would hide it.</summary>
    public Vector2 WordPlace
    {
        get
        {
            var isHigh = Vector2.Dot(Transform.Position2D, Screen.Up) > HighPlace;
            return Transform.Position2D + (isHigh ? -WordDepth : WordHeight) * Screen.Up;
        }
    }

    /// <summary>The trigger is pulled: the barrel draws itself in.</summary>
    public void DrawIn() => TarselTween.Punch(canna, ShortBarrel, RecoilTime);

    /// <summary>A shot leaves.</summary>
    public void Recoil(Vector3 muzzle)
    {
        TarselTween.Punch(torrettaMesh, 1.2f, tempo: RecoilTime);
        TarselTween.Punch(canna, LongBarrel, RecoilTime);
        Effects.Dust(muzzle, Color.White, 0.45f, DustOrder);
    }

    /// <param name="count">Hits until now.</param>
    /// <param name="place">Where the cork has hit.</param>
    public void TakeHit(int count, Vector3 place)
    {
        Crash.Transform.Position = place;
        Crash.Play();
        Eyes.Show(Mood.Ouch);
        TarselTween.Punch(baseCarro, 1.15f, tempo: RecoilTime);
        Scraps.Play();
        Effects.FloatingText(WordPlace.ToVector3(), Pok, Palette.Grape, 0.8f);
        foreach (var wound in Wounds.Take(count)) wound.Active = true;
    }

    /// <summary>The turret flies off like a cork.</summary>
    public void FallApart()
    {
        Eyes.Mood = Mood.Ouch;
        LastSound.Play();
        torretta.Get<SortingGroup>()!.SortingOrder = FlightOrder;
        var way = MathF.CopySign(LandingDistance, -Transform.Position.X);
        torretta.FlyTo(Transform.Position + new Vector3(way, 0, 0), FlightTime, turn: 720, height: 2.2f);
    }

    public void Rejoice()
    {
        Eyes.Mood = Mood.Hooray;
        TarselTween.RuotaZ(torretta, 720, FlightTime).SetAdditivo();
        Effects.Confetti(Transform.Position);
    }

    /// <summary>The head turns, the face doesn't.</summary>
    protected override void OnLateFrame() => Eyes.Transform.Angle = 0;
}
