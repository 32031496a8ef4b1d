namespace Corvane.Lumira.HungryHippos;

/// <content>The computer looks now and then at what swims before its beak, and errs the more often the weaker it is.</content>
public sealed partial class ControllerHungryHippos
{
    private float lastTimeHippoAteCpu;

    /// <summary>Seconds between two looks of an easy computer.</summary>
    public float cpuMinimumDelayBetweenEachAttemptEasy { get; set; }

    /// <summary>Seconds between two looks of a medium computer.</summary>
    public float cpuMinimumDelayBetweenEachAttemptMedium { get; set; }

    /// <summary>Seconds between two looks of a hard computer.</summary>
    public float cpuMinimumDelayBetweenEachAttemptHard { get; set; }

    /// <summary>The middle of where it looks.</summary>
    public Vector2 overlapPostion { get; set; }

    public Vector2 overlapSpace { get; set; }

    private void LookForFish()
    {
        var pause = impostazioneDifficolta.Pick(
            cpuMinimumDelayBetweenEachAttemptEasy, cpuMinimumDelayBetweenEachAttemptMedium, cpuMinimumDelayBetweenEachAttemptHard);
        if (Clock.Now - lastTimeHippoAteCpu < pause) return;
        var errs = 100 - 100 * difficoltaCalcolata > Randomness.Range(0, 101);
        var worth = 0;
        foreach (var value in ValuesBeforeBeak())
        {
            lastTimeHippoAteCpu = Clock.Now;
            worth += value;
            if (worth > 0 || errs) MoveHippo(Side.Blue);
        }
    }

    private IEnumerable<int> ValuesBeforeBeak() =>
        from near in Physics2D.OverlapBoxAll(overlapPostion, overlapSpace)
        let fish = near.Owner.Get<Fish>()
        where fish is not null
        select ValueOf(fish, Side.Blue);
}
