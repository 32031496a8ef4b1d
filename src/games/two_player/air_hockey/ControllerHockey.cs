namespace Corvane.Lumira.AirHockey;

/// <summary>
/// Air hockey: each side drags its paddle over its own half of the table. Whoever gets the puck into the other goal
/// scores; the serve alternates. The computer tires with every hard hit of a rally.
/// </summary>
public sealed class ControllerHockey : ControllerLivello
{
    private const float PauseAfterGoal = 1;
    private const float PauseBeforeTrail = 0.1f;
    private const float PauseBeforeReturn = 0.45f;
    private const float GoalFreeze = 0.06f;
    private const float PauseBetweenFreezes = 0.25f;

    private float freeze;

    /// <summary>Who serves next.</summary>
    public Giocatore turno { get; private set; }

    /// <summary>Blue's end, the right rail, red's end, the left rail and the centre line.</summary>
    public Transform[] limitiCampo { get; set; } = [];

    public Transform posizioneTurnoGiocatoreRosso { get; set; } = null!;

    public Transform posizioneTurnoGiocatoreBlu { get; set; } = null!;

    public Transform posizionePaddleRossoIniziale { get; set; } = null!;

    public Transform posizionePaddleBluIniziale { get; set; } = null!;

    public AudioClip suonoFischio { get; set; } = null!;

    public SceneObject puck { get; set; } = null!;

    public HockeyPaddle paddleRosso { get; set; } = null!;

    public HockeyPaddle paddleBlu { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    /// <summary>Hard hits of this rally.</summary>
    public int collisioniMatch { get; private set; }

    /// <summary>The hits after which the computer is at its weakest.</summary>
    public int collisioniMatchPerDifficoltaMinima { get; set; }

    /// <summary>A hard hit: the computer gets weaker.</summary>
    public void PuckCollisione()
    {
        collisioniMatch = Math.Min(collisioniMatch + 1, collisioniMatchPerDifficoltaMinima - 1);
        var tiredness = Math.Clamp((float)collisioniMatch / collisioniMatchPerDifficoltaMinima, 0, 1);
        var intervallo = PrendiIntervalloDifficolta();
        ImpostaDifficolta(float.Lerp(intervallo.Y, intervallo.X, tiredness));
    }

    public void Punto(Giocatore giocatore)
    {
        canTap = false;
        suonoFischio.Play();
        Celebrate(giocatore);
        if (AddPoints(giocatore.Side))
        {
            EndMatch(PauseAfterGoal);
            return;
        }

        paddleRosso.GoHome(posizionePaddleRossoIniziale, PauseBeforeReturn);
        paddleBlu.GoHome(posizionePaddleBluIniziale, PauseBeforeReturn);
        TarselTween.DelayedCall(Owner, Resetta, PauseAfterGoal);
    }

    public void Resetta()
    {
        collisioniMatch = 0;
        ImpostaDifficolta(PrendiIntervalloDifficolta().Y);
        turno = turno.Inverso();
        ResetPuckPosition();
        paddleRosso.StartAgain(posizionePaddleRossoIniziale);
        paddleBlu.StartAgain(posizionePaddleBluIniziale);
        TarselTween.DelayedCall(Owner, () => puck.Get<Puck>()!.trailRenderer.Emitting = true, PauseBeforeTrail);
        canTap = true;
    }

    public void ResetPuckPosition() =>
        puck.Get<Puck>()!.StartAgain(turno.IsBlu() ? posizioneTurnoGiocatoreBlu : posizioneTurnoGiocatoreRosso);

    /// <summary>The whole table stands still for a moment, so that a hit is felt; not at every hit of a scramble.</summary>
    public void Freeze(float seconds)
    {
        if (freeze < -PauseBetweenFreezes) freeze = seconds;
    }

    protected override void OnCreated()
    {
        Clock.StepsWithFrames = true;
        Physics2D.BounceThreshold = 0.2f;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ImpostaDifficolta(PrendiIntervalloDifficolta().Y);
        turno = ChooseWhoBegins().Giocatore;
        ResetPuckPosition();
    }

    protected override void OnFrame()
    {
        freeze -= Clock.Delta;
        Physics2D.StepsByItself = freeze <= 0;
    }

    protected override void OnPhysicsStep()
    {
        paddleRosso.Muovi();
        paddleBlu.Muovi();
    }

    protected override void OnLateFrame()
    {
        paddleRosso.GiveWayToPuck();
        paddleBlu.GiveWayToPuck();
    }

    private void Celebrate(Giocatore giocatore)
    {
        Freeze(GoalFreeze);
        paddleRosso.React(giocatore.IsRosso());
        paddleBlu.React(giocatore.IsBlu());
        Effects.Confetti(puck.Transform.Position, 2);
        telecamera.Push(giocatore.IsRosso() ? Vector2.UnitY : -Vector2.UnitY);
    }
}
