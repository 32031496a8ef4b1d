using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Dama;

/// <summary>Draughts with compulsory captures. Against the computer, red begins.</summary>
public sealed class ControllerDama : LevelController
{
    private const float TurnDelay = 0.8f;
    private const float ComputerDelay = 1;
    private const float ChainDelay = 0.8f;
    private const float VictoryDelay = 1;
    private const float TimeToRead = 2;

    /// <summary>From so many quiet moves left on, everybody sees them count down.</summary>
    private const int ColdSoon = 10;

    /// <summary>Steps of a major scale, for the bites of a chain.</summary>
    private static readonly int[] Scale = [0, 2, 4, 5, 7, 9, 11, 12];

    private static readonly StringaTradotta EatUp = new("Eat up!");
    private static readonly StringaTradotta Cold = new("Cold! More\npieces win");

    private readonly ComputerPlayer computer;
    private List<PezzoDama> listaPezziEligible = [];
    private List<Casella> listaCaselleEvidenziate = [];
    private List<PezzoDama?> prey = [];
    private List<SceneObject> markers = [];
    private int bites;

    public ControllerDama() => computer = new ComputerPlayer(scacchiera);

    public Board scacchiera { get; } = new();

    /// <summary>The side to move.</summary>
    public Player turno => Turn.Player;

    public StatoDelGioco statoDelGioco { get; private set; } = StatoDelGioco.Mosso;

    /// <summary>The piece taken up last: everybody looks at it.</summary>
    public PezzoDama? pezzoSelezionato { get; private set; }

    public int numeroPezziRossi => scacchiera.PrendiPezziGiocatore(Player.RED).Count;

    public int numeroPezziBlu => scacchiera.PrendiPezziGiocatore(Player.BLUE).Count;

    /// <summary>What a person can take up now, and where it can go.</summary>
    public IEnumerable<SceneObject> Choices =>
        !canTap ? [] : statoDelGioco == StatoDelGioco.SceltaCatena ? markers : [.. listaPezziEligible.Select(piece => piece.Owner), .. markers];

    public PoolSystem poolEvidenziatori { get; set; } = null!;

    public PoolSystem poolPezzi { get; set; } = null!;

    public AudioClip suonoSelezionato { get; set; } = null!;

    public AudioClip suonoMangiato { get; set; } = null!;

    public AudioClip suonoPromosso { get; set; } = null!;

    public AudioClip[] suonoMosso { get; set; } = [];

    public bool ControllaSePezzoEligible(PezzoDama piece) => listaPezziEligible.Contains(piece);

    public bool IsInHand(PezzoDama piece) => piece == pezzoSelezionato && listaCaselleEvidenziate.Count > 0;

    /// <summary>The piece in hand could capture it now.</summary>
    public bool IsInDanger(PezzoDama piece) => prey.Contains(piece);

    /// <summary>Sets up all pieces.</summary>
    public void GeneraPezzi()
    {
        for (var y = 0; y < 3; y++)
        {
            for (var x = 0; x < Board.Size; x++)
            {
                if ((x + y) % 2 == 0) AddPiece(Player.RED, scacchiera[x, y]);
                else AddPiece(Player.BLUE, scacchiera[x, Board.Size - 1 - y]);
            }
        }

        ShowPiecesLeft();
    }

    public void OnTap(Vector2Int place)
    {
        if (!canTap) return;
        if (scacchiera.TrovaCasella(place) is not { } square) return;
        if (listaCaselleEvidenziate.Contains(square))
        {
            MuoviPezzo(pezzoSelezionato!, square);
        }
        else if (statoDelGioco != StatoDelGioco.SceltaCatena)
        {
            RimuoviCaselleEvidenziate();
            statoDelGioco = StatoDelGioco.Scelta;
            if (square.pezzoSopra is { } piece && ControllaSePezzoEligible(piece)) SelezionaPezzo(piece);
        }
    }

    protected override Goal goal => new(GoalKind.Keep);

    protected override void Initialize()
    {
        base.Initialize();
        StartTurn(ChooseWhoBegins());
    }

    private void AddPiece(Player player, Casella square)
    {
        square.pezzoSopra = poolPezzi.Istanzia(square.GetPosition())!.Get<PezzoDama>()!;
        square.pezzoSopra.Inizializza(player, this);
    }

    private void StartTurn(Side side)
    {
        BeginTurn(side, 0.2f);
        statoDelGioco = StatoDelGioco.Scelta;
        bites = 0;
        listaPezziEligible = scacchiera.FindEligible(turno);
        canTap = !Turn.IsComputer;
        if (!canTap) TarselTween.DelayedCall(Owner, PlayComputer, ComputerDelay);
    }

    private void PlayComputer()
    {
        var (piece, goal) = computer.ChooseMove(listaPezziEligible, difficultyCalculated);
        SelezionaPezzo(piece);
        MuoviPezzo(piece, goal);
    }

    private void MoveAnywhere() => MuoviPezzo(pezzoSelezionato!, TarselFramework.RandomElemento(listaCaselleEvidenziate)!);

    private void SelezionaPezzo(PezzoDama piece)
    {
        suonoSelezionato.Play();
        TarselTween.Punch(piece.Figure.Owner, 1.2f, tempo: 0.15f);
        pezzoSelezionato = piece;
        EvidenziaCaselle(scacchiera.PrendiCaselleInCuiPuoMuoversi(piece));
        statoDelGioco = StatoDelGioco.PedinaInMano;
    }

    private void MuoviPezzo(PezzoDama piece, Casella destination)
    {
        canTap = false;
        RimuoviCaselleEvidenziate();
        statoDelGioco = StatoDelGioco.Mosso;
        var captured = scacchiera.Move(piece, destination);
        suonoMosso.Play(channel: 3);
        piece.GoTo(destination.GetPosition(), captures: captured is not null);
        if (captured is not null)
        {
            UccidiPezzo(captured);
            var landings = scacchiera.PrendiCaselleInCuiPuoMuoversi(piece);
            if (piece.puoMangiare)
            {
                ContinueChain(landings);
                return;
            }
        }

        if (!piece.isKing && scacchiera.IsOnFarRow(piece)) piece.Promuovi();
        FineTurno();
    }

    private void ContinueChain(List<Casella> landings)
    {
        listaPezziEligible = [pezzoSelezionato!];
        EvidenziaCaselle(landings);
        statoDelGioco = StatoDelGioco.SceltaCatena;
        canTap = !Turn.IsComputer;
        if (!canTap) TarselTween.DelayedCall(Owner, MoveAnywhere, ChainDelay);
    }

    /// <summary>Each bite of a chain sounds a step higher.</summary>
    private void UccidiPezzo(PezzoDama piece)
    {
        suonoMangiato.Play(MathF.Pow(2, Scale[Math.Min(bites, Scale.Length - 1)] / 12f), channel: 3);
        bites++;
        if (bites > 1) SquareBoards.ShowWord(piece.Transform.Position, $"×{bites}", Palette.Tangerine);
        piece.Muori();
        ShowPiecesLeft();
    }

    private void ShowPiecesLeft()
    {
        gameView.UpdateScore(Player.RED, numeroPezziRossi);
        gameView.UpdateScore(Player.BLUE, numeroPezziBlu);
    }

    private void FineTurno()
    {
        if (scacchiera.FindEligible(Turn.Other.Player).Count == 0)
        {
            End(turno, VictoryDelay);
        }
        else if (scacchiera.QuietMovesLeft == 0)
        {
            Announce(Cold);
            End(numeroPezziRossi.CompareTo(numeroPezziBlu) switch { > 0 => Player.RED, < 0 => Player.BLUE, _ => null }, TimeToRead);
        }
        else
        {
            WarnOfCold();
            TarselTween.DelayedCall(Owner, () => StartTurn(Turn.Other), TurnDelay);
        }
    }

    private void WarnOfCold()
    {
        var left = scacchiera.QuietMovesLeft;
        if (left == ColdSoon) Announce(EatUp);
        else if (left < ColdSoon) SquareBoards.ShowWord(pezzoSelezionato!.Transform.Position, $"{left}", Palette.Lagoon, size: 2);
    }

    private static void Announce(string text) => Effects.Announce(Board.Centre.ToVector3(), text, Palette.Lagoon, size: 1.2f);

    private void End(Player? winner, float delay)
    {
        foreach (var piece in Owner.GetAllInChildren<PezzoDama>()) piece.Rest();
        Celebrate(winner?.Side, 0.5f);
        EndMatch(winner?.Side, delay);
    }

    private void EvidenziaCaselle(List<Casella> squares)
    {
        RimuoviCaselleEvidenziate();
        listaCaselleEvidenziate = squares;
        var start = scacchiera.PrendiCasella(pezzoSelezionato!);
        prey = squares.ConvertAll(square => scacchiera.CasellaInMezzo(start, square)?.pezzoSopra);
        markers = [.. squares.Select(square => poolEvidenziatori.Istanzia(square.GetPosition())!)];
    }

    private void RimuoviCaselleEvidenziate()
    {
        listaCaselleEvidenziate = [];
        prey = [];
        markers = [];
        poolEvidenziatori.DisattivaTutti();
    }
}
