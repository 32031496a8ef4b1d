using System.Collections;

namespace Corvane.Lumira.Rigori;

/// <content>The computer, whose strength is its chance to do the right thing.</content>
public sealed partial class ControllerRigori
{
    /// <summary>Seconds until the ball leaves its foot.</summary>
    private static readonly Vector2 Patience = new(1, 5);

    /// <summary>Reads where the shot goes, or guesses.</summary>
    private PosizionePortiere ChooseSpot(Transform target)
    {
        if (Randomness.Value <= difficoltaCalcolata)
        {
            return target == traiettoriaTiroDestra ? PosizionePortiere.Destra
                : target == traiettoriaTiroSinistra ? PosizionePortiere.Sinistra
                : PosizionePortiere.Centro;
        }

        if (Randomness.Value < 0.3f) return PosizionePortiere.Destra;
        return Randomness.Value > 0.5f ? PosizionePortiere.Sinistra : PosizionePortiere.Centro;
    }

    private IEnumerator KickByChance()
    {
        yield return Wait.Seconds(MathF.Max(0, TarselFramework.Random(Patience) - tempoRincorsa));
        var (skill, corner) = (Randomness.Value, Randomness.Value);
        if (skill > difficoltaCalcolata) yield return Kick(corner > 0.5f ? traiettoriaTiroDestraFuori : traiettoriaTiroSinistraFuori);
        else yield return Kick(corner < 0.33f ? traiettoriaTiroDestra : corner > 0.66f ? traiettoriaTiroSinistra : traiettoriaTiroCentro);
    }
}
