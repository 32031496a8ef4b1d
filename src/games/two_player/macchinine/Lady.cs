using System.Collections;

namespace Corvane.Lumira.Macchinina;

/// <summary>She is under the hat. The buzzing makes her sneeze, and then the hat hops with all that is on it.</summary>
public sealed class Lady : Component
{
    /// <summary>Seconds of a sneeze in which she breathes in.</summary>
    private const float BreathTime = 0.38f;

    private const float HopTime = 0.4f;
    private const float SayTime = 1.1f;

    /// <summary>How far the hat rises as she breathes in.</summary>
    private const float Swelling = 0.05f;

    private static readonly StringaTradotta Achoo = new("Achoo!");

    private Tween? silence;

    public SceneObject Hat { get; set; } = null!;

    public Particles Petals { get; set; } = null!;

    /// <summary>It shows what she says.</summary>
    public Transizione Cloud { get; set; } = null!;

    public TextRenderer Words { get; set; } = null!;

    public AudioClip SneezeSound { get; set; } = null!;

    public void Say(string words)
    {
        Words.Text = words;
        Cloud.Appari();
        TarselTween.Cancella(silence);
        silence = TarselTween.DelayedCall(Owner, () => Cloud.Scompari(), SayTime);
    }

    /// <param name="height">How high the hat hops.</param>
    public void Sneeze(float height) => Run(Sneezing(height));

    private IEnumerator Sneezing(float height)
    {
        SneezeSound.Play();
        TarselTween.MuoviY(Hat, Swelling, BreathTime);
        yield return Wait.Seconds(BreathTime);

        // It may still hop from the last sneeze.
        TarselTween.Cancella(Hat);
        Hat.Transform.LocalPosition = Vector3.Zero;
        TarselTween.Salta(Hat, new Vector3(0, height, 0), HopTime);
        Petals.Play();
        Say(Achoo);
    }
}
