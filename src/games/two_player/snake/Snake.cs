namespace Corvane.Lumira.Snake;

/// <summary>A scarf with a head. It never stops, turns to where its stick last pointed, and gets longer and longer.</summary>
public sealed class Snake : Component
{
    /// <summary>Seconds from one thought to the next of those who think ahead.</summary>
    private const float ThoughtStep = 0.06f;

    private Vector2 posizioneIniziale;
    private float timerNuovoPezzo;

    public Giocatore giocatore { get; set; }

    public ControllerSnake controllerLivello { get; set; } = null!;

    public JoystickMobile joystick { get; set; } = null!;

    /// <summary>What it turns to; nothing while it crawls straight on.</summary>
    public Vector2 direzione { get; set; }

    /// <summary>Units a second.</summary>
    public float modificatoreVelocita { get; set; }

    /// <summary>The share of a turn that it makes in a second, at first.</summary>
    public float velocitaLerp { get; set; }

    public float sogliaSecondiNuovoPezzo { get; set; }

    public PoolSystem poolCorpo { get; set; } = null!;

    /// <summary>From its head on.</summary>
    public List<Stitch> listaPezziAggiunti { get; } = [];

    public Particles particellaFumo { get; set; } = null!;

    public AudioClip suonoPuff { get; set; } = null!;

    public SnakeLook Look { get; set; } = null!;

    public float HeadRadius { get; set; }

    /// <summary>From the middle of the scarf to each side.</summary>
    public float ScarfRadius { get; set; }

    /// <summary>Where it crawls, of length 1.</summary>
    public Vector2 Heading { get; private set; }

    private Vector2 Forward => new(0, giocatore.Side.Forward);

    private Field Field => controllerLivello.Field;

    public void OnJoystickMoved()
    {
        var way = joystick.direzione;
        direzione = way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero;
    }

    /// <summary>Lies still.</summary>
    public void Fermo()
    {
        foreach (var piece in listaPezziAggiunti) piece.Follower.attivo = false;
    }

    public void Avvia()
    {
        Look.Head.Eyes.Mood = Mood.Awake;
        particellaFumo.Play();
        suonoPuff.Play();
        AggiungiPezzo();
    }

    public void AggiungiPezzo()
    {
        var last = listaPezziAggiunti.Count == 0 ? Transform : listaPezziAggiunti[^1].Transform;
        if (poolCorpo.Istanzia(last.Position) is not { } item) return;
        var piece = item.Get<Stitch>()!;
        piece.Follower.target = last;
        piece.Follower.SvuotaLista();
        piece.Follower.attivo = true;
        listaPezziAggiunti.Add(piece);
    }

    /// <summary>Begins anew at its own end.</summary>
    public void Resetta()
    {
        SvuotaCoda();
        timerNuovoPezzo = 0;
        Transform.Position2D = posizioneIniziale;
        direzione = Heading = Forward;
        Avvia();
        Look.Appear();
    }

    /// <summary>Its head touches the other head.</summary>
    public bool Meets(Snake rival) => AreNear(Transform.Position2D, rival.Transform.Position2D);

    /// <summary>Its head touches a scarf, be it its own.</summary>
    public bool Bites(Snake rival) => WouldBite(Transform.Position2D, rival);

    /// <summary>Seconds until it would crash if it turned that way, while the scarves lay still and the other head went straight on.</summary>
    public float TimeLeft(Vector2 way, Snake rival, float atMost)
    {
        var (place, heading, head) = (Transform.Position2D, Heading, rival.Transform.Position2D);
        for (var time = 0f; time < atMost; time += ThoughtStep)
        {
            (place, heading) = Crawl(place, heading, way, ThoughtStep);
            head += rival.Heading * (ThoughtStep * modificatoreVelocita);
            if (WouldBite(place, rival) || AreNear(place, head)) return time;
        }

        return atMost;
    }

    protected override void OnCreated()
    {
        posizioneIniziale = Transform.Position2D;
        direzione = Heading = Forward;
    }

    protected override void OnPhysicsStep()
    {
        if (!controllerLivello.canTap) return;
        timerNuovoPezzo += Clock.Delta;
        if (timerNuovoPezzo >= sogliaSecondiNuovoPezzo)
        {
            timerNuovoPezzo = 0;
            AggiungiPezzo();
        }

        (Transform.Position2D, Heading) = Crawl(Transform.Position2D, Heading, direzione, Clock.Delta);
    }

    private void SvuotaCoda()
    {
        foreach (var piece in listaPezziAggiunti) piece.Owner.Active = false;
        listaPezziAggiunti.Clear();
    }

    /// <summary>Where it is after a moment, and how it is turned then.</summary>
    private (Vector2 Place, Vector2 Heading) Crawl(Vector2 place, Vector2 heading, Vector2 goal, float seconds)
    {
        if (goal != Vector2.Zero) heading = Vector2.Normalize(Vector2.Lerp(heading, goal, MathF.Min(1, seconds * velocitaLerp)));
        return (Field.Wrap(place + heading * (seconds * modificatoreVelocita)), heading);
    }

    private bool AreNear(Vector2 head, Vector2 other) => Field.Way(head, other).Length() < 2 * HeadRadius;

    /// <summary>Its head can't reach the piece behind it.</summary>
    private bool WouldBite(Vector2 place, Snake rival) => IsTouchedAt(place, firstPiece: 1) || rival.IsTouchedAt(place, firstPiece: 0);

    private bool IsTouchedAt(Vector2 place, int firstPiece)
    {
        for (var i = firstPiece; i < listaPezziAggiunti.Count; i++)
        {
            if (listaPezziAggiunti[i].IsNear(place, HeadRadius + ScarfRadius)) return true;
        }

        return false;
    }
}
