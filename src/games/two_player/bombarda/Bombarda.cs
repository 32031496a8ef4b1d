using System.Collections;

namespace Corvane.Lumira.Bombarda;

/// <summary>A castle and its cannon, which swings. Held, it stops, and a ring runs out along its line; let go, it fires there.</summary>
public sealed partial class Bombarda : Component
{
    /// <summary>Seconds from a shot until the cannon swings on.</summary>
    private const float Recovery = 0.35f;

    /// <summary>How much wider and shorter the barrel gets until it can't hold more.</summary>
    private static readonly Vector3 Swelling = new(0.35f, -0.2f, 0);

    /// <summary>How much a barrel shakes that can't hold more.</summary>
    private const float Shaking = 0.08f;

    private const float FuseVolume = 0.5f;
    private const float ShotShake = 0.15f;

    private float riempimentoCannone;
    private bool premuto;
    private bool isSparando;

    public Giocatore giocatore { get; set; }

    public ControllerBombarda controller { get; set; } = null!;

    /// <summary>The share of the way to the other castle that the ring runs in a second.</summary>
    public float velocitaRiempimentoCannone { get; set; } = 0.3f;

    /// <summary>Seconds that a ball flies.</summary>
    public float velocitaPalla { get; set; } = 0.5f;

    /// <summary>As far as it fires at most.</summary>
    public float lunghezzaRaggio { get; set; } = 15;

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

    public PoolSystem poolPalle { get; set; } = null!;

    public Figure Gunner { get; set; } = null!;

    public Castle Castle { get; set; } = null!;

    public AudioClip suonoCannone { get; set; } = null!;

    /// <summary>Where a ball fired now would land.</summary>
    public Vector2 Aim => LandingWith(riempimentoCannone);

    /// <summary>The direction in which the cannon points.</summary>
    private Vector2 Way => Rotations.Direction(boccaCannone.Angle + 90);

    /// <summary>Knights of the other side that can be hit.</summary>
    public IEnumerable<SoldatoMedievale> Enemies => controller.Soldiers.Where(knight => knight.Side != giocatore.Side && knight.IsOnFoot);

    public void Premi()
    {
        if (!controller.canTap) return;
        if (isSparando)
        {
            // Too early: it only coughs.
            Gunner.Squash();
            Effects.Dust(boccaCannone.Position, Palette.Plum.Light, 2, BombardaTemplate.EffectOrder);
            return;
        }

        premuto = true;
        pendolo.isPlaying = false;
        riempimentoCannone = 0;
    }

    public void Rilascia()
    {
        if (!controller.canTap) return;
        premuto = false;
        if (!isSparando) Run(Spara());
        riempimentoCannone = 0;
    }

    /// <summary>Aims anew, and fires nothing.</summary>
    public void PutDown()
    {
        premuto = false;
        pendolo.isPlaying = !isSparando;
    }

    public void TakeBlow()
    {
        Gunner.Eyes.Show(Mood.Ouch);
        Castle.TakeBlow();
    }

    private Vector2 LandingWith(float charge)
    {
        var muzzle = boccaCannone.Position2D;
        var line = giocatore.Side.Forward * controller.Field.Y * (2 * charge - 1);
        return muzzle + Math.Clamp((line - muzzle.Y) / Way.Y, 0, lunghezzaRaggio) * Way;
    }

    protected override void OnFrame()
    {
        if (giocatore.Side.IsComputer && controller.canTap) Think();
        var isHeld = premuto && controller.canTap;
        if (isHeld) riempimentoCannone = MathF.Min(1, riempimentoCannone + velocitaRiempimentoCannone * Clock.Delta);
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
        pendolo.isPlaying = false;
        suonoCannone.Play(pitch: giocatore.IsRosso() ? 1 : 0.88f);
        Gunner.Squash();
        controller.Camera.Shake(ShotShake);
        VFXManager.Instance!.Esplosione(
            TipoImpatto.Direzione, boccaCannone.Position, -Vector3.UnitZ, Way.ToVector3(), Color.Black, 0.7f, BombardaTemplate.EffectOrder);
        poolPalle.Istanzia(boccaCannone.Position)?.Get<PallaBombarda>()!.Lancia(Aim, velocitaPalla, this);
        yield return Wait.Seconds(Recovery);
        pendolo.isPlaying = true;
        isSparando = false;
    }
}
