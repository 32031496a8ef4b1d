namespace Corvane.Lumira.Snake;

/// <summary>Two scarves crawl about and get longer and longer. Whose head touches one of them unravels, and the other side has a point.</summary>
public sealed class ControllerSnake : ControllerLivello
{
    private const float VictoryDelay = 1.5f;
    private const float KnotSize = 0.5f;

    private static readonly StringaTradotta Knot = new("Snake_Knot", ("en", "A knot!"));

    private float timerSuono;
    private bool tic;

    public Field Field { get; set; }

    public Snake serpenteRosso { get; set; } = null!;

    public Snake serpenteBlu { get; set; } = null!;

    public Wool Wool { get; set; } = null!;

    /// <summary>Once a second.</summary>
    public AudioClip suonoTempo { get; set; } = null!;

    /// <summary>A scarf unravels.</summary>
    public AudioClip suonoHiss { get; set; } = null!;

    /// <summary>Both do.</summary>
    public AudioClip suonoHissLow { get; set; } = null!;

    /// <summary>Ends a round.</summary>
    /// <param name="giocatore">Who has won it, unless it is a draw.</param>
    public void Punto(Giocatore giocatore, bool pareggio)
    {
        canTap = false;
        serpenteRosso.Fermo();
        serpenteBlu.Fermo();
        var pause = serpenteBlu.Length * 0.05f + 0.5f;
        if (pareggio)
        {
            Effects.Announce(Vector3.Zero, Knot, Palette.Sun, KnotSize);
            serpenteRosso.FadeOut();
            serpenteBlu.FadeOut();
        }
        else
        {
            SnakeOf(giocatore.Inverso()).FadeOut();
            var winner = SnakeOf(giocatore);
            winner.Head.Eyes.Mood = Mood.Hooray;
            if (AumentaPunteggioGiocatore(giocatore, tempoAttesaVittoria: VictoryDelay))
            {
                Effects.Confetti(winner.Transform.Position);
                return;
            }
        }

        TarselTween.DelayedCall(Owner, Resetta, pause);
    }

    public void Resetta()
    {
        Effects.EndAnnouncement();
        canTap = true;
        serpenteRosso.Resetta();
        serpenteBlu.Resetta();
        timerSuono = 0;
    }

    protected override void OnCreated() => Clock.StepsWithFrames = true;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();

        // Who holds a direction during the countdown turns when play begins.
        controller.MakeCountdownClickThrough();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        serpenteRosso.Avvia();
        serpenteBlu.Avvia();
    }

    protected override void OnPhysicsStep()
    {
        if (!canTap) return;
        Tick();
        if (serpenteRosso.Meets(serpenteBlu)) Crash(red: true, blue: true);
        else Crash(serpenteRosso.Bites(serpenteBlu), serpenteBlu.Bites(serpenteRosso));
    }

    private Snake SnakeOf(Giocatore giocatore) => giocatore.IsRosso() ? serpenteRosso : serpenteBlu;

    private void Tick()
    {
        timerSuono += Clock.Delta;
        if (timerSuono <= 1) return;
        timerSuono = 0;
        tic = !tic;
        suonoTempo.Play(pitch: tic ? 1 : 0.9f);
        Wool.Click(tic);
    }

    /// <summary>Whoever crashes in the same step as the other doesn't win.</summary>
    private void Crash(bool red, bool blue)
    {
        if (!red && !blue) return;
        if (red) serpenteRosso.Crash();
        if (blue) serpenteBlu.Crash();
        (red && blue ? suonoHissLow : suonoHiss).Play();
        Punto(red ? Giocatore.BLU : Giocatore.ROSSO, pareggio: red && blue);
    }
}
