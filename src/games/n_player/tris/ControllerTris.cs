using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Tris;

/// <summary>
/// Tic-tac-toe: RED places crosses, BLUE noughts, in turns. The first line of three ends the match; a full grid is
/// cleared and played again, until there were so many that it is a tie.
/// </summary>
public sealed class ControllerTris : LevelController
{
    private const float VictoryDelay = 1;
    private const float TimeoutVictoryDelay = 1.5f;
    private const float ResetDelay = 0.5f;
    private const float SpinningSize = 0.75f;
    private const int FullGridsForTie = 15;

    private static readonly StringaTradotta Again = new("Again!");
    private static readonly StringaTradotta LastGrid = new("Last one!");

    private readonly Grid griglia = new();
    private readonly List<Mark> listaSegni = [];
    private float botDifficulty;
    private int fullGrids;

    /// <summary>Whose mark goes next.</summary>
    public Player turno => Turn.Player;

    /// <summary>Pause before the next turn, and before the computer's move.</summary>
    public float tempoAttesa { get; set; } = 1;

    /// <summary>The computer's pause in an online match.</summary>
    public Vector2 turnDelayRange { get; set; } = new(0.8f, 2.2f);

    public Transform trisTransform { get; set; } = null!;
    public Transform containerSegni { get; set; } = null!;
    public Template pool_X { get; set; } = null!;
    public Template pool_O { get; set; } = null!;
    public Transform[] posizioniGriglia { get; set; } = [];
    public SceneObject[] righeBianche { get; set; } = [];
    public AudioClip suonoSegno { get; set; } = null!;
    public AudioClip suonoRigaBianca { get; set; } = null!;
    public AudioClip ResetSound { get; set; } = null!;

    public bool cpuIsPlaying => Turn.IsComputer;

    /// <summary>The cells that a person can mark now.</summary>
    public IEnumerable<SceneObject> FreeCells =>
        canTap ? posizioniGriglia.Where((_, cell) => griglia[cell] == TipoTris.VUOTO).Select(place => place.Owner) : [];

    private bool IsLastGrid => fullGrids == FullGridsForTie - 1;

    private float ComputerPause => playingOnlineMode ? Randomness.Range(turnDelayRange) : tempoAttesa;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        DrawBotDifficulty();
    }

    protected override void Initialize()
    {
        base.Initialize();
        BeginTurn(ChooseWhoBegins(computerToo: true), 0.5f);
        if (cpuIsPlaying)
        {
            canTap = false;
            TarselTween.DelayedCall(Owner, TurnoCPU, ComputerPause);
        }
        else
        {
            InviteTap();
        }

        StartTurnTimer(turno);
    }

    /// <summary>Whoever lets the time run out loses.</summary>
    protected override void TurnTimerCompleted()
    {
        EndMatch(Turn.Other, TimeoutVictoryDelay);
    }

    /// <summary>Places a mark for the player in turn; a taken cell stays as it is.</summary>
    public void RiempiCella(int cell, TipoTris kind)
    {
        if (griglia[cell] != TipoTris.VUOTO) return;
        canTap = false;
        griglia[cell] = kind;
        PlaceMark(cell, kind);
        StopTurnTimer();
        suonoSegno.Play(turno == Player.RED ? 1 : 1.2f, channel: 3);

        var line = griglia.ControllaSeVinto(turno);
        if (line >= 0) VittoriaTris(line);
        else if (!griglia.IsGrigliaPiena()) CambiaTurno();
        else if (IsLastGrid) Tie();
        else Resetta();
    }

    /// <summary>Opens the turn of a person: the free cells stir.</summary>
    private void InviteTap()
    {
        if (gameWon) return;
        canTap = true;
        foreach (var cell in FreeCells) TarselTween.Punch(cell, 1.05f);
    }

    /// <summary>All marks watch where the new one lands.</summary>
    private void PlaceMark(int cell, TipoTris kind)
    {
        var template = kind == TipoTris.X ? pool_X : pool_O;
        var mark = template.Instantiate(posizioniGriglia[cell].Position, containerSegni.Owner).Get<Mark>()!;
        mark.Land();
        listaSegni.Add(mark);
        foreach (var placed in listaSegni) placed.Figure.Eyes.Target = mark.Transform;
    }

    private void VittoriaTris(int line)
    {
        AddPoints(Turn);
        suonoRigaBianca.Play();
        righeBianche[line].Appari();
        Effects.Confetti(righeBianche[line].Transform.Position);
        Celebrate(Turn, 0.35f);
        EndMatch(VictoryDelay);
    }

    /// <summary>Nobody has a point, and nobody ever would.</summary>
    private void Tie()
    {
        foreach (var mark in listaSegni) mark.Figure.Eyes.Mood = Mood.Asleep;
        EndMatch(VictoryDelay);
    }

    private void CambiaTurno()
    {
        var next = Turn.Other;
        TarselTween.DelayedCall(Owner, () => BeginTurn(next), 0.3f);
        if (next.IsComputer) TarselTween.DelayedCall(Owner, TurnoCPU, ComputerPause);
        else TarselTween.DelayedCall(Owner, InviteTap, tempoAttesa);
        StartTurnTimer(next.Player);
    }

    private void TurnoCPU()
    {
        if (gameWon) return;
        canTap = false;
        if (!playingOnlineMode) DrawBotDifficulty();
        RiempiCella(griglia.Choose(botDifficulty), TipoTris.O);
    }

    /// <summary>Clears a full grid; whoever did not place the last mark opens the next one.</summary>
    private void Resetta()
    {
        canTap = false;
        fullGrids++;
        Effects.Announce(trisTransform.Position, IsLastGrid ? LastGrid : Again, Palette.Tangerine);
        TarselTween.DelayedCall(Owner, () => ResetSound.Play(), ResetDelay);
        TarselTween.RuotaZ(trisTransform.Owner, 360, 1).SetAdditivo().SetDelay(ResetDelay).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Punch(trisTransform.Owner, SpinningSize, tempo: 1).SetDelay(ResetDelay);
        foreach (var mark in listaSegni)
        {
            mark.Figure.Eyes.Mood = Mood.Asleep;
            TarselTween.Scala(mark.Owner, 0, 1).SetDelay(ResetDelay).SetOnComplete(mark.Owner.Destroy);
        }

        listaSegni.Clear();
        griglia.Clear();
        TarselTween.DelayedCall(Owner, CambiaTurno, ResetDelay + 1.1f);
    }

    private void DrawBotDifficulty() => botDifficulty = Randomness.Range(GetDifficultyInterval());
}
