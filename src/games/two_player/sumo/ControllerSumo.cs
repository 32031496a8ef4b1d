using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Sumo;

/// <summary>
/// Two wrestlers in a ring, nose to nose: red pushes upwards, blue downwards. Whoever is pushed over the rope loses the
/// bout, and some bouts win the match.
/// </summary>
public sealed class ControllerSumo : LevelController
{
    private const float PauseAfterBout = 1;

    private float timerCPU;
    private float timerCambioRitmo;
    private float modificatoreDifficolta;

    public Sumoka sumokaRosso { get; set; } = null!;

    public Sumoka sumokaBlu { get; set; } = null!;

    /// <summary>The rope's upper end, and its lower one.</summary>
    public Transform limiteNord { get; set; } = null!;

    public Transform limiteSud { get; set; } = null!;

    public Monkey[] Monkeys { get; set; } = [];

    /// <summary>Steam that hides how the wrestlers return to their places.</summary>
    public Transizione flash { get; set; } = null!;

    public AudioClip suonoFischio { get; set; } = null!;

    /// <summary>Bouts that win.</summary>
    public int vittorieNecessarie { get => scoreToWin; set => scoreToWin = value; }

    /// <summary>Seconds after which the computer changes its pace.</summary>
    public float sogliaCambioRitmo { get; set; } = 3;

    /// <summary>The computer pushes once in one minus this many seconds.</summary>
    public float difficolta { get; private set; } = 1;

    /// <summary>One hum at a time: whoever pushes next answers it.</summary>
    public bool SomebodyHums => sumokaRosso.suonoSpinta.IsPlaying || sumokaBlu.suonoSpinta.IsPlaying;

    private float distanzaTraLimiti => limiteNord.Position.Y - limiteSud.Position.Y;

    private float distanzaTraNordSumoka => Vector2.Distance(sumokaBlu.pivot.Position2D, limiteSud.Position2D);

    public void Resetta()
    {
        flash.Appari(() =>
        {
            sumokaRosso.Resetta();
            sumokaBlu.Resetta();
            flash.Scompari();
            NextRound();
        });
    }

    protected override void OnFrame()
    {
        if (!canTap) return;
        if (Side.Blue.IsComputer) PlayComputer();
        CheckLimits();
    }

    /// <summary>It hurries when it is about to lose and takes its time when it is winning.</summary>
    private void PlayComputer()
    {
        timerCambioRitmo += Clock.Delta;
        if (timerCambioRitmo > sogliaCambioRitmo)
        {
            timerCambioRitmo = 0;
            modificatoreDifficolta = Randomness.Range(-0.3f, 0.15f);
        }

        var interval = GetDifficultyInterval();
        var hurry = float.Lerp(interval.X, interval.Y, distanzaTraNordSumoka / distanzaTraLimiti);
        difficolta = Math.Clamp(modificatoreDifficolta + hurry, interval.X, interval.Y);
        timerCPU += Clock.Delta;
        if (timerCPU <= 1 - difficolta) return;
        timerCPU = 0;
        sumokaBlu.Avanza();
    }

    private void CheckLimits()
    {
        if (sumokaBlu.RoomBehind < 0) Score(sumokaRosso, sumokaBlu);
        else if (sumokaRosso.RoomBehind < 0) Score(sumokaBlu, sumokaRosso);
    }

    private void Score(Sumoka winner, Sumoka loser)
    {
        suonoFischio.Play(channel: 1, playOnEmptyChannel: true);
        canTap = false;
        loser.Look.Plunge();
        winner.Look.Win();
        foreach (var monkey in Monkeys) monkey.Cheer();
        if (AddPoints(winner.giocatore.Side)) EndMatch();
        else TarselTween.DelayedCall(Owner, Resetta, PauseAfterBout);
    }
}
