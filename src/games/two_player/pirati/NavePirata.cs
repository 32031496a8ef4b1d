namespace Corvane.Lumira.Pirati;

/// <summary>A ship, and the umbrella that slides before it.</summary>
public sealed class NavePirata : Component
{
    private const float LargestTilt = 22;
    private const float ReddeningTime = 0.1f;
    private const float PalingTime = 0.15f;
    private const float CrunchSize = 1.3f;

    /// <summary>Seconds for which a word is seen. Another one would lie on it.</summary>
    private const float CrunchTime = 0.8f;

    /// <summary>Below the balls, which must always be seen. None flies over a ship, where the word stands.</summary>
    private const int CrunchOrder = 18;

    /// <summary>What is left of its quickness when the weakest computer holds it, and the strongest one.</summary>
    private static readonly Vector2 ComputerQuickness = new(0.1f, 0.8f);

    /// <summary>By how much the weakest computer misses, in units of the world.</summary>
    private const float Offset = 2;

    private static readonly StringaTradotta[] Noises = [new("Crunch!"), new("Crash!"), new("Bonk!")];

    private float posizioneVoluta;
    private Tocco? tocco;
    private Tween? flash;
    private float crunchEnd;

    public Giocatore giocatore { get; set; }

    public ControllerPirati controller { get; set; } = null!;

    /// <summary>Half of its hull, as far as balls can meet it.</summary>
    public Vector2 Hull { get; set; }

    public SpriteRenderer scafoNave { get; set; } = null!;

    public Transform scudo { get; set; } = null!;

    /// <summary>Size of the umbrella: half of its rim, and from there to its tip.</summary>
    public Vector2 Dome { get; set; }

    /// <summary>What is seen of the umbrella, and leans into its way.</summary>
    public SceneObject scudoMesh { get; set; } = null!;

    /// <summary>From the middle to where the umbrella stops.</summary>
    public float vincoliMassimoScudo { get; set; }

    /// <summary>The share of its way that the umbrella makes up for in a second.</summary>
    public float velocitaLerp { get; set; }

    public Figure Parrot { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public Particles Feathers { get; set; } = null!;

    public Particles Burst { get; set; } = null!;

    public AudioClip suonoScudo { get; set; } = null!;

    /// <summary>How strong the computer is that holds the umbrella.</summary>
    public float difficoltaCPU { get; private set; } = 1;

    public void OnPress(Tocco touch) => tocco ??= touch;

    public void OnKeep(Tocco touch)
    {
        if (touch == tocco && controller.canTap) GoTo(touch.posizioneWorld.X);
    }

    public void OnRelease(Tocco touch)
    {
        if (touch == tocco) tocco = null;
    }

    /// <summary>Where a ball that moves so is when it meets the umbrella; nothing when it doesn't, or has slipped below its rim.</summary>
    public Vector2? Shields(Vector2 from, Vector2 to, float radius)
    {
        var forward = giocatore.Side.Forward;
        var rim = scudo.Position.Y;
        if ((from.Y - rim) * forward < 0 || (to.Y - from.Y) * forward >= 0) return null;
        var end = (to.Y - rim) * forward < 0 ? Vector2.Lerp(from, to, (rim - from.Y) / (to.Y - from.Y)) : to;
        return Meets(from, end, scudo.Position2D, Dome + new Vector2(radius));
    }

    /// <summary>Where a ball that moves so is when it meets the ship; nothing when it doesn't.</summary>
    public Vector2? IsMetBy(Vector2 from, Vector2 to, float radius) => Meets(from, to, Transform.Position2D, Hull + new Vector2(radius));

    /// <summary>The computer becomes as strong as the scores ask for. It does so when play begins, and with each ball on its umbrella.</summary>
    public void SetCPU() => difficoltaCPU = controller.difficoltaCalcolata;

    /// <summary>A ball has hit the umbrella.</summary>
    public void Colpito(Vector2 place)
    {
        SetCPU();
        TarselTween.Punch(scudoMesh, 1.3f, tempo: 0.15f);
        suonoScudo.Play(randomPitch: 0.05f);
        Effects.Dust(place.ToVector3(), Palette.Shell.Light);
    }

    /// <summary>A ball has hit the ship.</summary>
    public void Danno(Vector2 place)
    {
        flash ??= TarselTween.Colore(scafoNave, Palette.Red.Light, ReddeningTime)
            .SetOnComplete(() => TarselTween.Colore(scafoNave, Color.White, PalingTime).SetOnComplete(() => flash = null));
        Eyes.Show(Mood.Ouch);
        Parrot.Eyes.Show(Mood.Ouch);
        Parrot.Squash();
        Feathers.Play();
        Burst.Transform.Position = place.ToVector3();
        Burst.Play();
        var noise = TarselFramework.RandomElemento(Noises)!;
        if (Clock.Now < crunchEnd) return;
        crunchEnd = Clock.Now + CrunchTime;
        Effects.FloatingText(new Vector3(place.X, Transform.Position.Y, 0), noise, Palette.Plum, CrunchSize, CrunchOrder);
    }

    protected override void OnFrame()
    {
        if (giocatore.Side.IsComputer && controller.canTap) GoTo((TrovaPallaPiuVicina()?.X ?? posizioneVoluta) + Offset * (1 - difficoltaCPU));
        var quickness = velocitaLerp * (giocatore.Side.IsComputer ? TarselFramework.Lerpa(ComputerQuickness, difficoltaCPU) : 1);
        var way = posizioneVoluta - scudo.Position.X;
        scudo.Position += new Vector3(way * MathF.Min(1, quickness * Clock.Delta), 0, 0);
        scudoMesh.Transform.LocalAngle = -LargestTilt * giocatore.Side.Forward * Math.Clamp(way, -1, 1);
    }

    /// <summary>The place of a way that is deepest in an oval, if it leads through it.</summary>
    private static Vector2? Meets(Vector2 from, Vector2 to, Vector2 middle, Vector2 oval)
    {
        var (start, way) = ((from - middle) / oval, (to - from) / oval);
        var share = way == Vector2.Zero ? 0 : Math.Clamp(-Vector2.Dot(start, way) / way.LengthSquared(), 0, 1);
        return (start + share * way).Length() < 1 ? Vector2.Lerp(from, to, share) : null;
    }

    private void GoTo(float x) => posizioneVoluta = Math.Clamp(x, -vincoliMassimoScudo, vincoliMassimoScudo);

    /// <summary>The highest of the balls below its umbrella, wherever they fly.</summary>
    private Vector2? TrovaPallaPiuVicina()
    {
        Vector2? nearest = null;
        foreach (var ball in controller.poolPalleCannone.oggettiPool.Where(ball => ball.Active).Select(ball => ball.Transform.Position2D))
        {
            if (nearest is not { } found || (ball.Y < scudo.Position.Y && ball.Y > found.Y)) nearest = ball;
        }

        return nearest;
    }
}
