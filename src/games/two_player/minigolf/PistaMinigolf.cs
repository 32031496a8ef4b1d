namespace Corvane.Lumira.Minigolf;

/// <summary>A course. It is as hard from the one end as from the other.</summary>
public sealed class PistaMinigolf : Component
{
    private const float Breath = 0.6f;

    private float nextCall;

    /// <summary>Where the computer, as blue, would have to let go for a perfect putt.</summary>
    public Transform posizioneLancioCpuPerfetto { get; set; } = null!;

    public Transizione[] listaOstacoli { get; set; } = [];

    /// <summary>Of those who watch here.</summary>
    public AudioClip Voice { get; set; } = null!;

    public void Entra()
    {
        foreach (var obstacle in listaOstacoli) obstacle.Appari();
    }

    public void Esci()
    {
        foreach (var obstacle in listaOstacoli) obstacle.Scompari();
    }

    /// <summary>What moves there does so in the same way for each putt.</summary>
    public void StartOver()
    {
        foreach (var moving in listaOstacoli.SelectMany(obstacle => obstacle.Owner.GetAllInChildren<IMovingObstacle>())) moving.StartOver();
    }

    /// <summary>Whoever waits can let them disturb the other one.</summary>
    public void Call()
    {
        if (Clock.Now < nextCall) return;
        nextCall = Clock.Now + Breath;
        Voice.Play(randomPitch: 0.1f, volume: 0.6f);
        foreach (var obstacle in listaOstacoli)
        {
            foreach (var figure in obstacle.Owner.GetAllInChildren<Figure>()) figure.Squash();
        }
    }
}
