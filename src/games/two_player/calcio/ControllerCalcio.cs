using System.Collections;

namespace Corvane.Lumira.Calcio;

/// <summary>
/// Football between two ice-cream vans, three against three. Whoever leads when time is up has won; when nobody does,
/// the next goal decides.
/// </summary>
public sealed class ControllerCalcio : ControllerLivello
{
    private const float Celebration = 1;
    private const float Return = 1;
    private const float Flight = 0.7f;
    private const int LastSeconds = 9;
    private const float SecondsSize = 8;
    private const float WordSize = 2.8f;

    private static readonly StringaTradotta GoldenGoal = new("GOLDEN\nGOAL");

    private MatchClock? clock;
    private bool isCheering;
    private int secondsShown;

    public PalloneCalcio palla { get; set; } = null!;

    /// <summary>Lies on the asphalt, and shows the seconds that are left.</summary>
    public TextRenderer scrittaSecondi { get; set; } = null!;

    public PerSide<Team> squadre { get; set; } = null!;

    public AudioClip suonoFischio { get; set; } = null!;

    public AudioClip suonoOvazione { get; set; } = null!;

    public AudioClip suonoTriploFischio { get; set; } = null!;

    /// <summary>Seconds.</summary>
    public int tempoMatch { get; set; } = 60;

    /// <summary>At each side's end.</summary>
    public PerSide<IceCreamVan> Vans { get; set; } = null!;

    public GoalArrow[] Arrows { get; set; } = [];

    public Figure[] Fans { get; set; } = [];

    public Camera Camera { get; set; } = null!;

    /// <summary>A goal is being celebrated; another one doesn't count.</summary>
    public bool isScoringGoal { get; private set; }

    /// <summary>The ball has reached the hatch at which that side shoots.</summary>
    public void Goal(Giocatore giocatore)
    {
        if (isScoringGoal || vinto) return;
        isScoringGoal = isCheering = true;
        AddPoints(giocatore.Side);
        Run(Celebrating(giocatore.Side));
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        suonoFischio.Play(volume: 0.2f);
        foreach (var arrow in Arrows) arrow.Leave();

        clock = StartClock(tempoMatch, () => EndMatch(Leader, Finishing()), levelScoresPlayOn: true);
    }

    protected override void OnFrame()
    {
        if (clock is null || (int)MathF.Ceiling(clock.Left) == secondsShown) return;
        secondsShown = (int)MathF.Ceiling(clock.Left);
        if (secondsShown == 0 && punteggioRosso == punteggioBlu) Show(GoldenGoal, Palette.Sun.Base, WordSize);
        else Show($"{secondsShown}", secondsShown > LastSeconds ? Palette.Plum.Light : Palette.Plum.Glint, SecondsSize);
    }

    private void Show(string text, Color color, float size)
    {
        (scrittaSecondi.Text, scrittaSecondi.Color, scrittaSecondi.Size) = (text, color, size);
        if (secondsShown <= LastSeconds) TarselTween.Punch(scrittaSecondi.Owner);
    }

    private IEnumerator Celebrating(Side side)
    {
        var van = Vans[side.Other];
        canTap = false;
        palla.FermaPalla();
        van.Swallow(palla);
        Cheer(side);
        Camera.Push(side.Forward * Vector2.UnitY);
        Effects.Confetti(palla.Transform.Position, 4);
        yield return Wait.PlaySeconds(Celebration);
        isCheering = false;
        if (vinto) yield break;
        foreach (var team in squadre) team.GoHome(Return);
        foreach (var figure in Owner.GetAllInChildren<Figure>()) figure.Eyes.Mood = Mood.Awake;
        yield return Wait.PlaySeconds(Return - Flight);
        van.Serve(palla, Flight);
        yield return Wait.PlaySeconds(Flight);
        if (vinto) yield break;
        palla.AttivaPalla();
        canTap = true;
        isScoringGoal = false;
        suonoFischio.Play(volume: 0.2f);
    }

    private void Cheer(Side side)
    {
        suonoOvazione.Play();
        Celebrate(side);
        foreach (var fan in Fans) fan.Rejoice();
    }

    /// <summary>Time is up. A goal just before that is cheered first.</summary>
    private IEnumerator Finishing()
    {
        while (isCheering) yield return null;
        suonoTriploFischio.Play();
        palla.FermaPalla();
        var winner = Leader!.Value;
        Cheer(winner);
        foreach (var runner in squadre[winner].Runners) runner.Get<GiocatoreCalcio>()!.EnjoyTreat();
    }
}
