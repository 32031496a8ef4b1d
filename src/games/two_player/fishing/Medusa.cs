namespace Corvane.Lumira.Fishing;

/// <summary>A jellyfish that crosses the lake stroke by stroke.</summary>
public sealed class Medusa : Component
{
    private const int TentaclePoints = 10;

    private Tween? movimento;

    public Particles bolle { get; set; } = null!;

    public AudioClip suonoMedusa { get; set; } = null!;

    public Curve curvaAnimazioneSpinta { get; set; } = CurvaAnimazione.Logaritmica();

    /// <summary>Units that a stroke goes.</summary>
    public float potenzaSpinta { get; private set; }

    public float potenzaSpintaMinima { get; set; } = 3;

    public float potenzaSpintaMassima { get; set; } = 10;

    /// <summary>Seconds that a stroke takes.</summary>
    public float tempoSpinta { get; set; }

    /// <summary>The lake's right end. Beyond it, little is heard of the jellyfish.</summary>
    public Transform limiteDestro { get; set; } = null!;

    public LineRenderer tentacoloSinistraOutline { get; set; } = null!;

    public LineRenderer tentacoloSinistraFill { get; set; } = null!;

    public LineRenderer tentacoloDestraOutline { get; set; } = null!;

    public LineRenderer tentacoloDestraFill { get; set; } = null!;

    public CurvaBezier curvaTentacoloSinistra { get; set; } = null!;

    public CurvaBezier curvaTentacoloDestra { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public bool isAvanzando { get; private set; }

    /// <summary>It leaves when it has passed this x.</summary>
    public Vector3 coordinataDiMorte { get; private set; }

    public Direzione direzione { get; private set; }

    public void Spawna(Vector3 posizione, Vector3 direzione, Vector3 coordinataDiMorte)
    {
        this.direzione = direzione.X > 0 ? Direzione.Right : Direzione.Left;
        this.coordinataDiMorte = coordinataDiMorte;
        Transform.Position = posizione;
        Transform.Rotation = Rotations.Look(Vector3.UnitZ, direzione);
        TarselTween.Cancella(movimento);
        potenzaSpinta = Randomness.Range(potenzaSpintaMinima, potenzaSpintaMassima);
        isAvanzando = false;
        DisegnaTentacoli();
        Owner.Active = true;
    }

    /// <summary>One stroke.</summary>
    public void MuoviAvanti()
    {
        if (isAvanzando) return;
        isAvanzando = true;
        bolle.Play();
        var aside = MathF.Abs(Transform.Position.X) / (2 * limiteDestro.Position.X);
        suonoMedusa.Play(randomPitch: 0.14f, volume: 0.4f * (1 - aside));
        movimento = TarselTween.Muovi(Owner, Transform.Position + potenzaSpinta * Transform.Up, tempoSpinta)
            .SetCurvaAnimazione(curvaAnimazioneSpinta)
            .SetOnComplete(() => isAvanzando = false);
    }

    public void DisegnaTentacoli()
    {
        curvaTentacoloSinistra.Disegna(tentacoloSinistraFill, TentaclePoints);
        curvaTentacoloSinistra.Disegna(tentacoloSinistraOutline, TentaclePoints);
        curvaTentacoloDestra.Disegna(tentacoloDestraFill, TentaclePoints);
        curvaTentacoloDestra.Disegna(tentacoloDestraOutline, TentaclePoints);
    }

    protected override void OnFrame()
    {
        var place = Transform.Position.X;
        if (direzione == Direzione.Right ? place > coordinataDiMorte.X : place < coordinataDiMorte.X) Owner.Active = false;
        else DisegnaTentacoli();
        Eyes.Transform.Angle = 0;
    }
}
