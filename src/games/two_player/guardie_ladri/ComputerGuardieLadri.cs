namespace Corvane.Lumira.GuardieLadri;

/// <summary>The computer in either role. The weaker it is, the more rarely it looks up, and the more slowly its guard runs.</summary>
public sealed class ComputerGuardieLadri : Component
{
    private const float ShortestLook = 0.1f;

    /// <summary>How far a thief who flees looks ahead.</summary>
    private const float FleeLength = 2.5f;

    /// <summary>Money that is nearer is taken before a thief leaves the light.</summary>
    private const float WorthTheLight = 4;

    /// <summary>Seconds for which a thief sticks to a way out of the light.</summary>
    private const float Resolve = 1;

    /// <summary>Seconds for which a guard keeps its mind.</summary>
    private static readonly Vector2 Mind = new(0.5f, 1.5f);

    private Vector2 direzioneVoluta;
    private Vector2 ronda;
    private float looksUpAt;
    private float changesMindAt;
    private bool insegui;
    private Vector2 wayOut;
    private float wayOutUntil;

    public PersonaggioGuardieLadri Me { get; set; } = null!;

    public WalkableGround Ground { get; set; } = null!;

    /// <summary>Nearer than this, a thief runs from the guard, and leaves money alone.</summary>
    public float sogliaFugaDallaGuardia { get; set; }

    /// <summary>The longest that the weakest computer keeps its direction, in seconds.</summary>
    public float Daydream { get; set; }

    public Stato stato { get; private set; }

    private float Strength => Me.controller.difficoltaCalcolata;

    private Vector2 Rival => Me.Rival.Place;

    /// <summary>To be called once a physics step.</summary>
    public Vector2 ChooseWay()
    {
        if (Clock.Now < looksUpAt) return direzioneVoluta;
        looksUpAt = Clock.Now + MathF.Max(ShortestLook, (1 - Strength) * Daydream);
        return direzioneVoluta = Me.IsGuardia() ? Strength * Guard() : Steal();
    }

    private Vector2 Guard()
    {
        if (Clock.Now >= changesMindAt)
        {
            changesMindAt = Clock.Now + Randomness.Range(Mind.X, Mind.Y);
            insegui = !insegui || Randomness.Value < Strength;
            ronda = new Vector2(
                Randomness.Range(Ground.Area.X, Ground.Area.Right), Randomness.Range(Ground.Area.Y, Ground.Area.Top));
        }

        return Ground.Towards(Me.Place, insegui ? Rival : ronda);
    }

    private Vector2 Steal()
    {
        if (Vector2.Distance(Me.Place, Rival) < sogliaFugaDallaGuardia)
        {
            stato = Stato.FugaDallaGuardia;
            return Ground.AwayFrom(Me.Place, Rival, FleeLength);
        }

        var money = Me.controller.PrendiMonetaPiuVicina(Me.Place, avoided: Rival, sogliaFugaDallaGuardia);
        if (Me.IsLit && (money is null || Vector2.Distance(Me.Place, money.Transform.Position2D) > WorthTheLight))
        {
            // Whoever chose anew in the middle of the beam would never get out.
            if (stato != Stato.FugaDalFascio || Clock.Now > wayOutUntil) (wayOut, wayOutUntil) = (LeaveLight(), Clock.Now + Resolve);
            stato = Stato.FugaDalFascio;
            return wayOut;
        }

        stato = Stato.RaccoltaMonete;
        return money is null ? Vector2.Zero : Ground.Towards(Me.Place, money.Transform.Position2D);
    }

    /// <summary>Out at the nearer edge of the beam, unless something stands there.</summary>
    private Vector2 LeaveLight()
    {
        var beam = Rotations.Direction(Me.Rival.fascioLuce.Transform.Angle);
        var side = new Vector2(-beam.Y, beam.X);
        if (Vector2.Dot(side, Me.Place - Rival) < 0) side = -side;
        var place = Me.Place + FleeLength * side;
        return Ground.Area.Contains(place) && Ground.IsOpen(Me.Place, place) ? side : -side;
    }
}
