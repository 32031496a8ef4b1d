namespace Corvane.Lumira.KingYard;

/// <summary>Steers the computer's player: straight after somebody or away from them, and aside from what stands ahead.</summary>
public sealed class PersonaggioCPU : Component
{
    private float timerFrequenzaAggiornamento;

    public Stato stato { get; set; }

    /// <summary>How far it looks ahead.</summary>
    public float lunghezzaRaycastPrevisione { get; set; } = 3;

    /// <summary>Seconds from one look to the next.</summary>
    public float frequenzaAggiornamento { get; set; } = 0.1f;

    /// <summary>Directions that it tries where something stands ahead.</summary>
    public int risoluzioneDirezioniRaycast { get; set; } = 16;

    /// <summary>How much a way may differ from straight back and still count as that.</summary>
    public float sogliaDirezioneParallela { get; set; } = 0.17f;

    /// <summary>Its own radius, as it looks ahead.</summary>
    public float raggioCircleCast { get; set; } = 0.5f;

    /// <summary>0 errs by up to <see cref="angoloErroreMassimo"/>, 1 never.</summary>
    public float percentualeAccuratezza { get; set; } = 1;

    /// <summary>Degrees.</summary>
    public float angoloErroreMassimo { get; set; } = 120;

    /// <summary>The layers of what stands in its way.</summary>
    public ulong layerMask { get; set; }

    public Vector2 direzioneAttuale { get; private set; }

    /// <summary>Whom or what it chases.</summary>
    public Transform targetChase { get; set; } = null!;

    public Transform targetRunaway { get; set; } = null!;

    /// <summary>To be called once a physics step.</summary>
    public Vector2 Aggiorna()
    {
        timerFrequenzaAggiornamento += Clock.PhysicsStep;
        if (timerFrequenzaAggiornamento < frequenzaAggiornamento) return direzioneAttuale;
        timerFrequenzaAggiornamento = 0;
        direzioneAttuale = stato switch
        {
            Stato.Chase => Direction(Transform, targetChase),
            Stato.Runaway => Direction(targetRunaway, Transform),
            _ => direzioneAttuale,
        };
        if (!IsFree(direzioneAttuale))
        {
            var way = TrovaPercorso(sensoOrario: false);
            var isBack = Vector2.Dot(way, direzioneAttuale) < sogliaDirezioneParallela - 1;
            direzioneAttuale = isBack ? TrovaPercorso(sensoOrario: true) : way;
        }

        var error = (1 - percentualeAccuratezza) * angoloErroreMassimo;
        return direzioneAttuale = Rotations.Turn(direzioneAttuale, Randomness.Range(-error, error));
    }

    private static Vector2 Direction(Transform from, Transform to)
    {
        var way = to.Position2D - from.Position2D;
        return way == Vector2.Zero ? way : Vector2.Normalize(way);
    }

    /// <summary>The first free direction as it turns round; the last one if there is none.</summary>
    private Vector2 TrovaPercorso(bool sensoOrario)
    {
        var step = (sensoOrario ? 360f : -360f) / risoluzioneDirezioniRaycast;
        var ways = Enumerable.Range(0, risoluzioneDirezioniRaycast).Select(i => Rotations.Turn(direzioneAttuale, i * step)).ToList();
        return ways.Exists(IsFree) ? ways.Find(IsFree) : ways[^1];
    }

    private bool IsFree(Vector2 way) =>
        Physics2D.CircleCast(Transform.Position2D, raggioCircleCast, way, lunghezzaRaycastPrevisione, layerMask, triggers: false) is null;
}
