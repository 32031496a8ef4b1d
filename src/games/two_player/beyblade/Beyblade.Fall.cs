namespace Corvane.Lumira.Beyblade;

/// <content>Over the edge, and back.</content>
public sealed partial class Beyblade
{
    private const float FallTime = 1.5f;

    /// <summary>Units a second at which it leaves the drum behind.</summary>
    private const float FallSpeed = 0.85f;

    /// <summary>Units a second at which both part when one comes back onto the other.</summary>
    private const float PartingSpeed = 2.5f;

    /// <summary>It has fallen and isn't back yet.</summary>
    public bool morto { get; private set; }

    private bool IsInRival =>
        !Rival.morto && Vector3.Distance(Transform.Position, Rival.Transform.Position) < 2 * collisore.Radius;

    public void Muori()
    {
        if (morto || controller.vinto) return;
        morto = true;
        collisore.Enabled = false;
        body.Velocity = FallSpeed * Vector3.Normalize(Transform.Position);
        Look.Fall(FallTime);
        if (!Rival.morto) Rival.Look.Eyes.Show(Mood.Hooray, FallTime);
        controller.AumentaPunteggioGiocatore(giocatore.Inverso(), tempoAttesaVittoria: FallTime);
        controller.Drum.Mock(Look);
        TarselTween.DelayedCall(Owner, Rinasci, FallTime);
    }

    /// <summary>Where it comes back, the other one may be: they pass through each other until they have parted.</summary>
    public void Rinasci()
    {
        if (controller.vinto) return;
        morto = false;
        DrawStrength();
        Transform.Position = Vector3.Zero;
        body.Velocity = Vector3.Zero;
        collisore.Enabled = true;
        collisore.IsTrigger = IsInRival;
        if (collisore.IsTrigger) Part();
        Look.Return();
    }

    private void Part()
    {
        var way = Rival.Transform.Position == Vector3.Zero ? Vector3.UnitX : Vector3.Normalize(Rival.Transform.Position);
        Rival.body.Velocity = PartingSpeed * way;
        body.Velocity = -PartingSpeed * way;
    }
}
