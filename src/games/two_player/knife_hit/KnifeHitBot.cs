using System.Collections;

namespace Corvane.Lumira.KnifeHit;

/// <summary>
/// The computer's hand on the blue side. It waits for a gap in the zone from which the target turns towards its landing
/// spot, and lets go when the gap will be there. The weaker it is, the more often it hesitates and comes too late.
/// </summary>
public sealed class KnifeHitBot : Component
{
    private const float FirstPause = 0.5f;
    private const float LongestWait = 3;

    private static readonly Vector2 Hesitation = new(0.5f, 1.2f);

    private Rotator? rotatorRef;
    private float currentTime;
    private bool canThrow;

    /// <summary>The zones beside the landing spot.</summary>
    public KnifeHitCollider left { get; set; } = null!;

    public KnifeHitCollider right { get; set; } = null!;

    /// <summary>Seconds until a gap has come so near that it is time to throw, for a slow and for a fast target.</summary>
    public float delayAtSpeed100 { get; set; }

    public float delayAtSpeed260 { get; set; }

    private static KnifeHitController Game => KnifeHitController.instance;

    private float totalTime => TarselFramework.Lerpa(delayAtSpeed100, delayAtSpeed260, (MathF.Abs(rotatorRef!.speed) - 100) / 100);

    private bool IsGapComing => rotatorRef!.speed switch
    {
        > 0 => !right.isColliding,
        < 0 => !left.isColliding,
        _ => false,
    };

    /// <summary>Begins a round. Nobody needs it when two people play.</summary>
    public void Setup(bool cpu, Rotator rotator)
    {
        if (!cpu)
        {
            Owner.Destroy();
            return;
        }

        rotatorRef = rotator;
        StopSequences();
        Run(PlayRoutine());
    }

    protected override void OnFrame()
    {
        if (!canThrow || !Game.canTap) return;
        if (currentTime > totalTime)
        {
            Game.ThrowBlue();
            canThrow = false;
            currentTime = 0;
        }

        currentTime += Clock.Delta;
    }

    private IEnumerator PlayRoutine()
    {
        yield return Wait.Seconds(FirstPause);
        while (true)
        {
            var start = Clock.Now;
            var accept = Randomness.Value <= Game.difficoltaCalcolata;
            while (!Game.Blue.CanThrow) yield return null;
            while (!IsGapComing && Clock.Now - start <= LongestWait) yield return null;

            if (IsGapComing)
            {
                if (!accept) yield return Wait.Seconds(Randomness.Range(Hesitation));
                canThrow = true;
                while (canThrow) yield return null;
            }
            else if (Game.Blue.Throws < 1)
            {
                yield break;
            }
            else
            {
                Game.ThrowBlue();
                yield return null;
            }
        }
    }
}
