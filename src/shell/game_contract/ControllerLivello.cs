using Corvane.Shared.NPlayers;

/// <summary>
/// Base of many games: copies the match's settings, waits for the countdown, keeps both scores and
/// the computer's strength, and hands the end of the match to the <see cref="Controller"/>.
/// </summary>
public abstract class ControllerLivello : GameBase
{
    /// <summary>Blue is played by the computer.</summary>
    public bool CPU { get; private set; }

    public Difficolta impostazioneDifficolta { get; private set; }

    public int punteggioPerVincere { get; set; }

    public int punteggioRosso { get; set; }

    public int punteggioBlu { get; set; }

    /// <summary>Blue's controls on the screen, hidden against the computer.</summary>
    public SceneObject? controlliGiocatoreCPU { get; set; }

    public Controller controller { get; private set; } = null!;

    /// <summary>The countdown has ended.</summary>
    public bool inizializzato { get; protected set; }

    /// <summary>The match is decided.</summary>
    public bool vinto => gameView.finished;

    /// <summary>The lead at which the computer plays at an end of its interval.</summary>
    public int differenzaDiPunteggioPerEstremiDifficolta { get; set; } = 5;

    public Vector2 intervalloDifficoltaEasy { get; set; } = new(0.1f, 0.4f);

    public Vector2 intervalloDifficoltaMedium { get; set; } = new(0.5f, 0.75f);

    public Vector2 intervalloDifficoltaHard { get; set; } = new(0.75f, 1);

    /// <summary>The computer's strength: 0 the weakest, 1 the strongest.</summary>
    public float difficoltaCalcolata { get; private set; }

    public float difficoltaCalcolataInversa => 1 - difficoltaCalcolata;

    protected override Goal goal => Goal.Of(punteggioPerVincere);

    /// <summary>Games that override it call the base first.</summary>
    protected override void OnFirstFrame()
    {
        controller = Controller.Instance;
        controller.turnAnimations.DisableTurnRed();
        controller.turnAnimations.DisableTurnBlue();
        BeginMatch();
        CPU = controller.CPU;
        impostazioneDifficolta = controller.impostazioneDifficolta;
        CalcolaDifficolta();
        SetControlliCPU();
        CountDown();
    }

    /// <summary>The countdown is over: play begins.</summary>
    protected virtual void Inizializza()
    {
        BeginPlay();
        inizializzato = true;
    }

    public Vector2 PrendiIntervalloDifficolta() => impostazioneDifficolta switch
    {
        Difficolta.Easy => intervalloDifficoltaEasy,
        Difficolta.Medium => intervalloDifficoltaMedium,
        Difficolta.Hard => intervalloDifficoltaHard,
        _ => Vector2.Zero,
    };

    public void CalcolaDifficolta(TipoCalcoloDifficolta tipo = TipoCalcoloDifficolta.Elastico)
    {
        var intervallo = PrendiIntervalloDifficolta();
        switch (tipo)
        {
            case TipoCalcoloDifficolta.Elastico:
                ImpostaDifficolta(StrengthAgainst(ShareOfLead(GetDifferenzaPunteggi(), differenzaDiPunteggioPerEstremiDifficolta), intervallo));
                break;
            case TipoCalcoloDifficolta.Casuale:
                ImpostaDifficolta(Randomness.Range(intervallo));
                break;
        }
    }

    public void ImpostaDifficolta(float valore) => difficoltaCalcolata = valore;

    public void SetControlliCPU() => SetControlliCPU(!CPU);

    public void SetControlliCPU(bool valore)
    {
        if (controlliGiocatoreCPU is not null) controlliGiocatoreCPU.Active = valore;
    }

    /// <summary>Adds to a side's score. True when the match is over.</summary>
    public bool AumentaPunteggioGiocatore(
        Giocatore giocatore,
        int puntiDaAggiungere = 1,
        bool chiamaCallbackVittoriaAutomatica = true,
        Action<Giocatore>? callbackVittoria = null,
        float tempoAttesaVittoria = 0,
        TipoCalcoloDifficolta tipoCalcoloDifficolta = TipoCalcoloDifficolta.Elastico)
    {
        if (vinto) return true;
        var punteggio = SetScore(giocatore, GetPunteggioGiocatore(giocatore) + puntiDaAggiungere);
        controller.Punto(giocatore, punteggio);
        CalcolaDifficolta(tipoCalcoloDifficolta);
        if (punteggio < punteggioPerVincere) return false;
        if (chiamaCallbackVittoriaAutomatica) Vittoria(giocatore, tempoAttesaVittoria);
        callbackVittoria?.Invoke(giocatore);
        return true;
    }

    /// <summary>
    /// Takes from a side's score. True when the match is over or the score has reached 0: that side then wins, or the
    /// other one when inverted. The match ends by itself only when asked to.
    /// </summary>
    public bool DiminuisciPunteggioGiocatore(
        Giocatore giocatore,
        int puntiDaTogliere = 1,
        bool chiamaCallbackVittoriaAutomatica = false,
        Action<Giocatore>? callbackVittoria = null,
        float tempoAttesaVittoria = 0,
        TipoCalcoloDifficolta tipoCalcoloDifficolta = TipoCalcoloDifficolta.Elastico,
        bool invertiCondizioneVittoria = false)
    {
        if (vinto) return true;
        var punteggio = SetScore(giocatore, Math.Max(0, GetPunteggioGiocatore(giocatore) - puntiDaTogliere));
        CalcolaDifficolta(tipoCalcoloDifficolta);
        controller.Punto(giocatore, punteggio);
        if (punteggio > 0) return false;
        var winner = invertiCondizioneVittoria ? giocatore.Inverso() : giocatore;
        if (chiamaCallbackVittoriaAutomatica) Vittoria(winner, tempoAttesaVittoria);
        callbackVittoria?.Invoke(winner);
        return true;
    }

    /// <summary>Ends the match; without a side it is a tie.</summary>
    public void Vittoria(Giocatore? giocatore, float tempoAttesa = 0) => EndMatch(giocatore?.Side, tempoAttesa);

    public void GameFinishedSingle(GameFinishedState state, float delay = 0) =>
        End(Leader, Pass(delay), () => controller.GameFinishedSingle(state));

    public override bool AddPoints(Side side, int points = 1) =>
        AumentaPunteggioGiocatore(side.Giocatore, points, chiamaCallbackVittoriaAutomatica: false);

    public override bool LoseLife(Side side, int lives = 1) => DiminuisciPunteggioGiocatore(side.Giocatore, lives);

    public override int GetPoints(Side side) => GetPunteggioGiocatore(side.Giocatore);

    public int GetPunteggioGiocatore(Giocatore giocatore) => giocatore.IsRosso() ? punteggioRosso : punteggioBlu;

    /// <summary>Equal scores give red.</summary>
    public Giocatore GetGiocatoreConPunteggioMaggiore() => punteggioBlu > punteggioRosso ? Giocatore.BLU : Giocatore.ROSSO;

    /// <summary>Positive when red leads.</summary>
    public int GetDifferenzaPunteggi() => punteggioRosso - punteggioBlu;

    protected sealed override void CountDown() => gameView.ShowCountdown(0, () => Inizializza());

    protected sealed override void SetPoints(Side side, int points)
    {
        controller.Punto(side.Giocatore, SetScore(side.Giocatore, points));
        CalcolaDifficolta();
    }

    private int SetScore(Giocatore giocatore, int punteggio)
    {
        if (giocatore.IsRosso()) punteggioRosso = punteggio;
        else punteggioBlu = punteggio;
        return punteggio;
    }
}
