namespace Corvane.Lumira.Snake;

/// <summary>Two scarves crawl about and get longer and longer. Whose head touches one of them unravels, and the other side has a point.</summary>
public sealed class ControllerSnake : ControllerLivello
{
    /// <summary>Seconds from the last crash to the victory.</summary>
    private const float VictoryDelay = 1.5f;

    /// <summary>Seconds from the end of a scarf to the next round.</summary>
    private const float Rest = 0.5f;

    private const float KnotSize = 0.7f;

    private static readonly StringaTradotta Knot = new("Knot!");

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

    /// <summary>Both scarves unravel.</summary>
    public AudioClip suonoHissLow { get; set; } = null!;

    /// <summary>Ends a round.</summary>
    /// <param name="giocatore">Who has won it, unless it is a draw.</param>
    public void Punto(Giocatore giocatore, bool pareggio)
    {
        canTap = false;
        serpenteRosso.Fermo();
        serpenteBlu.Fermo();
        var (winner, loser) = giocatore.IsRosso() ? (serpenteRosso, serpenteBlu) : (serpenteBlu, serpenteRosso);
        loser.Look.Unravel();
        var unravelling = serpenteBlu.listaPezziAggiunti.Count * SnakeLook.UnravelTime;
        if (pareggio)
        {
            winner.Look.Unravel();
            suonoHissLow.Play();
            Effects.Announce(Beside(loser).ToVector3(), Knot, Palette.Tangerine, KnotSize);
        }
        else
        {
            winner.Look.Head.Eyes.Mood = Mood.Hooray;
            suonoHiss.Play();
            if (AddPoints(giocatore.Side))
            {
                EndMatch(VictoryDelay);
                TarselTween.DelayedCall(Owner, () => Finish(winner, loser), unravelling);
                return;
            }
        }

        TarselTween.DelayedCall(Owner, Resetta, unravelling + Rest);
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
        var meet = serpenteRosso.Meets(serpenteBlu);
        var (red, blue) = (meet || serpenteRosso.Bites(serpenteBlu), meet || serpenteBlu.Bites(serpenteRosso));

        // Whoever crashes in the same step as the other doesn't win.
        if (red || blue) Punto(red ? Giocatore.BLU : Giocatore.ROSSO, pareggio: red && blue);
    }

    private void Finish(Snake winner, Snake loser)
    {
        loser.Look.Hat.Active = false;
        loser.Look.Wound.RollTo(Beside(winner));

        // It hops with the head.
        winner.Look.Hat.Transform.SetParent(winner.Look.Head.Transform);
        Celebrate(winner.giocatore.Side, height: 0.5f);
    }

    /// <summary>The middle of that half in which the snake's head is not.</summary>
    private Vector2 Beside(Snake snake) => new(0, -MathF.Sign(snake.Transform.Position2D.Y) * Field.Size.Y / 4);

    private void Tick()
    {
        timerSuono += Clock.Delta;
        if (timerSuono <= 1) return;
        timerSuono = 0;
        tic = !tic;
        suonoTempo.Play(pitch: tic ? 1 : 0.9f);
        Wool.Click(tic);
    }
}
