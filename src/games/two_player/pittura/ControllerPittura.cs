using System.Globalization;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Pittura;

/// <summary>Two paint rollers in one hall. When time is up, whoever's colour covers more of the floor has won.</summary>
public sealed class ControllerPittura : ControllerLivello
{
    /// <summary>From then on, the seconds lie in the middle of the floor.</summary>
    private const int LastSeconds = 9;

    /// <summary>From then on, no tin appears.</summary>
    private const int LastTin = 2;

    /// <summary>Seconds before the end at which the painter looks down.</summary>
    private const int FrightTime = 3;

    /// <summary>How near to a roller no tin appears.</summary>
    private const float TinDistance = 3;

    /// <summary>Size of the puddle in which a roller starts, in times of a bomb's.</summary>
    private const float Puddle = 0.4f;

    private const float FloorClockSize = 3.4f;
    private const float SplatWordSize = 1.4f;
    private const float SplatWordHeight = 0.9f;
    private const float ResultSize = 1.3f;

    /// <summary>Where it doesn't reach out of the window.</summary>
    private static readonly Vector2 SplatWordArea = new(1.6f, 4.3f);

    /// <summary>For the result, which takes the one that hides no roller.</summary>
    private static readonly Vector2[] ResultPlaces = [new(0, 1.2f), new(0, -1.5f), new(0, -4.2f)];

    private static readonly StringaTradotta SplatWord = new("SPLAT!");
    private static readonly StringaTradotta ByADrop = new("By a drop!");

    private MatchClock clock = null!;
    private float timerPowerUp;
    private float sogliaTempoPowerUp;

    /// <summary>The computer's strength.</summary>
    public float difficolta { get; private set; } = 1;

    /// <summary>Seconds of a match.</summary>
    public float durataPartita { get; set; }

    /// <summary>Seconds between two tins.</summary>
    public Vector2 limitiSogliaTempoPowerUp { get; set; }

    public Color coloreRosso { get; set; }

    public Color coloreBlu { get; set; }

    /// <summary>How much the channels of a colour may differ for it to count.</summary>
    public float tolleranza { get; set; } = 0.1f;

    public bool matchInCorso { get; private set; }

    public bool powerUpInCampo { get; set; }

    /// <summary>Where tins appear.</summary>
    public Box boxPowerUp { get; set; } = null!;

    public RulloPittura rulloBlu { get; set; } = null!;

    public RulloPittura rulloRosso { get; set; } = null!;

    public CameraDrawTexture scriptCheDisegna { get; set; } = null!;

    public TextRenderer scrittaSecondi { get; set; } = null!;

    public PitturaPowerUp powerUp { get; set; } = null!;

    public Sloth Sloth { get; set; } = null!;

    public SceneObject WallClock { get; set; } = null!;

    public int timerMatch { get; private set; }

    protected override Goal goal => new(GoalKind.Most);

    public RulloPittura Rullo(Giocatore giocatore) => giocatore.IsRosso() ? rulloRosso : rulloBlu;

    /// <summary>Counts what is painted. Whole percents are shown; the lead is exact.</summary>
    /// <returns>By which share of the floor red leads.</returns>
    public float ControllaColori()
    {
        var (red, blue) = (Share(coloreRosso), Share(coloreBlu));
        (punteggioRosso, punteggioBlu) = ((int)(100 * red), (int)(100 * blue));
        controller.Punto(Giocatore.ROSSO, punteggioRosso, lampeggia: false);
        controller.Punto(Giocatore.BLU, punteggioBlu, lampeggia: false);
        return red - blue;

        float Share(Color color) => scriptCheDisegna.PercentualeColore(color, tolleranza);
    }

    /// <summary>A bomb has covered the floor around a roller.</summary>
    public void Splattered(RulloPittura rullo)
    {
        var place = Vector2.Clamp(rullo.myRigid.Position + SplatWordHeight * Screen.Up, -SplatWordArea, SplatWordArea);
        Effects.FloatingText(place.ToVector3(), SplatWord, rullo.giocatore.Side.Colors with { Base = Color.White }, SplatWordSize);
        Rullo(rullo.giocatore.Inverso()).Figure.Eyes.Show(Mood.Ouch);
        rullo.Figure.Eyes.Show(Mood.Hooray);
    }

    public void GeneraTempoPowerUp() => sogliaTempoPowerUp = Randomness.Range(limitiSogliaTempoPowerUp);

    public void CompariPowerUp()
    {
        Vector3[] rollers = [rulloRosso.Transform.Position, rulloBlu.Transform.Position];
        powerUp.Transform.Position = TarselFramework.RandomInsideBox(rollers, TinDistance, boxPowerUp);
        timerPowerUp = 0;
        GeneraTempoPowerUp();
        powerUp.Get<Transizione>()!.Appari();
        powerUp.attivo = true;
        powerUp.Crea(Randomness.Value switch
        {
            < 0.33f => TipoPowerUp.Velocita,
            > 0.66f => TipoPowerUp.Bomba,
            _ => TipoPowerUp.Ingrandimento,
        });
        powerUpInCampo = true;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ShowSeconds((int)durataPartita);
        difficolta = difficoltaCalcolata;
        foreach (var rullo in new[] { rulloRosso, rulloBlu }) rullo.Splat.Play(rullo.Transform.Position2D, Puddle);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        matchInCorso = true;
        GeneraTempoPowerUp();
        boxPowerUp.Aggiorna();
        clock = StartClock(timerMatch, TimeUp);
    }

    protected override void OnFrame()
    {
        if (!matchInCorso) return;
        if ((int)MathF.Ceiling(clock.Left) < timerMatch) SecondPassed();
        if (powerUpInCampo || timerMatch <= LastTin) return;
        timerPowerUp += Clock.Delta;
        if (timerPowerUp >= sogliaTempoPowerUp) CompariPowerUp();
    }

    private void SecondPassed()
    {
        ControllaColori();
        ShowSeconds(timerMatch - 1);
        if (timerMatch == FrightTime) Sloth.SeeFloor();
    }

    private void ShowSeconds(int seconds)
    {
        timerMatch = seconds;
        scrittaSecondi.Text = seconds.ToString(CultureInfo.InvariantCulture);
        if (seconds > LastSeconds) return;
        WallClock.Active = false;
        scrittaSecondi.Transform.Position = Vector3.Zero;
        (scrittaSecondi.Size, scrittaSecondi.Color) = (FloorClockSize, Palette.Ink.WithAlpha(0.25f));
        TarselTween.Punch(scrittaSecondi.Owner);
    }

    private void TimeUp()
    {
        matchInCorso = false;
        var winner = ControllaColori() < 0 ? Side.Blue : Side.Red;

        // Neither a roller that still moves nor a bomb of this frame paints any more: what is seen is what was counted.
        foreach (var brush in Owner.GetAllInChildren<Brush>()) brush.Enabled = false;
        foreach (var rullo in new[] { rulloRosso, rulloBlu }) rullo.Splat.Owner.Active = false;
        scrittaSecondi.Owner.Active = false;
        var result = punteggioRosso == punteggioBlu ? ByADrop : $"{GetPoints(winner)}%";
        var place = ResultPlaces.MaxBy(place => MathF.Min(
            Vector2.Distance(place, rulloRosso.myRigid.Position), Vector2.Distance(place, rulloBlu.myRigid.Position)));
        Effects.Announce(place.ToVector3(), result, winner.Colors, ResultSize);
        Celebrate(winner);
        EndMatch(winner);
    }
}
