using System.Collections;

namespace Corvane.Lumira.Macchinina;

/// <summary>Stands under the hat. The buzzing makes her sneeze, and then the hat hops with all that is on it.</summary>
public sealed class Lady : Component
{
    /// <summary>Seconds of the sneeze in which she breathes in.</summary>
    private const float Breath = 0.38f;

    private const float HopTime = 0.4f;
    private const float CloudTime = 1;

    public AudioClip SneezeSound { get; set; } = null!;

    public SceneObject Hat { get; set; } = null!;

    public Transizione Cloud { get; set; } = null!;

    public Particles Petals { get; set; } = null!;

    /// <summary>Of a hop.</summary>
    public float Height { get; set; }

    public void Sneeze() => Run(Sneezing());

    private IEnumerator Sneezing()
    {
        SneezeSound.Play();
        TarselTween.Scala(Hat, 1.025f, Breath).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        yield return Wait.Seconds(Breath);
        TarselTween.Scala(Hat, 1, HopTime / 2).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.Salta(Hat, new Vector3(0, Height, 0), HopTime);
        Petals.Play();
        Cloud.Appari();
        yield return Wait.Seconds(CloudTime);
        Cloud.Scompari();
    }
}
