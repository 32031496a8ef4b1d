using System.Collections;

namespace Corvane.Lumira.Bombarda;

/// <summary>A castle and its cannon, which swings. Held, it stops, and a ring runs out along its line; let go, it fires there.</summary>
public sealed partial class Bombarda : Component
{
    private const float Recovery = 0.5f;
    private const float BlastShake = 0.5f;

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

    /// <summary>Shows where a ball would land.</summary>
    public SceneObject Ring { get; set; } = null!;

    public Transform[] Dots { get; set; } = [];

    public SceneObject Ball { get; set; } = null!;

    public Particles Blast { get; set; } = null!;

    public Particles Rubble { get; set; } = null!;

    public Figure Gunner { get; set; } = null!;

    public SceneObject Wall { get; set; } = null!;

    public SceneObject Tower { get; set; } = null!;

    public AudioClip suonoCannone { get; set; } = null!;

    public AudioClip BlastSound { get; set; } = null!;

    public AudioClip CrumblingSound { get; set; } = null!;

    /// <summary>Where a ball fired now would land.</summary>
    public Vector2 Aim
    {
        get
        {
            var way = Rotations.Direction(boccaCannone.Angle + 90);
            var line = giocatore.Side.Forward * controller.Field.Y * (2 * riempimentoCannone - 1);
            var reach = MathF.Max(0, (line - boccaCannone.Position.Y) / way.Y);
            return boccaCannone.Position2D + reach * way;
        }
    }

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

    public void TakeBlow()
    {
        Gunner.Eyes.Show(Mood.Ouch);
        Rubble.Play();
        TarselTween.Punch(Wall, 1.02f, tempo: 0.15f);
    }

    public void Crumble()
    {
        CrumblingSound.Play();
        Rubble.Burst = 40;
        Rubble.Play();
        TarselTween.RuotaZ(Tower, giocatore.IsRosso() ? 70 : -70, 0.9f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }

    protected override void OnFrame()
    {
        if (giocatore.Side.IsComputer && controller.canTap) Think();
        if (premuto) riempimentoCannone = MathF.Min(1, riempimentoCannone + velocitaRiempimentoCannone * Clock.Delta);
        Ring.Active = premuto;
        Ring.Transform.Position2D = Aim;
        Gunner.Stretch = premuto ? -0.25f * riempimentoCannone : 0;
        var way = Rotations.Direction(boccaCannone.Angle + 90);
        for (var i = 0; i < Dots.Length; i++) Dots[i].Position2D = boccaCannone.Position2D + (i + 1) * way;
    }

    private IEnumerator Spara()
    {
        isSparando = true;
        suonoCannone.Play(pitch: giocatore.IsRosso() ? 1 : 0.88f);
        Gunner.Squash();
        Run(Fly(Aim));
        yield return Wait.Seconds(Recovery);
        pendolo.isPlaying = true;
        isSparando = false;
    }

    private IEnumerator Fly(Vector2 goal)
    {
        Ball.Active = true;
        Ball.Transform.Position = boccaCannone.Position;
        TarselTween.Muovi(Ball, goal.ToVector3(), velocitaPalla);
        TarselTween.Punch(Ball, 1.6f, tempo: velocitaPalla);
        yield return Wait.Seconds(velocitaPalla);
        Ball.Active = false;
        Blast.Transform.Position = goal.ToVector3();
        Blast.Play();
        BlastSound.Play(randomPitch: 0.1f);
        controller.Camera.Shake(BlastShake);
        var hit = 0;
        foreach (var knight in controller.Soldiers.Where(knight => knight.Side != giocatore.Side && knight.IsOnFoot && Vector2.Distance(knight.Transform.Position2D, goal) < raggioImpatto).ToList()) knight.Esplodi(hit++);
    }
}
