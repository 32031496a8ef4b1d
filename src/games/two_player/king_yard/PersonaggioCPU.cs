namespace Corvane.Lumira.KingYard;

/// <summary>Steers the computer's player: after somebody or away from them, around all that stands there.</summary>
public sealed class PersonaggioCPU : Component
{
    private const float Foresight = 3.5f;

    private float timerFrequenzaAggiornamento;

    public Stato stato { get; set; }

    /// <summary>Seconds from one look to the next.</summary>
    public float frequenzaAggiornamento { get; set; } = 0.1f;

    /// <summary>0 errs by up to <see cref="angoloErroreMassimo"/>, 1 never.</summary>
    public float percentualeAccuratezza { get; set; } = 1;

    /// <summary>Degrees.</summary>
    public float angoloErroreMassimo { get; set; } = 120;

    public WalkableGround Ground { get; set; } = null!;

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
        var way = stato == Stato.Chase
            ? Ground.Towards(Transform.Position2D, targetChase.Position2D)
            : Ground.AwayFrom(Transform.Position2D, targetRunaway.Position2D, Foresight);
        var error = (1 - percentualeAccuratezza) * angoloErroreMassimo;
        return direzioneAttuale = Rotations.Turn(way, Randomness.Range(-error, error));
    }
}
