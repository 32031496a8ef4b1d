/// <summary>An empty world for one test.</summary>
internal sealed class TestWorld
{
    public TestWorld() => EngineLoop.Reset();

    public void Play(float seconds)
    {
        // Rounding the product keeps a frame that truncation would drop when the float product
        // falls just below a whole number.
        for (var frames = (int)MathF.Round(seconds * Clock.FramesPerSecond); frames > 0; frames--) EngineLoop.PlayFrame();
    }

    public void PlayFrames(int frames)
    {
        for (; frames > 0; frames--) EngineLoop.PlayFrame();
    }
}
