using System.Collections;

namespace Corvane.Lumira.HappyBirds;

/// <summary>The spikes of both side walls, which come out at the same heights left and right.</summary>
public sealed class SpikeController : Component
{
    /// <summary>The computer prefers a gap that is no further away than this.</summary>
    private const float NearGap = 2;

    private float leftXf;
    private float leftX0;
    private float rightXf;
    private float rightX0;
    private Sequence? change;

    public HappyBirdsController happyBirdsController { get; set; } = null!;

    /// <summary>From one end of the wall to the other, each as high as the right one of its number.</summary>
    public Transform[] leftSpikes { get; set; } = [];

    public Transform[] rightSpikes { get; set; } = [];

    /// <summary>Which spikes are out.</summary>
    public bool[] appearing { get; private set; } = [];

    /// <summary>A slide takes a second divided by this.</summary>
    public float speedMultiplier { get; set; }

    /// <summary>How far a hidden spike sits inside the wall.</summary>
    public float initialSpikeDistance { get; set; }

    /// <summary>Where the computer passes the left wall; <see cref="right"/> likewise.</summary>
    public Transform left { get; set; } = null!;

    public Transform right { get; set; } = null!;

    public AudioClip slideSound { get; set; } = null!;

    /// <summary>Takes the spikes' places as those where they are out, and hides them.</summary>
    public void Setup()
    {
        (leftXf, rightXf) = (leftSpikes[0].Position.X, rightSpikes[0].Position.X);
        (leftX0, rightX0) = (leftXf - initialSpikeDistance, rightXf + initialSpikeDistance);
        ResetSpikes();
    }

    /// <summary>Hides all spikes at once.</summary>
    public void ResetSpikes()
    {
        appearing = new bool[leftSpikes.Length];
        Settle();
    }

    /// <summary>Chooses new spikes, which come out a little later.</summary>
    public void TurnOn()
    {
        Settle();
        change = Run(TurnOnRoutine(happyBirdsController.GetSpikes()));
    }

    /// <summary>Where the computer's bird should meet the wall that it flies to.</summary>
    public Vector2 GetTargetPosition(bool[] pattern, Vector2 position)
    {
        var (spikes, marker) = position.X < 0 ? (rightSpikes, right) : (leftSpikes, left);
        var gaps = FindGaps(pattern, i => new Vector2(marker.Position.X, spikes[i].Position.Y)).OrderByDescending(gap => gap.size).ToList();
        return (gaps.Find(gap => gap.Distance(position) < NearGap) ?? gaps[0]).Position();
    }

    /// <summary>Every run of places without a spike.</summary>
    public static IEnumerable<Interval> FindGaps(bool[] pattern, Func<int, Vector2> place)
    {
        for (var first = 0; first < pattern.Length; first++)
        {
            if (pattern[first]) continue;
            var last = first;
            while (last + 1 < pattern.Length && !pattern[last + 1]) last++;
            yield return new Interval(place(first), place(last), last - first + 1);
            first = last;
        }
    }

    /// <summary>Ends a change that is still going on: birds may be faster than spikes.</summary>
    private void Settle()
    {
        change?.Stop();
        for (var i = 0; i < appearing.Length; i++) Place(i, appearing[i] ? 1 : 0);
    }

    private IEnumerator TurnOnRoutine((int Min, int Max) range)
    {
        var count = Randomness.Range(range.Min, range.Max + 1);
        bool[] pattern = [.. appearing.Select((_, i) => i < count)];
        TarselFramework.Mischia(pattern);
        if (Side.Blue.IsComputer) happyBirdsController.blueBird.SetTarget(pattern);
        yield return Wait.Seconds(happyBirdsController.delayBeforeNextSpike);

        var before = appearing;
        appearing = pattern;
        slideSound.Play(randomPitch: 0.04f);
        for (var t = 0f; t < 1;)
        {
            t = MathF.Min(1, t + Clock.Delta * speedMultiplier);
            for (var i = 0; i < pattern.Length; i++)
            {
                if (pattern[i] != before[i]) Place(i, pattern[i] ? t : 1 - t);
            }

            yield return null;
        }
    }

    /// <param name="share">0 when it is hidden, 1 when it is out.</param>
    private void Place(int spike, float share)
    {
        Place(leftSpikes[spike], float.Lerp(leftX0, leftXf, share));
        Place(rightSpikes[spike], float.Lerp(rightX0, rightXf, share));
    }

    private static void Place(Transform spike, float x) => spike.Position = spike.Position with { X = x };
}
