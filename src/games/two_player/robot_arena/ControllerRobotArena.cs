using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Robot;

/// <summary>
/// Two robots on a repair shop's bench, whose appliances strike back: in each round other blenders open, torches burn and
/// toasters fire. Whoever has no life left loses.
/// </summary>
public sealed class ControllerRobotArena : ControllerLivello
{
    /// <summary>Until the appliances have calmed down after a round.</summary>
    private const float WindDown = 1;

    private const float LastShake = 1.3f;

    /// <summary>Which blenders open together, by their place in <see cref="lame"/>.</summary>
    private static readonly int[][] BladePatterns = [[4], [1, 3], [0, 2], [0, 2, 1, 3], [4, 0, 2, 1, 3], []];

    /// <summary>Which torches fire together, and which toasters.</summary>
    private static readonly int[][] TurretPatterns = [[0], [1], [0, 1], []];

    private bool isFinendoRound;
    private float timerRound;
    private float sogliaRound;
    private float timerPausaRound;
    private float sogliaPausaRound;

    /// <summary>The length of a round, in seconds.</summary>
    public (float Min, float Max) durataRound { get; set; } = (3.5f, 6);

    /// <summary>Seconds between two rounds.</summary>
    public (float Min, float Max) durataPausa { get; set; } = (2, 3);

    public Robot robotRosso { get; set; } = null!;

    public Robot robotBlu { get; set; } = null!;

    /// <summary>Upper left, upper right, lower right, lower left and in the middle.</summary>
    public LamaRotante[] lame { get; set; } = [];

    public TorrettaLaser[] laser { get; set; } = [];

    public TorrettaCannone[] cannoni { get; set; } = [];

    /// <summary>The safe zones of the blenders, in their order.</summary>
    public SafeZone[] listaSafeZone { get; set; } = [];

    /// <summary>Comments on every bad hit.</summary>
    public Eyes Radio { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

    public bool roundAttivo { get; private set; }

    protected override Goal goal => new(GoalKind.Keep, robotRosso.vita);

    public void IniziaRound()
    {
        roundAttivo = true;
        var open = TarselFramework.RandomElemento(BladePatterns)!;
        for (var i = 0; i < listaSafeZone.Length; i++) listaSafeZone[i].sicura = !open.Contains(i);
        foreach (var i in open) lame[i].Compari();
        foreach (var i in TarselFramework.RandomElemento(TurretPatterns)!) laser[i].Accendi();
        foreach (var i in TarselFramework.RandomElemento(TurretPatterns)!) cannoni[i].Accendi();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        robotBlu.CPU = Side.Blue.IsComputer;
        sogliaRound = Randomness.Range(durataRound.Min, durataRound.Max);
        sogliaPausaRound = Randomness.Range(durataPausa.Min, durataPausa.Max);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        foreach (var cannone in cannoni) cannone.WakeUp();
    }

    protected override void OnFrame()
    {
        if (roundAttivo)
        {
            timerRound += Clock.Delta;
            if (timerRound < sogliaRound) return;
            if (!isFinendoRound) Run(FinisciRound());
            timerRound %= sogliaRound;
            sogliaRound = Randomness.Range(durataRound.Min, durataRound.Max);
        }
        else
        {
            timerPausaRound += Clock.Delta;
            if (timerPausaRound < sogliaPausaRound) return;
            IniziaRound();
            timerPausaRound %= sogliaPausaRound;
            sogliaPausaRound = Randomness.Range(durataPausa.Min, durataPausa.Max);
        }
    }

    protected override void OnMatchEnded(Side? winner)
    {
        foreach (var robot in new[] { robotRosso, robotBlu }) robot.Eyes.Mood = robot.vita > 0 ? Mood.Hooray : Mood.Ouch;
        Camera.Shake(LastShake);
    }

    private IEnumerator FinisciRound()
    {
        isFinendoRound = true;
        foreach (var lama in lame) lama.Scompari();
        foreach (var torretta in laser) torretta.Spegni();
        foreach (var cannone in cannoni) cannone.Spegni();
        yield return Wait.Seconds(WindDown);
        isFinendoRound = roundAttivo = false;
    }
}
