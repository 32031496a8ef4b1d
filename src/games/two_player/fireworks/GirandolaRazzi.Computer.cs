using System.Collections;

namespace Corvane.Lumira.Fireworks;

/// <content>The computer tries to fire as long as its rocket points about forwards, and sometimes makes up its mind.</content>
public sealed partial class GirandolaRazzi
{
    private const float Doubt = 0.3f;

    /// <summary>In degrees to each side.</summary>
    private const float Forwards = 25.8f;

    private Sequence? attempt;

    /// <summary>Its rocket has burst.</summary>
    public void StopAiming() => attempt?.Stop();

    private void Aim(float turn)
    {
        if (MathF.Abs(turn) < Forwards && attempt is not { Finished: false }) attempt = Run(TryToFire());
    }

    private IEnumerator TryToFire()
    {
        yield return Wait.Seconds(Randomness.Value * controllerFireworks.difficoltaCalcolataInversa);
        if (controllerFireworks.difficoltaCalcolata > Randomness.Value + Doubt) Premi();
    }
}
