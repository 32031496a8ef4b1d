using System.Collections;

namespace Corvane.Lumira.Bombarda;

/// <summary>A castle and its cannon, which swings. Held, it stops, and a ring runs out along its line; let go, it fires there.</summary>
public sealed partial class Bombarda : Component
{
    /// <summary>Seconds to load again: after a hit, and after a ball for nothing.</summary>
    private const float Recovery = 0.1f;
    private const float Sulk = 2.2f;

    /// <summary>Of the way to the other castle: a ball can't land at its own wall.</summary>
    private const float ShortestShot = 0.2f;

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

    /// <summary>Shows where a ball would land.</summary>
    public SceneObject Ring { get; set; } = null!;

    public SceneObject Ball { get; set; } = null!;

    public Particles Blast { get; set; } = null!;

    public Figure Gunner { get; set; } = null!;

    public Castle Castle { get; set; } = null!;

    public AudioClip suonoCannone { get; set; } = null!;

    public AudioClip BlastSound { get; set; } = null!;

    /// <summary>Where a ball fired now would land.</summary>
    public Vector2 Aim
    {
        get
        {
            var line = giocatore.Side.Forward * controller.Field.Y * (2 * riempimentoCannone - 1);
            var reach = MathF.Max(0, (line - boccaCannone.Position.Y) / Way.Y);
            return boccaCannone.Position2D + reach * Way;
        }
    }

    /// <summary>The direction in which the cannon points.</summary>
    private Vector2 Way => Rotations.Direction(boccaCannone.Angle + 90);

    /// <summary>A ball can come down there, on the line that the cannon points along.</summary>
    public bool CanHit(Vector2 place)
    {
        var from = place - boccaCannone.Position2D;
        return ChargeFor(place) >= ShortestShot && MathF.Abs(from.X * Way.Y - from.Y * Way.X) < raggioImpatto / 2;
    }

    public void Premi()
    {
        if (!controller.canTap || isSparando) return;
        premuto = true;
        pendolo.isPlaying = false;
        riempimentoCannone = ShortestShot;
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

    /// <summary>What it takes to come down as near to a place as the line does.</summary>
    private float ChargeFor(Vector2 place)
    {
        var line = boccaCannone.Position.Y + Way.Y * Vector2.Dot(place - boccaCannone.Position2D, Way);
        return (1 + giocatore.Side.Forward * line / controller.Field.Y) / 2;
    }

    protected override void OnFrame()
    {
        if (giocatore.Side.IsComputer && controller.canTap) Think();
        if (premuto) riempimentoCannone = MathF.Min(1, riempimentoCannone + velocitaRiempimentoCannone * Clock.Delta);
        Ring.Active = premuto;
        Ring.Transform.Position2D = Aim;
        Gunner.Stretch = premuto ? -0.25f * riempimentoCannone : 0;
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
