using System.Collections;

namespace Corvane.Lumira.Fireworks;

/// <summary>A pinwheel with a rocket on it. A tap launches that where it points just then.</summary>
public sealed partial class GirandolaRazzi : Component
{
    private const float FirstRocket = 1;
    private const float PauseBeforeLoading = 0.1f;
    private const float LoadingTime = 0.15f;
    private const float CreakVolume = 0.25f;

    private float lastTurn;

    public Giocatore giocatore { get; set; }

    public ControllerFireworks controllerFireworks { get; set; } = null!;

    /// <summary>What turns.</summary>
    public Transform girandola { get; set; } = null!;

    public Razzo razzo { get; set; } = null!;

    public DragoCinese drago { get; set; } = null!;

    public House House { get; set; } = null!;

    /// <summary>Heard once a turn, as long as its rocket is there.</summary>
    public AudioClip Creak { get; set; } = null!;

    public bool isRazzoDisponibile { get; private set; }

    public void Premi()
    {
        if (!controllerFireworks.canTap || !isRazzoDisponibile) return;
        isRazzoDisponibile = false;
        razzo.Parti();
    }

    public GirandolaRazzi Avversario() => giocatore.IsRosso() ? controllerFireworks.girandolaBlu : controllerFireworks.girandolaRossa;

    public void CreaRazzo(float delay) => Run(Load(delay));

    protected override void OnFirstFrame() => CreaRazzo(FirstRocket);

    protected override void OnFrame()
    {
        var upwards = giocatore.Side.Forward;
        girandola.LocalAngle += upwards * controllerFireworks.velocitaGirandole * Clock.Delta;
        var turn = upwards * Rotations.Difference(0, girandola.LocalAngle);
        if (isRazzoDisponibile && turn < lastTurn) Creak.Play(volume: CreakVolume);
        lastTurn = turn;
        if (giocatore.Side.IsComputer) Aim(turn);
    }

    private IEnumerator Load(float delay)
    {
        yield return Wait.Seconds(delay + PauseBeforeLoading);
        razzo.Spawna(girandola);
        yield return Wait.Seconds(LoadingTime);
        isRazzoDisponibile = true;
    }
}
