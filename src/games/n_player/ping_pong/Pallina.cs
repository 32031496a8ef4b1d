using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.PingPong;

/// <summary>
/// The ball. It flies along arcs, and whatever it bounces off gives it a new one. X and Y say where over the table it is,
/// Z how high.
/// </summary>
public sealed partial class Pallina : Component
{
    /// <summary>How much of the striker's swing the ball takes over in each step of its flight.</summary>
    private const float Obedience = 0.05f;

    /// <summary>The share of a flight that shows where it leads.</summary>
    private const float Glance = 0.02f;

    /// <summary>A full swing at a ball that is as high as this is a smash.</summary>
    private const float SmashHeight = 1.8f;
    private const float SmashPower = 0.7f;

    /// <summary>The share of the usual time and height of its flight.</summary>
    private const float SmashTime = 0.7f;
    private const float SmashArc = 0.5f;

    private Racchetta? racchettaCheHaColpito;
    private CurvaBezier? traiettoria;
    private float bounceHeight;

    /// <summary>The share of the flight that is over.</summary>
    private float progress;

    /// <summary>Seconds of flight after a stroke without power, at the beginning of a rally.</summary>
    public float tempoAnimazioneIniziale { get; set; } = 0.8f;

    /// <summary>Seconds of this flight.</summary>
    public float tempoAnimazione { get; private set; } = 0.4f;

    /// <summary>By which every stroke of a rally shortens the flights, so that each rally ends.</summary>
    public float Haste { get; set; } = 0.97f;

    /// <summary>By which every stroke of a rally makes the next ones less exact, as a share of how far to the side they can go.</summary>
    public float Wildness { get; set; }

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

    /// <summary>Where it flies; of length 1.</summary>
    public Vector3 direzione { get; private set; }

    /// <summary>Curves its way, to the right when positive.</summary>
    public float Spin { get; private set; }

    public TipoCollisore ultimoCollisoreToccato { get; private set; }

    public bool IsFlying => traiettoria is not null;

    /// <summary>A bat may strike it: it has bounced, and has not sunk below the table.</summary>
    public bool IsPlayable => (IsFlying || CanBeServed) && ultimoCollisoreToccato == TipoCollisore.Tavolo && Transform.Position.Z >= 0;

    /// <summary>It has bounced so high that a full swing smashes it.</summary>
    public bool IsHigh => IsFlying && IsPlayable && Transform.Position.Z >= SmashHeight;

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
                FlyOn(bounceHeight);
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
        Spin = float.Lerp(Spin, racchettaCheHaColpito!.parametri.spin, Obedience);
        var drift = new Vector3(Spin * modificatoreSpin, 0, 0);
        way.manigliaFinale += drift / 3;
        way.puntoFinale += drift;
        progress = MathF.Min(1, progress + Clock.Delta / tempoAnimazione);
        Transform.Position = way.GetPosizione(progress);

        // The last step of a flight may be too short to tell.
        direzione = Vector3.Normalize(Transform.Position - way.GetPosizione(progress - Glance));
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
        var isSmash = IsHigh && stroke.potenza >= SmashPower;
        (racchettaCheHaColpito, Spin, isServing) = (racchetta, stroke.spin, false);
        tempoAnimazione = (tempoAnimazioneIniziale - 0.2f * stroke.potenza) * MathF.Pow(Haste, Strokes) * (isSmash ? SmashTime : 1);
        var direction = Math.Clamp(stroke.direzione + TarselFramework.Random(-1f, 1f) * Wildness * Strokes, -1, 1);
        Strokes++;

        // A weak stroke bounces high, which invites a smash.
        bounceHeight = altezzaArco * float.Lerp(1.1f, 0.8f, stroke.potenza);
        var center = fieldCenter.Position;
        var place = new Vector3(
            direction * modificatoreDirezione * float.Lerp(0.7f, 1, stroke.potenza),
            center.Y + MathF.Sign(center.Y) * stroke.potenza * modificatorePotenza,
            0);
        Begin(place, isSmash ? altezzaArco * SmashArc : altezzaArco);
        racchetta.HasStruck = true;
        Look.ShowStroke(racchetta, isSmash);
    }

    /// <summary>Goes on as it came, until it lies on the floor.</summary>
    private void FlyOn(float height)
    {
        var way = direzione * coefficienteRimbalzo;
        Begin(new Vector3(Transform.Position.X + way.X, Transform.Position.Y + way.Y, Table.Floor), height);
    }

    /// <summary>Begins an arc. Its handles stand over the thirds of the way, so that the ball goes on evenly.</summary>
    private void Begin(Vector3 end, float height)
    {
        var start = Transform.Position;
        traiettoria = new CurvaBezier(
            start, Vector3.Lerp(start, end, 1 / 3f) with { Z = height }, Vector3.Lerp(start, end, 2 / 3f) with { Z = height }, end);
        progress = 0;
    }
}
