namespace Corvane.Lumira.Pizza;

/// <content>The computer plays with a finger, as people do. It always remembers; only its finger may be slow.</content>
public sealed partial class ControllerPizza
{
    private const float Near = 0.4f;

    public ToccoVirtuale toccoCPU { get; set; } = null!;

    public bool CPU_ingredienteInMano { get; private set; }

    public bool CPU_ingredientiCompletati => pizzaBlu.IsPizzaPiena();

    /// <summary>The place that the computer fills.</summary>
    public int indicePosizione { get; private set; }

    protected override void OnFrame()
    {
        if (!Side.Blue.IsComputer || !canTap) return;
        if (CPU_ingredientiCompletati)
        {
            if (!MoveTo(pizzaBlu.campanello)) return;

            // Somebody else may have filled the last place.
            if (CPU_ingredienteInMano) RestComputer();
            toccoCPU.Tap();
        }
        else if (CPU_ingredienteInMano)
        {
            if (MoveTo(pizzaBlu.posizioni[indicePosizione])) RestComputer();
        }
        else
        {
            indicePosizione = Array.IndexOf(pizzaBlu.ingredientiSullaPizza, null);
            if (!MoveTo(ContainerOf(ingredientiMemory[indicePosizione]).Transform)) return;
            toccoCPU.Press();
            CPU_ingredienteInMano = true;
        }
    }

    /// <summary>Lets go of what it holds.</summary>
    private void RestComputer()
    {
        toccoCPU.Release();
        CPU_ingredienteInMano = false;
    }

    /// <summary>Gets nearer, ever more slowly. True when it is there.</summary>
    private bool MoveTo(Transform target)
    {
        var share = Math.Clamp(Clock.Delta * velocitaToccoCPU, 0, 1);
        toccoCPU.SetPosizione(Vector3.Lerp(toccoCPU.Transform.Position, target.Position, share));
        return Vector2.Distance(toccoCPU.Transform.Position2D, target.Position2D) <= Near;
    }
}
