namespace Corvane.Lumira.Fishing;

/// <summary>A fish that crosses the lake, until a lure comes near. It follows that until it is caught, or left behind.</summary>
public sealed class Pesce : Component
{
    /// <summary>Nearer than this to a hook it backs off.</summary>
    private const float NearestToHook = 0.2f;

    /// <summary>As near as this it stays where it is, or it would whirl around the hook.</summary>
    private const float Kiss = 0.12f;

    /// <summary>A hook in the air is as good as that far away.</summary>
    private const float OutOfSight = 1000;

    private const float LandingDelay = 0.2f;

    /// <summary>Seconds for which it must have been in love for others to call it stolen.</summary>
    private const float Courtship = 1;

    private float inLoveSince;

    /// <summary>Units a second while nothing draws it.</summary>
    public float velocitaIdle { get; private set; }

    public float velocitaIdleMinima { get; set; }

    public float velocitaIdleMassima { get; set; }

    /// <summary>How much faster it follows a hook from as far as it can see one.</summary>
    public float velocitaInseguimentoMassima { get; set; } = 1;

    public float velocitaLerpRotazione { get; set; } = 10;

    /// <summary>From how far a hook draws it.</summary>
    public float sogliaPresoDallaCanna { get; set; } = 1;

    public Vector3 direzioneIniziale { get; private set; }

    public Pendolo pendoloCorpo { get; set; } = null!;

    public Pendolo pendoloCoda { get; set; } = null!;

    /// <summary>The way in a frame at which it wags as fast as it can.</summary>
    public float velocitaMassimaAnimazionePendolo { get; set; } = 2;

    public float velocitaPendoloCorpoMinima { get; set; } = 1;

    public float velocitaPendoloCodaMinima { get; set; } = 1;

    public AudioClip suonoPreso { get; set; } = null!;

    public CannaDaPesca cannaDaPescaRossa { get; set; } = null!;

    public CannaDaPesca cannaDaPescaBlu { get; set; } = null!;

    public CircleCollider2D collisore { get; set; } = null!;

    public float velocitaPendoloCorpoIniziale { get; private set; }

    public float velocitaPendoloCodaIniziale { get; private set; }

    /// <summary>It leaves when it has passed this x.</summary>
    public Vector3 coordinataDiMorte { get; private set; }

    public Vector3 posizioneLastFrame { get; private set; }

    /// <summary>Its way in the last frame.</summary>
    public float velocita { get; private set; }

    public float velocitaInseguimento { get; private set; }

    /// <summary>Whether the fish is in love with a lure.</summary>
    public bool isAmmaliato { get; private set; }

    /// <summary>Whose lure that is.</summary>
    public Giocatore ammaliatore { get; private set; }

    public bool isPescato { get; private set; }

    public Direzione direzione { get; private set; }

    public Eyes Eyes { get; set; } = null!;

    public Infatuation Infatuation { get; set; } = null!;

    public Fan Fan { get; set; } = null!;

    /// <summary>From the lure that it follows, as a share of how far it can see one.</summary>
    public float Distance { get; private set; }

    public void Resetta(Vector3 direzione, Vector3 coordinataDiMorte)
    {
        this.direzione = direzione.X > 0 ? Direzione.Right : Direzione.Left;
        this.coordinataDiMorte = coordinataDiMorte;
        direzioneIniziale = direzione;
        velocitaIdle = Randomness.Range(velocitaIdleMinima, velocitaIdleMassima);
        isPescato = isAmmaliato = false;
        posizioneLastFrame = Transform.Position;
        velocita = 0;
        collisore.Enabled = true;
    }

    /// <summary>It is in that side's net.</summary>
    public void Pescato(Giocatore giocatore)
    {
        isPescato = true;
        isAmmaliato = false;
        collisore.Enabled = false;
        suonoPreso.Play(randomPitch: 0.1f);
        Eyes.Show(Mood.Ouch, 2);
        var rod = RodOf(giocatore);
        TarselTween.Punch(Owner, 1.2f);
        TarselTween.MuoviY(Owner, rod.curvaFilo.puntoInizialeTransform!.Position.Y, 1)
            .SetDelay(LandingDelay)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica)
            .SetOnComplete(() =>
            {
                rod.Punto(Fan.Place);
                Owner.Active = false;
            });
    }

    protected override void OnCreated()
    {
        velocitaPendoloCorpoIniziale = pendoloCorpo.velocita;
        velocitaPendoloCodaIniziale = pendoloCoda.velocita;
    }

    protected override void OnFrame()
    {
        if (isPescato) return;
        Swim(Look());
        Wag();
        var place = Transform.Position.X;
        if (direzione == Direzione.Right ? place > coordinataDiMorte.X : place < coordinataDiMorte.X) Owner.Active = false;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (isPescato) return;
        if (other.Owner.Tag == "Rosso") Pescato(Giocatore.ROSSO);
        else if (other.Owner.Tag == "Blu") Pescato(Giocatore.BLU);
    }

    /// <summary>Finds the way to the nearer hook, or on across the lake.</summary>
    private Vector3 Look()
    {
        var (toRed, toBlue) = (WayTo(cannaDaPescaRossa), WayTo(cannaDaPescaBlu));
        var (red, blue) = (DistanceOf(cannaDaPescaRossa, toRed), DistanceOf(cannaDaPescaBlu, toBlue));
        if (MathF.Min(red, blue) > sogliaPresoDallaCanna)
        {
            isAmmaliato = false;
            velocitaInseguimento = 0;
            return direzioneIniziale;
        }

        var (lover, way, distance) = red <= blue ? (Giocatore.ROSSO, toRed, red) : (Giocatore.BLU, toBlue, blue);
        FallFor(lover);
        Distance = distance / sogliaPresoDallaCanna;
        velocitaInseguimento = (distance - NearestToHook) / (sogliaPresoDallaCanna - NearestToHook) * velocitaInseguimentoMassima;
        return way;
    }

    private void FallFor(Giocatore lover)
    {
        if (isAmmaliato && ammaliatore == lover) return;
        var isStolen = isAmmaliato && Clock.Now > inLoveSince + Courtship;
        (isAmmaliato, ammaliatore, inLoveSince) = (true, lover, Clock.Now);
        Infatuation.Begin(lover.Side, isStolen);
        RodOf(lover).Wink();
        if (isStolen) cannaDaPescaRossa.controller.Steal(this, lover);
    }

    private CannaDaPesca RodOf(Giocatore giocatore) => giocatore.IsRosso() ? cannaDaPescaRossa : cannaDaPescaBlu;

    private Vector3 WayTo(CannaDaPesca rod) => (rod.amo.Transform.Position - Transform.Position) with { Z = 0 };

    private static float DistanceOf(CannaDaPesca rod, Vector3 way) => rod.isLanciando ? OutOfSight : way.Length();

    private void Swim(Vector3 way)
    {
        if (way.Length() < Kiss) return;
        var goal = Rotations.Look(Vector3.UnitZ, Vector3.Normalize(way));
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, goal, MathF.Min(1, Clock.Delta * velocitaLerpRotazione));
        Transform.Position += Clock.Delta * (velocitaIdle + velocitaInseguimento) * Transform.Up;
    }

    private void Wag()
    {
        velocita = Vector3.Distance(posizioneLastFrame, Transform.Position);
        posizioneLastFrame = Transform.Position;
        var share = velocita / velocitaMassimaAnimazionePendolo;
        pendoloCorpo.velocita = float.Lerp(velocitaPendoloCorpoMinima, velocitaPendoloCorpoIniziale, share);
        pendoloCoda.velocita = float.Lerp(velocitaPendoloCodaMinima, velocitaPendoloCodaIniziale, share);
    }
}
