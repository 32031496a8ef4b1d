namespace Corvane.Lumira.AirHockey;

/// <summary>A paddle, which follows the finger that holds it or, as the computer's, the puck.</summary>
public sealed class HockeyPaddle : Component
{
    private const float LineaAttesaCPU = 8.5f;
    private const float PassoMassimo = 1;
    private const float PassoPrimaDiArrivare = 0.25f;
    private const float Contatto = 0.1f;
    private const float Cedevolezza = 0.004f;

    private Body2D corpo = null!;
    private Vector2 arrivo;
    private bool arrivato;

    public Giocatore giocatore { get; set; }

    public float raggioPaddle { get; set; }

    /// <summary>The share of its way that it covers in a step. The computer's follows from its strength.</summary>
    public float velocitaLerp { get; set; }

    /// <summary>From the computer's strength to <see cref="velocitaLerp"/>.</summary>
    public float modificatoreLerpCPU { get; set; } = 0.2f;

    public ControllerHockey controllerLivello { get; set; } = null!;

    /// <summary>What is seen of the paddle; it gives way under hits.</summary>
    public Figure figura { get; set; } = null!;

    /// <summary>Held by a finger.</summary>
    public bool preso { get; private set; }

    public Tocco? toccoCheHaPremuto { get; private set; }

    private bool isCPU => controllerLivello.CPU && giocatore.IsBlu();

    /// <summary>The first finger holds the paddle; others change nothing.</summary>
    public void OnPress(Tocco tocco)
    {
        if (preso) return;
        (toccoCheHaPremuto, preso, arrivato) = (tocco, true, false);
    }

    public void OnKeep(Tocco tocco)
    {
        if (tocco != toccoCheHaPremuto || !controllerLivello.canTap || isCPU) return;
        arrivo = tocco.posizioneWorld.ToVector2();
        arrivato |= Vector2.Distance(corpo.Position, arrivo) < raggioPaddle;
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco == toccoCheHaPremuto) (toccoCheHaPremuto, preso) = (null, false);
    }

    /// <summary>
    /// Sets where the next physics step brings the paddle. It comes to a finger at leisure, so that nobody can strike by
    /// tapping behind the puck, and then goes with it as fast as it likes.
    /// </summary>
    public void Muovi()
    {
        var posizione = corpo.Position;
        if (!controllerLivello.canTap) arrivo = posizione;
        else if (isCPU) InseguiPuck();
        var passo = LimitaAlCampo(Vector2.Lerp(posizione, arrivo, Math.Clamp(velocitaLerp, 0, 1))) - posizione;
        var passoMassimo = arrivato || isCPU ? PassoMassimo : PassoPrimaDiArrivare;
        corpo.MovePosition(posizione + passo * MathF.Min(1, passoMassimo / passo.Length()));
    }

    /// <summary>
    /// After the step: a puck that is caught between the paddle and a rail holds the paddle off. They keep touching, or the
    /// next step would not see that one pushes the other.
    /// </summary>
    public void CediAlPuck()
    {
        var puck = controllerLivello.puck;
        var distanza = corpo.Position - puck.Transform.Position2D;
        var minima = raggioPaddle + puck.Get<CircleCollider2D>()!.Radius - Contatto;
        if (distanza != Vector2.Zero && distanza.Length() < minima) corpo.Position += Vector2.Normalize(distanza) * (minima - distanza.Length());
    }

    /// <summary>Shows what it thinks of a goal.</summary>
    public void Reagisci(bool haSegnato)
    {
        figura.Eyes.Mood = haSegnato ? Mood.Hooray : Mood.Ouch;
        TarselTween.Punch(figura.Owner, haSegnato ? 1.3f : 0.8f, tempo: 0.4f);
    }

    /// <summary>Glides home.</summary>
    public void Torna(Transform casa, float pausa) =>
        TarselTween.Muovi(Owner, casa.Position, 0.4f).SetDelay(pausa).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);

    public void Riparti(Transform casa)
    {
        arrivo = corpo.Position = casa.Position2D;
        arrivato = false;
        figura.Eyes.Mood = Mood.Awake;
    }

    protected override void OnCreated()
    {
        corpo = Get<Body2D>()!;
        arrivo = corpo.Position;
    }

    protected override void OnCollisionStarted(Contact2D contact) =>
        TarselTween.Punch(figura.Owner, 1 - MathF.Min(contact.RelativeVelocity.Length() * Cedevolezza, 0.15f), tempo: 0.2f);

    private void InseguiPuck()
    {
        velocitaLerp = controllerLivello.difficoltaCalcolata * modificatoreLerpCPU;
        var puck = controllerLivello.puck.Transform.Position2D;
        arrivo = new Vector2(puck.X, puck.Y > 0 ? puck.Y + raggioPaddle - 0.1f : LineaAttesaCPU);
    }

    private Vector2 LimitaAlCampo(Vector2 posizione)
    {
        var limiti = controllerLivello.limitiCampo;
        var centro = limiti[4].Position2D.Y;
        var (basso, alto) = giocatore.IsRosso()
            ? (limiti[2].Position2D.Y + raggioPaddle, centro - 1.5f * raggioPaddle)
            : (centro + 1.5f * raggioPaddle, limiti[0].Position2D.Y - raggioPaddle);
        return new Vector2(
            TarselFramework.Clamp(posizione.X, limiti[3].Position2D.X + raggioPaddle, limiti[1].Position2D.X - raggioPaddle),
            TarselFramework.Clamp(posizione.Y, basso, alto));
    }
}
