using System.Collections;

/// <summary>Movements that step sequences wait for.</summary>
internal static class Motion
{
    /// <summary>Shows every frame how much of the time has passed, from 0 to exactly 1.</summary>
    public static IEnumerator Over(float seconds, Action<float> show)
    {
        for (var share = 0f; share < 1; share += Clock.Delta / seconds)
        {
            show(share);
            yield return null;
        }

        show(1);
    }

    /// <summary>In the picture plane.</summary>
    public static void ScaleTo(this Transform part, float scale) => part.LocalScale = new Vector3(scale, scale, 1);

    /// <summary>Plays a sound after a while, unless the component's object ends before.</summary>
    public static void PlayDelayedSound(this Component component, AudioClip clip, float delay)
    {
        component.Run(Play());

        IEnumerator Play()
        {
            yield return Wait.Seconds(delay);
            clip.Play();
        }
    }
}
