namespace Corvane.Lumira.Minigolf;

/// <summary>A course. It is as hard from the one end as from the other.</summary>
public sealed class PistaMinigolf : Component
{
    /// <summary>Where the computer, as blue, would have to let go for a perfect putt.</summary>
    public Transform posizioneLancioCpuPerfetto { get; set; } = null!;

    public Transizione[] listaOstacoli { get; set; } = [];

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
}
