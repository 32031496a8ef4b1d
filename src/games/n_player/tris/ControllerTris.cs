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
    private readonly List<SceneObject> listaSegni = [];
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

    public bool cpuIsPlaying => turno == Player.BLUE && isVsComputer;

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

    private void PlaceMark(int cella, TipoTris segno)
    {
        var (template, angle) = segno == TipoTris.X ? (pool_X, 45) : (pool_O, 0);
        var mark = template.Instantiate(posizioniGriglia[cella].Position, containerSegni.Owner);
        mark.Transform.Angle = angle;
        TarselTween.Scala(mark, 1, 0.24f).SetFrom(0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        Effects.Dust(mark.Transform.Position, Color.White.WithAlpha(0.7f), 1.2f);
        listaSegni.Add(mark);
    }

    private void VittoriaTris(int line)
    {
        IncreasePlayerScore(turno, callVictoryCallbackAutomatically: false);
        suonoRigaBianca.Play();
        righeBianche[line].Appari();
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
        RiempiCella(griglia.Scegli(Player.BLUE, botDifficulty), TipoTris.O);
    }

    /// <summary>Clears a full grid; whoever did not place the last mark opens the next one.</summary>
    private void Resetta()
    {
        canTap = false;
        TarselTween.RuotaZ(trisTransform.Owner, 360, 1).SetAdditivo().SetDelay(ResetDelay).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        foreach (var mark in listaSegni)
        {
            TarselTween.Scala(mark, 0, 1).SetDelay(ResetDelay).SetOnComplete(mark.Destroy);
        }

        listaSegni.Clear();
        griglia.Svuota();
        foreach (var line in righeBianche) line.Scompari();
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
