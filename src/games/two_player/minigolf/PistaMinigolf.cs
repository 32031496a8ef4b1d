namespace Corvane.Lumira.Minigolf;

/// <summary>A course. It looks alike from both ends.</summary>
public sealed class PistaMinigolf : Component
{
    /// <summary>Where the computer, as blue, would have to let go for a perfect putt.</summary>
    public Transform posizioneLancioCpuPerfetto { get; set; } = null!;

    public Transizione[] listaOstacoli { get; set; } = [];

    /// <summary>What the computer needs here beyond its usual time.</summary>
    public float ExtraThinkingTime { get; set; }

    public void Entra()
    {
        foreach (var obstacle in listaOstacoli) obstacle.Appari();
    }

    public void Esci()
    {
        foreach (var obstacle in listaOstacoli) obstacle.Scompari();
    }
}
