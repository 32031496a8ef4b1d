namespace Corvane.Lumira.Fishing;

/// <summary>
/// Two bears fish with painted lady fish. Whatever swims by falls in love with the nearer one and follows it into its bear's
/// net, unless the rival's comes nearer.
/// </summary>
public sealed class ControllerFishing : ControllerLivello
{
    /// <summary>How far from the middle fish and jellyfish enter.</summary>
    private const float HalfStream = 3;

    /// <summary>How far beyond the other entry they leave.</summary>
    private const float ExitDistance = 2;

    /// <summary>From a stolen fish to the word that says so, and how high that may stand.</summary>
    private const float WordDistance = 2.2f;
    private const float HighestWord = 4;

    /// <summary>Distance between two points that are made at once.</summary>
    private const float PointDistance = 1.9f;

    /// <summary>Whoever holds a rod hops low.</summary>
    private const float HopHeight = 0.15f;

    private const float StealLength = 0.55f;

    private static readonly StringaTradotta Mine = new("Mine!");

    public CannaDaPesca cannaBlu { get; set; } = null!;

    public CannaDaPesca cannaRossa { get; set; } = null!;

    /// <summary>Seconds between two fish, at least and at most.</summary>
    public Vector2 sogliaTimerPesceLimiti { get; set; }

    /// <summary>Seconds between two jellyfish, at least and at most.</summary>
    public Vector2 sogliaTimerMedusaLimiti { get; set; }

    public float sogliaTimerPesce { get; private set; }

    public float sogliaTimerMedusa { get; private set; }

    /// <summary>The water. The hooks stay in it.</summary>
    public Box limitiCampo { get; set; } = null!;

    public Transform spawnPesciDestra { get; set; } = null!;

    public Transform spawnPesciSinistra { get; set; } = null!;

    public PoolSystem poolPesci { get; set; } = null!;

    public Medusa medusa { get; set; } = null!;

    public float timerSpawnPesce { get; private set; }

    public float timerSpawnMedusa { get; private set; }

    public AudioClip StealSound { get; set; } = null!;

    /// <summary>All that swim in the lake.</summary>
    public IEnumerable<Pesce> Fish => poolPesci.oggettiPool.Where(static item => item.Active).Select(static item => item.Get<Pesce>()!);

    public CannaDaPesca RodOf(Giocatore giocatore) => giocatore.IsRosso() ? cannaRossa : cannaBlu;

    public void SpawnaPesce()
    {
        var (place, way, exit) = ChooseEntry();
        poolPesci.Instantiate(place, Rotations.Look(Vector3.UnitZ, way))?.Get<Pesce>()!.Resetta(way, exit);
    }

    public void SpawnaMedusa()
    {
        if (medusa.Owner.Active) return;
        var (place, way, exit) = ChooseEntry();
        medusa.Spawna(place, way, exit);
    }

    /// <summary>A fish has arrived.</summary>
    /// <param name="place">Of its point, beside those of others that arrive with it.</param>
    public void Punto(Giocatore giocatore, float place)
    {
        if (vinto) return;
        Effects.FloatingText(RodOf(giocatore).rete.Transform.Position + new Vector3(place * PointDistance, 0, 0), "+1", giocatore.Side.Colors, 1.8f);
        if (AddPoints(giocatore.Side)) EndMatch();
    }

    /// <summary>A fish that was on its way to one side's net has fallen for the other side's lure.</summary>
    public void Steal(Pesce pesce, Giocatore thief)
    {
        if (vinto) return;
        StealSound.Play();
        TarselTween.Punch(pesce.Owner, 1.5f, tempo: StealLength);
        Effects.Announce(WordPlace(pesce.Transform.Position2D), Mine, thief.Side.Colors, 0.8f);
        RodOf(thief).Bear.Eyes.Show(Mood.Hooray, 1.5f);
        RodOf(thief.Inverso()).Bear.Eyes.Show(Mood.Ouch, 1.5f);
    }

    protected override void OnMatchEnded(Side? winner) => Celebrate(winner, HopHeight);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        sogliaTimerPesce = Randomness.Range(sogliaTimerPesceLimiti);
        sogliaTimerMedusa = Randomness.Range(sogliaTimerMedusaLimiti);
        cannaBlu.CPU = Side.Blue.IsComputer;
        TarselTween.DelayedCall(Owner, () =>
        {
            limitiCampo.Aggiorna();
            inizializzato = true;
        }, 0.1f);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        cannaRossa.Wink();
        cannaBlu.Wink();
    }

    protected override void OnFrame()
    {
        timerSpawnPesce += Clock.Delta;
        timerSpawnMedusa += Clock.Delta;
        if (timerSpawnPesce >= sogliaTimerPesce)
        {
            SpawnaPesce();
            sogliaTimerPesce = Randomness.Range(sogliaTimerPesceLimiti);
            timerSpawnPesce = 0;
        }

        if (timerSpawnMedusa >= sogliaTimerMedusa)
        {
            SpawnaMedusa();
            sogliaTimerMedusa = Randomness.Range(sogliaTimerMedusaLimiti);
            timerSpawnMedusa = 0;
        }
    }

    /// <summary>Above the fish where there is room, so that everybody sees it swoon.</summary>
    private static Vector3 WordPlace(Vector2 fish)
    {
        var up = Screen.Up;
        var isHigh = Vector2.Dot(fish, up) + WordDistance > HighestWord;
        return (fish + (isHigh ? -WordDistance : WordDistance) * up).ToVector3();
    }

    /// <summary>Either end of the stream: where something enters, which way it goes and where it leaves.</summary>
    private (Vector3 Place, Vector3 Way, Vector3 Exit) ChooseEntry()
    {
        var (from, to, way) = Randomness.Range(0, 2) == 0
            ? (spawnPesciSinistra, spawnPesciDestra, Vector3.UnitX)
            : (spawnPesciDestra, spawnPesciSinistra, -Vector3.UnitX);
        return (from.Position with { Y = Randomness.Range(-HalfStream, HalfStream) }, way, to.Position + ExitDistance * way);
    }
}
