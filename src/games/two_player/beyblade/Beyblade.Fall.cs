namespace Corvane.Lumira.Beyblade;

/// <content>Over the edge, and back.</content>
public sealed partial class Beyblade
{
    private const float FallTime = 1.5f;

    /// <summary>Units a second at which it leaves the drum behind.</summary>
    private const float FallSpeed = 0.85f;

    /// <summary>Units a second by which two that lie in each other drift apart in a second.</summary>
    private const float Parting = 12;

    /// <summary>It has fallen and isn't back yet.</summary>
    public bool morto { get; private set; }

    public void Muori()
    {
        if (morto) return;
        morto = true;
        collisore.Enabled = false;
        body.Velocity = FallSpeed * Vector3.Normalize(Transform.Position);
        Look.Fall(FallTime);
        if (!Rival.morto) Rival.Look.Eyes.Show(Mood.Hooray, FallTime);
        controller.Drum.Mock(Look);
        controller.AumentaPunteggioGiocatore(giocatore.Inverso(), tempoAttesaVittoria: FallTime);
        TarselTween.DelayedCall(Owner, Rinasci, FallTime);
    }

    public void Rinasci()
    {
        if (controller.vinto) return;
        morto = false;
        DrawStrength();
        Transform.Position = Vector3.Zero;
        body.Velocity = Vector3.Zero;
        collisore.Enabled = true;
        collisore.IsTrigger = !Rival.morto && IsInRival;
        Look.Return();
    }

    private bool IsInRival => Vector3.Distance(Transform.Position, Rival.Transform.Position) < 2 * collisore.Radius;

    /// <summary>Who comes back where the other one is passes through it until they part.</summary>
    private void PassRival()
    {
        if (!collisore.IsTrigger) return;
        collisore.IsTrigger = !Rival.morto && IsInRival;
        var way = Transform.Position - Rival.Transform.Position;
        if (way == Vector3.Zero) way = Vector3.UnitX;
        var push = Parting * Vector3.Normalize(way);
        body.Accelerate(push);
        Rival.body.Accelerate(-push);
    }
}
