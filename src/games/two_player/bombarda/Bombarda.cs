using System.Collections;

namespace Corvane.Lumira.Bombarda;

/// <summary>A castle and its cannon, which swings. Held, it stops, and a ring runs out along its line; let go, it fires there.</summary>
public sealed partial class Bombarda : Component
{
    /// <summary>Seconds to load again: after a hit, and after a ball for nothing.</summary>
    private const float Recovery = 0.1f;
    private const float Sulk = 2.2f;

    /// <summary>How much wider and shorter the barrel gets until it can't hold more.</summary>
    private static readonly Vector3 Swelling = new(0.35f, -0.2f, 0);

    /// <summary>Of a barrel that can't hold more.</summary>
    private const float Shaking = 0.08f;

    private const float FuseVolume = 0.5f;
    private const float BlastShake = 0.4f;

    /// <summary>Knights hit at once that are worth a cheer.</summary>
    private const int GoodShot = 3;

    private float riempimentoCannone;
    private bool premuto;
    private bool isSparando;

    public Giocatore giocatore { get; set; }

    public ControllerBombarda controller { get; set; } = null!;

    /// <summary>The share of the way to the other castle that the ring runs in a second.</summary>
    public float velocitaRiempimentoCannone { get; set; } = 0.3f;

    /// <summary>Seconds that a ball flies.</summary>
    public float velocitaPalla { get; set; } = 0.5f;

    /// <summary>Of a blast.</summary>
    public float raggioImpatto { get; set; }

    /// <summary>Swings the barrel.</summary>
    public Pendolo pendolo { get; set; } = null!;

    /// <summary>The ball leaves it along its up axis.</summary>
    public Transform boccaCannone { get; set; } = null!;

    /// <summary>It swells and trembles while it is held.</summary>
    public Shaker Barrel { get; set; } = null!;

    /// <summary>Hisses higher and higher while the cannon is held.</summary>
    public AudioSource Fuse { get; set; } = null!;

    public FiringLine Line { get; set; } = null!;

    /// <summary>Shows where a ball would land.</summary>
    public SceneObject Ring { get; set; } = null!;

    public SceneObject Ball { get; set; } = null!;

    public Particles Blast { get; set; } = null!;

    public Figure Gunner { get; set; } = null!;

    public Castle Castle { get; set; } = null!;

    public AudioClip suonoCannone { get; set; } = null!;

    public AudioClip BlastSound { get; set; } = null!;

    /// <summary>Where a ball fired now would land.</summary>
    public Vector2 Aim => LandingWith(riempimentoCannone);

    /// <summary>The direction in which the cannon points.</summary>
    private Vector2 Way => Rotations.Direction(boccaCannone.Angle + 90);

    /// <summary>A ball can come down there, on the line that the cannon points along.</summary>
    public bool CanHit(Vector2 place) => Vector2.Distance(LandingWith(ChargeFor(place)), place) < raggioImpatto / 2;

    public void Premi()
    {
        if (!controller.canTap || isSparando) return;
        premuto = true;
        pendolo.isPlaying = false;
        riempimentoCannone = 0;
    }

    public void Rilascia()
    {
        if (premuto && controller.canTap) Run(Spara());
        premuto = false;
    }

    public void TakeBlow(Vector2 place)
    {
        Gunner.Eyes.Show(Mood.Ouch);
        Castle.TakeBlow(place);
    }

    /// <summary>The match is over.</summary>
    public void CeaseFire()
    {
        pendolo.velocita = 0;
        Line.Leave();
    }

    /// <summary>A ball never leaves the field: at its side, the ring waits.</summary>
    private Vector2 LandingWith(float charge)
    {
        var muzzle = boccaCannone.Position2D;
        var line = giocatore.Side.Forward * controller.Field.Y * (2 * charge - 1);
        var toLine = MathF.Max(0, (line - muzzle.Y) / Way.Y);
        var toSide = (controller.SideOfField - MathF.Abs(muzzle.X)) / MathF.Abs(Way.X);
        return muzzle + MathF.Min(toLine, toSide) * Way;
    }

    /// <summary>What it takes to come down as near to a place as the line does.</summary>
    private float ChargeFor(Vector2 place)
    {
        var line = boccaCannone.Position.Y + Way.Y * Vector2.Dot(place - boccaCannone.Position2D, Way);
        return Math.Clamp((1 + giocatore.Side.Forward * line / controller.Field.Y) / 2, 0, 1);
    }

    protected override void OnFrame()
    {
        if (giocatore.Side.IsComputer && controller.canTap) Think();
        if (premuto) riempimentoCannone = MathF.Min(1, riempimentoCannone + velocitaRiempimentoCannone * Clock.Delta);
        var isHeld = premuto && controller.canTap;
        Ring.Active = isHeld;
        Ring.Transform.Position2D = Aim;
        var pressure = isHeld ? riempimentoCannone : 0;
        Gunner.Stretch = -0.25f * pressure;
        Barrel.Transform.LocalScale = Vector3.One + pressure * Swelling;
        Barrel.intensitaCostante = Shaking * pressure;
        Fuse.Volume = isHeld ? FuseVolume : 0;
        Fuse.Pitch = 0.8f + 0.8f * pressure;
    }

    private IEnumerator Spara()
    {
        isSparando = true;
        suonoCannone.Play(pitch: giocatore.IsRosso() ? 1 : 0.88f);
        Gunner.Squash();
        var goal = Aim;
        Ball.Active = true;
        Ball.Transform.Position = boccaCannone.Position;
        TarselTween.Muovi(Ball, goal.ToVector3(), velocitaPalla);
        TarselTween.Punch(Ball, 1.6f, tempo: velocitaPalla);
        yield return Wait.Seconds(velocitaPalla);
        if (Land(goal) == 0)
        {
            Gunner.Eyes.Show(Mood.Ouch);
            yield return Wait.Seconds(Sulk);
        }

        yield return Wait.Seconds(Recovery);
        pendolo.isPlaying = true;
        isSparando = false;
    }

    /// <summary>Gives how many knights it hit.</summary>
    private int Land(Vector2 goal)
    {
        Ball.Active = false;
        Blast.Transform.Position = goal.ToVector3();
        Blast.Play();
        BlastSound.Play(randomPitch: 0.1f);
        var hit = controller.Soldiers
            .Where(knight => knight.Side != giocatore.Side && knight.IsOnFoot && Vector2.Distance(knight.Transform.Position2D, goal) < raggioImpatto)
            .ToList();
        foreach (var (number, knight) in hit.Index()) knight.Esplodi(number);
        controller.Camera.Shake(BlastShake * (1 + hit.Count));
        if (hit.Count >= GoodShot) Effects.Sparkles(Blast.Transform.Position, Palette.Sun.Glint, size: 2.5f);
        return hit.Count;
    }
}
