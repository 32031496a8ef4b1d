namespace Corvane.Lumira.Beyblade;

/// <content>Over the edge, and back.</content>
public sealed partial class Beyblade
{
    private const float FallTime = 1.5f;

    /// <summary>Units a second at which it leaves the drum behind.</summary>
    private const float FallSpeed = 0.85f;

    /// <summary>
    /// From the middle to where it comes back, on its own side: two in the same place would never part. Nor would two that push
    /// each other along one line, so it is a little off that, too.
    /// </summary>
    private const float Aside = 0.01f;

    /// <summary>It has fallen and isn't back yet.</summary>
    public bool morto { get; private set; }

    public void Muori()
    {
        if (morto || controller.vinto) return;
        morto = true;
        collisore.Enabled = false;
        body.Velocity = FallSpeed * Vector3.Normalize(Transform.Position);
        Look.Fall(FallTime);
        if (!Rival.morto) Rival.Look.Eyes.Show(Mood.Hooray, FallTime);
        if (controller.AddPoints(giocatore.Side.Other)) controller.EndMatch();
        controller.Drum.Mock(Look);
        TarselTween.DelayedCall(Owner, Rinasci, FallTime);
    }

    public void Rinasci()
    {
        if (controller.vinto) return;
        morto = false;
        DrawStrength();
        Transform.Position = Aside * new Vector3(-giocatore.Side.Forward, 0, Randomness.Range(-1f, 1f));
        body.Velocity = Vector3.Zero;
        collisore.Enabled = true;
        Look.Return();
    }
}
