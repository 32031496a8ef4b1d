namespace Corvane.Lumira.Sottacqua;

/// <content>The computer's fish. Every now and then it looks where the next way through is.</content>
public sealed partial class PesceSottacqua
{
    private float timerControlloCPU;

    /// <summary>How far ahead of the middle of the view it looks.</summary>
    public float distanzaMassimaCheckpoint { get; set; } = 10;

    /// <summary>Where it goes when there is nothing to pass.</summary>
    public Transform checkpointSenzaMeta { get; set; } = null!;

    private float PrendiFrequenzaControlloCPU() => controller.impostazioneDifficolta switch
    {
        Difficolta.Easy => controller.frequenzaControlloCPUEasy,
        Difficolta.Medium => controller.frequenzaControlloCPUMedium,
        Difficolta.Hard => controller.frequenzaControlloCPUHard,
        _ => 0,
    };

    private void Nuota()
    {
        if (!controller.canTap) return;
        timerControlloCPU += Clock.Delta;
        if (timerControlloCPU > PrendiFrequenzaControlloCPU())
        {
            timerControlloCPU = 0;
            var meta = PrendiCheckPoint(distanzaMassimaCheckpoint) ?? checkpointSenzaMeta;
            direzioneAttuale = meta.Position2D - rigidbodyPesce.Position;
        }

        var push = controller.difficoltaCalcolata * direzioneAttuale;
        Muovi(push / MathF.Max(1, push.Length()));
    }

    private Transform? PrendiCheckPoint(float distanzaMassimaRicerca)
    {
        var middle = controller.containerCamera.Position.X;
        return controller.Checkpoints
            .Where(checkpoint => checkpoint.Position.X > middle && checkpoint.Position.X < middle + distanzaMassimaRicerca)
            .MinBy(checkpoint => checkpoint.Position.X);
    }
}
