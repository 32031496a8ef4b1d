namespace Corvane.Lumira.Pinguini;

/// <content>The computer slides at the nearest fish, and walks aside first where the hole lies in its way.</content>
public sealed partial class Pinguino
{
    /// <summary>Width of the way that has to be free of the hole.</summary>
    private const float Room = 2;
    private const float Way = 20;

    /// <summary>The largest part of its speed with which a weak computer misses, in units a second.</summary>
    private const float Error = 20;

    /// <summary>The longest time that the weakest computer looks at the ice, in seconds.</summary>
    private const float Slowness = 2;

    private float timerAzioneCPU;
    private float sogliaAzioneCPU;
    private bool isAggiustandoPosizione;

    /// <summary>Units a second on its way around the hole.</summary>
    public float velocitaCamminataCPU { get; set; } = 1;

    /// <summary>The layers of the hole.</summary>
    public ulong layerBuco { get; set; }

    public PescePinguni? bersaglioCPU { get; private set; }

    /// <summary>It stands up and looks for another fish.</summary>
    public void TogliBersaglio()
    {
        bersaglioCPU = null;
        isAggiustandoPosizione = false;
        timerAzioneCPU = 0;
        if (myRigid.Simulated) Stop();
    }

    private void Think()
    {
        if (isAggiustandoPosizione)
        {
            InseguiBersaglio();
            return;
        }

        // When it has missed, it waits until somebody catches a fish.
        if (bersaglioCPU is not null) return;
        timerAzioneCPU += Clock.Delta;
        if (timerAzioneCPU <= sogliaAzioneCPU) return;
        CalcolaSogliaAzioneCPU();
        timerAzioneCPU = 0;
        bersaglioCPU = controller.PrendiPesceEdibilePiuVicino(Transform.Position2D);
        if (bersaglioCPU is not null) InseguiBersaglio();
    }

    private void CalcolaSogliaAzioneCPU() => sogliaAzioneCPU = controller.difficoltaCalcolataInversa * Randomness.Range(0.5f, 1.3f) * Slowness;

    private void InseguiBersaglio()
    {
        var way = Vector2.Normalize(bersaglioCPU!.Transform.Position2D - Transform.Position2D);
        isAggiustandoPosizione = Physics2D.CircleCast(Transform.Position2D, Room, way, Way, layerBuco) is not null;
        if (isAggiustandoPosizione) walk = new Vector2(-way.Y, way.X) * velocitaCamminataCPU;
        else Slide(way * velocitaScivolata + Randomness.InsideCircle(controller.difficoltaCalcolataInversa * Error));
    }
}
