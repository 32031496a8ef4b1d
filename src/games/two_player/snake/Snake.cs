using System.Collections;

namespace Corvane.Lumira.Snake;

/// <summary>A scarf with a head. It never stops, turns to where its stick last pointed, and gets longer and longer.</summary>
public sealed class Snake : Component
{
    /// <summary>Game time in which a piece unravels.</summary>
    private const float UnravelTime = 0.05f;

    /// <summary>How fast time runs then.</summary>
    private const float UnravelPace = 0.35f;

    private const float PopTime = 0.5f;
    private const float HatHeight = 0.33f;

    /// <summary>Of those who think ahead, in seconds.</summary>
    private const float ThoughtStep = 0.06f;

    private readonly List<Stitch> listaPezziAggiunti = [];
    private Vector2 posizioneIniziale;
    private float timerNuovoPezzo;

    /// <summary>Pieces that have not unravelled.</summary>
    private float left = float.PositiveInfinity;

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

    public Particles particellaFumo { get; set; } = null!;

    public AudioClip suonoPuff { get; set; } = null!;

    /// <summary>Of the head, and of a scarf to each side.</summary>
    public float HeadRadius { get; set; }

    public float ScarfRadius { get; set; }

    public Figure Head { get; set; } = null!;

    /// <summary>Turns with it: its tongue, and what it looks at.</summary>
    public Transform Compass { get; set; } = null!;

    /// <summary>All that is left of it in the end.</summary>
    public SceneObject Hat { get; set; } = null!;

    public Particles Burst { get; set; } = null!;

    public Transform Tail { get; set; } = null!;

    public Yarn Yarn { get; set; } = null!;

    /// <summary>It has crashed since the last reset.</summary>
    public bool colluso { get; private set; }

    /// <summary>Where it crawls, of length 1.</summary>
    public Vector2 Heading { get; private set; }

    /// <summary>How many pieces it has.</summary>
    public int Length => listaPezziAggiunti.Count;

    private Vector2 Forward => new(0, giocatore.Side.Forward);

    private Field Field => controllerLivello.Field;

    public void OnJoystickMoved()
    {
        var way = joystick.direzione;
        direzione = way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero;
    }

    /// <summary>Lies still.</summary>
    public void Fermo() => SetFollowing(false);

    public void Avvia()
    {
        SetFollowing(true);
        Head.Eyes.Mood = Mood.Awake;
        particellaFumo.Play();
        suonoPuff.Play();
        if (Length == 0) AggiungiPezzo();
    }

    public void CompariPrimiPezzi()
    {
        Compass.Owner.Active = true;
        TarselTween.Scala(Head.Transform.Parent!.Owner, 1, PopTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.MuoviY(Hat, HatHeight, PopTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void AggiungiPezzo()
    {
        var last = Length == 0 ? Transform : listaPezziAggiunti[^1].Transform;
        if (poolCorpo.Istanzia(last.Position) is not { } item) return;
        var piece = item.Get<Stitch>()!;
        piece.Follower.target = last;
        piece.Follower.SvuotaLista();
        piece.Follower.attivo = true;
        listaPezziAggiunti.Add(piece);
    }

    public void SvuotaCoda()
    {
        foreach (var piece in listaPezziAggiunti) piece.Owner.Active = false;
        listaPezziAggiunti.Clear();
    }

    public void Crash()
    {
        colluso = true;
        Head.Eyes.Show(Mood.Ouch);
        Burst.Play();
    }

    /// <summary>Unravels from its tail.</summary>
    public void FadeOut() => Run(Unravel());

    /// <summary>Begins anew at its own end.</summary>
    public void Resetta()
    {
        colluso = false;
        left = float.PositiveInfinity;
        timerNuovoPezzo = 0;
        SvuotaCoda();
        Transform.Position2D = posizioneIniziale;
        direzione = Heading = Forward;
        Avvia();
        CompariPrimiPezzi();
    }

    /// <summary>The head touches the other one.</summary>
    public bool Meets(Snake rival) => Field.Way(Transform.Position2D, rival.Transform.Position2D).Length() < HeadRadius + rival.HeadRadius;

    /// <summary>The head touches the other one's scarf, or its own.</summary>
    public bool Bites(Snake rival) => WouldBite(Transform.Position2D, rival);

    /// <summary>Seconds until it would crash if it turned that way, while the scarves lay still and the other head went straight on.</summary>
    public float TimeLeft(Vector2 way, Snake rival, float atMost)
    {
        var (place, heading, head) = (Transform.Position2D, Heading, rival.Transform.Position2D);
        for (var time = 0f; time < atMost; time += ThoughtStep)
        {
            (place, heading) = Crawl(place, heading, way, ThoughtStep);
            head += rival.Heading * (ThoughtStep * modificatoreVelocita);
            if (WouldBite(place, rival) || Field.Way(place, head).Length() < 2 * HeadRadius) return time;
        }

        return atMost;
    }

    protected override void OnCreated()
    {
        posizioneIniziale = Transform.Position2D;
        Hat.Transform.LocalPosition = new Vector3(0, HatHeight, 0);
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

    protected override void OnLateFrame()
    {
        Compass.Angle = Rotations.Of(Heading) - 90;
        for (var i = 0; i < Length; i++) listaPezziAggiunti[i].Show(Math.Clamp(left - i, 0, 1));
        ShowTail();
    }

    /// <summary>Where it is after a moment, and how it is turned then.</summary>
    private (Vector2 Place, Vector2 Heading) Crawl(Vector2 place, Vector2 heading, Vector2 goal, float seconds)
    {
        if (goal != Vector2.Zero) heading = Vector2.Normalize(Vector2.Lerp(heading, goal, MathF.Min(1, seconds * velocitaLerp)));
        return (Field.Wrap(place + heading * (seconds * modificatoreVelocita)), heading);
    }

    /// <summary>Its head can't reach the piece behind it.</summary>
    private bool WouldBite(Vector2 place, Snake rival) => IsTouchedAt(place, firstPiece: 1) || rival.IsTouchedAt(place, firstPiece: 0);

    private bool IsTouchedAt(Vector2 place, int firstPiece)
    {
        for (var i = firstPiece; i < Length; i++)
        {
            if (listaPezziAggiunti[i].IsNear(place, HeadRadius + ScarfRadius)) return true;
        }

        return false;
    }

    private void SetFollowing(bool value)
    {
        foreach (var piece in listaPezziAggiunti) piece.Follower.attivo = value;
    }

    private void ShowTail()
    {
        var last = Math.Min(Length, (int)MathF.Ceiling(MathF.Min(left, Length))) - 1;
        Tail.Owner.Active = last >= 0;
        if (last < 0) return;
        var (place, beyond) = listaPezziAggiunti[last].End;
        Tail.Position2D = Field.Wrap(place);
        if (beyond != place) Tail.Angle = Rotations.Of(place - beyond) - 90;
    }

    private IEnumerator Unravel()
    {
        SlowMotion.Start(UnravelPace);
        Yarn.Pull(Tail);
        for (left = Length; left > 0; left -= Clock.Delta / UnravelTime) yield return null;
        left = 0;
        Yarn.Let();
        SlowMotion.End();
        Compass.Owner.Active = false;
        TarselTween.Scala(Head.Transform.Parent!.Owner, 0, 2 * UnravelTime);
        TarselTween.MuoviY(Hat, 0, 4 * UnravelTime).SetLocalCoordinate();
    }
}
