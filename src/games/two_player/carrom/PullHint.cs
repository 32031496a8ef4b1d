/*
 * Repeats a pretended pull on the current striker's aim, from the moment tapping is allowed until
 * the controller is in use.
 */
using System.Collections;

namespace Corvane.Lumira.Carrom;

/// <summary>At the start the striker leans back under a pull that nobody makes, until somebody does it.</summary>
public sealed class PullHint : Component
{
    private const float Pause = 0.5f;
    private const float PullTime = 0.8f;
    private const float Length = 4.5f;

    public CarromController Carrom { get; set; } = null!;

    private CarromStriker Striker => Carrom.CurrentStriker;

    protected override void OnFirstFrame() => Run(ShowUntilUsed());

    private IEnumerator ShowUntilUsed()
    {
        yield return Wait.Until(() => Carrom.canTap);
        while (!Carrom.IsInUse)
        {
            // Time starts below zero, so each round opens with half a second without a pull, then
            // 0.8 seconds of growing pull.
            for (var time = -Pause; time < PullTime && !Carrom.IsInUse; time += Clock.Delta)
            {
                if (time >= 0) Show(time / PullTime);
                yield return null;
            }

            // Once somebody plays, the aim belongs to the real pull and must not be hidden here.
            if (!Carrom.IsInUse) Striker.Aim.Hide();
        }
    }

    /// <summary>
    /// Pulls away from the centre: a striker at negative Y is drawn further down, by up to 4.5.
    /// </summary>
    private void Show(float share) => Striker.Aim.Show(new Vector2(0, MathF.Sign(Striker.Position.Y) * Length * share));
}
