/*
 * Runs iterator sequences on a Host component and checks in which frame each goes on, ends or is
 * broken off. The iterators at the end write to a shared log through Note, which adds the current
 * frame, while After waits once and leaves its result to be read from the returned sequence. Most
 * tests advance the clock through the world, at 60 frames a second.
 */
using System.Collections;

public sealed class SequenceTests
{
    private readonly TestWorld world = new();
    private readonly List<(string What, long Frame)> log = [];

    [Fact]
    public void EachWaitTakesItsTimeAndNestedSequencesRunToTheirEnd()
    {
        var host = new SceneObject("host").Add<Host>();
        host.Run(Outer());
        world.Play(2);
        // Run carries out the first part at once, in frame 0. The inner sequence starts in the
        // very frame that yields it, its half second takes 30 frames from 1 to 31, and the outer
        // one goes on in that same frame.
        Assert.Equal([("start", 0), ("next frame", 1), ("inner", 1), ("half a second", 31), ("condition", 40)], log);
    }

    [Fact]
    public void SlowMotionStretchesNoPlayTimeAndAPauseNoRealTime()
    {
        var host = new SceneObject("host").Add<Host>();
        // Game time stops at scale 0, but play time goes on.
        Clock.TimeScale = 0;
        var game = host.Run(After(Wait.Seconds(0.1f)));
        var play = host.Run(After(Wait.PlaySeconds(0.1f)));
        world.Play(1);
        Assert.Equal((false, true), (game.Finished, play.Finished));

        // Now play time stops as well, and just real time is left.
        Clock.StandsStill = true;
        play = host.Run(After(Wait.PlaySeconds(0.1f)));
        var real = host.Run(After(Wait.RealSeconds(0.1f)));
        world.Play(1);
        Assert.Equal((false, true), (play.Finished, real.Finished));
    }

    [Fact]
    public void ASecondIsAsLongAfterADayOfPlay()
    {
        Clock.TimeScale = 100;
        Clock.PhysicsStep = 1;
        // At a hundredfold speed, 51840 frames make up 86400 seconds of game time. The longer
        // physics step keeps the number of steps per frame small.
        world.PlayFrames(24 * 3600 * 60 / 100);
        Clock.TimeScale = 1;
        var start = Clock.Frame;
        var sequence = new SceneObject("host").Add<Host>().Run(After(Wait.Seconds(1)));
        while (!sequence.Finished) world.PlayFrames(1);
        // At 86400 a float's steps are about 0.008 wide, half a frame, so a time summed up in
        // floats would miss the count of exactly 60.
        Assert.Equal(60, Clock.Frame - start);
    }

    [Fact]
    public void SlowMotionMayEndInAStandstill()
    {
        (Clock.TimeScale, Clock.PhysicsStep) = (0, 0);
        // Zero was assigned, but the step must stay positive, since a frame is filled by adding
        // steps.
        Assert.True(Clock.PhysicsStep > 0, "A frame would never end.");
    }

    [Fact]
    public void ASequenceDiesWithItsObjectAndRunsItsFinally()
    {
        var host = new SceneObject("host").Add<Host>();
        var sequence = host.Run(Cleaning());
        world.PlayFrames(2);
        host.Owner.Active = false;
        world.PlayFrames(2);
        Assert.True(sequence.Finished);
        // The sequence loops for ever, so this entry can only come from the finally block; Single
        // also fails if it ran twice.
        Assert.Equal("cleaned", log.Single().What);
    }

    [Fact]
    public void AWaitServesOneSequenceAfterTheOther()
    {
        var host = new SceneObject("host").Add<Host>();
        var pause = Wait.Seconds(0.1f);
        var first = host.Run(After(pause));
        var second = host.Run(After(pause));
        // The first sequence already holds the wait. The error is kept in the second one's Failure
        // rather than thrown out of Run.
        Assert.Contains("make a new one", second.Failure?.Message);
        world.Play(0.1f);
        Assert.Equal((true, null), (first.Finished, first.Failure));
        // After the first has ended, the wait can be used again and starts from the beginning: it
        // isn't finished at once.
        Assert.False(host.Run(After(pause)).Finished);
    }

    private IEnumerator Outer()
    {
        Note("start");
        yield return null;
        Note("next frame");
        yield return Inner();
        Note("half a second");
        yield return Wait.Until(() => Clock.Frame >= 40);
        Note("condition");
    }

    private IEnumerator Inner()
    {
        Note("inner");
        yield return Wait.Seconds(0.5f);
    }

    private static IEnumerator After(Wait wait)
    {
        yield return wait;
    }

    private IEnumerator Cleaning()
    {
        try
        {
            while (true) yield return null;
        }
        finally
        {
            Note("cleaned");
        }
    }

    private void Note(string what) => log.Add((what, Clock.Frame));

    /// <summary>
    /// Adds nothing of its own: it gives the sequences an object to live and die with.
    /// </summary>
    private sealed class Host : Component;
}
