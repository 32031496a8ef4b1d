/*
 * Runs a rotator's program frame by frame and checks its speed within each step and after the
 * program has begun again.
 */
using Corvane.Lumira.KnifeHit;

public class RotatorTests
{
    [Fact]
    public void AProgramBlendsFromStepToStepAndBeginsAnew()
    {
        var rotator = new Rotator(1, new RotatorInfo(100, 2), new RotatorInfo(-50, 1));
        var target = new SceneObject("Target").Add<CopiaAttributi>();
        target.Run(rotator.RotateRoutine(target.Transform));

        // Each step blends for 1 second and then holds. The checks fall at 0.5, 2, 4.5 and 7
        // seconds: halfway up to 100, holding 100, holding -50 from 4 to 5, and holding 100 again
        // from 6 on.
        Assert.Equal(50, SpeedAfter(0.5f), 4f);
        Assert.Equal(100, SpeedAfter(1.5f));
        Assert.Equal(-50, SpeedAfter(2.5f));
        Assert.Equal(100, SpeedAfter(2.5f));

        float SpeedAfter(float seconds)
        {
            for (var frame = 0; frame < seconds * Clock.FramesPerSecond; frame++) EngineLoop.PlayFrame();
            return rotator.speed;
        }
    }
}
