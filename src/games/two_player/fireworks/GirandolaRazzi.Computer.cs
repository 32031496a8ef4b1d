using System.Collections;

namespace Corvane.Lumira.Fireworks;

/// <content>The computer fires when its rocket points about forwards, if it makes up its mind.</content>
public sealed partial class GirandolaRazzi
{
    private const float Doubt = 0.3f;

    private bool isSparando;
    private bool wasForwards;

    private void Aim(float turn)
    {
        var isForwards = MathF.Abs(turn) < Forwards;
        if (isForwards && !wasForwards && !isSparando && isRazzoDisponibile) Run(TryToFire());
        wasForwards = isForwards;
    }

    private IEnumerator TryToFire()
    {
        isSparando = true;
        yield return Wait.Seconds(Randomness.Value * controllerFireworks.difficoltaCalcolataInversa);
        if (controllerFireworks.difficoltaCalcolata > Randomness.Value + Doubt) Premi();
        isSparando = false;
    }
}
