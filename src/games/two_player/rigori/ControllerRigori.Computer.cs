using System.Collections;

namespace Corvane.Lumira.Rigori;

/// <content>The computer, whose strength is its chance to do the right thing.</content>
public sealed partial class ControllerRigori
{
    /// <summary>Seconds from the change of places until it kicks.</summary>
    private static readonly Vector2 Patience = new(1, 5);

    /// <summary>Seconds that it looks at a corner before the kick, which says nothing about the shot.</summary>
    private const float Glance = 0.5f;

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
        var (eyes, corners) = (tiratore.Figure.Eyes, new[] { traiettoriaTiroSinistra, traiettoriaTiroDestra });
        for (var wait = Randomness.Range(Patience); wait > 0; wait -= Glance)
        {
            eyes.Target = TarselFramework.RandomElemento(corners)!;
            yield return Wait.Seconds(MathF.Min(wait, Glance));
        }

        eyes.Target = palla.Transform;
        var (skill, corner) = (Randomness.Value, Randomness.Value);
        if (skill > difficoltaCalcolata) Tira(corner > 0.5f ? traiettoriaTiroDestraFuori : traiettoriaTiroSinistraFuori);
        else Tira(corner < 0.33f ? traiettoriaTiroDestra : corner > 0.66f ? traiettoriaTiroSinistra : traiettoriaTiroCentro);
    }
}
