using System.Collections;

/// <summary>What the tournament's screens do with their parts.</summary>
internal static class Motion
{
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
