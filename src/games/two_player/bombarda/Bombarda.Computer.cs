using System.Collections;

namespace Corvane.Lumira.Bombarda;

/// <content>The computer fires a little ahead of the first knight in its line.</content>
public sealed partial class Bombarda
{
    /// <summary>How far from its line it sees knights, and how far ahead of them it aims.</summary>
    private const float raggioCircleCast = 0.6f;
    private const float Ahead = 1;

    /// <summary>By how much the weakest computer misses at most: in units, and as a share of the charge.</summary>
    private const float Blur = 8;
    private const float Trembling = 2;

    /// <summary>Seconds after a shot until the strongest computer looks again, and how much longer the weakest takes.</summary>
    private const float Pause = 0.3f;
    private const float Slowness = 0.9f;

    /// <summary>Looks so often along its line.</summary>
    private const int risoluzioneRaycast = 45;

    private bool isSparandoCPU;

    private void Think()
    {
        if (isSparandoCPU || isSparando || SoldatoAvversarioTrovato() is not { } knight) return;
        var weakness = controller.difficoltaCalcolataInversa;
        var aim = knight.Transform.Position.Y - giocatore.Side.Forward * (Ahead + Blur * Randomness.InsideCircle().Y * weakness);
        var charge = (1 + giocatore.Side.Forward * aim / controller.Field.Y) / 2;
        Run(SparaCPU(Math.Clamp(Math.Clamp(charge, 0, 1) + weakness * Randomness.Range(-Trembling, Trembling), 0, 1)));
    }

    private SoldatoMedievale? SoldatoAvversarioTrovato() => Enumerable.Range(0, risoluzioneRaycast)
        .Select(i => boccaCannone.Position2D + i * lunghezzaRaggio / risoluzioneRaycast * Way)
        .Select(place => Enemies.FirstOrDefault(knight => Vector2.Distance(knight.Transform.Position2D, place) < raggioCircleCast))
        .FirstOrDefault(knight => knight is not null);

    private IEnumerator SparaCPU(float charge)
    {
        isSparandoCPU = true;
        Premi();
        yield return Wait.Until(() => riempimentoCannone >= charge);
        Rilascia();
        yield return Wait.Seconds(Pause + Slowness * controller.difficoltaCalcolataInversa);
        isSparandoCPU = false;
    }
}
