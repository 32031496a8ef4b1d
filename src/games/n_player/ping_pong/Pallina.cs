namespace Corvane.NPlayers.PingPong;

/// <summary>
/// The ball. It flies along arcs, and whatever it bounces off gives it a new one. X and Y say where over the table it is,
/// Z how high.
/// </summary>
public sealed partial class Pallina : Component
{
    /// <summary>A shorter one leads nowhere.</summary>
    private const float ShortestStep = 0.00001f;

    /// <summary>The share of an arc's way over which its first handle stands. The other one is over its end.</summary>
    private const float FirstHandle = 0.2f;

    private Racchetta? racchettaCheHaColpito;
    private CurvaBezier? traiettoria;

    /// <summary>The share of the flight that is over.</summary>
    private float progress;

    /// <summary>Seconds of flight after a stroke without power, at the beginning of a rally.</summary>
    public float tempoAnimazioneIniziale { get; set; } = 0.8f;

    /// <summary>How much every stroke of a rally shortens the flights: two good players would go on for minutes otherwise.</summary>
    public float Haste { get; set; }

    /// <summary>Seconds of this flight.</summary>
    public float tempoAnimazione { get; private set; } = 0.4f;

    public float raggioPallina { get; set; } = 0.4f;

    /// <summary>How far to the side a stroke can place it.</summary>
    public float modificatoreDirezione { get; set; } = 8;

    /// <summary>How far a full spin draws it aside in each step.</summary>
    public float modificatoreSpin { get; set; } = 0.2f;

    /// <summary>How much farther a full stroke goes.</summary>
    public float modificatorePotenza { get; set; } = 2;

    /// <summary>How far it goes from the table to the floor.</summary>
    public float coefficienteRimbalzo { get; set; } = 2;

    public float altezzaArco { get; set; } = 3;

    public Transform puntoCentraleCampoNord { get; set; } = null!;

    public Transform puntoCentraleCampoSud { get; set; } = null!;

    public Racchetta racchettaNord { get; set; } = null!;

    public Racchetta racchettaSud { get; set; } = null!;

    public ControllerPingPong controller { get; set; } = null!;

    /// <summary>What is seen and heard of it.</summary>
    public BallLook Look { get; set; } = null!;

    /// <summary>Its last step.</summary>
    public Vector3 velocita { get; private set; }

    /// <summary>Its striker's swing curves its way as long as it flies, to the right when positive.</summary>
    public float Spin => racchettaCheHaColpito?.parametri.spin ?? 0;

    public TipoCollisore ultimoCollisoreToccato { get; private set; }

    public bool IsFlying => traiettoria is not null;

    /// <summary>A bat may strike it: it has bounced, and has not sunk below the table.</summary>
    public bool IsPlayable => (IsFlying || isServing) && ultimoCollisoreToccato == TipoCollisore.Tavolo && Transform.Position.Z >= 0;

    /// <summary>Strokes of this rally.</summary>
    public int Strokes { get; private set; }

    /// <summary>Once in each physics step, after the bats.</summary>
    public void Muovi()
    {
        var before = Transform.Position;
        if (traiettoria is not null) Fly(traiettoria);
        velocita = Transform.Position - before;
        if (!controller.canTap) return;
        if (before.Z > 0 && Transform.Position.Z <= 0 && Table.IsUnder(Transform.Position)) Collisione(TipoCollisore.Tavolo);
        else if (Meets(racchettaSud)) Collisione(TipoCollisore.RacchettaSud);
        else if (Meets(racchettaNord)) Collisione(TipoCollisore.RacchettaNord);
        else if (progress >= 1) EndFlight();
    }

    /// <summary>Bounces off the table, or off the bat that may strike now.</summary>
    public void Collisione(TipoCollisore tipoCollisore)
    {
        switch (tipoCollisore)
        {
            case TipoCollisore.Tavolo:
                FlyOn(altezzaArco);
                Look.ShowBounce();
                break;
            case TipoCollisore.RacchettaSud:
                Strike(racchettaSud, puntoCentraleCampoNord);
                break;
            case TipoCollisore.RacchettaNord:
                if (racchettaNord.CPU) racchettaNord.CPUCaso();
                Strike(racchettaNord, puntoCentraleCampoSud);
                break;
        }

        ultimoCollisoreToccato = tipoCollisore;
    }

    private void Fly(CurvaBezier way)
    {
        var drift = new Vector3(Spin * modificatoreSpin, 0, 0);
        way.puntoFinale += drift;
        progress = MathF.Min(1, progress + Clock.Delta / tempoAnimazione);
        Transform.Position = way.GetPosizione(progress);
    }

    /// <summary>They are seen to touch, or did so since the last step.</summary>
    private bool Meets(Racchetta racchetta)
    {
        if (!IsPlayable) return false;
        var offset = Transform.Position2D - racchetta.Transform.Position2D;
        var way = velocita.ToVector2() - racchetta.velocita;
        var back = way == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(offset, way) / way.LengthSquared(), 0, 1);
        return (offset - way * back).Length() <= racchetta.Radius + raggioPallina * Table.GrowthOf(Transform.Position.Z);
    }

    private void Strike(Racchetta racchetta, Transform fieldCenter)
    {
        var stroke = racchetta.parametri;
        (racchettaCheHaColpito, isServing) = (racchetta, false);
        tempoAnimazione = (tempoAnimazioneIniziale - 0.2f * stroke.potenza) * MathF.Pow(Haste, Strokes);
        Strokes++;
        var center = fieldCenter.Position;
        var place = new Vector3(
            stroke.direzione * modificatoreDirezione * float.Lerp(0.7f, 1, stroke.potenza),
            center.Y + MathF.Sign(center.Y) * stroke.potenza * modificatorePotenza,
            center.Z);
        Begin(place, altezzaArco);
        racchetta.HasStruck = true;
        Look.ShowStroke(racchetta);
    }

    /// <summary>Goes on as it came, until it lies on the floor.</summary>
    private void FlyOn(float height)
    {
        var way = velocita / MathF.Max(velocita.Length(), ShortestStep) * coefficienteRimbalzo;
        Begin(new Vector3(Transform.Position.X + way.X, Transform.Position.Y + way.Y, Table.Floor), height);
    }

    /// <summary>Begins an arc, which comes down steeply.</summary>
    private void Begin(Vector3 end, float height)
    {
        var start = Transform.Position;
        traiettoria = new CurvaBezier(
            start, Vector3.Lerp(start, end, FirstHandle) with { Z = height }, end with { Z = height }, end);
        progress = 0;
    }
}
