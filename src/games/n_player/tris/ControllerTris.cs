using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Tris;

/// <summary>
/// Tic-tac-toe: RED places crosses, BLUE noughts, in turns. The first line of three ends the match; a full grid is
/// cleared and played again.
/// </summary>
public sealed class ControllerTris : LevelController
{
    private const float VictoryDelay = 1;
    private const float TimeoutVictoryDelay = 1.5f;
    private const float ResetDelay = 0.5f;

    private readonly Griglia griglia = new();
    private readonly List<Segno> listaSegni = [];
    private Player currentPlayer;
    private Tween? tweenColore;
    private float botDifficulty;

    /// <summary>Whose mark goes next.</summary>
    public Player turno { get; private set; }

    /// <summary>Pause before the next turn, and before the computer's move.</summary>
    public float tempoAttesa { get; set; } = 1;

    /// <summary>The computer's pause in an online match.</summary>
    public Vector2 turnDelayRange { get; set; } = new(0.8f, 2.2f);

    public Camera telecamera { get; set; } = null!;
    public Transform trisTransform { get; set; } = null!;
    public Transform containerSegni { get; set; } = null!;
    public Template pool_X { get; set; } = null!;
    public Template pool_O { get; set; } = null!;
    public Transform[] posizioniGriglia { get; set; } = [];
    public SceneObject[] righeBianche { get; set; } = [];
    public AudioClip suonoSegno { get; set; } = null!;
    public AudioClip suonoRigaBianca { get; set; } = null!;
    public AudioClip suonoReset { get; set; } = null!;

    public bool cpuIsPlaying => turno == Player.BLUE && isVsComputer;

    /// <summary>The cells that a person can mark now.</summary>
    public IEnumerable<SceneObject> celleLibere =>
        canTap ? posizioniGriglia.Where((_, cella) => griglia[cella] == TipoTris.VUOTO).Select(posto => posto.Owner) : [];

    private float ComputerPause => playingOnlineMode ? TarselFramework.Random(turnDelayRange) : tempoAttesa;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (playingOnlineMode)
        {
            gameView.PrepareTurnTimer();
            gameView.PlaceUIScoreAtTopCenter();
            gameView.PlaceUIExitAtBottomCenter();
        }

        if (isVsComputer) gameView.ShowBannerAd();
        DrawBotDifficulty();
    }

    protected override void Initialize()
    {
        base.Initialize();
        turno = currentPlayer = gameView.GetNextStartingPlayer();
        if (cpuIsPlaying)
        {
            canTap = false;
            TarselTween.DelayedCall(Owner, TurnoCPU, ComputerPause);
        }

        StartTurnTimer();
        ShowTurnColor(0.5f);
        gameView.ChangeTurn(currentPlayer);
    }

    /// <summary>Whoever lets the time run out loses.</summary>
    protected override void TurnTimerCompleted()
    {
        canTap = false;
        GameFinished(PlayerMethods.Invert(currentPlayer), TimeoutVictoryDelay);
    }

    /// <summary>Places a mark for the player in turn; a taken cell stays as it is.</summary>
    public void RiempiCella(int cella, TipoTris segno)
    {
        if (griglia[cella] != TipoTris.VUOTO) return;
        canTap = false;
        griglia[cella] = segno;
        PlaceMark(cella, segno);
        if (playingOnlineMode) gameView.StopTurnTimer();
        suonoSegno.Play(turno == Player.RED ? 1 : 1.2f, volume: 0.5f, channel: 3);

        var line = griglia.ControllaSeVinto(turno);
        if (line >= 0) VittoriaTris(line);
        else if (griglia.IsGrigliaPiena()) Resetta();
        else CambiaTurno();
    }

    /// <summary>All marks watch where the new one lands.</summary>
    private void PlaceMark(int cella, TipoTris tipo)
    {
        var template = tipo == TipoTris.X ? pool_X : pool_O;
        var segno = template.Instantiate(posizioniGriglia[cella].Position, containerSegni.Owner).Get<Segno>()!;
        segno.Land();
        listaSegni.Add(segno);
        foreach (var placed in listaSegni) placed.eyes.Target = segno.Transform;
    }

    private void VittoriaTris(int line)
    {
        IncreasePlayerScore(turno, callVictoryCallbackAutomatically: false);
        suonoRigaBianca.Play();
        righeBianche[line].Appari();
        Effects.Confetti(righeBianche[line].Transform.Position);
        foreach (var segno in listaSegni)
        {
            if (segno.tipo == (TipoTris)turno) segno.Rejoice();
            else segno.eyes.Mood = Mood.Asleep;
        }

        GameFinished(VictoryDelay);
    }

    private void CambiaTurno()
    {
        TarselTween.Cancella(tweenColore);
        turno = PlayerMethods.Invert(turno);
        currentPlayer = gameView.GetNextPlayerInTurnCycle(currentPlayer);
        tweenColore = ShowTurnColor(0.3f).SetDelay(0.3f);
        TarselTween.DelayedCall(Owner, () => gameView.ChangeTurn(currentPlayer), 0.3f);
        if (cpuIsPlaying) TarselTween.DelayedCall(Owner, TurnoCPU, ComputerPause);
        else TarselTween.DelayedCall(Owner, () => canTap = !gameWon, tempoAttesa);
        StartTurnTimer();
    }

    private void TurnoCPU()
    {
        if (gameWon) return;
        canTap = false;
        if (!playingOnlineMode) DrawBotDifficulty();
        RiempiCella(griglia.Scegli(botDifficulty), TipoTris.O);
    }

    /// <summary>Clears a full grid; whoever did not place the last mark opens the next one.</summary>
    private void Resetta()
    {
        canTap = false;
        TarselTween.DelayedCall(Owner, () => suonoReset.Play(), ResetDelay);
        TarselTween.RuotaZ(trisTransform.Owner, 360, 1).SetAdditivo().SetDelay(ResetDelay).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        foreach (var segno in listaSegni)
        {
            segno.eyes.Mood = Mood.Asleep;
            TarselTween.Scala(segno.Owner, 0, 1).SetDelay(ResetDelay).SetOnComplete(segno.Owner.Destroy);
        }

        listaSegni.Clear();
        griglia.Svuota();
        TarselTween.DelayedCall(Owner, CambiaTurno, ResetDelay + 1.1f);
    }

    private void StartTurnTimer()
    {
        if (playingOnlineMode) gameView.StartTurnTimer(currentPlayer, turnDuration, TurnTimerCompleted);
    }

    private Tween ShowTurnColor(float seconds) =>
        TarselTween.Colore(Owner, telecamera.Background, PlayerMethods.GetBackgroundColor(currentPlayer), seconds)
            .SetOnUpdate((Color color) => telecamera.Background = color);

    private void DrawBotDifficulty() => botDifficulty = TarselFramework.Random(GetDifficultyInterval());
}
