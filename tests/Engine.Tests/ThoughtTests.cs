/*
 * Tests thoughts, the searches that a sequence yields and that run beside the game's frames. Think
 * seeds Randomness and starts ThinkTwice on a new Thinker; playing frames, through TestWorld or a
 * window's Run, then moves the sequence on. Search runs apart from OnFrame, and the two share the
 * frames counter.
 */
using System.Collections;
using static SDL.SDL3;

public sealed class ThoughtTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void ASeedThinksTheSameWithAWindowAndWithoutOne()
    {
        var alone = Think();
        world.Play(1);
        Assert.Equal(1, alone.FramesWaited);

        EngineLoop.Reset();
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        var shown = Think();
        using (var window = new GameWindow("Test", Color.White))
        {
            shown.Done += window.Close;
            window.Run();
        }

        Assert.True(shown.FramesWaited >= Thinker.FramesMeanwhile, $"The window stood still: {shown.FramesWaited} frames.");
        // The runs play different numbers of frames, and each frame draws from Randomness in
        // OnFrame, so equal lists show that those draws leave the thoughts' numbers alone.
        Assert.Equal(alone.Numbers, shown.Numbers);
    }

    [Fact]
    public void WhatIsFoundWithinThePauseComesWhenItIsOver()
    {
        var thinker = Think(atLeast: 0.5f);
        world.Play(1);
        // At 60 frames a second 0.5 s is 30 frames, while the search itself needs only about 150
        // ms.
        Assert.Equal(30, thinker.FramesWaited);
    }

    [Fact]
    public void AThoughtEndsWithItsObject()
    {
        using var ended = new ManualResetEventSlim();
        var host = new SceneObject("host").Add<Thinker>();
        host.Run(Wait());
        host.Owner.Destroy();
        Assert.True(ended.Wait(TimeSpan.FromSeconds(20)), "It still thinks.");

        IEnumerator Wait()
        {
            yield return new Thought<bool>(token =>
            {
                // Only cancellation releases this wait, so ended is set only if Destroy cancels
                // the token.
                token.WaitHandle.WaitOne();
                ended.Set();
                return true;
            });
        }
    }

    [Fact]
    public void AnErrorInAThoughtEndsItsSequence()
    {
        var sequence = new SceneObject("host").Add<Thinker>().Run(Fail());
        world.PlayFrames(2);
        Assert.Equal("lost", sequence.Failure?.Message);

        static IEnumerator Fail()
        {
            var thought = new Thought<int>(_ => throw new InvalidOperationException("lost"));
            yield return thought;
            Assert.Equal(0, thought.Result);
        }
    }

    private static Thinker Think(float atLeast = 0)
    {
        Randomness.Seed(5);
        var thinker = new SceneObject("thinker").Add<Thinker>();
        thinker.Run(thinker.ThinkTwice(atLeast));
        return thinker;
    }

    private sealed class Thinker : Component
    {
        public const int FramesMeanwhile = 5;

        /// <summary>
        /// Written by OnFrame and read in Search's spin on another thread; volatile makes new
        /// values visible there.
        /// </summary>
        private volatile int frames;

        public event Action? Done;

        public List<int> Numbers { get; } = [];

        public long FramesWaited { get; private set; }

        public IEnumerator ThinkTwice(float atLeast)
        {
            for (var i = 0; i < 2; i++)
            {
                var start = Clock.Frame;
                var thought = new Thought<int>(Search, atLeast);
                yield return thought;
                FramesWaited = Clock.Frame - start;
                Numbers.Add(thought.Result);
            }

            Done?.Invoke();
        }

        /// <summary>Others draw at the same time, as effects do.</summary>
        protected override void OnFrame()
        {
            _ = Randomness.Value;
            frames++;
        }

        /// <summary>Takes until some frames have passed, if any do.</summary>
        private int Search(CancellationToken token)
        {
            var last = frames + FramesMeanwhile;
            // Without a window the game waits for the thought and plays one frame in all, so the
            // count is not reached and the time limit ends the spin. With a window frames go on,
            // and 20 s is only a guard.
            SpinWait.SpinUntil(() => frames >= last, GameWindow.Current is null ? 150 : 20_000);
            return Randomness.Range(0, 1_000_000);
        }
    }
}
