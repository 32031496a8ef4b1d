using System.Collections;

namespace Corvane.Lumira.Spade;

/// <summary>At the end, swords fall for the winner and stand around the ring.</summary>
public sealed class SwordRain : Component
{
    private const int Swords = 10;
    private const float Rhythm = 0.08f;

    /// <summary>One for each side.</summary>
    public Template[] Templates { get; set; } = [];

    /// <summary>They stand on the ellipse that fills it.</summary>
    public Rect Ring { get; set; }

    public void Begin(Side winner) => Run(Fall(Templates[(int)winner]));

    private IEnumerator Fall(Template sword)
    {
        for (var i = 0; i < Swords; i++)
        {
            var place = Ring.Center + Ring.Size / 2 * Rotations.Direction(360f * i / Swords);
            sword.Instantiate(place.ToVector3(), Owner);
            yield return Wait.Seconds(Rhythm);
        }
    }
}
