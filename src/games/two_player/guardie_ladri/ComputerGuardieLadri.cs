namespace Corvane.Lumira.GuardieLadri;

/// <summary>The computer in either role. The weaker it is, the more slowly its guard runs.</summary>
public sealed class ComputerGuardieLadri : Component
{
    /// <summary>How much of the way to a new direction is turned in a physics step.</summary>
    private const float Turn = 0.5f;

    /// <summary>How far a thief in the light looks for room.</summary>
    private const float Sight = 20;

    /// <summary>Seconds for which a thief sticks to a way out of the light.</summary>
    private const float Resolve = 1;

    /// <summary>Seconds for which a guard keeps its mind.</summary>
    private static readonly Vector2 Mind = new(0.5f, 1.5f);

    private Vector2 direzioneVoluta;
    private Vector2 direzioneFuga;
    private float timerPosizioneRandom;
    private float sogliaTimerRandom = 3;
    private bool insegui;
    private float wayOutUntil;
    private float timerTentaDiPrendereMoneta;

    public PersonaggioGuardieLadri Me { get; set; } = null!;

    /// <summary>The layers of pots and panes.</summary>
    public ulong raycastLayerMask { get; set; }

    /// <summary>Nearer than this, a thief runs from the guard, and leaves money alone.</summary>
    public float sogliaFugaDallaGuardia { get; set; }

    /// <summary>Seconds without success after which a thief turns to other money.</summary>
    public float tempoMassimoPerRaccogliereMoneta { get; set; } = 5;

    public Stato stato { get; private set; }

    private Vector2 Rival => Me.Rival.Place;

    /// <summary>A round begins. A guard walks out into the room at first.</summary>
    public void Begin()
    {
        timerPosizioneRandom = 0;
        direzioneVoluta = direzioneFuga = Me.IsGuardia() ? new Vector2(0, Me.Side.Forward) : Vector2.Zero;
        Succeed();
    }

    /// <summary>A thief has got some money, and looks for more.</summary>
    public void Succeed() => timerTentaDiPrendereMoneta = 0;

    /// <summary>To be called once a physics step.</summary>
    public Vector2 ChooseWay()
    {
        if (Me.IsGuardia()) Guard();
        else Steal();
        return direzioneVoluta += Turn * (direzioneFuga - direzioneVoluta);
    }

    /// <summary>It hunts in every other period; in those between, it goes on as it began.</summary>
    private void Guard()
    {
        timerPosizioneRandom += Clock.Delta;
        if (timerPosizioneRandom < sogliaTimerRandom)
        {
            if (insegui) Hunt();
            return;
        }

        timerPosizioneRandom = 0;
        sogliaTimerRandom = Randomness.Range(Mind);
        insegui = !insegui;
        if (Randomness.Value < 0.5f) direzioneFuga = Randomness.InsideCircle();
        else Hunt();
    }

    private void Hunt() => direzioneFuga = Me.controller.difficoltaCalcolata * Direction(Me.Place, Rival);

    private void Steal()
    {
        if (Vector2.Distance(Me.Place, Rival) < sogliaFugaDallaGuardia)
        {
            stato = Stato.FugaDallaGuardia;
            direzioneFuga = Direction(Rival, Me.Place);
        }
        else if (!Me.IsLit)
        {
            stato = Stato.RaccoltaMonete;
            timerTentaDiPrendereMoneta += Clock.Delta;
            if (ChooseMoney() is { } money) direzioneFuga = Direction(Me.Place, money.Transform.Position2D);
        }
        else if (stato != Stato.FugaDalFascio || Clock.Now > wayOutUntil)
        {
            stato = Stato.FugaDalFascio;
            direzioneFuga = LeaveLight();
            wayOutUntil = Clock.Now + Resolve;
        }
    }

    /// <summary>The nearest. When that takes too long, a glance at a banknote.</summary>
    private Moneta? ChooseMoney()
    {
        var nearest = Me.controller.PrendiMonetaPiuVicina(Me.Place);
        if (timerTentaDiPrendereMoneta <= tempoMassimoPerRaccogliereMoneta) return nearest;
        timerTentaDiPrendereMoneta = 0;
        return Me.controller.PrendiNuovaMoneta(nearest);
    }

    /// <summary>Across the beam, to where there is more room.</summary>
    private Vector2 LeaveLight()
    {
        var across = Rotations.Direction(Me.Rival.fascioLuce.Transform.Angle + 90);
        return RoomTowards(across) > RoomTowards(-across) ? across : -across;
    }

    private float RoomTowards(Vector2 way) => Physics2D.Raycast(Me.Place, way, Sight, raycastLayerMask, triggers: false)?.Distance ?? Sight;

    private static Vector2 Direction(Vector2 from, Vector2 to) => from == to ? Vector2.Zero : Vector2.Normalize(to - from);
}
