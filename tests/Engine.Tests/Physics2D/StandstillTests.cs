/*
 * Checks when a Standstill wait ends for two balls, one at rest and one moving: a Waiter component
 * yields the wait and notes the clock time at which it goes on.
 */
using System.Collections;

public sealed class StandstillTests
{
    private readonly TestWorld world = new();

    /// <summary>A ball that loses its speed, one of 4 units a second, within two seconds; or one that keeps it.</summary>
    [Theory]
    [InlineData(true, 0, 2)]
    [InlineData(true, 1, 3)]
    [InlineData(false, 0, 5)]
    public void AllAreAwaitedUntilTheyRestButNotForEver(bool comesToRest, float rest, float seconds)
    {
        var balls = new[] { 0, 10 }.Select(x => Make.Body(Make.Circle(new Vector2(x, 0)))).ToList();
        balls[1].Velocity = new Vector2(0, 4);
        balls[1].Drag = comesToRest ? 1.5f : 0;
        // Drag 1.5 brings speed 4 down to 0.2 after about ln(20) / 1.5 = 2 seconds; a rest of 1
        // makes that 3, and without drag the limit of 5 ends it.
        var waiter = balls[0].Owner.Add<Waiter>(waiter => waiter.Wait = new Standstill(balls, speed: 0.2f, atMost: 5, rest));
        world.Play(10);
        Assert.InRange(waiter.EndedAt, seconds - 0.1f, seconds + 0.1f);
        Assert.Equal(Vector2.Zero, balls[1].Velocity);
    }

    private sealed class Waiter : Component
    {
        public Wait Wait { get; set; } = null!;

        public float EndedAt { get; private set; }

        protected override void OnFirstFrame() => Run(Await());

        private IEnumerator Await()
        {
            yield return Wait;
            EndedAt = Clock.Now;
        }
    }
}
